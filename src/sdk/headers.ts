export const appHeaders = { Accept: 'application/json', 'User-Agent': 'Test App 1.0' }
