/*
 * Draws the students of a test in one panel, under a head that ticks them all. Ticks live in the
 * parent's choice and typed marks in an object the parent owns, so this component only reads both
 * and reports back. Rows are memoized, which keeps a long class quick to tick but asks for props
 * that don't change without reason.
 */
import { type ComponentProps, memo, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { AppShadowView } from '@/components/base/AppShadowView'
import { PersonRow } from '@/components/blocks/PersonRow'
import type { Choice as Ticks } from '@/components/blocks/useChoice'
import { TickBox } from '@/components/buttons/TickBox'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { Space } from '@/shared/space'
import type { Id } from '@/store/records'
import { type MarkBoxes, MarkInput } from '../MarkInput'
import { type StudentMarkRow, shownMark, type TypedMarks } from './marks'

interface Props {
  List: StudentMarkRow[]
  /** The class and section, over the rows. */
  classed: string
  /**
   * The parent changes this object in place, so typing draws nothing by itself. The marks in it
   * are read again at the next draw.
   */
  typed: TypedMarks
  choice: Ticks<StudentMarkRow, Id>
  /** Must stay the same function, so that a tick draws only its own row anew. Answers whether the mark is taken. */
  withAmount(student: StudentMarkRow, text: string): boolean
}

/** The students of a test, each with a mark and a tick. */
export function MarksAccordion({ List, classed, typed, choice, withAmount }: Props) {
  // One ref is shared by all the rows, so their mark inputs can reach each other's boxes. Being
  // the same object on each draw, it doesn't defeat the memo.
  const boxes: MarkBoxes = useRef([])
  return (
    <AppShadowView>
      <View style={styles.head}>
        <Text kind="heading">{classed}</Text>
        <TickBox name="Select all" checked={choice.isAll} onPress={() => choice.all(!choice.isAll)} />
      </View>
      {List.map((student, place) => (
        <MarkRow
          key={student.id}
          student={student}
          mark={shownMark(student, typed)}
          isTicked={choice.has(student)}
          onTick={choice.toggle}
          onType={withAmount}
          boxes={boxes}
          place={place}
          isLast={place === List.length - 1}
        />
      ))}
    </AppShadowView>
  )
}

/**
 * These three props are taken from MarkInput's own types, as the row merely hands them through.
 */
interface RowProps extends Pick<ComponentProps<typeof MarkInput>, 'boxes' | 'place' | 'isLast'> {
  student: StudentMarkRow
  mark: string
  isTicked: boolean
  onTick(student: StudentMarkRow): void
  onType(student: StudentMarkRow, text: string): boolean
}

/**
 * The memo compares props one by one. When a single student is ticked, isTicked changes for that
 * row and the others are skipped, provided onTick and onType are the same functions as before. A
 * row typed in since the last draw is drawn as well: its mark went, say, from "12" to "15". What
 * remains in chain is boxes, place and isLast.
 */
const MarkRow = memo(({ student, mark, isTicked, onTick, onType, ...chain }: RowProps) => (
  <PersonRow
    size="small"
    name={student.name}
    picture={student.avatar}
    style={styles.row}
    end={
      <>
        <MarkInput
          accessibilityLabel={`Marks of ${student.name ?? ''}`}
          placeholder="Marks"
          start={mark}
          {...chain}
          onType={text => onType(student, text)}
        />
        <TickBox name={`Select ${student.name ?? ''}`} checked={isTicked} onPress={() => onTick(student)} />
      </>
    }
  />
))

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: Space.large },
  row: {
    paddingVertical: Space.small,
    paddingHorizontal: Space.large,
    borderTopWidth: 1,
    borderTopColor: Colors.lineColor,
  },
})
