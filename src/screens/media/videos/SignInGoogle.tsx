/*
 * Signs the user in with Google and then puts the Drive upload form in this page's place. `begin`
 * runs `signIn`, which asks Google for tokens and passes them to `keepAndReport` to be kept on the
 * device, put in the store and reported to the school. There are two ways to fail: no tokens from
 * Google keeps the user here without a banner, while a failure in keeping or reporting them
 * rejects and shows one.
 */
import { StyleSheet, View } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { Press } from '@/components/base/Press'
import { banner } from '@/components/blocks/notes'
import { Page } from '@/components/blocks/Page'
import { useAction } from '@/components/blocks/useAction'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { Text } from '@/components/Text'
import type { GoogleConfig, GoogleTokens } from '@/platform/google'
import { authorize } from '@/platform/googleSignIn'
import * as secureStorage from '@/platform/secureStorage'
import { failureText, Services } from '@/services'
import { Colors } from '@/shared/colors'
import { h, w } from '@/shared/frame'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Radius, Space } from '@/shared/space'
import { senderOfAccount, store } from '@/store'
import { covered } from '@/store/loader'

/**
 * Keeps the tokens in a fixed order: secure storage, store, school, and last the flag that says
 * the user is signed in. A step that rejects stops those after it.
 */
async function keepAndReport({ accessToken, expiresAt, refreshToken, tokenType }: GoogleTokens) {
  const send = senderOfAccount()
  // Comes first, so a write that fails leaves the store without the new tokens.
  await secureStorage.set('refreshToken', refreshToken)
  send({ type: 'SET_GOOGLE_LOGIN_TOKEN', payload: accessToken })
  send({ type: 'SET_REFRESH_TOKEN', payload: refreshToken })
  await Services.googleDriveTokenUpdate({
    access_token_expiration_date: expiresAt,
    refresh_token: refreshToken,
    access_token: accessToken,
    token_type: tokenType,
  })
  // Sent only after the report has resolved. As the tests show, a report that the school refuses
  // still gets here, while a lost one rejects and leaves the flag unset.
  send({ type: 'SET_IS_LOGGED_IN', payload: true })
}

/** Answers false when the user has turned back at Google, or Google has said no. */
async function signIn() {
  // May be undefined. Spreading undefined gives `{}`, so `authorize` gets an object either way.
  const config = store.getState().CommonCMPTReducer.authConfig as GoogleConfig | undefined
  // Only the words of a failure are logged: its record may hold a code or a token.
  const tokens = await authorize({ ...config }).catch(reason =>
    console.log('Google sign-in:', failureText(reason)),
  )
  // After a failure `tokens` is undefined, since the catch above answers with what `console.log`
  // returns. Nothing is kept then, and the result is false.
  if (tokens) await covered(keepAndReport(tokens))
  return Boolean(tokens)
}

/** The door to the form that uploads a video into the user's Google Drive. */
export function SignInGoogle({ navigation }: StaffScreen<'SignInGoogle'>) {
  const { run } = useAction()
  const begin = () =>
    run(signIn, {
      loader: false,
      // Replaces this page instead of opening another on top, so going back from the form doesn't
      // lead through the sign-in again. On false nothing happens and the button can be pressed
      // once more.
      ok: isSignedIn => isSignedIn && navigation.replace('AddVideoDrive'),
      fail: banner('error', 'Error', 'Failed to login!'),
    })
  return (
    <Page>
      <HeaderWithCart isBack title="Gallery" onBack={navigation.goBack} />
      <View style={styles.middle}>
        <Text kind="body" tone="quiet" align="center">
          Google signin is required in order to access your google drive to upload and retrive videos from
          your google drive.
        </Text>
        <Press fade={0.8} style={styles.button} onPress={begin}>
          <View style={styles.tile}>
            <AppSvgIcon name="GoogleLogo" customsize size={h(4)} fill={Colors.googleBlue} />
          </View>
          <Text kind="heading" tone="white" align="center" style={styles.caption}>
            Sign In With Google
          </Text>
        </Press>
      </View>
    </Page>
  )
}

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: Space.huge, padding: Space.huge },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    width: w(80),
    padding: 2,
    borderRadius: Radius.small,
    backgroundColor: Colors.googleBlue,
  },
  tile: { padding: Space.small, borderRadius: Radius.small - 2, backgroundColor: Colors.white },
  caption: { flex: 1 },
})
