/*
 * Shows an attempt that is over, one question at a time, with the student's answer, the right one,
 * the marks and the explanation. These come from the questions, while the overall result comes
 * from the list's entry and may be older. An entry that was "Published" at "RESUME" when opened
 * therefore counts as having no result, and a completed attempt then shows the notice that it is
 * submitted. One that was already "COMPLETED" or archived shows the result card instead; the two
 * never appear together.
 */
import { useState } from 'react'
import { Image, ScrollView, StyleSheet, View } from 'react-native'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Facts } from '@/components/blocks/Facts'
import { StatusBadge } from '@/components/blocks/StatusBadge'
import { QuestionChooser, type Standing } from '@/components/media/QuestionChooser'
import { QuestionPicture } from '@/components/media/QuestionPicture'
import { Text } from '@/components/Text'
import { h } from '@/shared/frame'
import { MyImages } from '@/shared/images'
import { Radius, Space } from '@/shared/space'
import { marksIn, ResultCard } from '../Results'
import type { AssessmentEntry } from './Assesment'
import type { Answer } from './answerQueue'
import { OptionButtons } from './OptionButtons'
import { letterOf, type Question } from './questions'

interface Props {
  /**
   * Must hold at least one, as the first is read on the first render.
   */
  questions: Question[]
  /**
   * False means that the attempt ended without being completed, and its badge reads "Expired".
   */
  isCompleted: boolean
  /** As the list had it when the screen was opened. */
  item: AssessmentEntry
}

/**
 * No answer gives an empty string, which the facts below replace with "Not answered" for the
 * student's own.
 */
const lettersOf = (answer: Answer) => answer.map(letterOf).join(', ')

function standingOf({ stored, obtained }: Question): Standing {
  // Tested before the marks, so a question left open stays without a mark and is not shown as a
  // wrong one.
  if (stored.length === 0) return undefined
  // Part of the marks is enough: 1 of 4 counts as good, and only zero or less as bad.
  return obtained > 0 ? { status: 'good', text: 'marks obtained' } : { status: 'bad', text: 'no marks' }
}

/** An attempt that is over, question by question. */
export function Review({ questions, isCompleted, item }: Props) {
  // Counts from 0, so the caption adds 1: the fifth of ten is at 4 and reads "Question 5 of 10".
  const [shown, setShown] = useState(0)
  const { picture, options, stored, right, marks, obtained, reason } = questions[shown]
  // The row of an attempt that has only just ended still holds the marks from before.
  const hasResult =
    item.assessment_status === 'COMPLETED' || !['Published', 'Scheduled'].includes(item.status ?? '')
  return (
    <>
      <QuestionChooser standings={questions.map(standingOf)} shown={shown} onChoose={setShown}>
        <Text kind="detail">{`Question ${shown + 1} of ${questions.length}`}</Text>
        <StatusBadge text={isCompleted ? 'Completed' : 'Expired'} status={isCompleted ? 'good' : 'neutral'} />
      </QuestionChooser>
      <ScrollView contentContainerStyle={styles.body}>
        {!hasResult && isCompleted && (
          <AppShadowView style={[styles.card, styles.submitted]}>
            <Image source={MyImages.submitted} resizeMode="contain" style={styles.picture} />
            <View style={styles.words}>
              <Text kind="name">Your assessment is submitted.</Text>
            </View>
          </AppShadowView>
        )}
        <QuestionPicture url={picture} place={shown} style={styles.question} />
        <OptionButtons count={options} chosen={stored} right={right} />
        <AppShadowView style={styles.card}>
          <Facts
            lines={[
              ['Your answer', lettersOf(stored) || 'Not answered'],
              ['Right answer', lettersOf(right), 'good'],
              ['Marks', `${obtained} of ${marks}`],
            ]}
          />
          <Facts layout="below" lines={[['Explanation', reason]]} />
        </AppShadowView>
        {hasResult && (
          <ResultCard
            title="Overall Result"
            percent={marksIn(item.avg_rate)}
            label={`${marksIn(item.avg_rate)}%`}
            lines={[
              ['Total Marks', item.total_mark],
              ['Marks Obtained', item.obtain_mark],
            ]}
          />
        )}
      </ScrollView>
    </>
  )
}

/**
 * "submitted" is laid over "card": it turns the card into a row and narrows its padding above and
 * below.
 */
const styles = StyleSheet.create({
  body: { gap: Space.large, padding: Space.large },
  card: { gap: Space.medium, padding: Space.large, borderRadius: Radius.card },
  submitted: { flexDirection: 'row', alignItems: 'center', paddingVertical: Space.small },
  picture: { width: 72, height: 60 },
  words: { flex: 1 },
  question: { height: h(28) },
})
