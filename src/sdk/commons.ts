/*
 * Stands between the callers and HttpHandler: it builds the full address and turns an error or a
 * missing body alike into a failure for done.
 */
import { APP_CONFIG } from './config'
import { type Completion, HttpHandler, type Method, type Params } from './http'

export const Commons = {
  /** Asks one endpoint; an answer without a body is a failure too. */
  httpHandler(
    done: Completion,
    path: string,
    method: Method,
    params?: Params,
    token?: string,
    isLoad?: boolean,
  ) {
    HttpHandler.fetchJSON(
      (error, status, headers, body) =>
        error || !body ? done(error || true, status) : done(null, status, headers, body),
      Commons.constructHttpURL(path, params),
      method,
      params,
      token,
      isLoad,
    )
  },

  // One leading slash is dropped, so "/a/b" and "a/b" both end as root/a/b. A serverType of "node"
  // picks the second server.
  constructHttpURL(path: string, params?: Params) {
    const root = params?.serverType === 'node' ? APP_CONFIG.API_URL_NODEJS_PROD : APP_CONFIG.API_URL_PROD
    return `${root}/${path.replace(/^\//, '')}`
  },
}
