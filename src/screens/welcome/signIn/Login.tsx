/*
 * Takes a username and a password, asks the service for the account behind them, puts that account
 * into use and leaves the page. The button and the password field's keyboard both end in `submit`,
 * which goes through `askForAccount`, `signIn` and then the function that `useGoingOn` gave. The
 * order matters: asking changes neither token nor store, so a refusal or a late answer leaves
 * whoever was signed in as they were, and the typed text stays in this component's state.
 */
import { useRef, useState } from 'react'
import { StyleSheet, type TextInput, View } from 'react-native'
import type { RootScreen } from '@/app/routes'
import { TextBoxWithLable } from '@/components/account/TextBoxWithLable'
import { Press } from '@/components/base/Press'
import { Page } from '@/components/blocks/Page'
import { useAction } from '@/components/blocks/useAction'
import { OutlineButton } from '@/components/buttons/OutlineButton'
import { Header } from '@/components/headers/Header'
import { Text } from '@/components/Text'
import { alert } from '@/platform/dialogs'
import { KeyboardAwareScrollView } from '@/platform/keyboard'
import { APP_CONFIG } from '@/sdk/config'
import { Colors, inkOf } from '@/shared/colors'
import { Space } from '@/shared/space'
import { strings } from '@/shared/strings'
import { SchoolFace } from './SchoolFace'
import { askForAccount, signIn } from './signIn'
import { useGoingOn } from './useGoingOn'

/** Where accounts of every kind sign in. */
export function Login(props: RootScreen<'LoginScreen'>) {
  const { navigation } = props
  const [username, setUsername] = useState('')
  const [password, setPassword] = useState('')
  const passwordField = useRef<TextInput>(null)
  const { run } = useAction()
  // Has to be called while rendering, before any sign-in: the hook keeps the `userId` that it
  // finds at the first render and later compares the new one with it.
  const goOn = useGoingOn(props)
  // Nothing is trimmed, here or on the way to the service, so a lone space counts as filled and '
  // asha ' is sent with both its spaces.
  const isFilled = username !== '' && password !== ''

  const submit = () => {
    // The button can be pressed while a field is empty; it only looks different then. This line is
    // what keeps an empty field from reaching the service.
    if (!isFilled) return alert('Please enter login credentials !')
    run(async () => {
      const account = await askForAccount(username, password)
      // Whoever has left this page meanwhile goes on as they were.
      if (!navigation.isFocused()) return
      // Must come before `goOn`, which reads the store to see whether the same user is back. With
      // `isBack`, the page also refuses to be popped until `isSignedIn()` holds.
      signIn(account)
      await goOn()
    })
  }

  return (
    <Page style={{ backgroundColor: Colors.themeColor }}>
      <Header
        isBack
        title={strings.login}
        onBack={navigation.goBack}
        backgroundColor={Colors.statusBarColor}
      />
      <KeyboardAwareScrollView bottomOffset={100} bounces={false} keyboardShouldPersistTaps="handled">
        <SchoolFace />
        {/* A browser's password manager looks for a form. */}
        <View role="form" style={styles.form}>
          <TextBoxWithLable
            lable="Username"
            placeholder="Enter username"
            IconName="USER"
            value={username}
            onChangeText={setUsername}
            autoComplete="username"
            returnKeyType="next"
            submitBehavior="submit"
            onSubmitEditing={() => passwordField.current?.focus()}
          />
          <TextBoxWithLable
            ref={passwordField}
            lable="Password"
            placeholder="***********"
            IconName="LOCK"
            secureTextEntry
            // Nobody mends a password that they can't see.
            selectTextOnFocus
            value={password}
            onChangeText={setPassword}
            autoComplete="current-password"
            returnKeyType="go"
            onSubmitEditing={submit}
          />
          {APP_CONFIG.IS_UNIVERSAL && (
            <Link text="Login with domain ->" onPress={() => navigation.navigate('DomainAuth')} />
          )}
          <OutlineButton
            title={strings.login}
            style={[styles.button, isFilled && styles.ready]}
            lableStyle={isFilled && { color: inkOf() }}
            onPress={submit}
          />
          <Link text="Forgot Credentials" isMiddle onPress={() => navigation.navigate('OptionsForgot')} />
        </View>
      </KeyboardAwareScrollView>
    </Page>
  )
}

/**
 * Sits at the right edge unless `isMiddle` is set: `styles.middle` comes later in the array, so
 * its `alignSelf` wins over that of `styles.link`.
 */
const Link = ({ text, isMiddle, onPress }: { text: string; isMiddle?: boolean; onPress: () => void }) => (
  <Press accessibilityRole="link" style={[styles.link, isMiddle && styles.middle]} onPress={onPress}>
    <Text kind="name" tone="onSchool">
      {text}
    </Text>
  </Press>
)

const styles = StyleSheet.create({
  form: { paddingHorizontal: Space.huge, paddingVertical: Space.large },
  button: { marginTop: Space.small },
  ready: { borderWidth: 1, backgroundColor: Colors.white },
  link: { minHeight: 44, alignSelf: 'flex-end', justifyContent: 'center' },
  middle: { alignSelf: 'center', marginTop: Space.small },
})
