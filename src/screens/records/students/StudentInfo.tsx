/*
 * Shows a paged directory of students under three tabs, with search, filter, a menu for the marked
 * row and a mode for choosing many students. The hook useDirectory owns the tab, list, search text
 * and filter; the row menu and the sending mode both work on that same list. Changes go through
 * useStudentActions, whose callbacks then alter the loaded list in place. Rows get their handlers
 * through one shared ref, and what a press does depends on whether students are being chosen.
 */
import type { StaffScreen } from '@/app/routes'
import { FilterSheet } from '@/components/blocks/FilterSheet'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { TextField } from '@/components/blocks/TextField'
import { editRight, useRowMenu } from '@/components/blocks/useRowMenu'
import { CommonPlusWithMenu, type MenuEntry } from '@/components/buttons/CommonPlusWithMenu'
import { DisabledButton } from '@/components/buttons/DisabledButton'
import { StuSta } from '@/components/buttons/StuSta'
import { Header } from '@/components/headers/Header'
import { TextBoxWithFilter } from '@/components/lists/TextBoxWithFilter'
import { useLatest } from '@/platform/useLatest'
import { holdsRight } from '@/shared/rights'
import { strings } from '@/shared/strings'
import { useStore } from '@/store'
import { ListHead } from '../ListHead'
import { ClassFields, useClassOptions } from './ClassFields'
import { SendBar, useSending } from './SendBar'
import { StudentLine } from './StudentLine'
import { type StudentRow, useStudentActions } from './student'
import { useDirectory } from './useDirectory'

/** The school's students: those of now, those who have left and those who were deleted. */
export function StudentInfo({ navigation, route }: StaffScreen<'StudentInfo'>) {
  // The rights in access are those of the open tab: a user may see the current students and still
  // be refused the list of those who left.
  const { tab, position, showTab, access, list, text, setText, filter, resetFilter } = useDirectory()
  const classes = useClassOptions()
  const waiting = useStore(state => state.CommonCMPTReducer.studentCounters)
  const { changeStatus, remove, restore } = useStudentActions()
  // This is called on all tabs, since hooks can't be skipped. The mode therefore outlives a change
  // of tab, and isChoosing below hides it while another tab is open.
  const sending = useSending(list.rows)
  const isCurrent = tab === 'List'
  const isChoosing = isCurrent && sending.isOn

  // Current students can be edited or deleted, others restored. StudentLine gives ex-students no
  // long press, so Restore is reached from the Delete History tab. Both callbacks drop the row
  // from the loaded list once it no longer belongs there, without asking for the list again.
  const menu = useRowMenu(
    list,
    isCurrent
      ? [
          { name: 'Edit', ...editRight, run: student => navigation.navigate('AddStudent', { ...student }) },
          { name: 'Delete', needs: 'hasDeleteAccess', run: ({ id }) => remove(id, () => list.drop(id)) },
        ]
      : [{ name: 'Restore', run: ({ id }) => restore(id, () => list.drop(id)) }],
    { access },
  )
  // The header falls back to this menu when the row menu has nothing to show there. Sending is for
  // admins, and just on the tab of current students.
  const sendMenu = {
    isMenu: isCurrent && access.isAdmin,
    menuData: [{ name: 'Send Details' }],
    onMenu: sending.begin,
  }
  // StudentView knows two kinds of tab. Rows of the Delete History tab have no press handler, so
  // what arrives as ExStudent here is indeed from that tab.
  const open = (item: StudentRow) =>
    navigation.navigate('StudentView', { item, tab: isCurrent ? 'List' : 'ExStudent' })
  // The handlers close over state that changes, such as isChoosing, while the ref around them
  // stays the same object. A row reads on.current at the moment of the press, so it runs the
  // newest handler without having been drawn again.
  const on = useLatest({
    // While students are chosen a press ticks the row and needs no right to view. Otherwise the
    // guard opens the details, or tells the user that they may not view them.
    press: (student: StudentRow) =>
      isChoosing ? sending.choice.toggle(student) : access.guard('hasViewAccess', () => open(student)),
    mark: (student: StudentRow) => menu.row(student).onLongPress(),
    unmark: menu.unmark,
    // The callback writes the status into the loaded row. The list is a copy of what the service
    // holds, so without this the row would keep its old button.
    changeStatus: (student: StudentRow) =>
      changeStatus(student, status => list.change(student.id, { status })),
  })

  // Entries are left out rather than disabled when the right is missing. For a user with neither
  // right the list is empty, and the page shows DisabledButton in place of the menu.
  const additions: MenuEntry[] = [
    ...(access.may('hasAddAccess') ? [{ name: 'Add Student', navigation: 'AddStudent' as const }] : []),
    ...(access.isAdmin || holdsRight('profileChanges')
      ? [
          {
            name: 'Profile Change Requests',
            navigation: 'ProfileChangeRequest' as const,
            from: 'student',
            cts: waiting,
          },
        ]
      : []),
  ]

  // With pop set, the navigator goes back to the main screen already in the stack instead of
  // putting a second one on top.
  const leave = () =>
    // A notification may have opened the page over a form.
    route.params?.fromNoti
      ? navigation.goBack()
      : navigation.navigate('main', { screen: 'Search' }, { pop: true })
  return (
    <Page>
      <Header
        isBack
        title={`${strings.student} ${strings.info}`}
        onBack={leave}
        {...(menu.header.isMenu ? menu.header : sendMenu)}
      />
      <ListHead>
        <StuSta
          three
          chosen={position}
          text1={strings.student}
          text2="Ex-Student"
          text3="Delete History"
          onSelectTab={showTab}
        />
        {tab !== 'History' && (
          <TextBoxWithFilter
            placeholder="Search Student..."
            value={text}
            onTextChange={setText}
            hideFilter={!isCurrent}
            {...filter.button}
          />
        )}
        {isChoosing && list.rows.length > 0 && <SendBar {...sending} />}
      </ListHead>
      <PagedList
        pull
        list={list}
        hint={tab === 'ExStudent' || isChoosing ? undefined : menu.hint}
        renderRow={student => (
          <StudentLine
            {...{ student, tab, on }}
            isMarked={menu.row(student).isMarked}
            isTicked={isChoosing ? sending.choice.has(student) : undefined}
            hasStatusButton={access.may('hasUpdateAccess')}
          />
        )}
      />
      {isCurrent &&
        (additions.length > 0 ? (
          <CommonPlusWithMenu menu={additions} counters={waiting} navigation={navigation} />
        ) : (
          <DisabledButton />
        ))}
      <FilterSheet filter={filter} onReset={resetFilter}>
        {isCurrent && (
          <ClassFields
            classes={classes}
            classId={filter.draft.class_id}
            sectionId={filter.draft.section_id}
            onChange={filter.set}
          />
        )}
        {tab === 'ExStudent' && (
          <TextField label={strings.search} placeholder="Search Name" value={text} onChangeText={setText} />
        )}
      </FilterSheet>
    </Page>
  )
}
