import type { ReactNode } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/Text'
import { Space } from '@/shared/space'
import { Avatar, type AvatarProps } from './Avatar'
import { isFilled, type Value } from './isFilled'

interface Props extends AvatarProps {
  /** The grey lines below the name; the empty ones are left out. `joinFilled` makes one of several fields. */
  lines?: readonly Value[]
  /** On the name's line, at its end: an amount, a time, a badge. The lines below keep the whole width. */
  besideName?: ReactNode
  /** At the end of the row, in its middle: a tick box, a switch, a button. */
  end?: ReactNode
  /** Whatever else stands below the name and the lines. */
  children?: ReactNode
  style?: ViewStyle
}

/** A student, a parent or a member of staff. It has no ground and takes no press: put it into a `RowCard`. */
export function PersonRow({ name, picture, size, lines = [], besideName, end, children, style }: Props) {
  return (
    <View style={[styles.row, style]}>
      <Avatar name={name} picture={picture} size={size} />
      <View style={styles.texts}>
        <View style={styles.first}>
          <Text kind={size === 'large' ? 'title' : 'name'} style={styles.name}>
            {name}
          </Text>
          {besideName}
        </View>
        {lines.filter(isFilled).map((line, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two lines may read the same
          <Text key={place} kind="detail">
            {line}
          </Text>
        ))}
        {children}
      </View>
      {end}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Space.medium },
  texts: { flex: 1, gap: Space.tiny },
  // What would leave the name too little room steps below it.
  first: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    columnGap: Space.small,
    rowGap: Space.tiny,
  },
  name: { flex: 1, minWidth: '42%' },
})
