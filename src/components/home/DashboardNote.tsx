/*
 * Chooses what stands above the dashboard figures from the state they are in. Old figures in the
 * `kept` state get a quiet spinner with their age, the two states listed in `looks` get an alert
 * with a button, and the rest draw nothing. The component holds no state: the caller reloads in
 * `onPress` and reports progress through `busy`, which blocks further presses until the load is
 * over.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { Press } from '@/components/base/Press'
import { Text } from '@/components/Text'
import { Colors, inkOf } from '@/shared/colors'
import { dateToUnix, UnixToDate } from '@/shared/dates'
import { Fonts } from '@/shared/fonts'
import { Radius, Space } from '@/shared/space'
import { StatusColors } from '@/shared/status'
import type { Dashboard } from './useDashboard'

/**
 * The keys are the states that raise an alert. `as const` keeps each `status` a literal, so that
 * it can index `StatusColors` and also serve as a text's `tone`.
 */
const looks = {
  offline: { text: '📱 Showing cached data (offline mode)', button: 'Refresh', status: 'waiting' },
  failed: {
    text: '\u26a0\ufe0f Network error. Please check your connection.',
    button: 'Retry',
    status: 'bad',
  },
} as const

type Props = Pick<Dashboard<unknown>, 'state' | 'keptAt' | 'isOld'> & {
  /** The figures are on their way. */
  busy?: boolean
  /** Loads the figures anew. */
  onPress(): void
}

/** Stands above figures that are not the service's latest, and above none at all. */
export function DashboardNote({ state, keptAt, isOld, busy, onPress }: Props) {
  // Worked out before the branches, as both the quiet line and the offline alert show it. Without
  // `keptAt` the conversion to seconds is skipped.
  const age = `Last updated ${UnixToDate(keptAt && dateToUnix(keptAt))}`
  // Kept figures that are not old fall through to the next check and draw nothing.
  if (state === 'kept' && isOld)
    return (
      <View style={styles.quiet}>
        <ActivityIndicator size="small" color={inkOf()} accessibilityLabel="Loading" />
        <Text kind="caption">{age}</Text>
      </View>
    )
  // Narrows `state` to the keys of `looks`, so the lookup below can't miss. A further state with
  // an alert needs an entry there and a place in this condition.
  if (state !== 'offline' && state !== 'failed') return null
  const { text, button, status } = looks[state]
  const { ink, fill, tint } = StatusColors[status]
  return (
    <View accessibilityRole="alert" style={[styles.box, { backgroundColor: tint, borderLeftColor: fill }]}>
      <View style={styles.texts}>
        <Text kind="caption" tone={status} style={styles.text}>
          {text}
        </Text>
        {state === 'offline' && (
          <Text kind="caption" tone={status}>
            {age}
          </Text>
        )}
      </View>
      <Press
        name={button}
        hitSlop={10}
        disabled={busy}
        accessibilityState={{ busy }}
        style={[styles.button, { backgroundColor: ink }]}
        onPress={onPress}
      >
        <Text kind="caption" tone="white" style={[styles.text, busy && styles.hidden]}>
          {button}
        </Text>
        {busy && <ActivityIndicator size="small" color={Colors.white} style={StyleSheet.absoluteFill} />}
      </Press>
    </View>
  )
}

const styles = StyleSheet.create({
  quiet: {
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    gap: Space.small,
    marginTop: Space.small,
  },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.medium,
    marginTop: Space.small,
    marginHorizontal: Space.large,
    padding: Space.small,
    borderLeftWidth: 4,
    borderRadius: Radius.small,
  },
  texts: { flex: 1, gap: 2 },
  text: { fontFamily: Fonts.Medium },
  button: {
    minHeight: 32,
    justifyContent: 'center',
    paddingHorizontal: Space.medium,
    borderRadius: Radius.small,
  },
  // The button keeps its width.
  hidden: { opacity: 0 },
})
