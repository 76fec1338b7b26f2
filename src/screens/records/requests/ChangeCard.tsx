/*
 * Draws one entry of a change request as a card: its label, a status badge, the change itself and,
 * when `onDecide` is given, the two answers. The card holds no state. A press hands '1' or '2' to
 * the parent, which passes the entry down again with its new status. `Change` picks the drawing by
 * `meta_key` and falls back to plain text when a value that should hold JSON can't be read.
 */
import { StyleSheet, View } from 'react-native'
import { Press } from '@/components/base/Press'
import { Avatar } from '@/components/blocks/Avatar'
import { Facts } from '@/components/blocks/Facts'
import type { Value } from '@/components/blocks/isFilled'
import { RowCard } from '@/components/blocks/RowCard'
import { type Badge, StatusBadge } from '@/components/blocks/StatusBadge'
import { Text } from '@/components/Text'
import { Colors, inkOf } from '@/shared/colors'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Space } from '@/shared/space'
import { answerText, attributesIn, dayOrText } from '../values'
import { type ChangeRequestEntry, type Decision, documentIn, getLable, statusOf } from './changes'

/**
 * Number keys become text in JavaScript, so the text that `statusOf` returns finds them: a missing
 * status turns into "0" and shows Pending.
 */
const badges: Record<string, Badge | undefined> = {
  0: { text: 'Pending', status: 'waiting' },
  1: { text: 'Accepted', status: 'good' },
}
/**
 * Stands in for whatever `badges` doesn't list, so "2" ends up here by way of `??`.
 */
const rejected: Badge = { text: 'Rejected', status: 'bad' }

/**
 * `as const` keeps '1' and '2' as literal types. Widened to string they would no longer fit the
 * `Decision` that `onDecide` takes.
 */
const answers = [
  ['Accept', '1', 'good'],
  ['Reject', '2', 'bad'],
] as const

interface Props {
  entry: ChangeRequestEntry
  /** Without it the card is only read. */
  onDecide?(status: Decision): void
}

/** One change that is asked for, and how it stands. */
export function ChangeCard({ entry, onDecide }: Props) {
  // Also part of the buttons' names, as in "Accept Father Name", which tells the answers of
  // several cards apart.
  const label = getLable(entry.meta_key)
  return (
    <RowCard style={[styles.card, onDecide && styles.aboveAnswers]}>
      <View style={styles.line}>
        <Text kind="name" style={styles.wide}>
          {label}
        </Text>
        <StatusBadge {...(badges[statusOf(entry)] ?? rejected)} />
      </View>
      <Change {...entry} />
      {onDecide && (
        <View style={styles.answers}>
          {answers.map(([text, status, tone]) => (
            <Press
              key={text}
              name={`${text} ${label}`}
              style={styles.answer}
              onPress={() => onDecide(status)}
            >
              <Text kind="name" tone={tone}>
                {text}
              </Text>
            </Press>
          ))}
        </View>
      )}
    </RowCard>
  )
}

function Change({ meta_key, meta_value, original_value }: ChangeRequestEntry) {
  // A missing original becomes '' here, since a bare template would turn null into the text
  // "null". The requested value needs no such care, because `hasCard` drops empty ones before a
  // card is drawn.
  if (['image', 'father_photo', 'mother_photo'].includes(meta_key))
    return (
      <View style={[styles.line, styles.photos]}>
        <Avatar size="large" name="" picture={`${original_value ?? ''}`} />
        <Text kind="label" tone="school">
          {' To '}
        </Text>
        <Avatar size="large" name="" picture={`${meta_value}`} />
      </View>
    )
  const asText = <Text kind="body">{meta_value}</Text>
  if (meta_key === 'document_file') {
    // `{"title":"Degree"}` shows Degree, while the broken `{"title` makes the parser throw, gives
    // undefined and is shown as it stands.
    const document = documentIn(meta_value)
    if (!document) return asText
    return (
      <View style={styles.line}>
        <AppSvgIcon name="document" fill={inkOf()} />
        <Text kind="label" style={styles.wide}>
          {document.title || document.name}
        </Text>
      </View>
    )
  }
  if (meta_key === 'other_attributes_data') {
    const attributes = attributesIn(meta_value)
    if (!attributes) return asText
    return (
      <Facts
        blank="--"
        lines={attributes.map(each => [`${each.attribute_name || '--'}\u00a0: `, answerText(each)])}
      />
    )
  }
  // Dates of birth go through `dayOrText`, so seconds for 20 January 1970 read "20 Jan, 1970".
  // Other fields pass unchanged.
  const shown = ['birthday', 'father_birthdate', 'mother_birthdate'].includes(meta_key)
    ? dayOrText
    : (value: Value) => value
  return (
    <Facts
      blank="--"
      lines={[
        ['Original Value : ', shown(original_value)],
        ['Requested Value : ', shown(meta_value), 'school'],
      ]}
    />
  )
}

const styles = StyleSheet.create({
  card: { gap: Space.medium },
  aboveAnswers: { paddingBottom: Space.tiny },
  line: { flexDirection: 'row', alignItems: 'center', gap: Space.medium },
  wide: { flex: 1 },
  photos: { justifyContent: 'space-evenly' },
  answers: { flexDirection: 'row', borderTopWidth: 1, borderTopColor: Colors.lineColor },
  answer: { flex: 1, minHeight: 48, alignItems: 'center', justifyContent: 'center' },
})
