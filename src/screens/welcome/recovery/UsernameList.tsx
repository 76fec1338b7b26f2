import { FlatList, StyleSheet, View } from 'react-native'
import type { RootScreen } from '@/app/routes'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Press } from '@/components/base/Press'
import { banner } from '@/components/blocks/notes'
import { Page } from '@/components/blocks/Page'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { IndexNumberComponent } from '@/components/lists/IndexNumberComponent'
import { Text } from '@/components/Text'
import * as clipboard from '@/platform/clipboard'
import { alert } from '@/platform/dialogs'
import { failureText } from '@/services'
import { Colors, inkOf } from '@/shared/colors'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Space } from '@/shared/space'

const tellCopied = banner('success', 'Copied!', 'Username copied successfully!')

/** The user names that were found, each ready to be copied. */
export function UsernameList({ navigation, route }: RootScreen<'ListUsername'>) {
  const copy = (username: string) =>
    clipboard.copy(username).then(tellCopied, reason => alert(failureText(reason)))
  return (
    <Page>
      <SimpleHeader isBack title="Back" onBack={navigation.goBack} />
      <AppShadowView style={styles.card}>
        <FlatList
          data={route.params?.data}
          keyExtractor={({ username }) => username}
          ItemSeparatorComponent={Line}
          renderItem={({ item: { username, name }, index }) => (
            <View style={styles.row}>
              <IndexNumberComponent index={index + 1} />
              <View style={styles.texts}>
                <Text selectable kind="name">
                  {username}
                </Text>
                <Text kind="detail">{name}</Text>
              </View>
              <Press name={`Copy ${username}`} style={styles.copy} onPress={() => copy(username)}>
                <AppSvgIcon name="copy" fill={inkOf()} />
              </Press>
            </View>
          )}
        />
      </AppShadowView>
    </Page>
  )
}

const Line = () => <View style={styles.line} />

const styles = StyleSheet.create({
  card: { flexShrink: 1, margin: Space.large, padding: Space.small },
  row: { flexDirection: 'row', alignItems: 'center', gap: Space.medium, padding: Space.small },
  texts: { flex: 1, gap: Space.tiny },
  copy: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  line: { height: 1, backgroundColor: Colors.lineColor },
})
