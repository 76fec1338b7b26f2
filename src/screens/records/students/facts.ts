/*
 * Turns a student's record into labelled facts, either as lines for the cards or as one text for
 * export. Both ways go through shownIn and valueIn, so they agree on which fields a group has and
 * where each value is found.
 */
import type { Fact } from '@/components/blocks/Facts'
import { isFilled, joinFilled, type Value } from '@/components/blocks/isFilled'
import { answersIn, factOf, otherDetails, readable } from '../details/FactsCard'
import { fields, groups } from './form/fields'
import type { StudentRecord } from './student'

/**
 * The student's own name parts are left out, as the name stands at the head of both forms.
 */
const shownIn = (group: string) =>
  fields.filter(field => field.group === group && !field.key.match(/^(first|middle|last)_name$/))
/**
 * A field may be stored under another key than the form's; without a stored key its own is used.
 */
const valueIn = (record: StudentRecord, field: (typeof fields)[number]) => record[field.stored ?? field.key]

export const factsOf = (record: StudentRecord, group: string): Fact[] =>
  shownIn(group).map(field => factOf(field, valueIn(record, field)))

/**
 * Gives false when no line is filled, so that a group without facts leaves no lone title in the
 * text.
 */
function section(title: string, lines: (readonly [string, Value])[]) {
  const filled = lines.filter(([, value]) => isFilled(value))
  return filled.length > 0 && [title, ...filled.map(([label, value]) => `${label}: ${value}`)].join('\n')
}

/** The same facts as one text, below its first lines. */
export const textOf = (record: StudentRecord, head: Value[]) =>
  joinFilled(
    [
      joinFilled(head, '\n'),
      ...Object.entries(groups).map(([group, title]) =>
        section(
          title,
          shownIn(group).map(field => [field.label, readable(field, valueIn(record, field))]),
        ),
      ),
      section(otherDetails, answersIn(record.other_attributes_data)),
    ],
    '\n\n',
  )
