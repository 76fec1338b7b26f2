/*
 * Draws one entry of a numbered list as a card, with a line of text for each filled value.
 */
import { isFilled, type Value } from '@/components/blocks/isFilled'
import { NumberedRow } from '@/components/blocks/NumberedRow'
import { RowCard } from '@/components/blocks/RowCard'
import { Text } from '@/components/Text'

interface Props {
  /** Counts from 0. */
  position: number
  title?: string
  /** One without a value is left out. */
  lines: [label: string, value: Value][]
  onPress?: () => void
}

/**
 * The label is the React key, so two lines of a card need different labels. Label and value are
 * joined without a space, so a label brings its own separator.
 */
export const NumberedCard = ({ position, title, lines, onPress }: Props) => (
  <RowCard onPress={onPress}>
    <NumberedRow position={position} name={title}>
      {lines.map(
        ([label, value]) =>
          isFilled(value) && (
            <Text key={label} kind="detail">
              {label}
              <Text tone="plain">{value}</Text>
            </Text>
          ),
      )}
    </NumberedRow>
  </RowCard>
)
