/*
 * Fetches two lists once, when the component mounts, and puts each into the store as it arrives.
 * They load in turn, so if the classes fail, the subjects are not asked for; the failure is only
 * logged.
 */
import { useEffect } from 'react'
import { failureText, Services } from '@/services'
import { senderOfAccount } from '@/store'
import type { Choice } from '@/store/records'

/** Loads the classes and subjects that many forms offer. */
export function useChoices() {
  useEffect(() => {
    const send = senderOfAccount()
    const load = async () => {
      const classes = await Services.getClassDropdown<Choice[]>()
      send({ type: 'ADD_CLASSES', classes: classes.data })
      const subjects = await Services.getSubjectDropdown<Choice[]>({})
      send({ type: 'ADD_SUBJECTS', Subjects: subjects.data })
    }
    load().catch(reason => console.log('Classes and subjects could not be loaded:', failureText(reason)))
  }, [])
}
