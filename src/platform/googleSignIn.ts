/*
 * Gets Google's tokens by the authorization code flow with PKCE: the browser comes back with a
 * code, which a second request exchanges for the tokens. The gaps in `config` are filled first,
 * because on iOS the default redirect address is derived from the client id.
 */
import * as Application from 'expo-application'
import { Platform } from 'react-native'
import { brand } from './brand'
import { type GoogleConfig, type GoogleTokens, googleApi, sampleTokens } from './google'

const endpoints = {
  authorizationEndpoint: 'https://accounts.google.com/o/oauth2/v2/auth',
  tokenEndpoint: 'https://oauth2.googleapis.com/token',
}

/** Signs in to Google in the system's browser, for the files that the app itself makes. Rejects unless it succeeds. */
export async function authorize(config: GoogleConfig): Promise<GoogleTokens> {
  if (process.env.EXPO_PUBLIC_SAMPLE === '1') return sampleTokens()
  const { clientId = brand.googleClientId, scopes = [`${googleApi}/auth/drive.file`] } = config
  if (!clientId) throw new Error('The brand has no "googleClientId".')
  // The parts of the client id in reverse order: `a.b.c` gives `c.b.a`.
  const scheme = Platform.OS === 'ios' ? clientId.split('.').reverse().join('.') : Application.applicationId
  const { redirectUri = `${scheme}:/oauthredirect` } = config

  // Loaded only once a sign-in really begins.
  const { AuthRequest, exchangeCodeAsync } = await import('expo-auth-session')
  const request = new AuthRequest({
    clientId,
    redirectUri,
    scopes,
    usePKCE: true,
    // Only with both does Google give a refresh token at every sign-in.
    extraParams: { access_type: 'offline', prompt: 'consent' },
  })
  const answer = await request.promptAsync(endpoints)
  if (answer.type !== 'success') throw new Error(`The sign-in ended with "${answer.type}".`)
  // Redirect address and verifier must belong to the same `request` that brought the code, or the
  // exchange is refused.
  const tokens = await exchangeCodeAsync(
    {
      clientId,
      redirectUri,
      code: answer.params.code,
      extraParams: { code_verifier: request.codeVerifier ?? '' },
    },
    endpoints,
  )
  // `issuedAt` and `expiresIn` count in seconds, `Date` in milliseconds: issued at 1000 with 3600
  // to run gives 4,600,000. Without a lifetime the token counts as expired from the moment of its
  // issue.
  return {
    accessToken: tokens.accessToken,
    expiresAt: new Date((tokens.issuedAt + (tokens.expiresIn ?? 0)) * 1000).toISOString(),
    refreshToken: tokens.refreshToken ?? '',
    tokenType: tokens.tokenType,
  }
}
