import { inTime } from '@/services/inTime'
import type { Id } from '@/store/records'

/** The positions of the chosen options, counted from 1, in ascending order. */
export type Answer = number[]

interface Entry {
  /** The question's id, as the service writes it. */
  id: Id
  shown: Answer
  /** The last one that the service has taken. */
  taken: Answer
  /** The newest one, until it is on its way. */
  waiting?: Answer
  sending?: Promise<void>
  /** Its last save got no reply, or none in time. */
  isUnsaved?: boolean
  /** How many saves were given up and may still arrive. */
  late: number
}

interface Outcome {
  isTaken?: boolean
  /** The service's message. Without either, nobody knows whether the answer has arrived. */
  refusal?: unknown
}

interface Options {
  /** Rejects with the service's message when that refuses, and with nothing when no reply comes. */
  save(questionId: Id, answer: Answer): Promise<unknown>
  onChange(): void
  onRefused(message: unknown): void
}

/** A bad connection may keep a save open for minutes, and the clock runs: after this many ms it is given up. */
const patience = 8000

/**
 * Brings the answers of an attempt to the service. A question has one save on its way at a time, and only its newest
 * answer waits, so the service ends up holding what the screen shows.
 */
export class AnswerQueue {
  private readonly entries = new Map<string, Entry>()
  private toldRefusal?: unknown

  constructor(private readonly options: Options) {}

  /** What the screen shows for a question; nothing while it was not pressed on this visit. */
  answerTo = (id: Id) => this.entries.get(String(id))?.shown

  isUnsaved = (id: Id) => Boolean(this.entries.get(String(id))?.isUnsaved)

  get unsaved() {
    return [...this.entries.values()].filter(entry => entry.isUnsaved).length
  }

  /** `stored` is what the service held when the questions came. */
  choose(id: Id, answer: Answer, stored: Answer) {
    const entry = this.entries.get(String(id)) ?? { id, shown: stored, taken: stored, late: 0 }
    this.entries.set(String(id), Object.assign(entry, { shown: answer, waiting: answer }))
    this.toldRefusal = undefined
    this.options.onChange()
    this.resend()
  }

  /** Sends what waits. */
  resend() {
    for (const entry of this.entries.values()) if (entry.waiting && !entry.sending) this.send(entry)
  }

  /** Leaves the answers that have arrived to the service's own list of them. */
  forgetSaved() {
    for (const [id, { waiting, sending, late }] of this.entries)
      if (!waiting && !sending && !late) this.entries.delete(id)
  }

  /** The attempt has ended: whatever still comes late, nothing is sent any more. */
  close() {
    this.entries.clear()
  }

  /** Waits for the open saves, gives the unsaved answers one more try, and answers whether none is left. */
  async settle() {
    await this.idle()
    this.resend()
    await this.idle()
    return this.unsaved === 0
  }

  private async idle() {
    const open = () => [...this.entries.values()].flatMap(entry => entry.sending ?? [])
    while (open().length > 0) await Promise.all(open())
  }

  private send(entry: Entry) {
    const answer = entry.waiting as Answer
    entry.waiting = undefined
    const save = this.options.save(entry.id, answer).then(
      (): Outcome => ({ isTaken: true }),
      (refusal): Outcome => ({ refusal }),
    )
    entry.sending = inTime(save, patience).then(
      outcome => this.end(entry, answer, outcome),
      () => {
        entry.late += 1
        save.then(outcome => this.endLate(entry, answer, outcome))
        this.end(entry, answer, {})
      },
    )
  }

  private end(entry: Entry, answer: Answer, { isTaken, refusal }: Outcome) {
    entry.sending = undefined
    entry.isUnsaved = !isTaken && !refusal
    if (isTaken) entry.taken = answer
    if (entry.waiting) this.send(entry)
    else if (entry.isUnsaved) entry.waiting = answer
    else entry.shown = entry.taken
    this.options.onChange()
    // When the time is over, all that waited are refused in the same words.
    if (!refusal || refusal === this.toldRefusal) return
    this.toldRefusal = refusal
    this.options.onRefused(refusal)
  }

  /** Of a save that was given up. */
  private endLate(entry: Entry, answer: Answer, outcome: Outcome) {
    entry.late -= 1
    if (outcome.refusal) return
    // Not even the same choice proves anything, if it was made again after another one.
    if (answer !== entry.shown) {
      // It may have come after the newer ones, and stand in their place now.
      if (outcome.isTaken) entry.taken = answer
      entry.waiting = entry.shown
      this.resend()
    } else if (outcome.isTaken && !entry.sending) {
      // So it needn't go again.
      entry.waiting = undefined
      this.end(entry, answer, outcome)
    }
  }
}
