import { type GoogleConfig, type GoogleTokens, sampleTokens } from './google'

/** Google gives a page its tokens only against a client secret, and a page can keep none. */
export async function authorize(_config: GoogleConfig): Promise<GoogleTokens> {
  if (process.env.EXPO_PUBLIC_SAMPLE === '1') return sampleTokens()
  throw new Error('Signing in to Google needs the app on a phone.')
}
