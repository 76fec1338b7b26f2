export const brokenConnection = 'The connection broke. Check it and try again.'

/** How long nothing may move, in seconds. */
const patience = 60

/**
 * Gives a transfer up once nothing has moved for a minute. Only the seconds count in which the app is awake: an iPhone
 * carries an upload on while the app sleeps.
 */
export async function unlessSilent<Result>(
  begin: (signal: AbortSignal, moved: () => void) => Promise<Result>,
): Promise<Result> {
  const connection = new AbortController()
  let silence = 0
  let clock: ReturnType<typeof setInterval> | undefined
  const broken = new Promise<never>((_resolve, reject) => {
    clock = setInterval(() => {
      silence += 1
      if (silence < patience) return
      reject(new Error(brokenConnection))
      connection.abort()
    }, 1000)
  })
  const moved = () => {
    silence = 0
  }
  try {
    return await Promise.race([begin(connection.signal, moved), broken])
  } finally {
    clearInterval(clock)
  }
}

/** Says in plain words why a file isn't there: the system's own name sockets and exceptions. */
export function notDownloaded(reason: unknown): never {
  throw new Error('The file could not be downloaded. Check your connection and try again.', { cause: reason })
}
