/*
 * Lets a student move between the questions of a running attempt, answer them and complete it. The
 * only state kept here is which question is shown; answers, their saving and the end time belong
 * to the attempt. A press on an option goes to the attempt, and the new answer comes back through
 * answerTo for both the buttons and the standings. Answers not yet saved are counted in a notice
 * with a retry.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { NotSent } from '@/components/lists/NotSent'
import { QuestionChooser, type Standing } from '@/components/media/QuestionChooser'
import { QuestionPicture } from '@/components/media/QuestionPicture'
import { Text } from '@/components/Text'
import { Colors, inkOf } from '@/shared/colors'
import { Space } from '@/shared/space'
import { Clock } from './Clock'
import { OptionButtons } from './OptionButtons'
import type { Question } from './questions'
import type { Attempt } from './useAttempt'

/** The attempt while it runs. Nothing here shows a right answer, though the questions carry them. */
export function Sitting({ attempt, questions }: { attempt: Attempt; questions: Question[] }) {
  const { queue, answerTo } = attempt
  const [shown, setShown] = useState(0)
  // There is a first question, because AssesmentView renders this only for a list that is not
  // empty.
  const question = questions[shown]
  // On the last question the Next button is gone, which keeps the position within the list.
  // Complete can be pressed on any question, but is only outlined until the last.
  const isLast = shown === questions.length - 1
  // Serves both the chooser and the Next button, so each move to another question also asks the
  // queue to send again what is unsaved.
  const show = (position: number) => {
    setShown(position)
    queue.resend()
  }
  const standingOf = (each: Question): Standing => {
    // Tested before the answer itself, or an answer still waiting to be saved would already stand
    // as answered.
    if (queue.isUnsaved(each.id)) return { status: 'waiting', text: 'not saved yet' }
    return answerTo(each).length > 0 ? { status: 'good', text: 'answered' } : undefined
  }
  // Counts what is chosen, saved or not. With five answered, two of them unsaved, the caption says
  // 5 while three stand as answered.
  const answered = questions.filter(each => answerTo(each).length > 0).length

  return (
    <>
      <QuestionChooser standings={questions.map(standingOf)} shown={shown} onChoose={show}>
        <Text kind="detail">{`${answered} of ${questions.length} answered`}</Text>
        <Clock endTime={attempt.endTime} />
      </QuestionChooser>
      {queue.unsaved > 0 && (
        <NotSent
          text={`Answers not saved yet: ${queue.unsaved}`}
          action="Retry"
          onPress={() => queue.resend()}
        />
      )}
      <View style={styles.body}>
        <QuestionPicture url={question.picture} place={shown} style={styles.grow} />
        <Text kind="detail" align="center">
          {`${question.isMultiple ? 'Choose all that are right' : 'Choose one'}  |  Marks : ${question.marks}`}
        </Text>
        <OptionButtons
          count={question.options}
          chosen={answerTo(question)}
          isMultiple={question.isMultiple}
          onPress={position => attempt.press(question, position)}
        />
        <View style={styles.buttons}>
          <SubmitButton
            title="Complete"
            flex={1}
            {...(!isLast && { backgroundColor: Colors.white, borderWidth: 1, borderColor: inkOf() })}
            onPr={attempt.complete}
          />
          {!isLast && <SubmitButton title="Next" flex={1} onPr={() => show(shown + 1)} />}
        </View>
      </View>
    </>
  )
}

/**
 * The picture grows into the height that the rest leaves, which keeps the options and buttons at
 * the lower edge without scrolling.
 */
const styles = StyleSheet.create({
  body: { flex: 1, gap: Space.medium, padding: Space.large, paddingBottom: Space.small },
  grow: { flex: 1 },
  buttons: { flexDirection: 'row', gap: Space.medium },
})
