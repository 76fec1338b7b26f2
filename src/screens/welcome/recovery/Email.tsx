import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { RootScreen } from '@/app/routes'
import { FormPage } from '@/components/blocks/FormPage'
import { Page } from '@/components/blocks/Page'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Header } from '@/components/headers/Header'
import { AppImage } from '@/components/lists/AppImage'
import { BottomLoader } from '@/components/lists/BottomLoader'
import { Text, TextInput } from '@/components/Text'
import { APP_CONFIG } from '@/sdk/config'
import { failureText, Services } from '@/services'
import { Colors } from '@/shared/colors'
import { h } from '@/shared/frame'
import { MyImages } from '@/shared/images'
import { TextKinds } from '@/shared/textKinds'
import { Styles } from '@/shared/theme'

const log = (reason: unknown) =>
  console.log('The e-mail page goes on without an answer:', failureText(reason))

/** Asks for the e-mail address to which a code goes. */
export function Email({ navigation, route }: RootScreen<'Email'>) {
  const ofSchool = route.params?.type === true
  const [email, setEmail] = useState('')
  const [isGreeted, setGreeted] = useState(false)
  const [isReady, setReady] = useState(false)
  useEffect(() => {
    const { CHECK_ACCOUNT, DEVELOPMENT_APP_ID } = APP_CONFIG
    if (CHECK_ACCOUNT) Services.Login({ ...CHECK_ACCOUNT }).then(() => setGreeted(true), log)
    const request = ofSchool
      ? Services.getAppDataAdmin({ appId: DEVELOPMENT_APP_ID })
      : Services.getMyProfile()
    // A visitor has no profile: the form is theirs all the same.
    request.catch(log).then(() => setReady(true))
  }, [ofSchool])

  const header = <Header isBack title="Reset Password" onBack={navigation.goBack} />
  if (!isReady)
    return (
      <Page>
        {header}
        <View style={styles.wait}>
          <BottomLoader />
        </View>
      </Page>
    )
  const verify = () => navigation.navigate('EmailReset', { number: email })
  return (
    <FormPage header={header}>
      {isGreeted && (
        <View style={Styles.Profile.profileImageView}>
          <AppImage source={MyImages.ProfileFirst} style={Styles.Profile.profileImage} />
        </View>
      )}
      <Text kind="title">Verify contact details</Text>
      <Text kind="body">Please enter your registered email</Text>
      <TextInput
        accessibilityLabel="Email"
        placeholder="Enter your email here"
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="email"
        keyboardType="email-address"
        value={email}
        onChangeText={setEmail}
        onSubmitEditing={verify}
        style={styles.input}
      />
      <SubmitButton title="Verify" width="80%" alignSelf="center" onPr={verify} />
    </FormPage>
  )
}

const styles = StyleSheet.create({
  wait: { height: h(75), justifyContent: 'center' },
  input: { ...TextKinds.name, minHeight: 48, borderBottomWidth: 1, borderBottomColor: Colors.lineColor },
})
