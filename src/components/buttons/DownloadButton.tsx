import { StyleSheet } from 'react-native'
import { Glyph } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'

/** The arrow at the end of a row that has a file. */
export const DownloadButton = ({ onPress }: { onPress(): void }) => (
  <Press name="Download" style={styles.button} onPress={onPress}>
    <Glyph name="download" />
  </Press>
)

const styles = StyleSheet.create({
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
})
