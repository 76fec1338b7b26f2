import { isValidElement } from 'react'
import { StyleSheet, View } from 'react-native'
import { isFile, readAttributes } from '@/components/blocks/attributes'
import { type Fact, Facts } from '@/components/blocks/Facts'
import type { FormRow } from '@/components/blocks/FormFields'
import { isFilled, type Value } from '@/components/blocks/isFilled'
import { RowCard } from '@/components/blocks/RowCard'
import { RowWithPopover } from '@/components/lists/RowWithPopover'
import { Text } from '@/components/Text'
import { Space } from '@/shared/space'
import { answerText, dayOrText } from '../values'

/** Captions and values under a heading. Without any value there is no card. */
export function FactsCard({ title, lines }: { title: string; lines: Fact[] }) {
  // Numbers and e-mail addresses get the card's whole width.
  const hasContacts = lines.some(([, value]) => isValidElement(value))
  if (!hasContacts && !lines.some(([, value]) => isFilled(value))) return null
  return (
    <RowCard style={{ gap: Space.medium }}>
      <Text kind="heading">{title}</Text>
      <Facts lines={lines} layout={hasContacts ? 'below' : 'beside'} />
    </RowCard>
  )
}

export const otherDetails = 'Other Details'

/** The answers to the school's own questions, from their JSON text. */
export const answersIn = (text: unknown) =>
  (readAttributes(text) ?? [])
    .filter(attribute => !isFile(attribute) && isFilled(attribute.attribute_name))
    .map(attribute => [`${attribute.attribute_name}`, answerText(attribute)] as const)

export const AttributesCard = ({ text }: { text: unknown }) => (
  <FactsCard title={otherDetails} lines={answersIn(text)} />
)

const actions: Record<string, string[] | undefined> = { phone: ['Copy', 'Call'], email: ['Copy'] }

/** A field's value as a person reads it. */
export const readable = ({ kind }: FormRow, value: Value) => (kind === 'date' ? dayOrText(value) : value)

/** A field of a form as a line to read. A press on a number or an e-mail address offers to copy it, or to call. */
export function factOf(field: FormRow, value: Value): Fact {
  const { label, kind } = field
  const options = actions[`${kind}`]
  if (!options || !isFilled(value)) return [label, readable(field, value)]
  const text = (
    <Text kind="label" tone="school" style={styles.contact}>
      {value}
    </Text>
  )
  return [
    label,
    <View key={label} style={styles.inLine}>
      <RowWithPopover shouldShowPopover options={options} textToUse={value} fromContent={text} />
    </View>,
  ]
}

// Room for a finger, which takes none from the lines around it.
const styles = StyleSheet.create({
  contact: { paddingVertical: Space.small },
  inLine: { marginVertical: -Space.small },
})
