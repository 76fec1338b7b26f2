import { StyleSheet } from 'react-native'
import { parseIds } from '@/components/base/options'
import { useOptions } from '@/components/blocks/useOptions'
import type { PickedFile } from '@/components/files/DocumentPickerModal'
import { Services } from '@/services'
import { Space } from '@/shared/space'
import { useStore } from '@/store'
import { type Choice, type Id, isId } from '@/store/records'

/** Unlike for `filled`, blanks count as a text in these forms. */
export const isAnyEmpty = (...values: (string | number)[]) => values.includes('')

/** A choice that was made and emptied again is none. */
export const isChosen = (ids: string) => ids !== '' && ids !== '[]'

/** The one id of a stored choice, which is a list or a bare id, as JSON text or not. Neither several nor 0 are one. */
export function oneIdOf(stored: unknown): Id | undefined {
  const listed = parseIds(stored)
  const ids = listed.length > 0 ? listed : (String(stored ?? '').match(/\w+/g) ?? [])
  return ids.length === 1 && isId(ids[0]) ? ids[0] : undefined
}

export const fileFields = (files: PickedFile[]) =>
  Object.fromEntries(files.map((file, position) => [`documentFile[${position}]`, file]))

/** The school's subjects as the home has loaded them. Where it hasn't, they are asked for. */
export function useSubjects() {
  const known = useStore(state => state.AppDataReducer.Subjects)
  const isKnown = Array.isArray(known) && known.length > 0
  const asked = useOptions<Choice>(Services.getSubjectDropdown, isKnown ? null : {})
  return isKnown ? known : asked
}

/** The class pickers bring space above them, which a form's card has already. */
export const formStyles = StyleSheet.create({
  pickers: { marginTop: -Space.large },
  classes: { marginTop: 0 },
})
