/*
 * Lists the school's classes on one tab and its sections on the other, with a menu for editing a
 * row and a button for adding. The tab decides which list is fetched, whose rights apply and which
 * form "Edit" opens. Classes can also be switched between active and inactive. The adding menu is
 * put together from the rights to both kinds, whichever tab is shown.
 */
import type { StaffScreen } from '@/app/routes'
import { joinFilled } from '@/components/blocks/isFilled'
import { NumberedRow } from '@/components/blocks/NumberedRow'
import { notificationOf } from '@/components/blocks/notificationOf'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { RowCard } from '@/components/blocks/RowCard'
import { useAccess } from '@/components/blocks/useAccess'
import { useAction } from '@/components/blocks/useAction'
import { usePagedList } from '@/components/blocks/usePagedList'
import { useReturn } from '@/components/blocks/useReturn'
import { editRight, useRowMenu } from '@/components/blocks/useRowMenu'
import { useTab } from '@/components/blocks/useTab'
import { CommonPlusWithMenu, type MenuEntry } from '@/components/buttons/CommonPlusWithMenu'
import { DisabledButton } from '@/components/buttons/DisabledButton'
import { TopTabs } from '@/components/buttons/TopTabs'
import { Header } from '@/components/headers/Header'
import { Services } from '@/services'
import { UnixToDate } from '@/shared/dates'
import { useStore } from '@/store'
import { type Id, sameId } from '@/store/records'
import { StatusButton } from '../StatusButton'

/** A class, or a section with the name of its class. */
interface Row {
  id: Id
  name: string
  created_at: number
  /**
   * Held as '1' or '2' when a change is written into the list, though the service is sent the
   * words "active" and "inactive".
   */
  status?: string
  /**
   * Put before the section's own name on the second tab.
   */
  class_name?: string
}

const isActive = ({ status }: Row) => sameId(status, 1)

/** The school's classes and sections, and the way to its subjects and designations. */
export function Configuration({ navigation, route }: StaffScreen<'Configuration'>) {
  const { shown, key, show, bar } = useTab()
  const isClasses = shown === 1
  // Both hooks run on every render, since React needs the same hooks in the same order. The choice
  // between them follows below.
  const [ofClasses, ofSections] = [useAccess('classes'), useAccess('sections')]
  const access = isClasses ? ofClasses : ofSections
  // Without app data `Number(undefined)` is NaN, and NaN > 1 is false, so the school counts as
  // having no further centres.
  const hasCentres = useStore(state => Number(state.AppDataReducer.appData?.center_count) > 1)
  const list = usePagedList<Row>(isClasses ? Services.getClassListAdmin : Services.getSectionListAdmin, {
    key,
    access,
    when: 'answer',
  })
  // A return goes to the classes only if the notification's `sub_module_id` is 34; otherwise the
  // tab stays as it is.
  useReturn(() => sameId(notificationOf(route).sub_module_id, 34) && show(1))

  const edit = ({ id }: Row) => navigation.navigate(isClasses ? 'AddClassConfig' : 'AddSectionConfig', { id })
  const menu = useRowMenu(list, [{ name: 'Edit', ...editRight, run: edit }], { access })
  const { run } = useAction()
  // The right to update is checked first. An active class, '1', is sent as "inactive", and on
  // success its row is set to '2' in place, without fetching the list again. The call is for
  // classes only, which is why the button is left out on the sections' tab.
  const changeStatus = (row: Row) =>
    access.guard('hasUpdateAccess', () =>
      run(
        () => Services.classChangeStatusAdmin({ id: row.id, status: isActive(row) ? 'inactive' : 'active' }),
        {
          ok: () => list.change(row.id, { status: isActive(row) ? '2' : '1' }),
        },
      ),
    )
  // Entries that aren't allowed become false and are filtered out below. With more than one centre
  // "Add Class" is left out even for those who may add classes. Subjects and designations are
  // offered without a check.
  const offered: (MenuEntry | false)[] = [
    !hasCentres && ofClasses.may('hasAddAccess') && { name: 'Add Class', navigation: 'AddClassConfig' },
    ofSections.may('hasAddAccess') && { name: 'Add Section', navigation: 'AddSectionConfig' },
    { name: 'Subjects', navigation: 'SubjectConfig' },
    { name: 'Designations', navigation: 'DesignationConfig' },
  ]
  const additions = offered.filter(entry => entry !== false)

  return (
    <Page>
      <Header isBack title="Configuration" onBack={navigation.goBack} {...menu.header} />
      <TopTabs text1="Manage Classes" text2="Manage Sections" {...bar} />
      <PagedList
        pull
        list={list}
        hint={menu.hint}
        renderRow={(row, position) => (
          <RowCard
            {...menu.row(row)}
            end={
              isClasses && (
                <StatusButton
                  status={isActive(row) ? 'Active' : 'Inactive'}
                  onPress={() => changeStatus(row)}
                />
              )
            }
          >
            <NumberedRow
              position={position}
              name={isClasses ? row.name : joinFilled([row.class_name, row.name])}
              detail={UnixToDate(row.created_at, 'dat')}
            />
          </RowCard>
        )}
      />
      {access.may('hasAddAccess') ? (
        <CommonPlusWithMenu menu={additions} navigation={navigation} />
      ) : (
        <DisabledButton text="You don't have access for add a new comment" />
      )}
    </Page>
  )
}
