import { StyleSheet, View } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { Facts } from '@/components/blocks/Facts'
import { isFilled, joinFilled } from '@/components/blocks/isFilled'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { RowCard } from '@/components/blocks/RowCard'
import { usePagedList } from '@/components/blocks/usePagedList'
import { DownloadButton } from '@/components/buttons/DownloadButton'
import { useDownload } from '@/components/files/useDownload'
import { Header } from '@/components/headers/Header'
import { EmptyComponent } from '@/components/lists/EmptyComponent'
import { IndexNumberComponent } from '@/components/lists/IndexNumberComponent'
import { Text } from '@/components/Text'
import { Services } from '@/services'
import { UnixToDate } from '@/shared/dates'
import { Space } from '@/shared/space'
import type { Id } from '@/store/records'

export interface AbsenceNote {
  id: Id
  student_name?: string
  class_name?: string
  section_name?: string
  /** Of whoever wrote it. */
  name?: string
  reason?: string
  start_date?: number | string
  end_date?: number | string
  attachment?: string
}

/** The notes by which parents tell that a child stays at home. */
export function Absentee({ navigation }: StaffScreen<'AbsenteeForm'>) {
  const notes = usePagedList<AbsenceNote>(Services.getAbsenteeFormListAdmin, { when: 'answer' })
  const download = useDownload()
  return (
    <Page>
      <Header isBack title="Absentee's List" onBack={navigation.goBack} />
      <PagedList
        pull
        list={notes}
        empty={<EmptyComponent wordless />}
        renderRow={(note, position) => (
          <RowCard
            style={styles.card}
            onPress={() => navigation.navigate('AbsenteeView', { item: note })}
            corner={isFilled(note.attachment) && <DownloadButton onPress={() => download(note.attachment)} />}
          >
            <Note note={note} number={position + 1} />
          </RowCard>
        )}
      />
    </Page>
  )
}

const Note = ({ note, number }: { note: AbsenceNote; number: number }) => (
  <>
    <View style={styles.head}>
      <IndexNumberComponent index={number} />
      <View style={styles.student}>
        <Text kind="name">{note.student_name}</Text>
        <Text kind="detail" tone="school">
          {joinFilled([note.class_name, note.section_name])}
        </Text>
      </View>
    </View>
    <Facts
      lines={[
        ['Parent Name : ', note.name],
        ['Reason : ', note.reason],
        ['Start Date : ', UnixToDate(note.start_date, 'dat')],
        ['End Date : ', UnixToDate(note.end_date, 'dat')],
      ]}
    />
  </>
)

const styles = StyleSheet.create({
  card: { gap: Space.medium },
  head: { flexDirection: 'row', alignItems: 'center', gap: Space.medium },
  student: { flex: 1, gap: Space.tiny },
})
