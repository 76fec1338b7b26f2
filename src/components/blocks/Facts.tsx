import { isValidElement, type ReactElement } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/Text'
import { Space } from '@/shared/space'
import type { Tone } from '@/shared/textKinds'
import { isFilled, type Value } from './isFilled'

/** The value may be a view: a badge, a number to dial. The tone colours a text. */
export type Fact = readonly [caption: string, value: Value | ReactElement, tone?: Tone]

interface Props {
  /** In their order. One whose value is empty is left out, and so is a `condition && […]` that fails; 0 shows. */
  lines: readonly (Fact | false | null | undefined)[]
  /**
   * Where a value stands. "beside": in a column next to the captions, for a card's few lines. "end": at the right
   * edge, for sums. "below": under its caption, for long texts. "pairs": under its caption, two in a line.
   */
  layout?: keyof typeof layouts
  /** Stands in for an empty value, whose line then stays: "-", "N/A". */
  blank?: string
  style?: ViewStyle
}

/** Captions with their values. Without any it draws nothing. */
export function Facts({ lines, layout = 'beside', blank, style }: Props) {
  const look = layouts[layout]
  const facts = lines.flatMap((line, place) => {
    if (!line) return []
    const [caption, value, tone] = line
    if (isValidElement(value) || isFilled(value)) return [{ place, caption, value, tone }]
    return blank ? [{ place, caption, value: blank, tone: undefined }] : []
  })
  if (facts.length === 0) return null
  return (
    <View style={[look.all, style]}>
      {facts.map(({ place, caption, value, tone }) => (
        <View key={place} style={look.line}>
          <Text kind="detail" style={look.caption}>
            {withItsColon(caption)}
          </Text>
          {isValidElement(value) ? (
            <View style={look.value}>{value}</View>
          ) : (
            <Text kind="label" tone={tone} align={layout === 'end' ? 'right' : undefined} style={look.value}>
              {value}
            </Text>
          )}
        </View>
      ))}
    </View>
  )
}

/** Many captions have a blank before their colon, which must not begin a line of its own. */
const withItsColon = (caption: string) => caption.replace(/ (?=: ?$)/, '\u00a0')

const row = { flexDirection: 'row', alignItems: 'baseline', gap: Space.medium } as const
const layouts = {
  beside: StyleSheet.create({
    all: { gap: Space.small },
    line: row,
    caption: { width: '38%' },
    value: { flex: 1, minWidth: 0 },
  }),
  end: StyleSheet.create({
    all: { gap: Space.small },
    line: row,
    caption: { flex: 1 },
    value: { maxWidth: '62%' },
  }),
  below: StyleSheet.create({ all: { gap: Space.medium }, line: { gap: 2 }, caption: {}, value: {} }),
  pairs: StyleSheet.create({
    all: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: Space.medium },
    line: { width: '48%', gap: 2 },
    caption: {},
    value: {},
  }),
}
