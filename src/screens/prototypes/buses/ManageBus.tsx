/*
 * Shows sample rows for bus documents or for students, depending on the tab, with an add button
 * that follows the same choice. One flag derived from the tab decides both, so the row and the
 * form it leads to cannot drift apart.
 */
import type { StaffScreen } from '@/app/routes'
import { useTab } from '@/components/blocks/useTab'
import { AddButton } from '@/components/buttons/AddButton'
import { StuSta } from '@/components/buttons/StuSta'
import { Header } from '@/components/headers/Header'
import { SameRows } from '../parts/Card'
import { SampleRow, sampleAddress } from '../parts/rows'
import { Sketch } from '../parts/Sketch'

export function ManageBus({ navigation }: StaffScreen<'ManageBus'>) {
  const tab = useTab()
  // Tab 1 is the document list. Tabs 2 and 3 both fall to the other branch, so they show student
  // rows and open 'AddAllocateStudent'.
  const isDocuments = tab.shown === 1
  return (
    <Sketch
      header={
        <Header
          isBack
          isMenu
          title="Manage Bus"
          menuData={[{ name: 'Add Document' }, { name: 'Edits' }]}
          onBack={navigation.goBack}
        />
      }
      over={<AddButton go={() => navigation.navigate(isDocuments ? 'AddManageDoc' : 'AddAllocateStudent')} />}
    >
      <StuSta three text1="Add Details" text2="Allocate" text3="Deallocate" {...tab.bar} />
      <SameRows times={8}>
        {isDocuments ? (
          <SampleRow number={1} name="Document Name" />
        ) : (
          <SampleRow lines={['Nursery | A', sampleAddress]} />
        )}
      </SameRows>
    </Sketch>
  )
}
