/*
 * Draws a paged list of student cards that can be marked, with a bar for the filter and the
 * actions above it. Marks live in the row menu; on each render they are turned into ids, which set
 * the heading and go to the caller's renderActions. The caller decides what a card says last and
 * what can be done with the marked ones.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { FilterButton } from '@/components/blocks/FilterButton'
import { joinFilled } from '@/components/blocks/isFilled'
import { PagedList } from '@/components/blocks/PagedList'
import { PersonRow } from '@/components/blocks/PersonRow'
import { RowCard } from '@/components/blocks/RowCard'
import type { Access } from '@/components/blocks/useAccess'
import type { FilterDoor } from '@/components/blocks/useFilter'
import type { Paged } from '@/components/blocks/usePagedList'
import { useRowMenu } from '@/components/blocks/useRowMenu'
import { Text } from '@/components/Text'
import { accessMessage } from '@/shared/rights'
import { Space } from '@/shared/space'
import { strings } from '@/shared/strings'

export interface StudentCard {
  name?: string
  avatar?: string
  class_name?: string
  section_name?: string
}

interface Props<Row> {
  /**
   * Gives the rows, their ids through idOf, and isClosed, which hides the bar.
   */
  list: Paged<Row>
  access: Access
  /** Told to a user who may choose no card. */
  refusal: string
  /** The last line of a card. */
  stateOf(row: Row): string | undefined
  filter: FilterDoor
  /** What can be done with the chosen cards; it gets their ids in the order of the list, as JSON text. */
  renderActions(ids: string): ReactNode
}

/** Students who are chosen by a long press each. */
export function StudentCards<Row extends StudentCard>(props: Props<Row>) {
  const { list, access, refusal, stateOf, filter, renderActions } = props
  const marks = useRowMenu(list, [], { many: true })
  // Filtering the rows, and not the marks, gives the order of the list: marking the second card
  // and then the first still yields first, second. Rows are compared as objects, so a marked row
  // that is no longer in list.rows drops out of the ids.
  const ids = list.rows.filter(row => marks.marked.includes(row)).map(list.idOf)
  // Either right is enough to mark cards; a caller whose action needs one of them in particular
  // has to check that itself.
  const mayChoose = access.may('hasAddAccess') || access.may('hasUpdateAccess')
  // renderActions is not called while nothing is chosen, so an action never gets "[]". In a row
  // the refusal is spread after the props of the menu and thereby replaces their long press; the
  // other way round, users without rights could mark cards.
  return (
    <>
      {!list.isClosed && (
        <View style={styles.bar}>
          <FilterButton heading={ids.length > 0 ? `${ids.length} selected` : undefined} {...filter} />
          {ids.length > 0 && renderActions(JSON.stringify(ids))}
        </View>
      )}
      <PagedList
        pull
        joined
        list={list}
        hint={mayChoose ? strings.hold_for_more : undefined}
        renderRow={row => (
          <RowCard {...marks.row(row)} {...(!mayChoose && { onLongPress: () => accessMessage(refusal) })}>
            <PersonRow
              name={row.name}
              picture={row.avatar}
              lines={[joinFilled([row.class_name, row.section_name])]}
            >
              <Text kind="detail" tone="school">
                {stateOf(row)}
              </Text>
            </PersonRow>
          </RowCard>
        )}
      />
    </>
  )
}

const styles = StyleSheet.create({
  bar: { gap: Space.small, marginTop: Space.medium, marginHorizontal: Space.large },
})
