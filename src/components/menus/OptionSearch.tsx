/*
 * Draws a search field over a list of options and narrows the list as text is typed. The typed
 * text is the state kept here; the options, the ticks and the answer to a press belong to the
 * parent. A render filters the options anew and turns what is left into rows, in a FlatList or,
 * inside a scrolling page, in a ScrollView. With no rows left, a notice takes their place.
 */
import { useEffect, useRef, useState } from 'react'
import {
  ActivityIndicator,
  FlatList,
  type TextInput as NativeTextInput,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native'
import { Glyph } from '@/components/base/Glyph'
import { type Option, optionText } from '@/components/base/options'
import { Press } from '@/components/base/Press'
import { SearchBox } from '@/components/base/SearchBox'
import { Text } from '@/components/Text'
import { Colors, inkOf } from '@/shared/colors'
import { h } from '@/shared/frame'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Space } from '@/shared/space'
import { OptionRow } from './OptionRow'
import { filterOptions } from './optionSearch'

export interface OptionSearchProps {
  options: Option[]
  /**
   * Its answer is a boolean, so a row here is a checkbox or a radio, not the plain entry that
   * OptionRow makes of an undefined one.
   */
  isChosen: (option: Option) => boolean
  onPress: (option: Option) => void
  many?: boolean
  loading?: boolean
  searchable?: boolean
  searchPlaceholder?: string
  /**
   * Gets the text as typed, untrimmed. The list is filtered here whether or not the parent acts on
   * it.
   */
  onSearchChange?: (text: string) => void
  /** The search field takes the keyboard so many ms after it appears; it doesn't by itself. */
  focusAfter?: number
  /** Stands inside a page that scrolls. */
  inline?: boolean
}

/** Options to choose from, narrowed by what is typed. What was typed is gone when the list is. */
export function OptionSearch({
  options,
  searchable = true,
  loading,
  focusAfter,
  inline,
  ...props
}: OptionSearchProps) {
  const [search, setSearch] = useState('')
  const field = useRef<NativeTextInput>(null)
  // Case and outer spaces don't count: " iv " finds "IV A". Blank text is part of every string, so
  // it keeps all options.
  const shown = filterOptions(options, search)
  // Typing and the clear button both come through here, so the parent hears of a clear as an empty
  // text.
  const type = (text: string) => {
    setSearch(text)
    props.onSearchChange?.(text)
  }
  // A delay of 0 still focuses; leaving it out doesn't. The cleanup keeps a list that is gone from
  // calling up the keyboard, and without a search field the ref is null and nothing happens.
  useEffect(() => {
    if (focusAfter === undefined) return
    const timer = setTimeout(() => field.current?.focus(), focusAfter)
    return () => clearTimeout(timer)
  }, [focusAfter])

  // An id alone may be missing or shared, so value and text join it. Options alike in all three
  // would still get the same key.
  const keyOf = (option: Option) => `${option.id} ${option.value} ${optionText(option)}`
  const row = (option: Option) => (
    <OptionRow
      key={keyOf(option)}
      text={optionText(option)}
      height={h(5.5)}
      many={props.many}
      chosen={props.isChosen(option)}
      onPress={() => props.onPress(option)}
    />
  )
  const nothing = <Nothing loading={loading} search={search} />

  return (
    <>
      {searchable && (
        <View style={styles.search}>
          <SearchBox
            ref={field}
            placeholder={props.searchPlaceholder ?? 'Search...'}
            value={search}
            onChangeText={type}
            style={styles.box}
          />
          {search !== '' && (
            <Press name="Clear search" hitSlop={10} style={styles.clear} onPress={() => type('')}>
              <Glyph name="close" size={16} color={Colors.TextColorFirst} />
            </Press>
          )}
        </View>
      )}
      {inline ? (
        <ScrollView nestedScrollEnabled keyboardShouldPersistTaps="handled" style={styles.rows}>
          {shown.length > 0 ? shown.map(row) : nothing}
        </ScrollView>
      ) : (
        <FlatList
          data={shown}
          extraData={props.isChosen}
          keyboardShouldPersistTaps="handled"
          keyExtractor={keyOf}
          renderItem={({ item }) => row(item)}
          ListEmptyComponent={nothing}
          style={styles.rows}
        />
      )}
    </>
  )
}

/**
 * Loading goes before the typed text: while it lasts there is a spinner, whatever was searched
 * for.
 */
function Nothing({ loading, search }: { loading?: boolean; search: string }) {
  const mark = search ? (
    <Glyph name="search" color={Colors.borderColorFifth} />
  ) : (
    <AppSvgIcon name="emptyBox" customsize size={28} />
  )
  return (
    <View style={styles.nothing}>
      {loading ? <ActivityIndicator size="small" color={inkOf()} /> : mark}
      <Text kind="body" tone="quiet" align="center">
        {loading
          ? 'Loading options...'
          : search
            ? `No results found for "${search}"`
            : 'No options available'}
      </Text>
    </View>
  )
}

/**
 * The rows don't grow but may shrink: a short list is as high as its entries, a long one gives way
 * and scrolls.
 */
const styles = StyleSheet.create({
  search: { justifyContent: 'center', padding: Space.small },
  box: { backgroundColor: Colors.backColor },
  clear: { position: 'absolute', right: 20 },
  rows: { flexGrow: 0, flexShrink: 1 },
  nothing: {
    minHeight: 88,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Space.small,
    padding: Space.small,
  },
})
