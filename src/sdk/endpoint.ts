/**
 * The endpoints of one domain of the school service, by the name that the app calls them by:
 * how they are asked for ("get": parameters in the query, "post": in a form), the path, the service's own name.
 */
export type Endpoints = Record<string, `${'get' | 'post'} ${string} ${string}`>
