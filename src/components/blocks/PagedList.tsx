import { memo, type ReactElement, type ReactNode, useCallback } from 'react'
import { FlatList, RefreshControl, StyleSheet, View, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Press } from '@/components/base/Press'
import { EmptyListComponent } from '@/components/buttons/EmptyListComponent'
import { BottomLoader } from '@/components/lists/BottomLoader'
import { EmptyComponent } from '@/components/lists/EmptyComponent'
import { Text } from '@/components/Text'
import { Colors, inkOf } from '@/shared/colors'
import { Fonts } from '@/shared/fonts'
import { h, textH } from '@/shared/frame'
import { RefreshRow } from './RefreshRow'
import type { Paged } from './usePagedList'

interface Props<Row> {
  list: Paged<Row>
  renderRow(row: Row, position: number): ReactElement | null
  /** The heading of a row's group; it stands above the first row of each. */
  headingOf?: (row: Row) => string
  /** Lets the user pull the list down to load it anew. */
  pull?: boolean
  /** The text, or the view, of an empty list. */
  empty?: string | ReactElement
  /** Stands above the rows and scrolls with them: a search, a summary. */
  header?: ReactNode
  columns?: number
  style?: ViewStyle
}

/** Every long list of the app: virtual, page by page, honest about what it could not load. */
export function PagedList<Row>({
  list,
  renderRow,
  headingOf,
  pull,
  empty,
  header,
  columns,
  style,
}: Props<Row>) {
  const { bottom } = useSafeAreaInsets()
  const { idOf, rows } = list
  const renderItem = useCallback(
    ({ item, index }: { item: Row; index: number }) => {
      const heading = headingOf?.(item)
      const isFirst = index === 0 || heading !== headingOf?.(rows[index - 1])
      return <Line heading={isFirst ? heading : undefined} row={item} position={index} render={renderRow} />
    },
    [renderRow, headingOf, rows],
  )

  if (list.isClosed) return <EmptyListComponent />
  const failure = list.failure ? <Retry reason={list.failure} onPress={list.retry} /> : null
  const isStale = Boolean(failure && list.isPullFailed && rows.length)
  return (
    <FlatList
      data={rows}
      renderItem={renderItem}
      keyExtractor={(row, position) => `${idOf(row) ?? position}`}
      numColumns={columns}
      style={style}
      contentContainerStyle={[styles.content, { paddingBottom: bottom + h(10) }]}
      keyboardShouldPersistTaps="handled"
      onEndReached={list.failure ? undefined : list.next}
      onEndReachedThreshold={0.5}
      initialNumToRender={10}
      windowSize={9}
      refreshControl={
        pull ? (
          <RefreshControl
            refreshing={list.busy === 'pull'}
            onRefresh={list.pull}
            colors={[Colors.themeColor]}
          />
        ) : undefined
      }
      ListHeaderComponent={
        <>
          {header && <View style={styles.header}>{header}</View>}
          {pull && (isStale || !list.failure) && (
            <RefreshRow
              beside={Boolean(headingOf && rows.length && !isStale)}
              busy={list.busy === 'pull'}
              onPress={list.pull}
            />
          )}
          {isStale && failure}
        </>
      }
      ListHeaderComponentStyle={styles.top}
      ListEmptyComponent={<Nothing list={list} empty={empty} />}
      ListFooterComponent={
        rows.length === 0 ? null : list.busy === 'next' ? <BottomLoader /> : isStale ? null : failure
      }
    />
  )
}

interface LineProps<Row> {
  heading?: string
  row: Row
  position: number
  render: Props<Row>['renderRow']
}

/** Scrolling alone draws no row anew. */
const Line = memo(({ heading, row, position, render }: LineProps<never>) => (
  <>
    {heading !== undefined && <Text style={styles.heading}>{heading}</Text>}
    {render(row, position)}
  </>
)) as unknown as <Row>(props: LineProps<Row>) => ReactNode

function Nothing<Row>({ list, empty }: { list: Paged<Row>; empty?: string | ReactElement }) {
  if (list.busy || list.failure)
    return (
      <View style={styles.middle}>
        {list.busy ? <BottomLoader /> : <Retry reason={list.failure} onPress={list.retry} />}
      </View>
    )
  return typeof empty === 'string' || !empty ? <EmptyComponent message={empty} /> : empty
}

/** Says why something could not be loaded, and loads it again on a press. */
export function Retry({ reason, onPress }: { reason?: string; onPress(): void }) {
  return (
    <View style={styles.retry}>
      <Text style={styles.reason}>{reason}</Text>
      <Press style={[styles.button, { borderColor: inkOf() }]} onPress={onPress}>
        <Text style={[styles.again, { color: inkOf() }]}>Retry</Text>
      </Press>
    </View>
  )
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  header: { gap: h(1.5), marginTop: h(2), marginHorizontal: h(2) },
  heading: { fontFamily: Fonts.Bold, fontSize: textH(1.8), marginHorizontal: h(2), marginTop: h(2) },
  // What it holds may share a line with the first heading, and stays within reach there.
  top: { zIndex: 1 },
  middle: { flexGrow: 1, justifyContent: 'center' },
  retry: { alignItems: 'center', gap: 14, padding: 30 },
  reason: { color: Colors.TextColorFirst, textAlign: 'center', fontSize: textH(1.8) },
  button: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 28,
    borderWidth: 1,
    borderRadius: h(1.5),
  },
  again: { fontFamily: Fonts.Medium, fontSize: textH(2) },
})
