import { StyleSheet } from 'react-native'
import type { RootScreen } from '@/app/routes'
import { Page } from '@/components/blocks/Page'
import { Header } from '@/components/headers/Header'
import { Text } from '@/components/Text'
import { Space } from '@/shared/space'
import { AppCollapsable } from '../AppCollapsable'

/** The two ways on for somebody who can't sign in. */
export const RecoveryOptions = ({ navigation }: RootScreen<'OptionsForgot'>) => (
  <Page>
    <Header isBack title="Forgot Credentials" onBack={navigation.goBack} />
    <AppCollapsable
      iconName="Password"
      renderTitle={<Title first="Password" second="Reset your password" />}
      onPress={() => navigation.navigate('Number')}
    />
    <AppCollapsable
      iconName="Username"
      renderTitle={<Title first="Username" second="Get your username" />}
      onPress={() => navigation.navigate('ForgotUsername')}
    />
  </Page>
)

const Title = ({ first, second }: { first: string; second: string }) => (
  <>
    <Text kind="name">{first}</Text>
    <Text kind="detail" tone="plain" style={styles.second}>
      {second}
    </Text>
  </>
)

const styles = StyleSheet.create({
  second: { marginTop: Space.tiny },
})
