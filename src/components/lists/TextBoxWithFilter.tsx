/*
 * Draws a rounded search bar with a magnifier and, unless hidden, a filter button that carries a
 * dot while filters are on. Text and filter state both belong to the caller: typing and presses go
 * out through callbacks, and the results come back as props. The memo skips a render while all
 * props are the same, so handlers and style objects need a stable identity for it to help.
 */
import { memo } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Press } from '@/components/base/Press'
import type { FilterDoor } from '@/components/blocks/useFilter'
import { TextInput } from '@/components/Text'
import { Colors, inkOn } from '@/shared/colors'
import { moderateScale } from '@/shared/frame'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Radius, Space } from '@/shared/space'
import { strings } from '@/shared/strings'
import { TextKinds } from '@/shared/textKinds'
import { FilterMark } from './FilterMark'

interface Props extends FilterDoor {
  /** The text, where the screen keeps it, to empty it with a new tab, say. Without it the bar keeps its own. */
  value?: string
  /**
   * Called with the full text at each change, without any delay, so costly searches must be held
   * back by the caller.
   */
  onTextChange?: (text: string) => void
  placeholder?: string
  /**
   * Takes away the filter button alone; the magnifier is a plain picture and stays.
   */
  hideFilter?: boolean
  /**
   * Styles the white field around the input, not the outer card.
   */
  style?: StyleProp<ViewStyle>
}

/** The search bar of a list, with the way to its filters. It tells every change of the text at once. */
export const TextBoxWithFilter = memo((props: Props) => {
  const { value, onTextChange, onFilterPress, isFiltered, placeholder, hideFilter, style } = props
  // Read while rendering, because the style sheet below is built just once, on import. The ink is
  // worked out from this same colour, so both icons stand out from it.
  const color = Colors.themeColor
  const ink = inkOn(color)
  // Serves as placeholder and as spoken label, since the bar has no visible label. An empty
  // placeholder also falls back to the default.
  const hint = placeholder || `${strings.search}...`
  return (
    <AppShadowView style={styles.card}>
      <View style={[styles.field, style]}>
        <TextInput
          accessibilityLabel={hint}
          placeholder={hint}
          placeholderTextColor={Colors.borderColorFifth}
          autoCorrect={false}
          returnKeyType="search"
          value={value}
          onChangeText={onTextChange}
          style={styles.input}
        />
        <View style={[styles.round, { backgroundColor: color }]}>
          <AppSvgIcon name="search" customsize size={moderateScale(20)} fill={ink} />
        </View>
      </View>
      {!hideFilter && (
        <Press
          name="Filter"
          accessibilityState={{ selected: isFiltered }}
          style={[styles.round, { backgroundColor: color }]}
          onPress={onFilterPress}
        >
          <AppSvgIcon name="filter" customsize size={moderateScale(23)} fill={ink} />
          {isFiltered && <FilterMark />}
        </Press>
      )}
    </AppShadowView>
  )
})

/**
 * Shared by the magnifier and the filter button. At 40 in a card of 50, both scaled the same way,
 * the circles fit inside the bar.
 */
const side = moderateScale(40)
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.tiny,
    height: moderateScale(50),
    paddingHorizontal: Space.tiny,
    borderRadius: Radius.round,
  },
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    height: '100%',
    borderRadius: Radius.round,
    backgroundColor: Colors.white,
  },
  input: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    paddingHorizontal: Space.medium,
    ...TextKinds.name,
  },
  round: {
    width: side,
    height: side,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Radius.round,
  },
})
