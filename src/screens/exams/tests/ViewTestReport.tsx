/*
 * Shows a test with its students and saves the marks entered for those that are ticked. The sheet
 * comes from the service by the test's id, and the exam type's name is added from what the phone
 * keeps. Typed marks gather in an object beside the sheet, pass a check against the total as they
 * are entered, and meet the stored marks again only on saving. A successful save leads back to the
 * list.
 */
import { useCallback, useRef } from 'react'
import type { StaffScreen } from '@/app/routes'
import { Card } from '@/components/blocks/Card'
import { Facts } from '@/components/blocks/Facts'
import { joinFilled } from '@/components/blocks/isFilled'
import { useAction } from '@/components/blocks/useAction'
import { useChoice } from '@/components/blocks/useChoice'
import { useStored } from '@/components/blocks/useRecord'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Header } from '@/components/headers/Header'
import { alert } from '@/platform/dialogs'
import { type Params, Services } from '@/services'
import { UnixToDate } from '@/shared/dates'
import { Space } from '@/shared/space'
import { strings } from '@/shared/strings'
import { CardsPage } from '../CardsPage'
import { examTypeName } from './keptOptions'
import { MarksAccordion } from './MarksAccordion'
import { isAboveTotal, marksToSave, type StudentMarkRow, type TestMarksSheet, type TypedMarks } from './marks'

/**
 * The two steps can't run at once, as the name is looked up by the exam type's id in the reply. If
 * the phone doesn't hold that type, the name is empty and the sheet still loads.
 */
async function loadSheet(params: Params) {
  const reply = await Services.viewTest<TestMarksSheet>(params)
  return { ...reply, examType: await examTypeName(reply.data?.test_data?.exam_type) }
}

export function ViewTestReport({ navigation, route }: StaffScreen<'ViewTestReport'>) {
  const { id, added_by } = route.params.item
  const sheet = useStored<TestMarksSheet, { examType: string }>(loadSheet, { id })
  // Until the sheet is there, an empty object and an empty list stand in, so the lines below need
  // no checks of their own.
  const test = sheet.data?.test_data ?? {}
  const students = sheet.data?.student_list ?? []
  const classed = joinFilled([test.class_name, test.section_name])
  const choice = useChoice(students, student => student.id)
  // A ref and not state, so that a keystroke doesn't draw the whole class again. The object stays
  // the same one for as long as the screen is mounted.
  const typed = useRef<TypedMarks>({}).current
  const { run, busy } = useAction()

  // Kept the same between draws by useCallback, because the memoized rows get it as a prop.
  const enter = useCallback(
    (student: StudentMarkRow, text: string) => {
      // With a total of 20, "25" is refused and "20" is taken. "AB" becomes NaN, which is not
      // greater than 20, so it is taken as well. A refused text isn't stored, and the last one
      // taken stays.
      const isTaken = !isAboveTotal(text, student)
      if (isTaken) typed[student.id] = text
      else alert('Please fill valid marks obtained')
      return isTaken
    },
    [typed],
  )
  // Ticks decide what is sent: a mark typed for an unticked student stays behind.
  const save = () => {
    if (choice.rows.length === 0) return alert('Please select at least one student!')
    // A ticked student with nothing typed goes out with the stored mark. The result is already
    // JSON text.
    const obtain_marks = marksToSave(choice.rows, typed)
    run(() => Services.testsReportDataUpdateAdmin({ test_id: id, obtain_marks, sendSms: false }), {
      leave: true,
      ok: { title: 'Successfull', text: 'Marks Saved Successfully', after: navigation.goBack },
    })
  }

  return (
    <CardsPage
      record={sheet}
      header={<Header isBack title={test.subject_name} onBack={navigation.goBack} />}
      button={students.length > 0 && <SubmitButton title={strings.save} isLoading={busy} onPr={save} />}
    >
      <Card gap={Space.large}>
        <Facts
          blank=" "
          lines={[
            test.class_name != null && ['Class : ', classed],
            ['Exam Type : ', sheet.reply?.examType],
            test.total_marks != null && ['Total Marks : ', test.total_marks],
            ['Added By : ', added_by],
            Number(test.exam_date) > 0 && ['Exam date : ', UnixToDate(test.exam_date, 'dat')],
          ]}
        />
      </Card>
      {students.length > 0 && (
        <MarksAccordion List={students} classed={classed} typed={typed} choice={choice} withAmount={enter} />
      )}
    </CardsPage>
  )
}
