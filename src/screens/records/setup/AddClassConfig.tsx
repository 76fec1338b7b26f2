/*
 * Adds a class, or edits the one whose id the route brings. `useForm` holds the values, checks
 * them and calls `save`, while `TeachersForm` draws the frame around the name field. After a
 * successful write the classes in the store are loaded again.
 */
import type { StaffScreen } from '@/app/routes'
import { TextField } from '@/components/blocks/TextField'
import { useForm } from '@/components/blocks/useForm'
import { useStored } from '@/components/blocks/useRecord'
import { failureText, Services } from '@/services'
import { senderOfAccount } from '@/store'
import type { Choice } from '@/store/records'
import { incomplete, TeachersForm } from './TeachersForm'

/**
 * Start values of a new class, and the source of the record's type.
 */
const noClass = { class_name: '', teacher_id: '', nick_name: '' }
type ClassRecord = typeof noClass

/** Other forms take their classes from the store. */
function reloadClasses() {
  const send = senderOfAccount()
  // Nobody waits for this promise, so a failure is logged and doesn't turn a saved class into an
  // error.
  Services.getClassDropdown<Choice[]>().then(
    ({ data }) => send({ type: 'ADD_CLASSES', classes: data }),
    reason => console.log('The classes could not be loaded anew:', failureText(reason)),
  )
}

export function AddClassConfig({ navigation, route }: StaffScreen<'AddClassConfig'>) {
  const { id } = route.params ?? {}
  // Without an id `useStored` gets null in place of a request. The test refuses a `teacher_id` of
  // '[]' as well as '', since an empty list written as text is still truthy.
  const form = useForm({
    start: noClass,
    stored: useStored<ClassRecord>(Services.editClassAdmin, id ? { id } : null),
    tests: [[incomplete, ({ class_name, teacher_id }) => !class_name || !teacher_id || teacher_id === '[]']],
    async save({ class_name, teacher_id, nick_name }) {
      const request = { class_name, teacher_id, status: '', nick_name }
      await (id ? Services.updateClassAdmin({ ...request, id }) : Services.addClassAdmin(request))
      // Comes after the awaited write, so that the list fetched can include the change.
      reloadClasses()
    },
    ok: {
      title: 'Successful',
      text: id ? 'Class updated sucessfully!' : 'Class added sucessfully!',
      after: navigation.goBack,
    },
  })
  return (
    <TeachersForm title={id ? 'Edit Class' : 'Add Class'} form={form} onBack={navigation.goBack}>
      <TextField
        required
        label="Class Name"
        placeholder="Enter Class Name"
        returnKeyType="done"
        value={form.values.class_name}
        onChangeText={class_name => form.set({ class_name })}
      />
    </TeachersForm>
  )
}
