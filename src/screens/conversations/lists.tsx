import { useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { FilterDoor } from '@/components/blocks/useFilter'
import type { Paged } from '@/components/blocks/usePagedList'
import { TextBoxWithFilter } from '@/components/lists/TextBoxWithFilter'
import { Space } from '@/shared/space'

/** A search among the rows that have come: the service isn't asked. `textOf` stays the same function. */
export function useSearch<Row>(list: Paged<Row>, textOf: (row: Row) => string | null | undefined) {
  const [text, setText] = useState('')
  const rows = useMemo(
    () => list.rows.filter(row => `${textOf(row) ?? ''}`.toLowerCase().includes(text.toLowerCase())),
    [list.rows, textOf, text],
  )
  return { found: { ...list, rows }, box: { value: text, onTextChange: setText } }
}

interface Props extends FilterDoor {
  value: string
  onTextChange(text: string): void
  placeholder?: string
}

/** Stays above a list while that scrolls. */
export const SearchBar = (props: Props) => (
  <View style={styles.bar}>
    <TextBoxWithFilter hideFilter={!props.onFilterPress} {...props} />
  </View>
)

const styles = StyleSheet.create({
  bar: { marginHorizontal: Space.large, marginTop: Space.medium, marginBottom: Space.tiny },
})
