import { StyleSheet, View } from 'react-native'
import { Press } from '@/components/base/Press'
import { FilterMark } from '@/components/lists/FilterMark'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Radius, Space } from '@/shared/space'
import { inkFor } from '@/shared/textKinds'
import type { FilterDoor } from './useFilter'

interface Props extends FilterDoor {
  /** What the list shows; it stands at the start of the button's line. */
  heading?: string
}

/** Opens the filters of a list that has no search bar. */
export const FilterButton = ({ heading, onFilterPress, isFiltered }: Props) => (
  <View style={styles.line}>
    {!!heading && (
      <Text kind="heading" style={styles.heading}>
        {heading}
      </Text>
    )}
    <Press
      hitSlop={4}
      accessibilityState={{ selected: isFiltered }}
      style={[styles.button, { backgroundColor: Colors.themeColor }]}
      onPress={onFilterPress}
    >
      <AppSvgIcon name="filter" customsize size={16} fill={inkFor('onSchool')} />
      <Text kind="label" tone="onSchool">
        Filter
      </Text>
      {isFiltered && <FilterMark />}
    </Press>
  </View>
)

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: Space.medium },
  heading: { flex: 1 },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.small,
    minHeight: 36,
    paddingHorizontal: Space.medium,
    borderRadius: Radius.medium,
  },
})
