import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Press } from '@/components/base/Press'
import { Text } from '@/components/Text'
import { Colors, inkOf } from '@/shared/colors'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Space } from '@/shared/space'
import { inkFor } from '@/shared/textKinds'

interface Props<Id> {
  tabs: readonly { id: Id; icon: string; text: string }[]
  shown: Id
  onSelect(id: Id): void
  style?: StyleProp<ViewStyle>
}

/** Underlined tabs that divide one of a screen's `TopTabs` further. */
export function IconTabs<Id extends string | number>({ tabs, shown, onSelect, style }: Props<Id>) {
  return (
    <View accessibilityRole="tablist" style={[styles.bar, style]}>
      {tabs.map(({ id, icon, text }) => {
        const selected = id === shown
        const tone = selected ? 'school' : 'quiet'
        return (
          <Press
            key={id}
            accessibilityRole="tab"
            accessibilityState={{ selected }}
            style={[styles.tab, selected && { borderBottomColor: inkOf() }]}
            onPress={() => onSelect(id)}
          >
            <AppSvgIcon name={icon} customsize size={20} fill={inkFor(tone)} />
            <Text kind="label" tone={tone} style={styles.text}>
              {text}
            </Text>
          </Press>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row' },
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
  text: { flexShrink: 1 },
})
