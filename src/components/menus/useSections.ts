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

/**
 * The sections of the class asked for last, or of several. They are emptied at once, so that no class is ever saved
 * with a section of another. Of several classes each is asked for once, and a failure costs its own sections only: the
 * list tells which are missing, and can ask for them again.
 */
export function useSections(classes: Option[]) {
  const [loaded, setLoaded] = useState<Loaded>({ answers: [] })
  const [loading, setLoading] = useState(false)
  const known = useRef(new Map<string, Promise<Answer>>()).current
  const failed = useRef<Id[]>([])
  const turn = useRef(0)
  const whileShown = useWhileShown()

  /** Takes an id, or the JSON text of a list of ids. */
  const load = useCallback(
    function loadAll(wanted: Id, then?: (sections: Option[], isWhole: boolean) => void) {
      const number = ++turn.current
      const ids = parseIds(wanted)
      // A failed class is asked for again when the user says so, or has chosen it anew.
      for (const id of failed.current) if (!ids.some(each => sameId(each, id))) known.delete(`${id}`)
      const answers = ids.map(id => known.get(`${id}`) ?? ask(JSON.stringify([id]), id))
      ids.forEach((id, at) => void known.set(`${id}`, answers[at]))

      setLoaded({ answers: [] })
      setLoading(true)
      const end = whileShown((answers: Answer[]) => {
        if (number !== turn.current) return
        failed.current = answers.flatMap(({ classId, failure }) => (failure ? classId : []))
        const retry = () => {
          for (const id of failed.current) known.delete(`${id}`)
          loadAll(wanted, then)
        }
        setLoaded({ answers, retry })
        setLoading(false)
        const sections = answers.flatMap(each => each.sections)
        if (failed.current.length < answers.length) then?.(sections, failed.current.length === 0)
      })
      Promise.all(ids.length > 0 ? answers : [ask(wanted)]).then(end)
    },
    [known, whileShown],
  )
  const clear = useCallback(() => {
    turn.current++
    for (const id of failed.current) known.delete(`${id}`)
    setLoaded({ answers: [] })
    setLoading(false)
  }, [known])

  const sections = useMemo(() => optionsOf(loaded, classes), [loaded, classes])
  return { sections, loading, load, clear }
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
