// A browser names itself; a header of the app's own would only make it ask the server for permission first.
export const appHeaders = { Accept: 'application/json' }
