import { useEffect } from 'react'
import { useWhileShown } from '@/components/blocks/useWhileShown'
import { failureText, Services } from '@/services'
import { send } from '@/store'
import type { Choice } from '@/store/records'

/** Loads the classes and subjects that many forms offer. */
export function useChoices() {
  const whileShown = useWhileShown()
  useEffect(() => {
    const load = async () => {
      const classes = await Services.getClassDropdown<Choice[]>()
      whileShown(() => send({ type: 'ADD_CLASSES', classes: classes.data }))()
      const subjects = await Services.getSubjectDropdown<Choice[]>({})
      whileShown(() => send({ type: 'ADD_SUBJECTS', Subjects: subjects.data }))()
    }
    load().catch(reason => console.log('Classes and subjects could not be loaded:', failureText(reason)))
  }, [whileShown])
}
