import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text'
import { Fonts } from './fonts'
import { h } from './frame'

// The shared helpers under one name, for those who know them by it.
export { enableLocation } from '@/platform/location'
export { pSBC, shadeColor } from './colors'
export * from './dates'
export * from './files'
export { moderateScale as __EH, moderateScale as __RW } from './frame'
export * from './rights'
export * from './text'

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
