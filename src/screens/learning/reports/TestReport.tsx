/*
 * Lists class test results with an overall summary on top and a filter by subject and exam type.
 * The pickers in the sheet work on the filter's draft, and the list receives the filter once it
 * has been applied. A row leads to the leaderboard and hands over its whole record, so that screen
 * needs no lookup of the test.
 */
import type { ParentScreen } from '@/app/routes'
import { FilterButton } from '@/components/blocks/FilterButton'
import { FilterSheet } from '@/components/blocks/FilterSheet'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { PickerField } from '@/components/blocks/PickerField'
import { useFilter } from '@/components/blocks/useFilter'
import { useOptions } from '@/components/blocks/useOptions'
import { usePagedList } from '@/components/blocks/usePagedList'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { Services } from '@/services'
import { strings } from '@/shared/strings'
import type { Id } from '@/store/records'
import { marksIn, ResultCard, shareOf } from '../Results'
import { type TestResultRow, TestRow } from './TestRow'

type Entry = { id: Id; name?: string }

/** A student's marks in the class tests. */
export function TestReport({ navigation }: ParentScreen<'TestReport'>) {
  const filter = useFilter<{ subject_id: Id; exam_type: Id }>({ subject_id: '', exam_type: '' })
  // Round 0 means that no filter has been applied yet. The list then gets undefined instead of two
  // empty choices.
  const isFiltered = filter.round > 0
  const tests = usePagedList<TestResultRow>(Services.studentTestsTableDataAdmin, {
    filter: isFiltered ? filter : undefined,
  })
  const subjects = useOptions<Entry>(Services.getSubjectDropdown, { withAll: 1 })
  const examTypes = useOptions<Entry>(Services.examTypeDropdownAdmin)
  // The summary needs rows, while the filter button needs rows or an applied filter. Without the
  // second condition, a filter that matches nothing would hide the button needed to change it.
  const hasRows = tests.rows.length > 0

  return (
    <Page>
      <HeaderWithCart isBack title={strings.test_report} onBack={navigation.goBack} />
      <PagedList
        list={tests}
        joined
        header={
          (hasRows || isFiltered) && (
            <>
              {hasRows && <Overall tests={tests.rows} />}
              <FilterButton heading="Test Results" {...filter.button} />
            </>
          )
        }
        renderRow={data => (
          <TestRow test={data} onRanking={() => navigation.navigate('TestLeaderBoard', { data })} />
        )}
      />
      <FilterSheet filter={filter}>
        <PickerField
          label={strings.subject}
          placeholder="Select Subject"
          options={subjects}
          value={filter.draft.subject_id}
          onPick={({ id }) => filter.set({ subject_id: id })}
        />
        <PickerField
          label={strings.exam_type}
          placeholder="Select Exam Type"
          options={examTypes}
          value={filter.draft.exam_type}
          onPick={({ id }) => filter.set({ exam_type: id })}
        />
      </FilterSheet>
    </Page>
  )
}

/** Of the tests that have come so far. */
function Overall({ tests }: { tests: TestResultRow[] }) {
  // Half and quarter marks add up without a tail of digits.
  const sumOf = (field: 'marks_obtained' | 'total_marks') =>
    Math.round(tests.reduce((sum, test) => sum + marksIn(test[field]), 0) * 100) / 100
  // Each sum starts at 0 and is rounded to two decimals. Marks of 0.1 and 0.2 add up to
  // 0.30000000000000004 in floating point; times 100, rounded and divided by 100, that is 0.3.
  // marksIn comes before the addition because marks may be texts, and a plain + would join those
  // instead of adding them.
  const [obtained, total] = [sumOf('marks_obtained'), sumOf('total_marks')]
  // The share of the sums, not the average of the single percentages, so a test with a higher
  // total weighs more. Marks of 5 out of 10 and 40 out of 40 make 45 out of 50, which is 90%,
  // where the average would be 75%.
  const percent = Math.round(shareOf(obtained, total))
  return (
    <ResultCard
      title={strings.overall_review}
      percent={percent}
      label={`${percent}%`}
      lines={[
        ['Total Test', tests.length],
        ['Total Marks', total],
        ['Obtained', obtained],
      ]}
    />
  )
}
