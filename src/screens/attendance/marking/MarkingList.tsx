import { type ReactNode, useCallback, useMemo } from 'react'
import { FlatList, StyleSheet } from 'react-native'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Footer } from '@/components/blocks/Footer'
import { EmptyComponent } from '@/components/lists/EmptyComponent'
import { Radius, Space } from '@/shared/space'
import { TickLine } from '../TickLine'
import { MarkingRow } from './MarkingRow'
import { notTaken, type RegisterRow, type Status } from './register'
import type { Marking } from './useMarking'

interface Props<Row extends RegisterRow> {
  marking: Marking<Row>
  statuses: Status[]
  /** The words of the box that chooses every row. Without them rows aren't chosen at all. */
  selectAll?: string
  isLocked?(row: Row): boolean
  /** Stands under a row's buttons. While it and `isLocked` stay the same functions, a mark draws only its own row. */
  below?(row: Row, place: number): ReactNode
  /** The button that sends; it stays in sight. */
  children: ReactNode
}

/** Else the list draws the cell around every row anew whenever one row changes. Its types lack the option. */
const keepsCells = { strictMode: true }

/** A day's register: the boxes for all, and a row for each person. */
export function MarkingList<Row extends RegisterRow>(props: Props<Row>) {
  const { marking, statuses, selectAll, isLocked, below, children } = props
  const { rows, ticked, mark, markAll, choose, chooseAll } = marking
  const isAll = rows.length > 0 && rows.every(row => row.isSelected)
  const boxes = useMemo(
    () => (
      <AppShadowView style={styles.all}>
        {statuses.map(
          ({ code, label }) =>
            code !== notTaken.code && (
              <TickLine
                key={code}
                text={`Mark All ${label}`}
                checked={ticked === code}
                onPress={() => markAll(code)}
              />
            ),
        )}
        {!!selectAll && <TickLine text={selectAll} checked={isAll} onPress={() => chooseAll(!isAll)} />}
      </AppShadowView>
    ),
    [statuses, ticked, markAll, selectAll, isAll, chooseAll],
  )
  const renderItem = useCallback(
    ({ item, index }: { item: Row; index: number }) => (
      <MarkingRow
        row={item}
        place={index}
        statuses={statuses}
        onMark={mark}
        onChoose={selectAll ? choose : undefined}
        isLocked={isLocked?.(item)}
        below={below}
      />
    ),
    [statuses, mark, selectAll, choose, isLocked, below],
  )
  return (
    <>
      <FlatList
        {...keepsCells}
        data={rows}
        keyExtractor={(_row, place) => String(place)}
        initialNumToRender={6}
        windowSize={9}
        contentContainerStyle={styles.list}
        ListHeaderComponent={boxes}
        ListEmptyComponent={<EmptyComponent message="No Data Found" />}
        renderItem={renderItem}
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
