import { alert } from '@/platform/dialogs'

/** Tells developers that their sample school has stopped; the app only knows that nobody answers. */
export function watchSchool() {
  const ask = globalThis.fetch
  let isTold = false
  const check = async () => {
    if (isTold) return
    isTold = true
    try {
      await ask('/', { method: 'HEAD' })
      isTold = false
    } catch {
      alert('The sample school has stopped', 'Start it again with "npm start".', [
        { text: 'OK', style: 'cancel', onPress: () => (isTold = false) },
      ])
    }
  }
  globalThis.fetch = (...request) => {
    const answer = ask(...request)
    answer.catch(check)
    return answer
  }
}
