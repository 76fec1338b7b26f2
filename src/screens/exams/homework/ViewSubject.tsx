/*
 * Shows the details of a homework and, if classes came with it, the tree of submissions. After a
 * change the data is not patched but fetched anew: the tree reports a stored verification or a
 * deletion, `pause` is set and the record is put away, and once the timer clears `pause` the
 * homework is asked for again. The tree is then mounted afresh, with its classes folded.
 */
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Glyph } from '@/components/base/Glyph'
import { Card } from '@/components/blocks/Card'
import { isFilled } from '@/components/blocks/isFilled'
import { useStored } from '@/components/blocks/useRecord'
import { useDownload } from '@/components/files/useDownload'
import { Header } from '@/components/headers/Header'
import { AppText } from '@/components/html/AppText'
import type { RecipientClass } from '@/components/lists/Accordion'
import { Text } from '@/components/Text'
import { Services } from '@/services'
import { UnixToDate } from '@/shared/dates'
import { _getFileName } from '@/shared/files'
import { Space } from '@/shared/space'
import type { Id } from '@/store/records'
import { CardsPage } from '../CardsPage'
import { FileLink } from './FileLink'
import { SubmissionAccordion } from './SubmissionAccordion'
import type { Submission } from './SubmissionRow'

interface HomeworkDetail {
  id: Id
  name?: string
  notes?: string
  /**
   * The times show only when start and end are both there. Only null and undefined count as
   * missing, so a 0 would be shown as a date.
   */
  schedule_date?: number | null
  end_date?: number | null
  /**
   * The file that was set with the homework; the field of the same name in a submission is the
   * child's own.
   */
  homework_file?: string | null
  /**
   * Null, missing or empty leaves out the whole student list with its heading.
   */
  classData?: RecipientClass<Submission>[] | null
}

/** The service takes a moment before it shows a new verification. */
const SETTLING_MS = 1500

export function ViewSubject({ navigation, route }: StaffScreen<'ViewSubject'>) {
  // Asks for the record, and stands in for its id in the tree if the answer has none.
  const { id } = route.params
  // While it is set, the homework is put away; it loads anew after so many ms.
  const [pause, reloadAfter] = useState<number>()
  // Null in place of the parameters means no request. The id itself stays the same, so going to
  // null and back is what brings the second fetch.
  const stored = useStored<HomeworkDetail>(
    Services.getHomeworkDetailAdmin,
    pause === undefined ? { id } : null,
  )
  useEffect(() => {
    // Compared with undefined because 0 is a real pause, the one after a deletion; a test for
    // truthiness would never bring the homework back.
    if (pause === undefined) return
    const timer = setTimeout(() => reloadAfter(undefined), pause)
    // Leaving the screen during the wait cancels the timer, and a new pause replaces the old one.
    return () => clearTimeout(timer)
  }, [pause])
  const download = useDownload('File Downloaded successfully!!')
  // Without data all of these are undefined, and the conditions below leave their parts out.
  const { name, notes, schedule_date, end_date, homework_file, classData } = stored.data ?? {}

  return (
    <CardsPage record={stored} header={<Header isBack title="Details" onBack={navigation.goBack} />}>
      <Card gap={Space.large}>
        <View style={styles.facts}>
          <Text kind="title">{name}</Text>
          <AppText withLable title="Notes">
            {notes}
          </AppText>
          {schedule_date != null && end_date != null && (
            <View style={styles.times}>
              <Moment text={`${UnixToDate(schedule_date, 'diary')} | `} />
              <Moment text={UnixToDate(end_date, 'diary')} />
            </View>
          )}
          {isFilled(homework_file) && (
            <View>
              <Text kind="detail">Download Homework :</Text>
              <FileLink text={_getFileName(homework_file)} onPress={() => download(homework_file)} />
            </View>
          )}
        </View>
      </Card>
      {!!classData?.length && (
        <>
          <Text kind="heading">Student List</Text>
          <AppShadowView>
            <SubmissionAccordion
              homeworkId={stored.data?.id ?? id}
              List={classData}
              onCheckNowComplete={() => reloadAfter(SETTLING_MS)}
              deletion={() => reloadAfter(0)}
            />
          </AppShadowView>
        </>
      )}
    </CardsPage>
  )
}

/**
 * The separator comes within the text of the first moment, so it stays with the start date when
 * the row wraps.
 */
const Moment = ({ text }: { text: string }) => (
  <View style={styles.times}>
    <Glyph name="clock" size={18} />
    <Text kind="detail">{text}</Text>
  </View>
)

const styles = StyleSheet.create({
  facts: { gap: Space.medium },
  times: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: Space.tiny },
})
