/*
 * Draws a form field that reports picks to the screen, which holds the choice and passes it back
 * as `value`. A press on the box opens the list either under the field or, with `isSearchAllowed`,
 * on a full-height page; both show the same searchable list. One animated amount, from 0 to 1,
 * drives the panel's height and the arrow's turn. Open fields find each other through a
 * module-wide set of listeners, so that opening one closes the rest. A default is reported through
 * the same callback as a pick.
 */
import { useEffect, useId, useRef, useState } from 'react'
import { ActivityIndicator, Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { FieldLabel } from '@/components/base/FieldLabel'
import { Glyph } from '@/components/base/Glyph'
import type { Option } from '@/components/base/options'
import { Press } from '@/components/base/Press'
import { Sheet } from '@/components/base/Sheet'
import { useWindowInsets } from '@/components/base/useInsets'
import { Text } from '@/components/Text'
import { useLatest } from '@/platform/useLatest'
import { Colors, inkOf, inkOn } from '@/shared/colors'
import { h, moderateScale } from '@/shared/frame'
import { Radius, Space } from '@/shared/space'
import { StatusColors } from '@/shared/status'
import { OptionSearch, type OptionSearchProps } from './OptionSearch'
import { findOptionByValue, keyOf, normalizeValue, type Value } from './optionSearch'

interface Props
  extends Pick<OptionSearchProps, 'loading' | 'searchable' | 'searchPlaceholder' | 'onSearchChange'> {
  label?: string
  /** The choice, held by the screen: a key, or a list of keys with `multiSelect`. */
  value?: Value
  // biome-ignore lint/suspicious/noExplicitAny: a key or a list of keys, as `multiSelect` says
  onValueChange: (value: any) => void
  options?: Option[]
  placeholder?: string
  required?: boolean
  /** Shown in red under the field. */
  error?: string
  /**
   * Decides the shape that `onValueChange` gets: a list of keys when set, even for one pick or
   * none, and otherwise a single key.
   */
  multiSelect?: boolean
  /** The greatest height of the list under the field. */
  maxHeight?: number
  /**
   * Tells this field from the others when one opens. It must differ between fields on show: two
   * with the same id would not close each other. Without it, React's `useId` supplies one.
   */
  id?: string
  /** Reported once as the choice while there is none. */
  defaultValue?: Value
  disabled?: boolean
  customStyle?: StyleProp<ViewStyle>
  /** Opens a page of its own in place of the list under the field. */
  isSearchAllowed?: boolean
}

/** The fields on show. One that opens closes the others. */
const fields = new Set<(opened: string) => void>()
/**
 * The field that opens is told too, and ignores the call because the id is its own.
 */
const notifyDropdownOpened = (id: string) => {
  for (const tell of fields) tell(id)
}

/** A form's field to choose one or several options from a list that can be searched. */
export function CommonDropdown({
  label,
  options = [],
  multiSelect,
  disabled,
  error,
  onValueChange,
  ...props
}: Props) {
  const { maxHeight = h(22), isSearchAllowed: isPage, loading, searchable = true } = props
  const ownId = useId()
  const id = props.id ?? ownId
  const [isOpen, setOpen] = useState(false)
  // 0 is closed and 1 is open. The ref keeps the same animated value through every render, so a
  // slide under way is not lost.
  const amount = useRef(new Animated.Value(0)).current
  const chosen = normalizeValue(props.value)
  const known = useKnownOptions(options)

  // The native driver cannot animate `maxHeight`, so this runs in JavaScript. Only a closing slide
  // that reaches its end removes the list. A page that is reopened within the 300 ms interrupts
  // its closing slide, which then reports `finished` as false and leaves the page open.
  const slide = (toValue: 0 | 1) =>
    Animated.timing(amount, { toValue, duration: 300, useNativeDriver: false }).start(
      ({ finished }) => finished && toValue === 0 && setOpen(false),
    )
  const open = () => {
    notifyDropdownOpened(id)
    setOpen(true)
    slide(1)
  }
  // A page is told to close at once. The list under the field stays mounted until the slide ends,
  // since it has to be there to shrink.
  const close = () => {
    if (isPage) setOpen(false)
    slide(0)
  }

  // Read through a ref, so the listener registered once below still sees the `isOpen` and `id` of
  // the latest render.
  const closeOthers = useLatest((opened: string) => {
    if (opened !== id && isOpen) close()
  })
  // Leaving the set on unmount keeps fields that are gone from being told. `void` drops the
  // boolean that `delete` returns, as an effect's cleanup returns nothing.
  useEffect(() => {
    const listen = (opened: string) => closeOthers.current(opened)
    fields.add(listen)
    return () => void fields.delete(listen)
  }, [closeOthers])

  const preset = normalizeValue(props.defaultValue)
  // biome-ignore lint/correctness/useExhaustiveDependencies: a default counts once, not whenever the choice is emptied
  useEffect(() => {
    // A choice that already exists wins over the default. With a default of [0, 7], a multiple
    // field reports the whole list and a single one reports 0. The dependency is the JSON text, so
    // an equal list in a new array does not run this again.
    if (preset.length > 0 && chosen.length === 0) onValueChange(multiSelect ? preset : preset[0])
  }, [JSON.stringify(preset)])

  // A single pick closes the field and reports its key, even if it was chosen before. With
  // `multiSelect` the list stays open and the key is toggled: from [1, 2], pressing 2 reports [1]
  // and pressing 3 reports [1, 2, 3]. A new array is built each time, so the screen's own list is
  // not altered.
  const handleSelect = (option: Option) => {
    const key = keyOf(option)
    if (!multiSelect) close()
    onValueChange(
      !multiSelect ? key : chosen.includes(key) ? chosen.filter(each => each !== key) : [...chosen, key],
    )
  }

  // Keys [0, 7] give "2 items selected". One key gives its option's label, or the key itself as
  // text when no known option has it. With no key the placeholder shows.
  const text =
    multiSelect && chosen.length > 1
      ? `${chosen.length} items selected`
      : chosen.length > 0
        ? (findOptionByValue(known, chosen[0])?.label ?? String(chosen[0]))
        : props.placeholder
  // Shared by the list under the field and the one on the page, so both behave alike; they differ
  // only in layout and in the delay before the search takes focus.
  const list = {
    options,
    loading,
    searchable,
    searchPlaceholder: props.searchPlaceholder,
    onSearchChange: props.onSearchChange,
    many: Boolean(multiSelect),
    isChosen: (option: Option) => chosen.includes(keyOf(option)),
    onPress: handleSelect,
  }
  // "Clear All" reports an empty list without closing, and these buttons then disappear because
  // nothing is chosen. "Done" only closes, as each press on a row has already been reported.
  const foot = multiSelect && chosen.length > 0 && (
    <View style={styles.foot}>
      <FootButton name="Clear All" onPress={() => onValueChange([])} />
      <FootButton name="Done" isMain onPress={close} />
    </View>
  )

  return (
    <View style={[styles.field, props.customStyle]}>
      {label && (
        <View style={styles.label}>
          <FieldLabel required={props.required}>{label}</FieldLabel>
        </View>
      )}
      <Press
        name={`${label ?? ''} ${text ?? ''}`}
        accessibilityState={{ expanded: isOpen, disabled }}
        disabled={disabled}
        fade={0.8}
        onPress={isOpen ? close : open}
        style={[
          styles.box,
          error && styles.wrong,
          disabled && styles.disabled,
          isOpen && !isPage && styles.joined,
        ]}
      >
        <Text
          numberOfLines={2}
          kind="name"
          style={[styles.text, (disabled || chosen.length === 0) && styles.faded]}
        >
          {text}
        </Text>
        {loading ? <ActivityIndicator size="small" color={inkOf()} /> : <Chevron {...{ amount, disabled }} />}
      </Press>
      {isOpen && !isPage && (
        <Animated.View
          style={[
            styles.panel,
            // An empty list has room to say why.
            { maxHeight: Animated.multiply(amount, Math.max(maxHeight, searchable ? 150 : 90)) },
          ]}
        >
          <OptionSearch {...list} inline focusAfter={350} />
        </Animated.View>
      )}
      {isPage && (
        <Page open={isOpen} title={label ?? 'Select Option'} onClose={close}>
          <View style={styles.fill}>
            <OptionSearch {...list} focusAfter={100} />
          </View>
          {foot}
        </Page>
      )}
      {error && (
        <Text kind="caption" tone="bad" style={styles.error}>
          {error}
        </Text>
      )}
      {isOpen && !isPage && foot}
    </View>
  )
}

/** The options, or the last ones while they are being loaded anew: the field goes on showing its text. */
function useKnownOptions(options: Option[]) {
  const [known, setKnown] = useState(options)
  // Setting state while rendering makes React render this component again at once, with the same
  // props. The identity check then finds the two equal and ends the loop. An empty list is not
  // stored, so the last filled one survives a reload.
  if (options.length > 0 && options !== known) setKnown(options)
  return options.length > 0 ? options : known
}

/**
 * The turn follows the slide: at an amount of 0.5 the arrow stands at 90 degrees.
 */
function Chevron({ amount, disabled }: { amount: Animated.Value; disabled?: boolean }) {
  const rotate = amount.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] })
  return (
    <Animated.View style={{ transform: [{ rotate }] }}>
      <Glyph name="down" size={moderateScale(20)} color={disabled ? StatusColors.neutral.fill : inkOf()} />
    </Animated.View>
  )
}

interface PageProps {
  open: boolean
  title: string
  onClose: () => void
  children: React.ReactNode
}

/**
 * Covers the whole height with square corners, so the top inset is added as padding to keep the
 * header below the status bar. Back and Close do the same thing.
 */
function Page({ open, title, onClose, children }: PageProps) {
  const windowInsets = useWindowInsets()
  return (
    <Sheet
      open={open}
      height={h(100)}
      maxHeight={h(100)}
      onClose={onClose}
      style={{ borderTopLeftRadius: 0, borderTopRightRadius: 0, paddingTop: windowInsets.top }}
    >
      <View style={styles.header}>
        <Press name="Back" hitSlop={10} onPress={onClose}>
          <Glyph name="back" />
        </Press>
        <Text numberOfLines={1} kind="heading" align="center" style={styles.title}>
          {title}
        </Text>
        <Press name="Close" hitSlop={10} onPress={onClose}>
          <Glyph name="close" />
        </Press>
      </View>
      {children}
    </Sheet>
  )
}

const FootButton = ({ name, isMain, onPress }: { name: string; isMain?: boolean; onPress: () => void }) => (
  <Press style={[styles.footButton, isMain && { backgroundColor: Colors.themeColor }]} onPress={onPress}>
    <Text kind="name" style={{ color: isMain ? inkOn(Colors.themeColor) : inkOf() }}>
      {name}
    </Text>
  </Press>
)

/**
 * `joined` takes away the box's lower border and corners while the panel rounds its own, so the
 * two look like one frame. The panel hides its overflow because its rows would otherwise show
 * outside it while its height is still growing.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  field: { marginTop: Space.large },
  label: { marginBottom: Space.small },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.medium,
    minHeight: 50,
    paddingHorizontal: Space.medium,
    paddingVertical: Space.small,
    borderWidth: 1,
    borderColor: Colors.BorderColorFirst,
    borderRadius: Radius.small,
    backgroundColor: Colors.white,
  },
  wrong: { borderColor: StatusColors.bad.fill },
  disabled: { opacity: 0.7 },
  joined: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0, borderBottomWidth: 0 },
  text: { flex: 1 },
  faded: { color: Colors.borderColorSixth },
  panel: {
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: Colors.BorderColorFirst,
    borderBottomLeftRadius: Radius.small,
    borderBottomRightRadius: Radius.small,
    backgroundColor: Colors.white,
  },
  error: { marginTop: Space.tiny },
  foot: {
    flexDirection: 'row',
    borderWidth: 1,
    borderColor: Colors.BorderColorFirst,
    borderRadius: Radius.small,
    overflow: 'hidden',
  },
  footButton: { flex: 1, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.medium,
    minHeight: 50,
    paddingHorizontal: Space.large,
  },
  title: { flex: 1 },
})
