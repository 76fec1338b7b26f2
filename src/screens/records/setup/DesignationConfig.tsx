/*
 * Lists the designations on the second tab, where they can be edited, deleted and added to, and
 * shows an empty notice on the first. One set of rights governs the list, the row menu and the add
 * button. Deleting goes from the menu through a confirmation to the service, and then takes the
 * row out of the list.
 */
import type { StaffScreen } from '@/app/routes'
import { NumberedRow } from '@/components/blocks/NumberedRow'
import { failedToDelete } from '@/components/blocks/notes'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { RowCard } from '@/components/blocks/RowCard'
import { useAccess } from '@/components/blocks/useAccess'
import { useAction } from '@/components/blocks/useAction'
import { usePagedList } from '@/components/blocks/usePagedList'
import { editRight, useRowMenu } from '@/components/blocks/useRowMenu'
import { useTab } from '@/components/blocks/useTab'
import { CommonPlusWithMenu } from '@/components/buttons/CommonPlusWithMenu'
import { DisabledButton } from '@/components/buttons/DisabledButton'
import { TopTabs } from '@/components/buttons/TopTabs'
import { Header } from '@/components/headers/Header'
import { EmptyComponent } from '@/components/lists/EmptyComponent'
import { Services } from '@/services'
import { strings } from '@/shared/strings'
import type { Choice } from '@/store/records'

/** The job titles to which the staff and their rights are tied. The first tab has no rows of its own. */
export function DesignationConfig({ navigation }: StaffScreen<'DesignationConfig'>) {
  const { shown, key, bar } = useTab()
  const isAttributes = shown === 1
  // Designations have no rights of their own.
  const access = useAccess('enquiries')
  // `skip` is set on the Attributes tab, which has nothing to fetch.
  const list = usePagedList<Choice>(Services.getDesignationListAdmin, {
    key,
    skip: isAttributes,
    access,
    when: 'answer',
  })
  const { run } = useAction()
  // Delete is wrapped in an arrow function because `remove` is declared further down. Passing
  // `remove` itself would read the constant before it is set and throw on render.
  const menu = useRowMenu(
    list,
    [
      {
        name: 'Edit',
        ...editRight,
        // The name goes along with the id because the form fills its field from the parameters.
        run: ({ id, name }) => navigation.navigate('AddSyllabusConfig', { id, name }),
      },
      { name: 'Delete', needs: 'hasDeleteAccess', run: designation => remove(designation) },
    ],
    { access },
  )
  const remove = ({ id }: Choice) =>
    run(() => Services.deleteDesignationAdmin({ id }), {
      ask: { title: 'Delete', text: 'Are you sure want to delete this Desgnation?', no: 'NO' },
      // The list is corrected by id on the spot and not fetched anew.
      ok: () => list.drop(id),
      fail: failedToDelete,
    })

  // The empty notice gives way to `PagedList` when `list.isClosed` is set, even on the first tab.
  return (
    <Page>
      <Header isBack title="Designation" onBack={navigation.goBack} {...menu.header} />
      <TopTabs text1="Attributes" text2={strings.setting} {...bar} />
      {isAttributes && !list.isClosed ? (
        <EmptyComponent />
      ) : (
        <PagedList
          pull
          list={list}
          hint={menu.hint}
          renderRow={(row, position) => (
            <RowCard {...menu.row(row)}>
              <NumberedRow position={position} name={row.name} />
            </RowCard>
          )}
        />
      )}
      {access.may('hasAddAccess') ? (
        <CommonPlusWithMenu
          menu={[{ name: 'Add Designation', navigation: 'AddSyllabusConfig' }]}
          navigation={navigation}
        />
      ) : (
        <DisabledButton text="You don't have access for add a new comment" />
      )}
    </Page>
  )
}
