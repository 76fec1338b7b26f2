import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text'
import { Fonts } from '@/shared/fonts'
import { h } from '@/shared/frame'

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
      <Text numberOfLines={1} style={styles.title}>
        {title}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  bar: { height: h(6), paddingHorizontal: 5, justifyContent: 'center' },
  title: { textAlign: 'center', color: 'white', fontFamily: Fonts.Bold, fontSize: 16 },
})
