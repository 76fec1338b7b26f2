import { type ReactNode, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Glyph } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { h } from '@/shared/frame'
import { Space } from '@/shared/space'

interface Props {
  title: string
  startsOpen?: boolean
  children: ReactNode
}

/** A part of a long form, which opens and closes. Required fields belong into one that starts open. */
export function FormSection({ title, startsOpen = false, children }: Props) {
  const [isOpen, setOpen] = useState(startsOpen)
  return (
    <View style={!isOpen && styles.closed}>
      <Press accessibilityState={{ expanded: isOpen }} style={styles.head} onPress={() => setOpen(!isOpen)}>
        <Text kind="heading" style={styles.title}>
          {title}
        </Text>
        <Glyph name={isOpen ? 'up' : 'down'} size={22} color={Colors.blackColor} />
      </Press>
      {isOpen && <View style={styles.fields}>{children}</View>}
    </View>
  )
}

const styles = StyleSheet.create({
  // An open one ends with the line of its last field.
  closed: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: Colors.borderLineColor },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: Math.max(h(6), 44),
  },
  title: { flex: 1 },
  fields: { gap: Space.large, paddingTop: Space.small, paddingBottom: Space.huge },
})
