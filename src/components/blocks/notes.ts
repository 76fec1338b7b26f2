import { alert } from '@/platform/dialogs'
import { failureText } from '@/services'
import { send } from '@/store'

/** What the user is told when something has ended: a plain text, or a dialog with a title and what comes after its `button`, "Ok" unless said. */
export type Note =
  string | { title: string; text?: string; button?: string; after?: () => void } | (() => void)

export function tell(note: Note) {
  if (typeof note === 'function') note()
  else if (typeof note === 'string') alert(note)
  else alert(note.title, note.text, [{ text: note.button ?? 'Ok', onPress: note.after }])
}

/** The banner that drops in from the top and leaves by itself. */
export const banner = (type: 'error' | 'success', title: string, message: string) => () =>
  send({ type: 'SHOWERROR', isAlert: true, responseObject: { type, title, message } })

/** The `fail` of a delete that tells by a banner. */
export const failedToDelete = (reason: unknown) =>
  banner('error', 'Error', `Failed to Delete\n${failureText(reason)}`)()
