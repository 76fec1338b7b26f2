/*
 * Draws the common body of the student dialogs: the caller's fields for the group, then the
 * students of that group, then the buttons. It holds no draft of its own; the selection comes in
 * as a prop and changes go out through `onStudents`. Students are loaded for the group that is
 * named, brought into the shape of options, and handed over with the chosen ids on saving. Ids are
 * turned into numbers where possible, for both the display and the result.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { SheetHead } from '@/components/base/SheetHead'
import { useOptions } from '@/components/blocks/useOptions'
import { QuietButton } from '@/components/buttons/QuietButton'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { ChoiceField } from '@/components/menus/ChoiceField'
import { Text } from '@/components/Text'
import { alert } from '@/platform/dialogs'
import { Space } from '@/shared/space'
import type { Choice, Id } from '@/store/records'

/**
 * The name may come under either key, and both may be absent.
 */
export interface Student {
  id: Id
  name?: string
  student_name?: string
}

export interface Selection {
  /** When it was begun, in milliseconds. */
  id: number
  studentId: Id[]
  /** All who were on offer. */
  students: Choice[]
}

export interface SelectionProps<Kind extends Selection> {
  isVisible: boolean
  /** The selection to change; without one a new one begins. */
  initialData?: Kind | null
  onSave(selection: Kind): void
  onCancel(): void
}

/**
 * The start time doubles as the id, which the dialogs also pass along when they fetch students.
 */
export const newSelection = (): Selection => ({ id: Date.now(), studentId: [], students: [] })

interface Props<Kind extends Selection> extends Pick<SelectionProps<Kind>, 'onSave' | 'onCancel'> {
  title: string
  /** Said where the group or its students are not chosen. */
  whenIncomplete: string
  selection: Kind
  onStudents(ids: Id[]): void
  /** What names the group; null until it is chosen. */
  group: Record<string, Id> | null
  /**
   * May give undefined in place of a promise, when the caller has no way to fetch.
   */
  load(): Promise<Student[]> | undefined
  /** The fields that choose the group. */
  children: ReactNode
}

const optionsOf = (students: Student[]): Choice[] =>
  students.map(student => {
    // `||` also skips an empty `name`. A student with id 10 and only `student_name` gets the id
    // "10" and that name; the text id and the name stand after the spread, so they replace the raw
    // ones.
    const [id, name] = [`${student.id}`, student.name || student.student_name || '']
    return { ...student, id, value: id, name, label: name }
  })

/**
 * The text "10" becomes 10, while "a7" or "-1" stays as it is, since only digits pass.
 */
const asWholeNumber = (id: Id) => (/^\d+$/.test(`${id}`) ? Number(id) : id)

/** The inside of a dialog that chooses a group, and then some of its students. */
export function SelectionForm<Kind extends Selection>(props: Props<Kind>) {
  const { title, whenIncomplete, selection, onStudents, group, load, onSave, onCancel, children } = props
  // The students are wrapped as a successful reply, the form that a service would give. `group` is
  // passed as the parameters, null until the group is chosen. A rejected `load` rejects here too
  // and does not become an empty success.
  const students = useOptions<Choice, Student>(
    async () => ({ status: 'success', data: (await load()) ?? [] }),
    group,
    optionsOf,
  )
  // Wrapping and flattening accept a missing value, a single id or a list, and always give a list.
  const studentId = [selection.studentId ?? []].flat().map(asWholeNumber)
  // Nothing is handed over unless there are both a group and a student; otherwise the caller's
  // message appears. `students` is everything on offer, copied into a plain array, not just the
  // chosen ones.
  const save = () =>
    group && studentId.length > 0
      ? onSave({ ...selection, studentId, students: [...students] })
      : alert(whenIncomplete)
  // Shown only once loading is over, so an empty list is not announced too early.
  const supply = students.length > 0 ? `${students.length} students available` : 'No students available'
  return (
    <>
      <SheetHead title={title} onClose={onCancel} />
      {children}
      {group && (
        <View style={styles.students}>
          <Text kind="detail">{students.loading ? 'Loading students...' : supply}</Text>
          {studentId.length > 0 && (
            <Text kind="label" tone="school">
              Selected: {studentId.length} {studentId.length > 1 ? 'students' : 'student'}
            </Text>
          )}
          <ChoiceField label="Select Students" options={students} chosen={studentId} onChange={onStudents} />
        </View>
      )}
      <View style={styles.buttons}>
        <QuietButton title="Cancel" flex={1} onPr={onCancel} />
        <SubmitButton title="Save" flex={1} onPr={save} />
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  students: { gap: Space.small, marginTop: Space.large },
  buttons: { flexDirection: 'row', gap: Space.medium, marginTop: Space.large },
})
