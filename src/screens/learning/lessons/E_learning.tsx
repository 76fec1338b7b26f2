/*
 * Shows two tabs under one header: a paged list of subjects, and the assessments, which are drawn
 * by a component of their own. A tapped subject is first marked as seen and then opened with its
 * id and name. The way back depends on how the screen was reached, so the header and the back key
 * share one rule for it.
 */
import type { ParentScreen } from '@/app/routes'
import { useBack } from '@/components/base/useBack'
import { markSeen } from '@/components/blocks/markSeen'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { usePagedList } from '@/components/blocks/usePagedList'
import { useTab } from '@/components/blocks/useTab'
import { TopTabs } from '@/components/buttons/TopTabs'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { BadgeRow } from '@/components/lists/BadgeRow'
import { Services } from '@/services'
import { strings } from '@/shared/strings'
import { indexNumber } from '@/shared/text'
import type { Id } from '@/store/records'
import { Assesment } from '../assessments/Assesment'

interface SubjectRow {
  subject_id: Id
  subject_name?: string
}

/** A student's subjects and assessments. */
export function E_learning({ navigation, route }: ParentScreen<'E_learning'>) {
  const { shown, bar } = useTab()
  // Called here and not inside the tab, so the loaded subjects outlast a switch to the assessments
  // and back.
  const subjects = usePagedList<SubjectRow>(Services.getElearningSubjectListParent, {
    id: row => row.subject_id,
  })
  // Without digital content this screen has taken the place of all others.
  const isAlone = !route.params?.fromMain
  // There may be nothing beneath this screen to go back to, so the whole stack is replaced by the
  // main screen with its Search route.
  const toMenu = () => navigation.reset({ index: 0, routes: [{ name: 'main', params: { route: 'Search' } }] })
  // With fromMain set, the handler is off and the header uses goBack. With params of {} or none,
  // both lead to toMenu.
  useBack(isAlone, toMenu)

  const open = ({ subject_id, subject_name }: SubjectRow) => {
    markSeen(subject_id, 'Elearning')
    navigation.navigate('Subject', { subject_id, subject_name })
  }
  return (
    <Page>
      <HeaderWithCart isBack title={strings.el} onBack={isAlone ? toMenu : navigation.goBack} />
      <TopTabs text1={strings.subject} text2={strings.Assessment} {...bar} />
      {shown === 1 ? (
        <PagedList
          list={subjects}
          joined
          renderRow={(subject, position) => (
            <BadgeRow
              badge={indexNumber(position + 1)}
              name={subject.subject_name}
              onPress={() => open(subject)}
            />
          )}
        />
      ) : (
        <Assesment navigation={navigation} />
      )}
    </Page>
  )
}
