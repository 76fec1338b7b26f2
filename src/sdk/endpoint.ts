/**
 * The endpoints of one domain of the school service, by the name that the app calls them by:
 * how they are asked for ("get": parameters in the query, "post": in a form), the path, the service's own name.
 * A domain's list comes from a function, so that a start doesn't pay for the lists that nobody has asked for.
 */
export type Endpoints = Record<string, `${'get' | 'post'} ${string} ${string}`>
