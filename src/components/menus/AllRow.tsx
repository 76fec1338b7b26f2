import { Press } from '@/components/base/Press'
import { Text } from '@/components/Text'
import { Colors, inkOn } from '@/shared/colors'
import { h } from '@/shared/frame'
import { MenuStyles } from './MenuStyles'

/** The first row of a menu of several choices: takes every entry, or none. */
export const AllRow = ({ hasAll, onPress }: { hasAll: boolean; onPress: () => void }) => (
  <Press
    style={[
      MenuStyles.row,
      { minHeight: Math.max(h(6), 44) },
      hasAll && { backgroundColor: Colors.themeColor },
    ]}
    onPress={onPress}
  >
    <Text style={[MenuStyles.menuText, hasAll && { color: inkOn(Colors.themeColor) }]}>
      {hasAll ? 'Deselect All' : 'Select All'}
    </Text>
  </Press>
)
