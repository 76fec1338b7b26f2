import { StyleSheet, View } from 'react-native'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { isOn } from '@/shared/flags'
import type { Amount } from '@/shared/money'
import { Radius, Space } from '@/shared/space'

export interface Pack {
  name?: string
  /** For a month. */
  rate?: Amount
  /** Hours a day. */
  unit?: string | number | null
  extra_charge?: Amount
  isActive?: unknown
}

/** What a daycare offers for a month. The child's own pack stands on the school's colour. */
export function PackCard({ pack }: { pack: Pack }) {
  const isActive = isOn(pack.isActive)
  const tone = isActive ? 'onSchool' : undefined
  return (
    <AppShadowView style={[styles.card, isActive && { backgroundColor: Colors.themeColor }]}>
      <Text kind="name" tone={tone} style={styles.name}>
        {pack.name}
      </Text>
      <Text kind="title" tone={tone ?? 'school'}>
        {pack.rate}
        <Text kind="detail" tone={tone}>
          /Mth
        </Text>
      </Text>
      <View>
        <Text kind="caption" tone={tone}>
          Hours Per day
        </Text>
        <Text kind="label" tone={tone}>{`${pack.unit ?? ''} hours`}</Text>
      </View>
      <View style={styles.extra}>
        <Text kind="caption" tone={tone}>
          Extra Hour Charge
        </Text>
        <Text kind="label" tone={tone}>{`Rs ${pack.extra_charge ?? ''}`}</Text>
      </View>
    </AppShadowView>
  )
}

const styles = StyleSheet.create({
  card: { flexGrow: 1, gap: Space.small, padding: Space.large, borderRadius: Radius.card },
  name: { flexGrow: 1 },
  extra: { paddingTop: Space.small, borderTopWidth: 1, borderTopColor: Colors.lineColor },
})
