/*
 * Lists class routines on one tab and period templates on the other. The tab decides which rights
 * are asked for, which list loads and where the plus button leads. A routine opens its timetable
 * when pressed, while a template row only shows its name and date. Those who are not admins also
 * get a menu leading to their own schedule.
 */
import type { StaffScreen } from '@/app/routes'
import { Glyph } from '@/components/base/Glyph'
import { joinFilled } from '@/components/blocks/isFilled'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { PersonRow } from '@/components/blocks/PersonRow'
import { RowCard } from '@/components/blocks/RowCard'
import { useAccess } from '@/components/blocks/useAccess'
import { usePagedList } from '@/components/blocks/usePagedList'
import { useTab } from '@/components/blocks/useTab'
import { CommonPlusWithMenu } from '@/components/buttons/CommonPlusWithMenu'
import { TopTabs } from '@/components/buttons/TopTabs'
import { Header } from '@/components/headers/Header'
import { IconPress } from '@/components/headers/IconPress'
import { Services } from '@/services'
import { UnixToDate } from '@/shared/dates'
import { strings } from '@/shared/strings'
import { nameFormater } from '@/shared/text'
import type { Id } from '@/store/records'

/**
 * The dates are numbers that go through UnixToDate before they are shown.
 */
interface Routine {
  id: Id
  class_name?: string
  section_name?: string
  start_date?: number
  end_date?: number
}

interface Template {
  id: Id
  name?: string
  created_date?: number
}

/**
 * The const assertion keeps the route's name as a literal type instead of a plain string.
 */
const ownMenu = [{ name: 'View my schedule', navigation: 'ViewMySchedule' }] as const

export function ListTimeTable({ navigation }: StaffScreen<'ListTimeTable'>) {
  const tab = useTab()
  // Tabs are counted from 1, and the routines are the first.
  const isRoutines = tab.shown === 1
  // The rights are looked up for the shown tab, so someone may be allowed to add templates but not
  // routines, and the plus button comes and goes with the tab.
  const access = useAccess(isRoutines ? 'timetables' : 'timetableTemplates')
  // Both lists get the same settings, so a change of tab reaches them together through the key.
  const shared = { access, key: tab.key, when: 'focus' } as const
  // Hooks must run in the same order on every render, so both lists are set up each time and skip
  // holds back the one whose tab is not shown.
  const routines = usePagedList<Routine>(Services.timeTableTableDataAdmin, { ...shared, skip: !isRoutines })
  const templates = usePagedList<Template>(Services.timeTableTemplateTableDataAdmin, {
    ...shared,
    skip: isRoutines,
  })

  return (
    <Page>
      <Header
        isBack
        title={strings.time_table}
        onBack={navigation.goBack}
        rightComponent={
          access.may('hasAddAccess') && (
            <IconPress
              name={isRoutines ? 'Add Class Routine' : 'Add Period Routine'}
              onPress={() =>
                isRoutines ? navigation.navigate('AddClassRotine') : navigation.navigate('AddRoutine')
              }
            >
              <Glyph name="plus" />
            </IconPress>
          )
        }
      />
      <TopTabs text1={strings.class_routine} text2="Period Routine" {...tab.bar} />
      {isRoutines ? (
        <PagedList
          pull
          joined
          list={routines}
          renderRow={({ id, class_name, section_name, start_date, end_date }) => (
            <RowCard onPress={() => navigation.navigate('ViewTimeTable', { id })}>
              <PersonRow
                name={class_name}
                lines={[
                  joinFilled([class_name, nameFormater(section_name)]),
                  `${UnixToDate(start_date, 'dat')} | ${UnixToDate(end_date, 'dat')}`,
                ]}
              />
            </RowCard>
          )}
        />
      ) : (
        <PagedList
          pull
          joined
          list={templates}
          renderRow={({ name, created_date }) => (
            <RowCard>
              <PersonRow name={name} lines={[UnixToDate(created_date, 'dat')]} />
            </RowCard>
          )}
        />
      )}
      {!access.isAdmin && <CommonPlusWithMenu menu={ownMenu} navigation={navigation} />}
    </Page>
  )
}
