/*
 * Lists the grading bands page by page, with adding, editing and deleting governed by one access
 * value that the list, the row menu and the add button share. usePagedList supplies the bands, and
 * useEditAndDelete works on that same list and hands back props for the header, the hint and the
 * rows. Editing and adding lead to the same form screen.
 */
import { View } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { joinFilled } from '@/components/blocks/isFilled'
import { failedToDelete } from '@/components/blocks/notes'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { RowCard } from '@/components/blocks/RowCard'
import { useAccess } from '@/components/blocks/useAccess'
import { usePagedList } from '@/components/blocks/usePagedList'
import { AddIfAllowed } from '@/components/buttons/AddIfAllowed'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { Text } from '@/components/Text'
import { Services } from '@/services'
import { strings } from '@/shared/strings'
import type { Id } from '@/store/records'
import { useEditAndDelete } from '../rowActions'

export interface Band {
  id: Id
  /**
   * Both bounds may arrive as numbers or as text, and 0 is a real lower bound, so a plain
   * truthiness check on them would lose a band.
   */
  from_value?: number | string
  to_value?: number | string
  grade?: string
  remarks?: string
}

/** The bands by which assessments are graded. */
export function E_LearningSetting({ navigation }: StaffScreen<'E_LearningSetting'>) {
  const access = useAccess('resultSettings')
  const bands = usePagedList<Band>(Services.getResultSettingListAdmin, { access, when: 'focus' })
  const menu = useEditAndDelete(bands, {
    access,
    // The whole band travels with its id, whereas the add button opens the same screen with no
    // params, so the form has to cope with both.
    edit: data => navigation.navigate('AddE_LearningSetting', { id: data.id, data, hasUpdateAccess: true }),
    question: 'Are you sure want to delete this Result Setting ?',
    remove: Services.deleteResultSettingAdmin,
    fail: failedToDelete,
  })
  // A row has no screen of its own to open, so a tap just clears the mark. A missing grade leaves
  // "Grade : " rather than printing the word undefined.
  return (
    <Page>
      <SimpleHeader isBack title={strings.result_settings} onBack={navigation.goBack} {...menu.header} />
      <PagedList
        list={bands}
        hint={menu.hint}
        empty={<View />}
        renderRow={band => (
          <RowCard {...menu.row(band)} onPress={menu.unmark}>
            <Text kind="name">{band.remarks}</Text>
            <Text kind="detail">{`Grade : ${band.grade ?? ''}`}</Text>
            <Text kind="detail">{`Range : ${joinFilled([band.from_value, band.to_value], ' - ')}`}</Text>
          </RowCard>
        )}
      />
      <AddIfAllowed access={access} go={() => navigation.navigate('AddE_LearningSetting')} />
    </Page>
  )
}
