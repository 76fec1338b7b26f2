import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text'
import { inkOn } from '@/shared/colors'
import { h } from '@/shared/frame'
import { Space } from '@/shared/space'

// The shared helpers under one name, for those who know them by it.
export { enableLocation } from '@/platform/location'
export { pSBC, shadeColor } from '@/shared/colors'
export * from '@/shared/dates'
export * from '@/shared/files'
export { moderateScale as __EH, moderateScale as __RW } from '@/shared/frame'
export * from '@/shared/rights'
export * from '@/shared/text'

/** A plain bar with a centred title. */
export function ActionBar({ color, title }: { color: string; title: string }) {
  return (
    <View style={[styles.bar, { backgroundColor: color }]}>
      <Text numberOfLines={1} kind="heading" align="center" style={{ color: inkOn(color) }}>
        {title}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  bar: { height: h(6), paddingHorizontal: Space.tiny, justifyContent: 'center' },
})
