import { useCallback, useMemo, useRef, useState } from 'react'
import { type Id, type Option, parseIds } from '@/components/base/options'
import { joinFilled } from '@/components/blocks/isFilled'
import { rowsOf } from '@/components/blocks/pages'
import type { Options } from '@/components/blocks/useOptions'
import { useWhileShown } from '@/components/blocks/useWhileShown'
import { failureText, Services } from '@/services'
import { sameId } from '@/store/records'

/** What the service has said of one class. */
interface Answer {
  classId: Id
  sections: Option[]
  failure?: string
}

interface Loaded {
  answers: Answer[]
  /** Asks again for what has failed. */
  retry?(): void
}

async function ask(class_id: Id, classId = class_id): Promise<Answer> {
  try {
    return { classId, sections: rowsOf(await Services.getsectionDropdown<Option[]>({ class_id })) }
  } catch (reason) {
    return { classId, sections: [], failure: failureText(reason) }
  }
}

/** So many classes are asked for at a time: what else the page loads needs the phone's few connections, too. */
const few = 4

/**
 * The sections of the class asked for last, or of several. They are emptied at once, so that no class is ever saved
 * with a section of another. Of several classes each is asked for until it has answered, and a failure costs its own
 * sections only: the list tells which are missing, and can ask for them again.
 */
export function useSections(classes: Option[]) {
  const [loaded, setLoaded] = useState<Loaded>({ answers: [] })
  const [loading, setLoading] = useState(false)
  const asked = useRef(new Map<string, Promise<Answer>>()).current
  const known = useRef(new Map<string, Option[]>()).current
  const turn = useRef(0)
  const whileShown = useWhileShown()

  /** Takes an id, or the JSON text of a list of ids. */
  const load = useCallback(
    async function loadAll(wanted: Id, then?: () => void) {
      const number = ++turn.current
      const isWanted = whileShown(() => number === turn.current)
      setLoaded({ answers: [] })
      setLoading(true)

      const listed = parseIds(wanted)
      const ids = listed.length > 0 ? listed : [wanted]
      const askOnce = (id: Id) => {
        if (listed.length === 0) return ask(id)
        const key = `${id}`
        const answer = asked.get(key) ?? ask(JSON.stringify([id]), id)
        asked.set(key, answer)
        answer.then(({ sections, failure }) => (failure ? asked.delete(key) : known.set(key, sections)))
        return answer
      }
      const answers: Answer[] = []
      for (let at = 0; at < ids.length; at += few) {
        const some = await Promise.all(ids.slice(at, at + few).map(askOnce))
        if (!isWanted()) return
        answers.push(...some)
        if (some.some(({ failure }) => !failure)) continue
        // Where none has come, the others aren't waited for.
        answers.push(...ids.slice(at + few).map(classId => ({ ...some[0], classId })))
        break
      }
      setLoaded({ answers, retry: () => loadAll(wanted, then) })
      setLoading(false)
      then?.()
    },
    [asked, known, whileShown],
  )
  const clear = useCallback(() => {
    turn.current++
    setLoaded({ answers: [] })
    setLoading(false)
  }, [])

  const sections = useMemo(() => optionsOf(loaded, classes), [loaded, classes])
  return { sections, known, loading, load, clear }
}

function optionsOf({ answers, retry }: Loaded, classes: Option[]): Options<Option> {
  const nameOf = ({ classId }: Answer) => classes.find(({ id }) => sameId(id, classId))?.name
  const sections = new Map(
    answers.flatMap(answer => answer.sections.map(section => [`${section.id}`, { ...section, answer }])),
  )
  // The service names a section by its letter alone. Where two are called alike, they read "III A" and "IV A".
  const letters = new Set([...sections.values()].map(({ name }) => name))
  const isClear = answers.length < 2 || letters.size === sections.size
  const options = [...sections.values()].map(({ answer, ...section }) =>
    isClear ? section : { ...section, name: joinFilled([nameOf(answer), section.name], ' ') },
  )
  const failed = answers.filter(({ failure }) => failure)
  if (failed.length === 0) return options
  const missing = failed.length < answers.length && joinFilled(failed.map(nameOf), ', ')
  return Object.assign(options, { failure: joinFilled([missing, failed[0].failure], ': '), retry })
}
