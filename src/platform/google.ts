import { hosts } from './hosts'

export interface GoogleTokens {
  accessToken: string
  /** In the form of ISO 8601. */
  expiresAt: string
  refreshToken: string
  tokenType: string
}

/** Whatever is left out is the brand's, or Google's own. */
export interface GoogleConfig {
  clientId?: string
  redirectUri?: string
  scopes?: string[]
}

export const googleApi = 'https://www.googleapis.com'

/** Where Drive is asked. In its own builds the sample school stands in for Google. */
export const driveHost = process.env.EXPO_PUBLIC_SAMPLE === '1' ? `${hosts.main}/google` : googleApi

export const sampleTokens = (): GoogleTokens => ({
  accessToken: 'sample-google-token',
  expiresAt: new Date(Date.now() + 3_600_000).toISOString(),
  refreshToken: 'sample-google-refresh',
  tokenType: 'Bearer',
})
