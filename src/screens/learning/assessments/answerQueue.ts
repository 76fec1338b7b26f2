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
  /** Its last save got no reply, or has had none for long. */
  isUnsaved?: boolean
}

interface Options {
  /** Rejects with the service's message when that refuses, and with nothing when no reply comes. */
  save(questionId: Id, answer: Answer): Promise<unknown>
  onChange(): void
  onRefused(message: unknown): void
}

/** A bad connection may keep a save open for minutes; after this many ms its answer is told as not yet saved. */
const overdue = 8000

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
    const entry = this.entries.get(String(id)) ?? { id, shown: stored, taken: stored }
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
    for (const [id, entry] of this.entries) if (!entry.waiting && !entry.sending) this.entries.delete(id)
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
    const timer = setTimeout(() => {
      entry.isUnsaved = true
      this.options.onChange()
    }, overdue)
    const end = (isAnswered: boolean) => {
      clearTimeout(timer)
      entry.sending = undefined
      entry.isUnsaved = !isAnswered
      if (entry.waiting) this.send(entry)
      else if (isAnswered) entry.shown = entry.taken
      else entry.waiting = answer
      this.options.onChange()
    }
    entry.sending = this.options.save(entry.id, answer).then(
      () => {
        entry.taken = answer
        end(true)
      },
      message => {
        end(Boolean(message))
        // When the time is over, all that waited are refused in the same words.
        if (!message || message === this.toldRefusal) return
        this.toldRefusal = message
        this.options.onRefused(message)
      },
    )
  }
}
