import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { Space } from '@/shared/space'
import { StuSta } from './StuSta'

/** The tabs that stay under a screen's header while its list scrolls. */
export const TopTabs = (props: ComponentProps<typeof StuSta>) => (
  <View style={styles.place}>
    <StuSta {...props} />
  </View>
)

const styles = StyleSheet.create({ place: { paddingTop: Space.medium, paddingBottom: Space.tiny } })
