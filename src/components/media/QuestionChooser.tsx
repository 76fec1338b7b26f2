/*
 * Sets the caller's line above a sideways strip of numbered buttons, each with a dot for its
 * standing. The caller owns the choice: a press only reports a position, and the underline and the
 * strip move once a new `shown` comes back.
 */
import { type ReactNode, useEffect, useRef } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { Press } from '@/components/base/Press'
import { shadow } from '@/components/base/shadow'
import { Text } from '@/components/Text'
import { Colors, inkOf } from '@/shared/colors'
import { Radius, Space } from '@/shared/space'
import { type Status, StatusColors } from '@/shared/status'

/** How a question stands: the colour of its dot, and the word for it. */
export type Standing = { status: Status; text: string } | undefined

/**
 * An undefined standing leaves the dot without colour, but the dot keeps its room, so the numbers
 * stay level.
 */
interface Props {
  /** One for each question. */
  standings: Standing[]
  /**
   * Counted from 0, so 1 marks the button that reads "2".
   */
  shown: number
  onChoose(position: number): void
  /** The line above the numbers. */
  children: ReactNode
}

/**
 * Shared by the button's style and the scroll sum, which would miss its target if the two
 * differed.
 */
const width = 44

/** The white panel with the numbers of all questions. */
export function QuestionChooser({ standings, shown, onChoose, children }: Props) {
  const strip = useRef<ScrollView>(null)
  // Runs at the start and when `shown` changes, not when a standing does, so an answer won't pull
  // back a strip scrolled by hand.
  useEffect(() => {
    // Keeps up to three earlier numbers in view: position 5 scrolls to (5 - 3) * 44 = 88, while
    // positions 0 to 3 stay at 0.
    strip.current?.scrollTo({ x: Math.max(0, shown - 3) * width })
  }, [shown])
  return (
    <View style={styles.panel}>
      <View style={styles.line}>{children}</View>
      <ScrollView
        ref={strip}
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.strip}
      >
        {standings.map((standing, at) => (
          <Press
            // biome-ignore lint/suspicious/noArrayIndexKey: a question's place is its number
            key={at}
            name={`Question ${at + 1}${standing ? `, ${standing.text}` : ''}`}
            accessibilityState={{ selected: at === shown }}
            style={[styles.number, at === shown && { borderBottomColor: inkOf() }]}
            onPress={() => onChoose(at)}
          >
            <Text kind={at === shown ? 'amount' : 'name'} tone={at === shown ? 'school' : 'plain'}>
              {at + 1}
            </Text>
            <View style={[styles.dot, standing && { backgroundColor: StatusColors[standing.status].fill }]} />
          </Press>
        ))}
      </ScrollView>
    </View>
  )
}

/**
 * Every number bears a transparent border of 3, so colouring it for the shown one shifts nothing.
 */
const styles = StyleSheet.create({
  panel: { backgroundColor: Colors.white, ...shadow },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Space.medium,
    paddingHorizontal: Space.large,
    paddingTop: Space.medium,
  },
  strip: { paddingHorizontal: Space.tiny },
  number: {
    width,
    height: 52,
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 3,
    paddingBottom: Space.tiny,
    borderBottomWidth: 3,
    borderBottomColor: 'transparent',
  },
  dot: { width: 7, height: 7, borderRadius: Radius.round },
})
