/*
 * Puts a search box beside an optional round filter button of the same base height. It keeps no
 * text itself: each change goes straight to the caller, and the button just calls the caller's
 * handler.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { ownStyle } from '@/components/base/options'
import { Press } from '@/components/base/Press'
import { SearchBox } from '@/components/base/SearchBox'
import { shadow } from '@/components/base/shadow'
import { Colors, inkOn } from '@/shared/colors'
import { h } from '@/shared/frame'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Radius, Space } from '@/shared/space'
import { strings } from '@/shared/strings'

/**
 * Style properties are passed as props of their own, not in a style object. Whatever is not named
 * below lands in rest and is spread after the box's own style, so it wins over flex or minHeight.
 */
interface Props extends ViewStyle {
  /**
   * Only a missing value brings the default hint; an empty string is kept.
   */
  place?: string
  onChange?: (text: string) => void
  isShowFilter?: boolean
  bottomSheet?: () => void
}

/** A plain search box, with a round filter button where the page has filters. */
export const SearchFilter = ({ place, onChange, isShowFilter, bottomSheet, ...rest }: Props) => (
  <View style={styles.row}>
    <SearchBox
      placeholder={place ?? `${strings.search}...`}
      placeholderTextColor={Colors.borderColorFifth}
      onChangeText={onChange}
      style={{ ...styles.box, ...ownStyle(rest) }}
    />
    {isShowFilter && (
      <Press
        name="Filter"
        style={[styles.filter, { backgroundColor: Colors.themeColor }]}
        onPress={bottomSheet}
      >
        <AppSvgIcon name="filter" customsize size={h(2.4)} fill={inkOn(Colors.themeColor)} />
      </Press>
    )}
  </View>
)

/**
 * Never below 44, to stay easy to press: were h(6.6) 40, the side would be 44.
 */
const side = Math.max(h(6.6), 44)
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Space.medium },
  box: { flex: 1, minHeight: side },
  filter: {
    width: side,
    height: side,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Radius.round,
    ...shadow,
  },
})
