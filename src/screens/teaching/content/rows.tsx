/*
 * Draws the list rows for categories, tutorials and assessments out of one shared item shape. Each
 * row takes the item and its place in the list and spreads the remaining props onto the card it
 * draws, so the menu marks and the press handler reach the card without being named here.
 * Tutorials and assessments share one top line, where the name takes the free width and small
 * extras follow it.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Glyph } from '@/components/base/Glyph'
import { isFilled, joinFilled } from '@/components/blocks/isFilled'
import { RowCard } from '@/components/blocks/RowCard'
import type { RowMarks } from '@/components/blocks/useRowMenu'
import { BadgeRow } from '@/components/lists/BadgeRow'
import { Text } from '@/components/Text'
import { UnixToDate } from '@/shared/dates'
import { Space } from '@/shared/space'
import { nameFormater } from '@/shared/text'
import type { Id } from '@/store/records'

/** A category, a tutorial or an assessment, as its list has it. */
export interface Item {
  id: Id
  name?: string
  subject_name?: string
  category_name?: string
  class_name?: string
  created_at?: number
  assessment_time?: number | string
  added_by?: string
}

interface Props extends RowMarks {
  item: Item
  position: number
  onPress(): void
}

/**
 * The position counts from zero, so the row at position 0 gets the badge "1".
 */
export const CategoryRow = ({ item, position, ...card }: Props) => (
  <BadgeRow {...card} badge={`${position + 1}`} name={item.name} lines={[item.subject_name]} />
)

/**
 * Takes position out under the name _, so that it doesn't travel on to RowCard with the other
 * props.
 */
export const TutorialRow = ({ item, position: _, ...card }: Props) => (
  <RowCard {...card}>
    <FirstLine name={nameFormater(item.name)}>
      <Glyph name="clock" size={16} />
      <Text kind="caption">{UnixToDate(item.created_at, 'daydate')}</Text>
    </FirstLine>
    <Text kind="detail">{joinFilled([nameFormater(item.subject_name), item.category_name])}</Text>
  </RowCard>
)

/**
 * Class and time take up a line only when filled; subject and added_by are drawn regardless.
 */
export const AssessmentRow = ({ item, position: _, ...card }: Props) => (
  <RowCard {...card}>
    <FirstLine name={item.subject_name}>
      <Text kind="caption">{item.added_by}</Text>
    </FirstLine>
    {isFilled(item.class_name) && <Text kind="detail">{item.class_name}</Text>}
    {isFilled(item.assessment_time) && (
      <View style={styles.line}>
        <Glyph name="clock" size={16} />
        <Text kind="caption">{item.assessment_time}</Text>
      </View>
    )}
  </RowCard>
)

const FirstLine = ({ name, children }: { name?: string; children: ReactNode }) => (
  <View style={styles.line}>
    <Text kind="name" style={styles.name}>
      {name}
    </Text>
    {children}
  </View>
)

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: Space.tiny },
  name: { flex: 1 },
})
