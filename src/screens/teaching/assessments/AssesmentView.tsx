/*
 * Loads one assessment and shows its summary, a chooser for its questions and the question that is
 * chosen. The position and the number of taps live together in one state: the first selects the
 * question, the second is passed down to its picture. Until there is data, `Awaited` takes the
 * place of the whole content. The pieces below the main component only draw what they are given.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { Glyph } from '@/components/base/Glyph'
import { parseIds } from '@/components/base/options'
import { Card } from '@/components/blocks/Card'
import { Column } from '@/components/blocks/Column'
import { isFilled } from '@/components/blocks/isFilled'
import { markSeen } from '@/components/blocks/markSeen'
import { Page } from '@/components/blocks/Page'
import { Awaited } from '@/components/blocks/Retry'
import { RowButton } from '@/components/buttons/RowButton'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { EmptyComponent } from '@/components/lists/EmptyComponent'
import { QuestionChooser } from '@/components/media/QuestionChooser'
import { QuestionPicture } from '@/components/media/QuestionPicture'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { UnixToDate } from '@/shared/dates'
import { h } from '@/shared/frame'
import { listOf } from '@/shared/replies'
import { Radius, Space } from '@/shared/space'
import { getOptionName } from '@/shared/text'
import { FullCard, Labelled } from '../Details'
import { type Assessment, type Question, useAssessment } from './useAssessment'

/** An assessment as its teacher reads it: question by question, with the right answers. */
export function AssesmentView({ navigation, route }: StaffScreen<'AssesmentView'>) {
  const { id, name } = route.params
  const record = useAssessment(id)
  // Every tap puts the picture back, also one on the question that is on show.
  const [{ shown, taps }, setChoice] = useState({ shown: 0, taps: 0 })
  // The list is needed before the data has arrived too, as it is read on every render. If it has
  // no question at the shown position, the page shows the empty notice instead.
  const questions = listOf(record.data?.questionData)
  // The position must be one of `questions`, since its id is read without a check; the chooser
  // gets one standing for each question, so the two lists are equally long. With the first
  // question on show and no taps yet, tapping it again leaves `shown` at 0 but raises `taps` to 1,
  // and that is the change the picture sees.
  const choose = (position: number) => {
    markSeen(questions[position].id, 'Assessment')
    setChoice({ shown: position, taps: taps + 1 })
  }
  return (
    <Page>
      <SimpleHeader isBack title={name} onBack={navigation.goBack} />
      {record.data ? (
        <Column>
          <Summary {...record.data} />
          <FullCard>
            <QuestionChooser standings={questions.map(() => undefined)} shown={shown} onChoose={choose}>
              <Text kind="heading">Select Question :</Text>
              <RowButton title="Results" onPr={() => navigation.navigate('ViewStudent', { id })} />
            </QuestionChooser>
          </FullCard>
          {questions[shown] ? <Shown question={questions[shown]} taps={taps} /> : <EmptyComponent />}
        </Column>
      ) : (
        <Awaited record={record} />
      )}
    </Page>
  )
}

/**
 * Values that are put together from parts are checked first, because a template would print a
 * missing part as the word "undefined". With class '5' and section 'B' the line reads '5 | B';
 * with a section but no class the value is `false`, and with no section the class stands alone.
 * The dates need both ends: `!= null` rules out `undefined` as well.
 */
function Summary(assessment: Assessment) {
  const { class_name, section_name, schedule_date, end_date, assessment_time } = assessment
  return (
    <Card gap={Space.small}>
      <Labelled label="Name : " value={assessment.tutorial_name} />
      {isFilled(section_name) ? (
        <Labelled label="Class : " value={isFilled(class_name) && `${class_name} | ${section_name}`} />
      ) : (
        <Labelled label="Class: " value={class_name} />
      )}
      <Labelled label="Duration : " value={isFilled(assessment_time) && `${assessment_time} min`} />
      <Labelled label="Created By : " value={assessment.added_by} />
      {schedule_date != null && end_date != null && (
        <View style={styles.line}>
          <Glyph name="clock" size={16} />
          <Text kind="detail">{`${UnixToDate(schedule_date, 'diary')} | ${UnixToDate(end_date, 'diary')}`}</Text>
        </View>
      )}
    </Card>
  )
}

/**
 * The mark is drawn after the picture and laid over its corner, as '+2' for a mark of 2. Of the
 * ids in the answer, only those above zero count: 0 and texts that are no number are dropped
 * before the rest are named. Each id is also the key of its square, so an answer should name an
 * option once.
 */
const Shown = ({ question, taps }: { question: Question; taps: number }) => (
  <>
    <View>
      <QuestionPicture url={question.question} place={taps} style={styles.picture} />
      <View style={styles.mark}>{isFilled(question.mark) && <Square text={`+${question.mark}`} />}</View>
    </View>
    <Card gap={Space.small}>
      <Labelled label="Total Options : " value={question.option_type} />
      <Labelled label="Option Type : " value={question.answer_type} />
      <View style={styles.line}>
        <Text kind="label">Correct Answers :</Text>
        {parseIds(question.answer)
          .filter(option => Number(option) > 0)
          .map(option => (
            <Square key={option} text={getOptionName(`${option}`)} />
          ))}
      </View>
      <Labelled label="Explaination : " value={question.reason} />
    </Card>
  </>
)

/**
 * The width is a minimum, so a longer text such as '+10' can widen the square. The background is
 * read from `Colors` at each render, not fixed in the sheet when the module loads.
 */
const Square = ({ text }: { text: string }) => (
  <View style={[styles.square, { backgroundColor: Colors.themeColor }]}>
    <Text kind="amount" tone="onSchool">
      {text}
    </Text>
  </View>
)

/**
 * `line` wraps, so many right answers go on to a second row instead of running off the card.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: Space.small },
  picture: { height: h(45), backgroundColor: 'black' },
  mark: { position: 'absolute', top: Space.small, right: Space.small },
  square: {
    minWidth: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: Space.tiny,
    borderRadius: Radius.small,
  },
})
