/*
 * Draws a small pill with an icon and a text, coloured by one of three statuses. That single word
 * picks the icon, the tint, the icon's ink and the text's tone, so these can't disagree.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Radius, Space } from '@/shared/space'
import { StatusColors } from '@/shared/status'
import { inkFor } from '@/shared/textKinds'

/**
 * The keys of this table are the statuses the badge accepts. A new one also needs an entry in
 * StatusColors and in the text kinds.
 */
const marks = { good: 'check', bad: 'pending', neutral: 'Clock' } as const

/** The day on which something was paid ("good"), is due ("bad") or will be. */
export const DateBadge = ({ status, text }: { status: keyof typeof marks; text: string }) => (
  <View style={[styles.badge, { backgroundColor: StatusColors[status].tint }]}>
    <AppSvgIcon name={marks[status]} customsize size={12} fill={inkFor(status)} />
    <Text kind="caption" tone={status} style={styles.text}>
      {text}
    </Text>
  </View>
)

/**
 * The pill is as wide as its text, up to the full width of its parent; beyond that the text
 * shrinks and wraps instead of running out.
 */
const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    maxWidth: '100%',
    gap: Space.tiny,
    paddingLeft: Space.tiny,
    paddingRight: Space.small,
    paddingVertical: Space.tiny,
    borderRadius: Radius.round,
  },
  text: { flexShrink: 1 },
})
