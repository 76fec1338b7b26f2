import { StyleSheet, View } from 'react-native'
import { Press } from '@/components/base/Press'
import { Text } from '@/components/Text'
import { Colors, inkOf } from '@/shared/colors'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Space } from '@/shared/space'
import { inkFor } from '@/shared/textKinds'

const tabs = [
  { icon: 'IN', text: 'In Entry' },
  { icon: 'OUT', text: 'Out Entry' },
]

/** The two ways through the daycare's door, counted from 1. */
export const EntryTabs = ({ shown, onSelect }: { shown: number; onSelect(tab: number): void }) => (
  <View accessibilityRole="tablist" style={styles.bar}>
    {tabs.map(({ icon, text }, position) => {
      const selected = shown === position + 1
      const tone = selected ? 'school' : 'quiet'
      return (
        <Press
          key={icon}
          accessibilityRole="tab"
          accessibilityState={{ selected }}
          style={[styles.tab, selected && { borderBottomColor: inkOf() }]}
          onPress={() => onSelect(position + 1)}
        >
          <AppSvgIcon name={icon} customsize size={20} fill={inkFor(tone)} />
          <Text kind="label" tone={tone}>
            {text}
          </Text>
        </Press>
      )
    })}
  </View>
)

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', marginTop: Space.small, marginHorizontal: Space.large },
  tab: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Space.small,
    minHeight: 48,
    borderBottomWidth: 2,
    borderBottomColor: Colors.lineColor,
  },
})
