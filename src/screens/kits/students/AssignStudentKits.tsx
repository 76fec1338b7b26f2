/*
 * Lets the office tick students for one cart line, up to the line's quantity, and sends their ids
 * to the server. The filter decides which students are listed, while the marks live apart from the
 * list and so can span several filters. After a successful save, the chosen students are written
 * into the params of the cart page below, and the screen goes back to it.
 */
import { CommonActions } from '@react-navigation/native'
import { useCallback } from 'react'
import type { StaffScreen } from '@/app/routes'
import { type ClassSection, ClassSectionFields } from '@/components/blocks/ClassSectionFields'
import { FilterSheet } from '@/components/blocks/FilterSheet'
import { Footer } from '@/components/blocks/Footer'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { PickerField } from '@/components/blocks/PickerField'
import { useAction } from '@/components/blocks/useAction'
import { useChoice } from '@/components/blocks/useChoice'
import { useFilter } from '@/components/blocks/useFilter'
import { useOptions } from '@/components/blocks/useOptions'
import { usePagedList } from '@/components/blocks/usePagedList'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { TextBoxWithFilter } from '@/components/lists/TextBoxWithFilter'
import { Text } from '@/components/Text'
import { alert } from '@/platform/dialogs'
import { useLatest } from '@/platform/useLatest'
import { Services } from '@/services'
import type { Choice, Id } from '@/store/records'
import { countOf } from '../prices'
import type { AssignedStudent } from '../records'
import { NoStudents, StudentRow } from './StudentRow'

/** Chooses the students who get the pieces of one line of the school's cart, from as many classes as it takes. */
export function AssignStudentKits({ navigation, route }: StaffScreen<'AssignStudentKits'>) {
  const { item, alreadySelected } = route.params
  const qty = countOf(item.qty)
  const years = useOptions<Choice>(Services.academicYearDropdownAdmin)
  const filter = useFilter<ClassSection & { year: Id }>({ year: '' })
  // The round is 0 until a filter has been applied. Till then the list resolves to nothing without
  // a request, and its empty text asks for a filter.
  const isFiltered = filter.round > 0
  const students = usePagedList<AssignedStudent>(
    async () => {
      const data = isFiltered
        ? (await Services.getStudentDropdown<AssignedStudent[]>({ ...filter.applied })).data
        : []
      // The dropdown's answer is wrapped in the reply shape that the paged list expects.
      return { status: 'success', data }
    },
    { key: filter.round },
  )
  // The marks start from the students assigned before, and `keep` holds on to them when another
  // filter replaces the rows.
  const marks = useChoice(students.rows, student => student.id, { start: alreadySelected, keep: true })
  const { run } = useAction()

  // Reading the marks through a ref lets `toggle` stay the same function from tick to tick. If it
  // depended on `marks`, the memoized rows would all be drawn again with each tick.
  const latest = useLatest(marks)
  const toggle = useCallback(
    (student: AssignedStudent) => {
      const { has, ids, toggle } = latest.current
      // Taking a tick away is allowed at any count, a new one only below the limit. With a `qty`
      // of 2, the third student brings the alert, but either of the first two can still be
      // unticked.
      if (has(student) || ids.length < qty) toggle(student)
      else alert(`You Can Only Select up to ${qty} students!`)
    },
    [latest, qty],
  )

  const assign = () => {
    // Ticking can't pass the limit, but the starting marks can: three students assigned earlier to
    // a line that now has a quantity of 2 are stopped here.
    if (marks.ids.length > qty) return alert(`Select up to ${qty} students only!`)
    const { id } = item
    const alreadySelected = marks.rows.map(student => ({ ...student, isChecked: true }))
    const assignment = async () => {
      // The save comes first. If it throws, the cart's params stay as they were.
      await Services.cartAssignStudentStoreAdmin({ id, student_id: JSON.stringify(marks.ids) })
      const cart = navigation.getState().routes.findLast(({ name }) => name === 'CheckOutPage')
      // `setParams` applies to the focused route by default; `source` directs it to the cart page,
      // which lies further down the stack. If no cart is open, there is nothing to update.
      if (cart) navigation.dispatch({ ...CommonActions.setParams({ alreadySelected, id }), source: cart.key })
    }
    return run(assignment, { leave: true, ok: () => navigation.goBack() })
  }

  return (
    <Page>
      <HeaderWithCart isBack title="Assign Students" onBack={navigation.goBack} />
      <PagedList
        joined
        list={students}
        header={
          <>
            <TextBoxWithFilter {...filter.button} />
            <Text kind="label">{`Select up to ${qty} students`}</Text>
          </>
        }
        empty={<NoStudents />}
        renderRow={(student, at) => (
          <StudentRow student={student} number={at + 1} isChecked={marks.has(student)} onToggle={toggle} />
        )}
      />
      {marks.ids.length > 0 && (
        <Footer>
          <SubmitButton title="Assign" onPr={assign} />
        </Footer>
      )}
      <FilterSheet filter={filter} title="Filter By :" apply="Apply Filter">
        <PickerField
          label="Academic Year"
          options={years}
          value={filter.draft.year}
          onPick={({ id }) => filter.set({ year: id })}
        />
        <ClassSectionFields value={filter.draft} onChange={filter.set} />
      </FilterSheet>
    </Page>
  )
}
