/*
 * Lists the chapters of the subject named in the route, numbered from 1, and opens the video
 * lessons of the one tapped. The service call is wrapped in onlyPage, which fits a call without
 * paging to the paged list.
 */
import type { ParentScreen } from '@/app/routes'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { onlyPage } from '@/components/blocks/pages'
import { usePagedList } from '@/components/blocks/usePagedList'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { BadgeRow } from '@/components/lists/BadgeRow'
import { Text } from '@/components/Text'
import { Services } from '@/services'
import { indexNumber } from '@/shared/text'
import type { Id } from '@/store/records'

interface Chapter {
  category_id: Id
  category_name?: string
}

/** The chapters of one subject. */
export function Subject({ navigation, route }: ParentScreen<'Subject'>) {
  const { subject_id, subject_name } = route.params
  // The call closes over subject_id, so the same id is given as the key that tells one subject's
  // list from another's.
  const chapters = usePagedList<Chapter>(
    () => onlyPage(Services.getElearningCategoryListParent<Chapter[]>({ subject_id })),
    {
      key: subject_id,
      // Chapters carry category_id in place of a plain id, so the list has to be told where to
      // find it.
      id: chapter => chapter.category_id,
    },
  )
  // The chapter's name travels as subject_name, since the next screen uses that as its title.
  // Chapter 1301, "Fractions", of subject 4 goes on as subject_id 4, subject_name "Fractions",
  // catid 1301.
  const open = ({ category_id, category_name }: Chapter) =>
    navigation.navigate('VideoLearning', { subject_id, subject_name: category_name, catid: category_id })
  return (
    <Page>
      <HeaderWithCart isBack title={subject_name} onBack={navigation.goBack} />
      <PagedList
        list={chapters}
        joined
        header={<Text kind="heading">Chapters</Text>}
        renderRow={(chapter, position) => (
          <BadgeRow
            badge={indexNumber(position + 1)}
            name={chapter.category_name}
            onPress={() => open(chapter)}
          />
        )}
      />
    </Page>
  )
}
