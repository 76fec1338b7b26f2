import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { Glyph } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'
import { Text } from '@/components/Text'
import { Colors, inkOf } from '@/shared/colors'
import { UnixToDate } from '@/shared/dates'
import { textH } from '@/shared/frame'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Space } from '@/shared/space'
import { strings } from '@/shared/strings'
import type { FeedItem } from './feed'
import { type Open, postKinds } from './postKinds'

interface Props {
  item: FeedItem
  isFirst?: boolean
  open: Open
}

/** One thing of the feed: what it is, when it was, and what its kind has to tell. */
export const Post = memo(({ item, isFirst, open }: Props) => {
  const { icon, Body, press } = postKinds[item.info.module_id] ?? {}
  const name = typeof icon === 'function' ? icon(item) : icon
  return (
    <Press
      fade={0.8}
      style={[styles.post, !isFirst && styles.divided]}
      onPress={press && (() => press(item, open))}
    >
      <View style={styles.head}>
        {name && <AppSvgIcon name={name} customsize size={textH(2.6)} fill={inkOf()} />}
        <Title text={item.info.title} />
        <Glyph name="clock" size={14} color={Colors.TextColorFirst} />
        <Text kind="caption">{UnixToDate(item.created_date, 'time')}</Text>
      </View>
      {Body && <Body item={item} open={open} />}
    </Press>
  )
})

/** "Homework: Science" in two looks; the name itself may have colons too. */
function Title({ text }: { text?: string | null }) {
  const [label, ...rest] = (text ?? '').split(':')
  return (
    <Text numberOfLines={2} kind="body" style={styles.title}>
      {label && `${label.replace('Attendance status', strings.attendacne)}:`}
      {rest.length > 0 && (
        <Text kind="label" tone="school">
          {rest.join(':')}
        </Text>
      )}
    </Text>
  )
}

const styles = StyleSheet.create({
  post: { gap: Space.small, paddingVertical: Space.large },
  divided: { borderTopWidth: 1, borderTopColor: Colors.borderLineColor },
  head: { flexDirection: 'row', alignItems: 'center', gap: Space.small },
  title: { flex: 1, marginLeft: Space.tiny },
})
