import { StyleSheet, View } from 'react-native'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Press } from '@/components/base/Press'
import { Text } from '@/components/Text'
import { Colors, inkOf } from '@/shared/colors'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Space } from '@/shared/space'
import { strings } from '@/shared/strings'
import { inkFor } from '@/shared/textKinds'

export type BillKind = 'pending' | 'paid'

const kinds: BillKind[] = ['pending', 'paid']

/** The two halves above the bills. */
export const BillKinds = ({ shown, onPress }: { shown: BillKind; onPress(kind: BillKind): void }) => (
  <AppShadowView style={styles.card}>
    {kinds.map((kind, place) => {
      const tone = kind === shown ? 'school' : 'quiet'
      return (
        <Press
          key={kind}
          accessibilityRole="tab"
          accessibilityState={{ selected: kind === shown }}
          onPress={() => onPress(kind)}
          style={[styles.half, place > 0 && styles.divided]}
        >
          <View style={[styles.words, kind === shown && { borderBottomColor: inkOf() }]}>
            <AppSvgIcon name={kind} fill={inkFor(tone)} />
            <Text kind="label" tone={tone}>
              {strings[kind]}
            </Text>
          </View>
        </Press>
      )
    })}
  </AppShadowView>
)

const styles = StyleSheet.create({
  card: { flexDirection: 'row' },
  half: { flex: 1, alignItems: 'center' },
  divided: { borderLeftWidth: 1, borderLeftColor: Colors.lineColor },
  words: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.small,
    minHeight: 48,
    borderBottomWidth: 2,
    borderBottomColor: 'transparent',
  },
})
