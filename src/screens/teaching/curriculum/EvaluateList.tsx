/*
 * Loads the students and the remarks on offer for a subtopic, lets the teacher tick students and
 * pick a remark for each, and sends the ticked ones in one request. A pick is kept as a position
 * in the list of remarks and becomes a remark id on saving. Ticks and picks are separate state, so
 * a remark can be set for a student who isn't ticked; it is kept but not sent.
 */
import { useCallback, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { Footer } from '@/components/blocks/Footer'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { useAction } from '@/components/blocks/useAction'
import { useChoice } from '@/components/blocks/useChoice'
import { usePagedList } from '@/components/blocks/usePagedList'
import { QuietButton } from '@/components/buttons/QuietButton'
import { TickBox } from '@/components/buttons/TickBox'
import { Header } from '@/components/headers/Header'
import { Text } from '@/components/Text'
import { alert } from '@/platform/dialogs'
import { Services } from '@/services'
import { listOf } from '@/shared/replies'
import { Space } from '@/shared/space'
import type { Id } from '@/store/records'
import { asOnePage } from '../replies'
import { EvaluationRow, type Remark, type Student } from './EvaluationRow'

/** The teacher gives each ticked student a remark on one subtopic. */
export function EvaluateList({ navigation, route }: StaffScreen<'EvaluateList'>) {
  const { curriculumId, subTopicId, chapterId, topicId, skillId } = route.params
  const subtopic = { curriculum_id: curriculumId, sub_topic_id: subTopicId }
  // Both lists come in one reply. The remarks aren't rows, so they ride along on the returned
  // object and are read back through students.reply. Until they are there, the rows make do with
  // an empty list and the footer with Save stays away.
  const students = usePagedList<Student, { remarks: Remark[] }>(async () => {
    const reply = await Services.curriculumStudentList<{ student_list?: Student[]; remark_data?: Remark[] }>(
      subtopic,
    )
    return { ...asOnePage(reply, reply.data?.student_list), remarks: listOf(reply.data?.remark_data) }
  })
  const { remarks } = students.reply
  const ticked = useChoice(students.rows, ({ id }) => id)
  // Ticking every student by hand doesn't tick this box, but any untick clears it.
  const [isAllTicked, setAllTicked] = useState(false)
  // Holds just the levels that were set. A student without an entry counts as 0, the first remark,
  // both in the row and on saving.
  const [levels, setLevels] = useState<Record<Id, number>>({})
  const { run, busy } = useAction()

  const { toggle } = ticked
  // Remains the same function as long as toggle does, which lets the memoised rows skip drawing.
  const tick = useCallback(
    (student: Student) => {
      toggle(student)
      setAllTicked(false)
    },
    [toggle],
  )
  // Reads the old levels through the updater, so it needs no dependencies and is never made anew.
  const setLevel = useCallback(
    ({ id }: Student, level: number) => setLevels(old => ({ ...old, [id]: level })),
    [],
  )
  // Goes by the box and not by the ticks: if all were ticked by hand, the box is still clear, and
  // the next tap ticks all again and sets it.
  const tickAll = () => {
    ticked.all(!isAllTicked)
    setAllTicked(!isAllTicked)
  }
  // With no remarks on offer, offered[0].id would throw for the first ticked student, so that case
  // ends in an alert.
  const save = (offered: Remark[]) => {
    if (ticked.ids.length > 0 && offered.length === 0) return alert('Something Went Wrong!')
    // Say students 4 and 9 are ticked, 4 at level 2 and 9 never touched: student_data is then a
    // JSON text that pairs 4 with the id of offered[2] and 9 with that of offered[0].
    const evaluation = {
      ...subtopic,
      chapter_id: chapterId ?? undefined,
      topic_id: topicId ?? undefined,
      skill_id: skillId ?? undefined,
      student_data: JSON.stringify(
        ticked.ids.map(id => ({ student_id: id, remark_id: offered[levels[id] ?? 0].id })),
      ),
    }
    run(() => Services.curriculumTeacherEvaluation(evaluation), { leave: true })
  }

  return (
    <Page>
      <Header isBack title="Evaluate" onBack={navigation.goBack} />
      {students.rows.length > 0 && (
        <View style={styles.all}>
          <Text kind="name">{`${ticked.ids.length} Selected`}</Text>
          <TickBox name="Select all" checked={isAllTicked} onPress={tickAll} />
        </View>
      )}
      <PagedList
        list={students}
        joined
        renderRow={student => (
          <EvaluationRow
            student={student}
            remarks={remarks ?? []}
            level={levels[student.id] ?? 0}
            isTicked={ticked.has(student)}
            onTick={tick}
            onLevel={setLevel}
          />
        )}
      />
      {remarks && (
        <Footer>
          <QuietButton title="Save" isLoading={busy} onPr={() => save(remarks)} />
        </Footer>
      )}
    </Page>
  )
}

const styles = StyleSheet.create({
  all: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 2 * Space.large,
    paddingTop: Space.large,
    paddingBottom: Space.small,
  },
})
