/*
 * Shows one diary entry and, under it, a tree of the people it went to. `loadEntry` fetches the
 * entry and reshapes the recipients, which the service sends in one of two forms, into a single
 * `List`. The page then picks the accordion that fits that form. Loading and reshaping are one
 * step, so the entry, its kind and its list arrive together.
 */
import type { StaffScreen } from '@/app/routes'
import { Column } from '@/components/blocks/Column'
import { Page } from '@/components/blocks/Page'
import { Retry } from '@/components/blocks/Retry'
import { noRecord, recordIn, useRecord } from '@/components/blocks/useRecord'
import { useDownload } from '@/components/files/useDownload'
import { Header } from '@/components/headers/Header'
import { CenterLoader } from '@/components/lists/CenterLoader'
import { type Reply, Services } from '@/services'
import { listOf } from '@/shared/replies'
import type { Id } from '@/store/records'
import { ClassSeenAccordion, DaycareRecipientAccordion } from '../recipients/accordions'
import { branchOf, classesOf, type ListedStudent } from '../recipients/branches'
import { TreeCard } from '../recipients/TreeCard'
import { useOpening } from '../recipients/useTree'
import { EntryCard, type ShownEntry } from './EntryCard'

/**
 * The reply's useful part. The school's recipients come in `classData2`, a row for each section of
 * a class; the daycare's come in `daycareData`, a row for each category.
 */
interface Sent {
  diary?: ShownEntry
  classData2?: { class_name?: string; section?: string; data?: ListedStudent[] }[]
  daycareData?: { category_name?: string; students?: ListedStudent[] }[]
}

async function loadEntry(id: Id) {
  const reply: Reply<Sent | null> = await Services.viewDiaryAdmin({ id })
  const entry = recordIn(reply.data?.diary)
  // Throwing makes a reply without an entry count as a failure, so the page shows the retry and
  // not an empty card.
  if (!entry) throw new Error(noRecord)
  // `activity_for` may be a number or a text; through `String` both 2 and "2" mean the daycare.
  const isDaycare = String(entry.activity_for) === '2'
  // Daycare rows become branches directly, their students told apart by `student_id`. School rows
  // become branches named by section, which `classesOf` gathers under their classes.
  const List = isDaycare
    ? listOf(reply.data?.daycareData).map(row => branchOf(row.category_name, row.students, 'student_id'))
    : classesOf(listOf(reply.data?.classData2), row => branchOf(row.section, row.data))
  // Keeps the rest of the reply and replaces its `data` with the reshaped one.
  return { ...reply, data: { entry, isDaycare, List } }
}

/** One entry, with who has got it and who has seen it. */
export function ViewDiary({ navigation, route }: StaffScreen<'ViewDiary'>) {
  const { id } = route.params.data
  const { data, failure, reload } = useRecord(() => loadEntry(id), { key: id })
  const opening = useOpening({ one: data?.isDaycare })
  const download = useDownload('File Downloaded successfully!!')
  // Must follow the same flag as the building of `List`, since each accordion gets the list made
  // for it. Until the data is there the choice has no effect, as nothing of it is drawn.
  const Recipients = data?.isDaycare ? DaycareRecipientAccordion : ClassSeenAccordion
  // Data is tested before failure, so an entry already at hand stays on show; the loader stands
  // for neither.
  return (
    <Page>
      <Header isBack title={data?.entry.activity_name ?? ''} onBack={navigation.goBack} />
      {data ? (
        <Column>
          <EntryCard entry={data.entry} onDownload={download} />
          {data.List.length > 0 && (
            <TreeCard>
              <Recipients List={data.List} {...opening} />
            </TreeCard>
          )}
        </Column>
      ) : failure ? (
        <Retry reason={failure} onPress={reload} />
      ) : (
        <CenterLoader />
      )}
    </Page>
  )
}
