import { useEffect, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import type { RootScreen } from '@/app/routes'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Star } from '@/components/base/FieldLabel'
import { Press } from '@/components/base/Press'
import { shadow } from '@/components/base/shadow'
import { Page } from '@/components/blocks/Page'
import { useAction } from '@/components/blocks/useAction'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { BottomLoader } from '@/components/lists/BottomLoader'
import { EmptyComponent } from '@/components/lists/EmptyComponent'
import { Text, TextInput } from '@/components/Text'
import { alert } from '@/platform/dialogs'
import { Image } from '@/platform/image'
import { KeyboardAwareScrollView } from '@/platform/keyboard'
import { Services } from '@/services'
import { Colors, inkOn } from '@/shared/colors'
import { h } from '@/shared/frame'
import { Radius, Space } from '@/shared/space'
import { TextKinds } from '@/shared/textKinds'
import { send } from '@/store'
import { StorageKeys, setDataInStorage } from '@/store/storageKeys'
import { type FoundSchool, useSchoolSearch } from './useSchoolSearch'

/** An app that serves many schools asks for the one to open. */
export function DomainAuth({ navigation }: RootScreen<'DomainAuth'>) {
  const [typed, setTyped] = useState('')
  const [school, setSchool] = useState<FoundSchool>()
  const search = useSchoolSearch(typed)
  const { run } = useAction()
  useEffect(() => send({ type: 'SET_STATUSBAR_COLOR', payload: Colors.statusBarColor }), [])

  const use = async (appId: string) => {
    await setDataInStorage(StorageKeys.APP_ID, appId)
    send({ type: 'SET_APP_ID', payload: appId })
    navigation.reset({ index: 0, routes: [{ name: 'SplashScreen' }] })
  }
  const open = () => {
    if (!school) return alert('Invalid domain')
    run(() => Services.getAppDataAdmin({ appId: school.app_id }), {
      ok: () => {
        use(school.app_id)
      },
    })
  }

  return (
    <Page>
      <AppShadowView style={styles.card}>
        <KeyboardAwareScrollView
          bottomOffset={h(26)}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.content}
        >
          <View style={[styles.icon, { backgroundColor: Colors.themeColor }]}>
            <Image
              source={require('../../../../assets/brands/mark.png')}
              tintColor={inkOn(Colors.themeColor)}
              style={styles.mark}
            />
          </View>
          <Text accessibilityRole="header" kind="title" align="center" style={styles.title}>
            Sign in to your school
          </Text>
          <View style={styles.form}>
            <Text kind="detail">
              Enter your school name
              <Star />
            </Text>
            <TextInput
              accessibilityLabel="Enter your school name"
              placeholder="Varnoke India"
              autoCorrect={false}
              returnKeyType="search"
              value={school?.name ?? typed}
              onChangeText={text => {
                setSchool(undefined)
                setTyped(text)
              }}
              style={styles.input}
            />
            {search && !school && (
              <View style={styles.panel}>
                {search.isRunning ? (
                  <BottomLoader />
                ) : (
                  <Schools schools={search.schools} failure={search.failure} onPick={setSchool} />
                )}
              </View>
            )}
          </View>
          <SubmitButton title="Continue" onPr={open} />
        </KeyboardAwareScrollView>
      </AppShadowView>
    </Page>
  )
}

interface SchoolsProps {
  schools: FoundSchool[]
  failure?: string
  onPick(school: FoundSchool): void
}

const Schools = ({ schools, failure, onPick }: SchoolsProps) => (
  <ScrollView nestedScrollEnabled keyboardShouldPersistTaps="handled">
    {schools.length === 0 && <EmptyComponent message={failure} />}
    {schools.map((school, position) => (
      <Press
        key={school.app_id}
        style={[styles.row, position > 0 && styles.parted]}
        onPress={() => onPick(school)}
      >
        <Text numberOfLines={2} kind="name">
          {school.name}
        </Text>
      </Press>
    ))}
  </ScrollView>
)

const side = h(14)
const styles = StyleSheet.create({
  card: { flex: 1, margin: Space.large, overflow: 'hidden' },
  content: { flexGrow: 1, padding: Space.large },
  icon: {
    width: side,
    height: side,
    marginTop: Space.huge,
    alignSelf: 'center',
    overflow: 'hidden',
    borderRadius: side / 4,
  },
  // Phones crop the margin that the mark of an icon has.
  mark: { flex: 1, margin: -side / 6 },
  title: { marginVertical: Space.huge },
  // The list of schools may lie over everything below the field.
  form: { flexGrow: 1, minHeight: h(36), zIndex: 1 },
  input: {
    ...TextKinds.name,
    minHeight: 48,
    borderBottomWidth: 1,
    borderBottomColor: Colors.BorderColorFirst,
  },
  panel: {
    position: 'absolute',
    top: 78,
    left: 0,
    right: 0,
    maxHeight: h(25),
    borderWidth: 1,
    borderRadius: Radius.small,
    borderColor: Colors.BorderColorFirst,
    backgroundColor: Colors.white,
    ...shadow,
  },
  row: { minHeight: Math.max(h(6), 44), justifyContent: 'center', paddingHorizontal: Space.medium },
  parted: { borderTopWidth: 1, borderTopColor: Colors.lineColor },
})
