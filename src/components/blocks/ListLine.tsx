import { memo, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { Radius, Space } from '@/shared/space'
import type { Line } from './groups'
import { RowPlace } from './RowCard'

interface Props<Row> extends Line<Row> {
  columns: number
  joined?: boolean
  render(row: Row, position: number): ReactNode
}

function Drawn<Row>({ heading, cells, position, isLast, columns, joined, render }: Props<Row>) {
  return (
    <>
      {!!heading && (
        <Text kind="heading" accessibilityRole="header" style={styles.heading}>
          {heading}
        </Text>
      )}
      {columns > 1 ? (
        <RowPlace value="cell">
          <View style={styles.cells}>
            {Array.from({ length: columns }, (_, at) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: the places of a line, filled or not
              <View key={at} style={styles.cell}>
                {at < cells.length && render(cells[at], position + at)}
              </View>
            ))}
          </View>
        </RowPlace>
      ) : joined ? (
        <Slice isFirst={position === 0} isLast={isLast}>
          <RowPlace value="joined">{render(cells[0], position)}</RowPlace>
        </Slice>
      ) : (
        render(cells[0], position)
      )}
    </>
  )
}

const isSame = <Row,>({ cells, ...old }: Props<Row>, props: Props<Row>) =>
  Object.entries(old).every(([name, value]) => value === props[name as keyof Props<Row>]) &&
  cells.length === props.cells.length &&
  cells.every((row, at) => row === props.cells[at])

/** One line of a `PagedList`. Scrolling alone draws none anew. */
export const ListLine = memo(Drawn, isSame) as typeof Drawn

/**
 * A row's share of its group's card, so that a long group stays virtual. Where the card goes on, it reaches beyond
 * the slice and is cut off there with its corners and its shadow.
 */
function Slice({ isFirst, isLast, children }: { isFirst: boolean; isLast: boolean; children: ReactNode }) {
  return (
    <View style={[styles.slice, isFirst && styles.firstSlice, isLast && styles.lastSlice]}>
      <AppShadowView style={[styles.card, !isFirst && styles.fromAbove, !isLast && styles.toBelow]}>
        <View style={[styles.row, isFirst && styles.firstRow, isLast ? styles.lastRow : styles.divided]}>
          {children}
        </View>
      </AppShadowView>
    </View>
  )
}

const beyond = 2 * Radius.card
const styles = StyleSheet.create({
  heading: { marginHorizontal: Space.large, marginTop: Space.large },
  cells: { flexDirection: 'row', gap: Space.small, marginHorizontal: Space.large, marginTop: Space.small },
  cell: { flex: 1, minWidth: 0 },
  slice: { overflow: 'hidden', paddingHorizontal: Space.large },
  firstSlice: { paddingTop: Space.small },
  lastSlice: { paddingBottom: Space.small },
  card: { borderRadius: Radius.card },
  fromAbove: { marginTop: -beyond, paddingTop: beyond },
  toBelow: { marginBottom: -beyond, paddingBottom: beyond },
  row: { overflow: 'hidden' },
  firstRow: { borderTopLeftRadius: Radius.card, borderTopRightRadius: Radius.card },
  lastRow: { borderBottomLeftRadius: Radius.card, borderBottomRightRadius: Radius.card },
  divided: { borderBottomWidth: 1, borderBottomColor: Colors.lineColor },
})
