import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import type { Amount } from '@/shared/money'
import { Radius, Space } from '@/shared/space'
import { nameFormater } from '@/shared/text'
import type { Tone } from '@/shared/textKinds'
import type { ScheduledFee } from './collection'

/** What a schedule is made of, numbered, and the late fee after it. It scrolls with the form that holds it. */
export function FeeTypeAccordion({ List, late }: { List?: ScheduledFee[] | null; late?: Amount }) {
  if (!List?.length) return null
  return (
    <View style={styles.box}>
      {List.map(({ fee_type, amount }, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the rows have nothing but their place
        <Line key={place} number={place + 1} name={nameFormater(fee_type)} amount={amount} />
      ))}
      {!!late && <Line number={List.length + 1} name="Late fee" amount={late} tone="bad" />}
    </View>
  )
}

const Line = ({
  number,
  name,
  amount,
  tone,
}: {
  number: number
  name?: string
  amount: Amount
  tone?: Tone
}) => (
  <View style={[styles.line, number > 1 && styles.ruled]}>
    <Text kind="detail">{`${number}.`}</Text>
    <Text kind="label" style={styles.name}>
      {name}
    </Text>
    <Text kind="amount" tone={tone}>
      {amount}
    </Text>
  </View>
)

const styles = StyleSheet.create({
  box: { paddingHorizontal: Space.medium, borderRadius: Radius.small, backgroundColor: Colors.backColor },
  line: { flexDirection: 'row', alignItems: 'baseline', gap: Space.small, paddingVertical: Space.medium },
  ruled: { borderTopWidth: 1, borderTopColor: Colors.lineColor },
  name: { flex: 1 },
})
