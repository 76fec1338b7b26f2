import type { Id } from '@/store/records'

/** The code of a student's card, by which others mark the student. */
export const codeOfStudent = (id: Id) => btoa(`student-${id}`)

/** What the code on a school's wall is made of; nothing when the text is no such code. */
export function codeParts(text: string): string[] | undefined {
  try {
    return atob(text).split('-')
  } catch {
    return undefined
  }
}
