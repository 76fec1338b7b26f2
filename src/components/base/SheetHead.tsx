import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text'
import { Glyph } from './Glyph'
import { Press } from './Press'

interface Props {
  title: string
  onClose(): void
  /** Further controls, before the one that closes. */
  children?: ReactNode
}

/** The first line of a sheet: what it is for, and the way out. */
export const SheetHead = ({ title, onClose, children }: Props) => (
  <View style={styles.head}>
    <Text kind="title" style={styles.title}>
      {title}
    </Text>
    {children}
    <Press name="Close" onPress={onClose} style={styles.control}>
      <Glyph name="close" />
    </Press>
  </View>
)

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
  control: { minWidth: 44, minHeight: 44, alignItems: 'flex-end', justifyContent: 'center' },
})
