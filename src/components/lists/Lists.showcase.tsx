/*
 * Gathers sample states of the list components under one title, each a function that returns a
 * ready element with fixed data. Most need nothing but props; the tickable names have a component
 * of their own, because their ticks must live in state. The handlers of the other samples do
 * nothing.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { EmptyListComponent } from '@/components/buttons/EmptyListComponent'
import { diaryKinds } from '@/components/diary/kinds'
import { Loader } from '@/components/overlays/Loader'
import { Text } from '@/components/Text'
import { dateToUnix } from '@/shared/dates'
import { Accordion } from './Accordion'
import { AppImage } from './AppImage'
import { AppInput } from './AppInput'
import { BadgeRow } from './BadgeRow'
import { ContentLoader } from './ContentLoader'
import { EmptyComponent } from './EmptyComponent'
import { FeeListing } from './FeeListing'
import { GuestGallery } from './GuestGallery'
import { IndexNumberComponent } from './IndexNumberComponent'
import { NotSent } from './NotSent'
import { ReadMoreComponent } from './ReadMoreComponent'
import { Reviews } from './Reviews'
import { RowWithPopover } from './RowWithPopover'
import { SearchFilter } from './SearchFilter'
import { TextBoxWithFilter } from './TextBoxWithFilter'
import { ThreadRow } from './ThreadRow'
import { TileRows } from './TileRows'
import { UpcomingEvents } from './UpcomingEvents'

/**
 * Ends in a space, so that note.repeat(3) does not run one sentence into the next.
 */
const note =
  'The annual day is on Saturday. Children come in their costumes at eight in the morning and leave with their parents after lunch. '

/**
 * A component and not a bare function like the states below, since useState needs one to belong
 * to.
 */
function Names() {
  // Only the first name starts ticked. In 'Single' mode the comparison flips the pressed row and
  // keeps the others: a press on Diya, position 1, gives false !== true, so she is ticked, while
  // Aarav gives true !== false and stays ticked. 'All' ticks every row, and any other mode clears
  // them all.
  const [rows, setRows] = useState(
    ['Aarav', 'Diya', 'Ishaan'].map((name, at) => ({ name, isSelected: at === 0 })),
  )
  return (
    <Accordion
      title="Students"
      List={rows}
      onSelectAll={(_row, position, mode) =>
        setRows(
          rows.map((row, at) => ({
            ...row,
            isSelected: mode === 'Single' ? row.isSelected !== (at === position) : mode === 'All',
          })),
        )
      }
    />
  )
}

/**
 * Sections A and B of the recipients sample share this one array. It holds a long name beside a
 * short one, and both view statuses.
 */
const students = [
  { name: 'Lakshmi Venkataramana Subramaniam', avatar: '', view_status: 'Seen' },
  { name: 'Kabir', avatar: '', view_status: 'Unseen' },
]

/**
 * Keys name the states. The two samples of ContentLoader sit in clipped boxes 160 high, because
 * the layouts are far taller: 'comment' draws 18 messages with a circle of 60 each, so at least
 * 1080.
 */
export const showcase = {
  title: 'Lists',
  states: {
    'a row behind a badge': () => <BadgeRow badge="1" name="Fractions" lines={['Mathematics']} />,
    'search with filter': () => <TextBoxWithFilter onFilterPress={() => {}} />,
    // The same bar without its filter button, and with its own hint in place of the default one.
    search: () => <TextBoxWithFilter hideFilter placeholder="Search Staff" />,
    'plain search': () => <SearchFilter place="Search" isShowFilter bottomSheet={() => {}} />,
    field: () => <AppInput label="Mobile number" placeholder="Enter mobile number" />,
    // No props at all, so it shows the default picture and the default words.
    empty: () => <EmptyComponent />,
    'no right': () => <EmptyListComponent />,
    // The image gets neither a url nor a source here, just a size.
    pictures: () => (
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: 12 }}>
        <AppImage style={{ width: 70, height: 70, borderRadius: 12 }} />
        <IndexNumberComponent index={7} />
      </View>
    ),
    // The total has 11 characters, more than the 9 that FeeListing allows, so all three amounts
    // take the smaller type.
    fees: () => <FeeListing total_fee="1,20,000.00" pending_fee="45000" paid_fee="75000" />,
    'names to tick': () => <Names />,
    // The first class comes with its sections, the first of them open, and the second with a name
    // alone.
    recipients: () => (
      <Accordion
        withStudents
        List={[
          {
            class_name: 'Nursery',
            isExpanded: true,
            selectionDone: true,
            showSections: true,
            section: [
              { section_name: 'A', isExpand: true, students },
              { section_name: 'B', students },
            ],
          },
          { class_name: 'Class 1' },
        ]}
      />
    ),
    'a long text': () => <ReadMoreComponent msg="Note">{note.repeat(3)}</ReadMoreComponent>,
    'a short text': () => <ReadMoreComponent msg="Note">{note}</ReadMoreComponent>,
    'a number to copy or call': () => (
      <RowWithPopover
        shouldShowPopover
        options={['Copy', 'Call']}
        textToUse="+91 98250 12345"
        fromContent={<Text>+91 98250 12345</Text>}
      />
    ),
    'loading a conversation': () => (
      <View style={{ height: 160, overflow: 'hidden' }}>
        <ContentLoader type="comment" />
      </View>
    ),
    'loading an album': () => (
      <View style={{ height: 160, overflow: 'hidden' }}>
        <ContentLoader type="subgal" />
      </View>
    ),
    'pictures of the school': () => <GuestGallery />,
    news: () => (
      <UpcomingEvents
        News={[{ id: 1, title: 'Annual day celebration', created_at: 1760000000, description: note }]}
      />
    ),
    // Borrows the first three diary kinds as rows instead of making up its own.
    TileRows: () => <TileRows rows={diaryKinds.slice(0, 3)} onPress={() => {}} />,
    Loader: () => (
      <View style={{ height: 140 }}>
        <Loader visible />
      </View>
    ),
    reviews: () => <Reviews Testimonial={[{ description: note }]} />,
    'a conversation': () => (
      <ThreadRow name="Ananya Mehta" thread={{ comment: note, unread_msg: 3, created_at: dateToUnix() }} />
    ),
    'what was not sent': () => <NotSent text="2 marks were not sent" action="Retry" onPress={() => {}} />,
  },
}
