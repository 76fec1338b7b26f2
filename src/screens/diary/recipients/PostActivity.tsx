/*
 * Takes the data that a diary form handed over, lets the user tick students and posts both
 * together. Two trees are loaded, classes and daycare categories, each with its own open branches
 * and ticks. The shown tab decides which tree is drawn, which ticks are sent and whether the
 * audience is "1" or "2".
 */
import type { StaffScreen } from '@/app/routes'
import { Column } from '@/components/blocks/Column'
import { Footer } from '@/components/blocks/Footer'
import { Page } from '@/components/blocks/Page'
import { Retry } from '@/components/blocks/Retry'
import { useAction } from '@/components/blocks/useAction'
import { useOptions } from '@/components/blocks/useOptions'
import { useTab } from '@/components/blocks/useTab'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { TopTabs } from '@/components/buttons/TopTabs'
import { Header } from '@/components/headers/Header'
import { CenterLoader } from '@/components/lists/CenterLoader'
import { EmptyComponent } from '@/components/lists/EmptyComponent'
import { Text } from '@/components/Text'
import { alert } from '@/platform/dialogs'
import { Services } from '@/services'
import { ClassRecipientAccordion, DaycareRecipientAccordion } from './accordions'
import { branchOf, classesOf, type ListedStudent } from './branches'
import { postEntry } from './postEntry'
import { TreeCard } from './TreeCard'
import { useOpening, useTicks } from './useTree'

type SectionRow = { class_name?: string; section_name?: string; students?: ListedStudent[] }
type CategoryRow = { daycare_category_name?: string; students?: ListedStudent[] }

/** The last step of an entry: who gets it. Each tab keeps its own choice, and only the one on show is posted. */
export function PostActivity({ navigation, route }: StaffScreen<'PostActivity'>) {
  const { data } = route.params
  const classes = useOptions(Services.getDiaryStudentListAdmin, {}, (rows: SectionRow[]) =>
    classesOf(rows, row => branchOf(row.section_name, row.students, 'id')),
  )
  // The daycare rows carry a student's id as student_id, the class rows as id.
  const categories = useOptions(Services.diaryDaycareStudentListAdmin, {}, (rows: CategoryRow[]) =>
    rows.map(row => branchOf(row.daycare_category_name, row.students, 'student_id')),
  )
  // Hooks have to run in the same order on each render, so both trees are prepared whichever tab
  // is shown. That also keeps the ticks of the hidden tab.
  const school = { List: classes, ...useOpening(), ...useTicks(classes) }
  const daycare = { List: categories, ...useOpening({ one: true }), ...useTicks(categories) }
  const tab = useTab()
  const isSchool = tab.shown === 1
  const { List, chosen } = isSchool ? school : daycare
  // A form hands on an empty ID for a new entry and the stored one for an edit.
  const isEdit = data.ID !== ''
  const { run } = useAction()

  // popTo takes the form and this page off the stack, so going back doesn't reopen a finished
  // entry. Without the list in the stack it goes to main.
  const leave = () => {
    const hasList = navigation.getState().routes.some(({ name }) => name === 'SchoolDiary')
    navigation.popTo(hasList ? 'SchoolDiary' : 'main')
  }
  const post = () => {
    // Only a new entry needs a student; an edit with nobody chosen is sent with an empty list.
    if (!isEdit && chosen.size === 0) return alert('Please select atleast one student!')
    run(() => postEntry(data, isSchool ? '1' : '2', [...chosen]), {
      creates: true,
      leave,
      say: ({ message }) => message,
      ok: leave,
    })
  }

  // The key gives each tab a Column of its own, so switching mounts a fresh one instead of reusing
  // the other's state. The ticks live above it and survive.
  return (
    <Page>
      <Header isBack title="Post Activity" onBack={navigation.goBack} />
      {!classes.loading && <TopTabs text1="School" text2="Daycare" {...tab.bar} />}
      {List.loading ? (
        <CenterLoader />
      ) : List.retry ? (
        <Retry reason={List.failure} onPress={List.retry} />
      ) : List.length === 0 ? (
        <EmptyComponent />
      ) : (
        <>
          <Column key={tab.shown}>
            {isEdit && (
              <Text kind="detail" align="center">
                {chosen.size === 0
                  ? 'With nobody chosen, the recipients stay as they are.'
                  : 'Your choice replaces the earlier recipients.'}
              </Text>
            )}
            <TreeCard>
              {isSchool ? (
                <ClassRecipientAccordion {...school} />
              ) : (
                <DaycareRecipientAccordion {...daycare} />
              )}
            </TreeCard>
          </Column>
          <Footer>
            <SubmitButton title="POST" onPr={post} />
          </Footer>
        </>
      )}
    </Page>
  )
}
