import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { Press } from '@/components/base/Press'
import { Text } from '@/components/Text'
import { Colors, inkOf } from '@/shared/colors'
import { dateToUnix, UnixToDate } from '@/shared/dates'
import { Fonts } from '@/shared/fonts'
import type { Dashboard } from './useDashboard'

const looks = {
  offline: {
    text: '📱 Showing cached data (offline mode)',
    button: 'Refresh',
    box: { backgroundColor: '#FFF3CD', borderLeftColor: '#FFC107' },
    ink: { color: '#856404' },
    ground: { backgroundColor: '#FFC107' },
    buttonInk: { color: '#5C4500' },
  },
  failed: {
    text: '\u26a0\ufe0f Network error. Please check your connection.',
    button: 'Retry',
    box: { backgroundColor: '#F8D7DA', borderLeftColor: '#DC3545' },
    ink: { color: '#721C24' },
    ground: { backgroundColor: '#DC3545' },
    buttonInk: { color: 'white' },
  },
}

type Props = Pick<Dashboard<unknown>, 'state' | 'keptAt' | 'isOld'> & {
  /** The figures are on their way. */
  busy?: boolean
  /** Loads the figures anew. */
  onPress(): void
}

/** Stands above figures that are not the service's latest, and above none at all. */
export function DashboardNote({ state, keptAt, isOld, busy, onPress }: Props) {
  const age = `Last updated ${UnixToDate(keptAt && dateToUnix(keptAt))}`
  if (state === 'kept' && isOld)
    return (
      <View style={styles.quiet}>
        <ActivityIndicator size="small" color={inkOf()} accessibilityLabel="Loading" />
        <Text style={styles.age}>{age}</Text>
      </View>
    )
  if (state !== 'offline' && state !== 'failed') return null
  const { text, button, box, ink, ground, buttonInk } = looks[state]
  return (
    <View accessibilityRole="alert" style={[styles.box, box]}>
      <View style={styles.texts}>
        <Text style={[styles.text, ink]}>{text}</Text>
        {state === 'offline' && <Text style={[styles.age, ink]}>{age}</Text>}
      </View>
      <Press
        name={button}
        hitSlop={10}
        disabled={busy}
        accessibilityState={{ busy }}
        style={[styles.button, ground]}
        onPress={onPress}
      >
        <Text style={[styles.buttonText, buttonInk, busy && styles.hidden]}>{button}</Text>
        {busy && <ActivityIndicator size="small" color={buttonInk.color} style={StyleSheet.absoluteFill} />}
      </Press>
    </View>
  )
}

const styles = StyleSheet.create({
  quiet: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center', gap: 8, marginTop: 10 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginTop: 10,
    marginHorizontal: 15,
    padding: 10,
    borderLeftWidth: 4,
    borderRadius: 5,
  },
  texts: { flex: 1, gap: 2 },
  text: { fontFamily: Fonts.Medium, fontSize: 12.5, lineHeight: 17 },
  age: { color: Colors.TextColorFirst, fontSize: 12, lineHeight: 16 },
  button: { minHeight: 32, justifyContent: 'center', paddingHorizontal: 12, borderRadius: 5 },
  buttonText: { fontFamily: Fonts.Bold, fontSize: 12 },
  // The button keeps its width.
  hidden: { opacity: 0 },
})
