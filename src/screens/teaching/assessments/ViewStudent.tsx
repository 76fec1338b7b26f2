/*
 * Shows the results of one assessment, class by class. The record is loaded by the route's id, its
 * class data goes through useClassTree, and the accordions draw that tree and report taps on
 * sections back to it. Until there is data, Awaited takes the place of the list.
 */
import type { StaffScreen } from '@/app/routes'
import { Column } from '@/components/blocks/Column'
import { Page } from '@/components/blocks/Page'
import { Awaited } from '@/components/blocks/Retry'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { EmptyComponent } from '@/components/lists/EmptyComponent'
import { useClassTree } from '@/components/lists/useClassTree'
import { listOf } from '@/shared/replies'
import { AssesmentViewAccordion } from './AssesmentViewAccordion'
import { useAssessment } from './useAssessment'

/** How each child did in an assessment. Of each class one section is open at a time. */
export function ViewStudent({ navigation, route }: StaffScreen<'ViewStudent'>) {
  const record = useAssessment(route.params.id)
  // This hook also runs before the record has arrived, when classData is undefined; listOf covers
  // that case.
  const { List, onPessOfSection } = useClassTree(listOf(record.data?.classData))
  // The tap handler passes the index of the class ahead of the section's position, so the
  // accordions must stay in the order of List. Sorting or filtering them here would open a section
  // of another class.
  return (
    <Page>
      <SimpleHeader isBack title={route.params.name} onBack={navigation.goBack} />
      {record.data ? (
        <Column>
          {List.length === 0 && <EmptyComponent />}
          {List.map(({ class_name, section }, at) => (
            <AssesmentViewAccordion
              // biome-ignore lint/suspicious/noArrayIndexKey: the tree knows its classes by position
              key={at}
              className={class_name}
              section={section}
              onPessOfSection={(tapped, position) => onPessOfSection(tapped, at, position)}
            />
          ))}
        </Column>
      ) : (
        <Awaited record={record} />
      )}
    </Page>
  )
}
