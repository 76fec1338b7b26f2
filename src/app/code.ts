import { useEffect, useState } from 'react'
import type { Load } from './routes'

type Code = Awaited<ReturnType<Load>>

/** The code that has come already. */
const here = new Map<Load, Code>()

export async function fetchCode(load: Load): Promise<Code> {
  const code = here.get(load) ?? (await load())
  here.set(load, code)
  return code
}

/**
 * A component, as soon as its code is there. Code that failed to come, to a browser without a network, is asked
 * for anew by the next view that wants it: React's own `lazy` would never ask again.
 */
export function useCode(load: Load) {
  const [answer, setAnswer] = useState<{ code?: Code; failure?: unknown }>({ code: here.get(load) })
  useEffect(() => {
    if (!here.has(load))
      fetchCode(load).then(
        code => setAnswer({ code }),
        failure => setAnswer({ failure }),
      )
  }, [load])
  return answer
}
