import { StyleSheet, View } from 'react-native'
import { HtmlView } from '@/components/html/HtmlView'

/** A description, as far as its box has room. */
export const CommonReadMore = ({ htmlString }: { htmlString?: string | null }) => (
  <View style={styles.box}>
    <HtmlView html={htmlString} />
  </View>
)

const styles = StyleSheet.create({ box: { flexShrink: 1, overflow: 'hidden' } })
