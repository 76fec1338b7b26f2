import { StyleSheet, View } from 'react-native'
import { Press } from '@/components/base/Press'
import { TextField } from '@/components/blocks/TextField'
import { TickBox } from '@/components/buttons/TickBox'
import { Text } from '@/components/Text'
import { Space } from '@/shared/space'

interface Props {
  labels: readonly string[]
  ticked?: string
  onPress(label: string): void
}

/** Boxes of which one at most is ticked. Short ones stand two in a line. */
export function Choices({ labels, ticked, onPress }: Props) {
  const areShort = labels.every(label => label.length <= 10)
  return (
    <View style={styles.all}>
      {labels.map(label => (
        <Press
          key={label}
          accessibilityRole="checkbox"
          aria-checked={label === ticked}
          style={[styles.choice, areShort && styles.short]}
          onPress={() => onPress(label)}
        >
          <TickBox checked={label === ticked} />
          <Text kind="name">{label}</Text>
        </Press>
      ))}
    </View>
  )
}

const OTHERS = 'Others'

/** A listed word, or one of the teacher's own. */
interface OpenChoice {
  /** What goes out. */
  option: string
  /** The box that is ticked. */
  ticked: string
  /** The field for a word of one's own is on show. */
  OtherSelected: boolean
}

export const noChoice: OpenChoice = { option: '', ticked: '', OtherSelected: false }

/** A stored option ticks the box that it matches; any other stands in the field of "Others". */
export function storedChoice(option: string, labels: readonly string[], matches: (label: string) => boolean) {
  const ticked = [...labels, OTHERS].find(matches)
  return { option, ticked: ticked ?? OTHERS, OtherSelected: !ticked }
}

interface OpenProps {
  labels: readonly string[]
  value: OpenChoice
  onChange(choice: Partial<OpenChoice>): void
  multiline?: boolean
}

/** The boxes with "Others" behind them. A second press on a box withdraws the choice. */
export function OpenChoices({ labels, value, onChange, multiline }: OpenProps) {
  const press = (ticked: string) => {
    if (ticked === value.ticked) onChange(noChoice)
    else if (ticked === OTHERS) onChange({ ticked, OtherSelected: true })
    else onChange({ ticked, option: ticked, OtherSelected: false })
  }
  return (
    <>
      <Choices labels={[...labels, OTHERS]} ticked={value.ticked} onPress={press} />
      {value.OtherSelected && (
        <TextField
          label={OTHERS}
          placeholder="Enter Activity"
          multiline={multiline}
          value={value.option}
          onChangeText={option => onChange({ option })}
        />
      )}
    </>
  )
}

const styles = StyleSheet.create({
  all: { flexDirection: 'row', flexWrap: 'wrap' },
  choice: { flexDirection: 'row', alignItems: 'center', gap: Space.medium, width: '100%', minHeight: 44 },
  short: { width: '50%' },
})
