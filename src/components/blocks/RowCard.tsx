import { createContext, type ReactNode, useContext } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Press } from '@/components/base/Press'
import { SelectedItemView } from '@/components/buttons/SelectedItemView'
import { Radius, Space } from '@/shared/space'
import type { RowMarks } from './useRowMenu'

/** Where the list has put a row: on a line of its own, into a grid's cell, or into the card of its group. */
export const RowPlace = createContext<'alone' | 'cell' | 'joined'>('alone')

interface Props extends Partial<RowMarks> {
  onPress?: () => void
  /** Of the card's inside. */
  style?: StyleProp<ViewStyle>
  /** A button at the lower right. It lies over the card, not in it: a control in a control is out of reach. */
  corner?: ReactNode
  /** A control at the row's end, beside the press: the content leaves room for it. */
  end?: ReactNode
  children: ReactNode
}

/** The card of a list's row. A long press marks it, where the list has a menu for marked rows. */
export function RowCard({ isMarked, onLongPress, onUnmark, onPress, style, corner, end, children }: Props) {
  const place = useContext(RowPlace)
  const Card = place === 'joined' ? View : AppShadowView
  return (
    <Card style={[styles[place], !!end && styles.withEnd]}>
      <Press
        fade={0.7}
        onPress={onPress}
        onLongPress={onLongPress}
        style={[styles.content, !!end && styles.beforeEnd, style]}
      >
        {children}
      </Press>
      {!!end && <View style={styles.end}>{end}</View>}
      {!!corner && <View style={styles.corner}>{corner}</View>}
      {isMarked && <SelectedItemView onPress={onUnmark} style={place !== 'joined'} />}
    </Card>
  )
}

const styles = StyleSheet.create({
  alone: { marginHorizontal: Space.large, marginTop: Space.medium, borderRadius: Radius.card },
  cell: { flexGrow: 1, borderRadius: Radius.card },
  joined: {},
  withEnd: { flexDirection: 'row' },
  beforeEnd: { flex: 1, paddingRight: Space.small },
  end: { justifyContent: 'center', maxWidth: '45%', paddingRight: Space.large },
  corner: { position: 'absolute', right: Space.large, bottom: Space.large },
  content: { flexGrow: 1, gap: Space.tiny, padding: Space.large },
})
