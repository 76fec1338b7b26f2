import { pause } from '@/shared/pause'

const waits = [1000, 2000]

/**
 * Asks three times, with growing waits, unless a failure is `final`: an app that comes to the front may be there before
 * the network.
 */
export async function insist<Answer>(
  ask: () => Promise<Answer>,
  final: (reason: unknown) => boolean,
): Promise<Answer> {
  for (const wait of waits) {
    try {
      return await ask()
    } catch (reason) {
      if (final(reason)) throw reason
      await pause(wait)
    }
  }
  return ask()
}
