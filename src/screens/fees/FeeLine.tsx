import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { Radius, Space } from '@/shared/space'

interface Props {
  /** The row's serial number, or a mark in its place. */
  number: ReactNode
  end?: ReactNode
  children: ReactNode
}

/** The line of every list of fees: its number, what it is, and what can be done with it. */
export const FeeLine = ({ number, end, children }: Props) => (
  <View style={styles.row}>
    <View style={styles.number}>
      {typeof number === 'string' ? (
        <Text kind="label" tone="school">
          {number}
        </Text>
      ) : (
        number
      )}
    </View>
    <View style={styles.texts}>{children}</View>
    {end}
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Space.small },
  number: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Radius.small,
    backgroundColor: Colors.BackGroundColorFirst,
  },
  texts: { flex: 1, minWidth: 0, gap: Space.tiny },
})
