export const brokenConnection = 'The connection broke. Check it and try again.'

/** How long nothing may move, in seconds. */
const patience = 60

/**
 * Gives a transfer up once nothing has moved for a minute. Only the seconds count in which the app is awake: an iPhone
 * carries an upload on while the app sleeps.
 */
export function unlessSilent<Result>(
  begin: (signal: AbortSignal, moved: () => void) => Promise<Result>,
): Promise<Result> {
  const connection = new AbortController()
  let silence = 0
  const moved = () => {
    silence = 0
  }
  return new Promise((resolve, reject) => {
    const clock = setInterval(() => {
      silence += 1
      if (silence < patience) return
      clearInterval(clock)
      reject(new Error(brokenConnection))
      connection.abort()
    }, 1000)
    begin(connection.signal, moved)
      .then(resolve, reject)
      .finally(() => clearInterval(clock))
  })
}

/** Says in plain words why a file isn't there: the system's own name sockets and exceptions. */
export function notDownloaded(reason: unknown): never {
  throw new Error('The file could not be downloaded. Check your connection and try again.', { cause: reason })
}
