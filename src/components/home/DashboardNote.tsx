import { StyleSheet, View } from 'react-native'
import { Press } from '@/components/base/Press'
import { Text } from '@/components/Text'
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

interface Props {
  state: Dashboard<unknown>['state']
  onPress(): void
}

/** Says that the figures below are those of an earlier day, or that there are none, and loads them anew. */
export function DashboardNote({ state, onPress }: Props) {
  if (state !== 'offline' && state !== 'failed') return null
  const { text, button, box, ink, ground, buttonInk } = looks[state]
  return (
    <View accessibilityRole="alert" style={[styles.box, box]}>
      <Text style={[styles.text, ink]}>{text}</Text>
      <Press hitSlop={10} style={[styles.button, ground]} onPress={onPress}>
        <Text style={[styles.buttonText, buttonInk]}>{button}</Text>
      </Press>
    </View>
  )
}

const styles = StyleSheet.create({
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
  text: { flex: 1, fontFamily: Fonts.Medium, fontSize: 12, lineHeight: 17 },
  button: { minHeight: 28, justifyContent: 'center', paddingHorizontal: 12, borderRadius: 5 },
  buttonText: { fontFamily: Fonts.Bold, fontSize: 12 },
})
