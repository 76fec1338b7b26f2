import type { Option } from '@/components/base/options'
import { type Attribute, readAttributes } from '@/components/blocks/attributes'
import type { Value } from '@/components/blocks/isFilled'
import { formatDate } from '@/shared/dates'
import { listOf } from '@/shared/replies'

/** A day that may lie in 1970 or before it, as birthdays do. Only an empty value and 0 are no date. */
const dayText = (seconds: unknown) => (Number(seconds) ? formatDate(Number(seconds) * 1000) : '')

/** A day that has come in another form than seconds is shown as it came. */
export const dayOrText = (value: Value) => (Number.isNaN(Number(value)) ? value : dayText(value))

/** Undefined where the text holds something else than a list: a save must not put an empty one in its place. */
export function attributesIn(text: unknown) {
  const attributes = readAttributes(text)
  const value: unknown = attributes && text && JSON.parse(`${text}`)
  return value && !Array.isArray(value) ? undefined : attributes
}

/** An attribute's answer as a person reads it. */
export function answerText({ attribute_type, attribute_value, options }: Attribute) {
  if (attribute_type === 'date') return dayOrText(attribute_value)
  const chosen = listOf<Option>(options).find(option => `${option.value}` === `${attribute_value}`)
  return chosen?.label || attribute_value
}

/** The school's attributes, each with the answer that one of its name has. */
export const withAnswers = (asked: Attribute[], answered: Attribute[] = []) =>
  asked.map(attribute => {
    const answer = answered.find(({ attribute_name }) => attribute_name === attribute.attribute_name)
    return answer?.attribute_value == null
      ? attribute
      : { ...attribute, attribute_value: answer.attribute_value }
  })
