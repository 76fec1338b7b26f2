/*
 * Lists one of two kinds of setting, chosen by a tab, with a menu to edit or delete a marked row
 * and a button to add another. The tab selects `holidays` or `hourRules`, and the list service,
 * the delete service, the question and the add form are all read from that one object, so they
 * can't get out of step. A press on a holiday also unfolds it.
 */
import { useState } from 'react'
import type { StaffScreen } from '@/app/routes'
import { failedToDelete } from '@/components/blocks/notes'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { RowCard } from '@/components/blocks/RowCard'
import { useAction } from '@/components/blocks/useAction'
import { usePagedList } from '@/components/blocks/usePagedList'
import { useRowMenu } from '@/components/blocks/useRowMenu'
import { useTab } from '@/components/blocks/useTab'
import { AddButton } from '@/components/buttons/AddButton'
import { StuSta } from '@/components/buttons/StuSta'
import { Header } from '@/components/headers/Header'
import { Services } from '@/services'
import { Colors, pSBC } from '@/shared/colors'
import { strings } from '@/shared/strings'
import { HolidayRow, HourRow, type Setting } from './SettingRows'

/**
 * `as const` keeps the names as literals, so TypeScript can check them as keys of Services and as
 * route names. Both objects need the same keys.
 */
const holidays = {
  list: 'getAttendanceSettingsListAdmin',
  remove: 'deleteAttendanceSettingsAdmin',
  question: 'Are you sure want to delete this Holiday ?',
  form: 'AddHoliday',
} as const
const hourRules = {
  list: 'getHourSettingsListAdmin',
  remove: 'deleteHourSettingsAdmin',
  question: 'Are you sure want to delete this Hours Setting ?',
  form: 'Hoursetting',
} as const

/** The school's weekly holidays, and its rules for half a day. */
export function SettingAttendance({ navigation }: StaffScreen<'SettingAttendance'>) {
  const tab = useTab()
  // Tab 1 is 'Weekly holiday', the first label of the bar; another value means the hour rules.
  const isHolidays = tab.shown === 1
  const kind = isHolidays ? holidays : hourRules
  const settings = usePagedList<Setting>(Services[kind.list], { key: tab.key, when: 'focus' })
  // The row itself, so that a new list starts with none open.
  const [opened, setOpened] = useState<Setting>()
  const { run } = useAction()
  // `remove` is declared further down. The arrow reads it when the entry is chosen, by which time
  // it is set; naming it directly here would throw. Edit passes the tab along because the edit
  // screen picks its form by it.
  const menu = useRowMenu(settings, [
    { name: 'Edit', run: item => navigation.navigate('EditAttendanceSettings', { item, tab: isHolidays }) },
    { name: 'Delete', run: setting => remove(setting) },
  ])
  // Asks first, then calls the delete service of the kind on show.
  const remove = ({ id }: Setting) =>
    run(() => Services[kind.remove]({ id }), {
      ask: { title: 'Delete', text: kind.question, no: 'NO' },
      // The row leaves the list only after the service agreed, so a refused delete keeps it on
      // show.
      ok: () => settings.drop(id),
      fail: failedToDelete,
    })
  // Takes the mark off first, for both kinds. Then a holiday opens, or folds if it is the open
  // one; since one row is remembered, opening another folds the last. Hour rules have nothing to
  // unfold.
  const press = (setting: Setting) => {
    menu.unmark()
    if (isHolidays) setOpened(setting === opened ? undefined : setting)
  }

  return (
    <Page>
      <Header isBack title={strings.attendance_settings} onBack={navigation.goBack} {...menu.header} />
      <PagedList
        pull
        joined
        list={settings}
        hint={menu.hint}
        header={<StuSta text1="Weekly holiday" text2="Hour Setting" {...tab.bar} />}
        renderRow={(setting, position) => (
          <RowCard
            {...menu.row(setting)}
            style={setting === opened && { backgroundColor: pSBC(0.8, Colors.themeColor) }}
            onPress={() => press(setting)}
          >
            {isHolidays ? (
              <HolidayRow setting={setting} isOpen={setting === opened} />
            ) : (
              <HourRow setting={setting} position={position} />
            )}
          </RowCard>
        )}
      />
      <AddButton go={() => navigation.navigate(kind.form)} />
    </Page>
  )
}
