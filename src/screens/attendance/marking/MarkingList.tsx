import type { ReactNode } from 'react'
import { FlatList, StyleSheet } from 'react-native'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Footer } from '@/components/blocks/Footer'
import { EmptyComponent } from '@/components/lists/EmptyComponent'
import { Radius, Space } from '@/shared/space'
import { TickLine } from '../TickLine'
import { MarkingRow } from './MarkingRow'
import type { RegisterRow, Status } from './register'
import type { Marking } from './useMarking'

interface Props<Row extends RegisterRow> {
  marking: Marking<Row>
  statuses: Status[]
  /** The words of the box that chooses every row. Without them rows aren't chosen at all. */
  selectAll?: string
  isLocked?(row: Row): boolean
  /** Stands under a row's buttons. While it is the same function, a mark draws only its own row. */
  below?(row: Row, place: number): ReactNode
  /** The button that sends; it stays in sight. */
  children: ReactNode
}

/** A day's register: the boxes for all, and a row for each person. */
export function MarkingList<Row extends RegisterRow>(props: Props<Row>) {
  const { marking, statuses, selectAll, isLocked, below, children } = props
  const { rows, ticked } = marking
  const isAll = rows.length > 0 && rows.every(row => row.isSelected)
  return (
    <>
      <FlatList
        data={rows}
        keyExtractor={(_row, place) => String(place)}
        initialNumToRender={6}
        windowSize={9}
        contentContainerStyle={styles.list}
        ListHeaderComponent={
          <AppShadowView style={styles.all}>
            {statuses.map(({ code, label }) => (
              <TickLine
                key={code}
                text={`Mark All ${label}`}
                checked={ticked === code}
                onPress={() => marking.markAll(code)}
              />
            ))}
            {!!selectAll && (
              <TickLine text={selectAll} checked={isAll} onPress={() => marking.chooseAll(!isAll)} />
            )}
          </AppShadowView>
        }
        ListEmptyComponent={<EmptyComponent message="No Data Found" />}
        renderItem={({ item, index }) => (
          <MarkingRow
            row={item}
            place={index}
            statuses={statuses}
            onMark={marking.mark}
            onChoose={selectAll ? marking.choose : undefined}
            isLocked={isLocked?.(item)}
            below={below}
          />
        )}
      />
      {rows.length > 0 && <Footer>{children}</Footer>}
    </>
  )
}

const styles = StyleSheet.create({
  list: { flexGrow: 1, paddingBottom: Space.large },
  all: {
    marginHorizontal: Space.large,
    marginTop: Space.medium,
    paddingVertical: Space.tiny,
    borderRadius: Radius.card,
  },
})
