import * as secureStorage from '@/platform/secureStorage'
import type { Params } from '@/sdk/http'

// A report holds the checkout's answer, and with it the payer's data: it lies in secure storage. An entry there may
// be refused above 2,048 bytes, which an answer often passes, so a report is cut into numbered entries.
const ENTRY_SIZE = 2000
const entryOf = (key: string, number: number) => `payment.${key}.${number}`

/** One byte for each letter, so that a cut neither splits a letter nor leaves too long a piece. */
const inAscii = (json: string) =>
  json.replace(/[\u0080-\uffff]/g, letter => `\\u${letter.charCodeAt(0).toString(16).padStart(4, '0')}`)

/** The reports that have been seen since the app started, and whether secure storage has them. */
const known = new Map<string, { report: Params; isWritten: boolean }>()

async function piecesOf(key: string) {
  const pieces: string[] = []
  for (;;) {
    const piece = await secureStorage.get(entryOf(key, pieces.length))
    if (!piece) return pieces
    pieces.push(piece)
  }
}

/** Nothing for a report that was never written to its end, or that the phone doesn't give out now. */
export async function readReport(key: string): Promise<Params | undefined> {
  try {
    if (!known.has(key))
      known.set(key, { report: JSON.parse((await piecesOf(key)).join('')), isWritten: true })
    return known.get(key)?.report
  } catch {
    return undefined
  }
}

export async function writeReport(key: string, report: Params) {
  if (known.get(key)?.isWritten) return
  known.set(key, { report, isWritten: false })
  const text = inAscii(JSON.stringify(report))
  try {
    for (let start = 0; start < text.length; start += ENTRY_SIZE)
      await secureStorage.set(entryOf(key, start / ENTRY_SIZE), text.slice(start, start + ENTRY_SIZE))
    known.set(key, { report, isWritten: true })
  } catch {
    // It is sent from memory, and written with the next change.
  }
}

export async function removeReport(key: string) {
  known.delete(key)
  try {
    const pieces = await piecesOf(key)
    await Promise.all(pieces.map((_piece, number) => secureStorage.remove(entryOf(key, number))))
  } catch {
    // What stays behind is locked away, and no payment names it.
  }
}
