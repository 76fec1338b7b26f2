import type { ComponentType } from 'react'
import { StyleSheet, View } from 'react-native'
import type { ParentScreen } from '@/app/routes'
import { Press } from '@/components/base/Press'
import { joinFilled } from '@/components/blocks/isFilled'
import { markSeen } from '@/components/blocks/markSeen'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { useDownload } from '@/components/files/useDownload'
import { AppImage } from '@/components/lists/AppImage'
import { ReadMoreComponent } from '@/components/lists/ReadMoreComponent'
import { Text } from '@/components/Text'
import { openUrl } from '@/platform/app'
import { Colors, inkOn } from '@/shared/colors'
import { dateToUnix, UnixToDate } from '@/shared/dates'
import { regX } from '@/shared/files'
import { h, textH } from '@/shared/frame'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Radius } from '@/shared/space'
import { strings } from '@/shared/strings'
import { dataOf, type FeedItem } from './feed'

export type Open = ParentScreen<'Feeds'>['navigation']['navigate']
interface BodyProps {
  item: FeedItem
  open: Open
}
interface Kind {
  icon: string | ((item: FeedItem) => string)
  Body?: ComponentType<BodyProps>
  /** What a press on the whole card opens. */
  press?: (item: FeedItem, open: Open) => void
}

/** What the feed tells of each module. One that is missing here shows its title alone. */
export const postKinds: Record<string, Kind> = {
  4: { icon: 'cartX' },
  6: { icon: 'PayChequeX', Body: Fee },
  7: { icon: 'bell', Body: Described },
  17: { icon: 'HomeCalenderX' },
  18: { icon: item => (dataOf(item).document_name === '' ? 'book' : 'Pin'), Body: Diary },
  19: {
    icon: 'Chat',
    Body: ({ item: { info } }) => <ReadMoreComponent msg="Comment">{info.description}</ReadMoreComponent>,
    press: (_item, open) => open('TeacherComments'),
  },
  21: {
    icon: 'barCalX',
    Body: Event,
    press: ({ info }, open) => open('Calebration', { item: { event_id: info.record_id } }),
  },
  22: { icon: 'GalleryX', Body: Album },
  23: { icon: 'Bus', Body: Bus },
  26: { icon: 'WaveX', Body: Video },
  30: { icon: 'Video', Body: VirtualClass },
  31: { icon: 'ProReportX' },
  32: { icon: 'Homework', Body: Homework },
}

const Description = ({ text }: { text?: string }) => (
  <ReadMoreComponent msg={strings.description}>{text}</ReadMoreComponent>
)
const Button = ({ title, onPress }: { title: string; onPress(): void }) => (
  <SubmitButton title={title} height={Math.max(h(4.7), 40)} marginVertical={0} onPr={onPress} />
)
const Line = ({ caption, value }: { caption: string; value: string }) => (
  <Text kind="body">
    <Text kind="label">{caption} : </Text>
    {value}
  </Text>
)

function Described({ item }: BodyProps) {
  return <Description text={item.info.description} />
}

function Fee({ item, open }: BodyProps) {
  const download = useDownload()
  const { record_data, description } = item.info
  const { total_collect_amount, receipt_file } = dataOf(item)
  const isDue = Array.isArray(record_data)
  return (
    <>
      <Text kind="amount" tone="school">
        {isDue ? description : total_collect_amount}
      </Text>
      {isDue ? (
        <Button title="Pay Now" onPress={() => open('Fees')} />
      ) : (
        <Button title="Download Reciept" onPress={() => download(receipt_file)} />
      )}
    </>
  )
}

function Diary({ item, open }: BodyProps) {
  const { info, created_date } = item
  return (
    <>
      <ReadMoreComponent msg="Message">{dataOf(item).message}</ReadMoreComponent>
      <Button
        title="More Details"
        onPress={() => open('Diary', { id: info.record_id, time: Number(created_date) })}
      />
    </>
  )
}

function Event({ item }: BodyProps) {
  const { title = '', description } = dataOf(item)
  return (
    <>
      <Line caption="Title" value={title} />
      <Description text={description} />
    </>
  )
}

function Album({ item, open }: BodyProps) {
  const { image, title } = dataOf(item)
  if (!image || !regX.IMAGE_REGEX.test(image)) return <View style={styles.picture} />
  return (
    <Press
      name={joinFilled(['Open the album', title], ' ')}
      fade={0.8}
      onPress={() => open('SubListGallery', { AlbumName: title, id: item.info.record_id })}
    >
      <AppImage url={image} style={styles.picture} />
    </Press>
  )
}

function Bus({ item, open }: BodyProps) {
  return (
    <>
      <Description text={item.info.description || 'Bus tracking information'} />
      <Button title="View Details" onPress={() => open('Bustracking')} />
    </>
  )
}

function Video({ item: { info }, open }: BodyProps) {
  return (
    <>
      <Description text={info.description} />
      <Press
        name="Play the video"
        fade={0.8}
        style={[styles.picture, styles.video]}
        onPress={() => open('YoutubePlayer', { link: info.videoUrl ?? '' })}
      >
        <AppImage url={info.image} style={styles.still} />
        <View style={[styles.play, { backgroundColor: Colors.themeColor }]}>
          <AppSvgIcon name="Play" customsize size={textH(2.5)} fill={inkOn(Colors.themeColor)} />
        </View>
      </Press>
    </>
  )
}

function VirtualClass({ item }: BodyProps) {
  const { description, record_id } = item.info
  const { schedule_type, schedule_date, meeting_expired, meeting_url, hours, minutes } = dataOf(item)
  const isOpen = String(schedule_type) === '0' && Number(meeting_expired) > dateToUnix()
  return (
    <>
      <Description text={description} />
      {isOpen ? (
        <Button
          title="Join Now"
          onPress={() => {
            markSeen(record_id, 'meeting')
            openUrl(meeting_url ?? '')
          }}
        />
      ) : String(schedule_type) === '1' ? (
        <>
          <Line caption="Status" value="Upcoming" />
          <Line caption="At" value={UnixToDate(schedule_date)} />
          <Line caption="For" value={`${hours ?? 0} Hours and ${minutes ?? 0} Minutes`} />
        </>
      ) : (
        <Line caption="Status" value="Finished" />
      )}
    </>
  )
}

function Homework({ item, open }: BodyProps) {
  const { record_id: id, title: name } = item.info
  const { schedule_type, notes, schedule_date, end_date } = dataOf(item)
  const type = String(schedule_type)
  if (type !== '0' && type !== '1') return null
  return (
    <>
      <ReadMoreComponent msg="Note">{notes}</ReadMoreComponent>
      {type === '0' ? (
        <Button title="More Details" onPress={() => open('SubjectWorkDetails', { id, name })} />
      ) : (
        <>
          <Line caption="Status" value="Upcoming" />
          <Line caption="Start Date" value={UnixToDate(schedule_date)} />
          <Line caption="End Date" value={UnixToDate(end_date)} />
        </>
      )}
    </>
  )
}

const badge = textH(6)
const styles = StyleSheet.create({
  picture: {
    height: h(24),
    borderRadius: Radius.card,
    overflow: 'hidden',
    backgroundColor: Colors.BackGroundColorFirst,
  },
  video: { alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.borderColorEight },
  still: { ...StyleSheet.absoluteFill, opacity: 0.5 },
  play: {
    width: badge,
    height: badge,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: badge / 2,
  },
})
