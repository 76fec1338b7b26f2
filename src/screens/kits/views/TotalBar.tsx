/*
 * Draws a bar with a thin line along its upper edge. Its first row holds the caption and the total
 * at opposite ends, and below that comes whatever the caller passes as children.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Footer } from '@/components/blocks/Footer'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { Space } from '@/shared/space'

/** The sum at the lower edge of a page, over the button that goes on with it. */
export function TotalBar({
  caption,
  total,
  children,
}: {
  caption: string
  /**
   * Printed as it stands, so the caller has to add the currency and round it beforehand.
   */
  total: string
  children: ReactNode
}) {
  return (
    <View style={styles.bar}>
      <Footer>
        <View style={styles.sum}>
          <Text kind="heading">{caption}</Text>
          <Text kind="title" tone="school">
            {total}
          </Text>
        </View>
        {children}
      </Footer>
    </View>
  )
}

const styles = StyleSheet.create({
  bar: { borderTopWidth: 1, borderTopColor: Colors.lineColor, backgroundColor: Colors.white },
  sum: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: Space.medium,
    paddingBottom: Space.tiny,
  },
})
