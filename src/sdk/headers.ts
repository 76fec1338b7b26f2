/**
 * The headers that requestOf puts first into each request, before those of the token.
 */
export const appHeaders: Record<string, string> = { Accept: 'application/json', 'User-Agent': 'Test App 1.0' }
