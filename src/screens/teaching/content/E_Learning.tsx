/*
 * Shows categories, tutorials and assessments as three tabs over one paged list. The chosen tab
 * picks an entry of a table, and that entry supplies the right to check, the services, the form to
 * open and the row to draw. The list and the edit and delete menu are built from it, so switching
 * tabs changes them together.
 */
import type { StaffScreen } from '@/app/routes'
import { markSeen } from '@/components/blocks/markSeen'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { useAccess } from '@/components/blocks/useAccess'
import { usePagedList } from '@/components/blocks/usePagedList'
import { useTab } from '@/components/blocks/useTab'
import { AddIfAllowed } from '@/components/buttons/AddIfAllowed'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { Services } from '@/services'
import { strings } from '@/shared/strings'
import { useEditAndDelete } from '../rowActions'
import { AppThreeTab } from './AppThreeTab'
import { AssessmentRow, CategoryRow, type Item, TutorialRow } from './rows'

/**
 * The order must match the tabs, which count from 1: the second tab reads index 1, the tutorials.
 * "as const" keeps each form name a literal type, which lets a comparison of form settle the
 * params that navigate accepts.
 */
const tabs = [
  {
    right: 'learningCategories',
    load: Services.getCategoryListAdmin,
    remove: Services.deleteCategoryAdmin,
    question: 'Are you sure want to delete this Category ?',
    seenAs: 'Elearning_Cat',
    form: 'AddCategoryE_Learning',
    Row: CategoryRow,
  },
  {
    right: 'tutorials',
    load: Services.getTutorialListAdmin,
    remove: Services.deleteTutorialAdmin,
    question: 'Are you sure want to delete this Tutorial ?',
    seenAs: 'Elearning_Tuts',
    form: 'AddTutorial',
    Row: TutorialRow,
  },
  {
    right: 'assessments',
    load: Services.getAssessmentListAdmin,
    remove: Services.deleteAssessmentAdmin,
    question: 'Are you sure want to delete this Assesment ?',
    seenAs: 'Elearning_Asses',
    form: 'AddAssesment',
    Row: AssessmentRow,
  },
] as const

/** The school's categories, tutorials and assessments, each tab with rights of its own. */
export function E_Learning({ navigation }: StaffScreen<'E_Learning'>) {
  const { shown, key, bar } = useTab()
  const { right, load, remove, question, seenAs, form, Row } = tabs[shown - 1]
  const access = useAccess(right)
  const list = usePagedList<Item>(load, { key, access, when: 'focus' })
  const menu = useEditAndDelete(list, {
    access,
    remove,
    question,
    // The category form prefers a name from the route to the stored one, so the name goes along;
    // the other two forms get just the id.
    edit: ({ id, name }) =>
      form === 'AddCategoryE_Learning'
        ? navigation.navigate(form, { id, name })
        : navigation.navigate(form, { id }),
  })
  const isMarking = menu.marked.length > 0

  // The tap is logged before anything else, so it counts even when it merely clears a mark.
  // Opening comes last and skips categories, which have no screen to view.
  const open = ({ id, name, category_name, subject_name }: Item) => {
    markSeen(id, seenAs)
    if (isMarking) menu.unmark()
    else if (form === 'AddTutorial')
      navigation.navigate('VideoLearning', { id, name, category: category_name })
    else if (form === 'AddAssesment') navigation.navigate('AssesmentView', { id, name: subject_name })
  }
  // The settings button gives way while a row is marked. The key on the list remounts it for each
  // tab, so one tab's scroll position doesn't carry over to the next.
  return (
    <Page>
      <SimpleHeader
        isBack
        title={strings.el}
        onBack={navigation.goBack}
        isSetting={!isMarking}
        onSetting={() => navigation.navigate('E_LearningSetting')}
        {...menu.header}
      />
      <AppThreeTab
        text1={strings.category}
        text2={strings.tutorial}
        text3={strings.Assessment}
        isTabSecond={shown === 2}
        isTabthird={shown === 3}
        {...bar}
      />
      <PagedList
        key={shown}
        list={list}
        hint={menu.hint}
        joined
        pull
        renderRow={(item, position) => (
          <Row item={item} position={position} onPress={() => open(item)} {...menu.row(item)} />
        )}
      />
      <AddIfAllowed access={access} go={() => navigation.navigate(form)} />
    </Page>
  )
}
