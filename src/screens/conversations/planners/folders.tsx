/*
 * Three list screens over the planners: the categories, the sub-categories of one category, and
 * the items of one sub-category. Each loads its rows through onlyPage and draws them in the shared
 * Folders frame. ListCats leads to ListRecords, while ListSubRecords leads to
 * ListDataCommunications and from there to a single record. The ids that the next screen queries
 * by travel in the route params.
 */
import type { ReactElement } from 'react'
import type { ParentScreen } from '@/app/routes'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { onlyPage } from '@/components/blocks/pages'
import { type Paged, usePagedList } from '@/components/blocks/usePagedList'
import { Header } from '@/components/headers/Header'
import { Text } from '@/components/Text'
import { Services } from '@/services'
import { indexNumber } from '@/shared/text'
import type { Id } from '@/store/records'
import { PlannerRow } from './PlannerRow'
import { type PlannerRecord, usePlannerSide } from './sides'

export interface Category {
  category_id: Id
  category_name?: string
  /** How many records wait to be read. */
  read_count?: number | string | null
}

export interface SubCategory {
  sub_category_id: Id
  sub_category_name?: string
}

/** The categories of the planners, for either side. */
export function ListCats({ navigation }: ParentScreen<'ListCats'>) {
  const { isStaff, words } = usePlannerSide()
  // The staff's list loads again whenever the screen regains focus, so its counts are fresh after
  // a visit to the records; a family's loads once, on opening.
  const folders = usePagedList<Category>(
    () => onlyPage(Services.communicationGetCategoryFolder<Category[]>({})),
    {
      // Categories have no `id` field, so the list must be told which one identifies a row.
      id: folder => folder.category_id,
      when: isStaff ? 'focus' : 'open',
    },
  )
  // `cname` goes along with the id so that the record list can show its title at once.
  return (
    <Folders title={words.folders} onBack={navigation.goBack} list={folders}>
      {({ category_id: catid, category_name: cname, read_count }, place) => (
        <PlannerRow
          number={indexNumber(place + 1)}
          count={read_count}
          onPress={() => navigation.navigate('ListRecords', { catid, cname })}
        >
          <Text kind="name">{cname}</Text>
        </PlannerRow>
      )}
    </Folders>
  )
}

/** The sub-categories of one category. */
export function ListSubRecords({ navigation, route }: ParentScreen<'ListSubRecords'>) {
  // This route calls the category `id`; it is passed on as `catid`, the name that
  // ListDataCommunications expects.
  const catid = route.params.id
  const types = usePagedList<SubCategory>(
    () => onlyPage(Services.communicationSubCategoryList<SubCategory[]>({ category_id: catid })),
    { id: type => type.sub_category_id },
  )
  return (
    <Folders title="Announcement Sub Types" onBack={navigation.goBack} list={types}>
      {({ sub_category_id: subid, sub_category_name }, place) => (
        <PlannerRow
          number={place + 1}
          onPress={() => navigation.navigate('ListDataCommunications', { catid, subid })}
        >
          <Text kind="name">{sub_category_name}</Text>
        </PlannerRow>
      )}
    </Folders>
  )
}

/** The items of one sub-category, for either side. */
export function ListDataCommunications({ navigation, route }: ParentScreen<'ListDataCommunications'>) {
  const { catid, subid } = route.params
  // These rows carry an `id` of their own, so no `id` option is given as in the lists above.
  const items = usePagedList<PlannerRecord>(() =>
    onlyPage(
      Services.communicationTableDataParent<PlannerRecord[]>({ category_id: catid, sub_category_id: subid }),
    ),
  )
  return (
    <Folders title="Planners" onBack={navigation.goBack} list={items}>
      {({ id, category_name }, place) => (
        <PlannerRow
          number={place + 1}
          onPress={() => navigation.navigate('ListDataCommunicationsShow', { id })}
        >
          <Text kind="name">{category_name}</Text>
        </PlannerRow>
      )}
    </Folders>
  )
}

/**
 * `children` is a function that PagedList calls as renderRow. `place` counts from 0, hence the
 * `place + 1` in the screens.
 */
interface Props<Row> {
  title: string
  onBack(): void
  list: Paged<Row>
  children(row: Row, place: number): ReactElement
}

/**
 * The comma in `<Row,>` makes a TSX parser read a type parameter instead of an opening tag.
 */
const Folders = <Row,>({ title, onBack, list, children }: Props<Row>) => (
  <Page>
    <Header isBack title={title} onBack={onBack} />
    <PagedList joined list={list} renderRow={children} />
  </Page>
)
