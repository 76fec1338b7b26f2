import { Fragment, type ReactNode, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { Glyph } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'
import { TickBox } from '@/components/buttons/TickBox'
import { Text } from '@/components/Text'
import { Colors, inkOf, inkOn } from '@/shared/colors'
import { h } from '@/shared/frame'
import { MyImages } from '@/shared/images'
import { Radius, Space } from '@/shared/space'
import { AppImage } from './AppImage'
import { EmptyComponent } from './EmptyComponent'

interface Recipient {
  name: string
  isSelected?: boolean
}
export interface RecipientStudent {
  name?: string
  avatar?: string
  view_status?: string
}
export interface RecipientSection<Student = RecipientStudent> {
  section_name?: string
  /** Some replies call the section's name so. */
  name?: string
  isExpand?: boolean
  students?: Student[] | null
}
export interface RecipientClass<Student = RecipientStudent> {
  class_name: string
  isExpanded?: boolean
  selectionDone?: boolean
  /** With false, even the opened sections of this class show no students. */
  showSections?: boolean
  section?: RecipientSection<Student>[] | null
}

export interface NamesProps {
  withStudents?: false
  List: Recipient[]
  title?: string
  onSelectAll?: (record: Recipient | '', position: number | '', mode: 'All' | 'UnAll' | 'Single') => void
}
/** What is open stands in `List`; `useClassTree` keeps it for a screen without rules of its own. */
interface ClassesProps<Student> {
  withStudents: true
  List: RecipientClass<Student>[]
  onPressOfClass?: (record: RecipientClass<Student>, position: number) => void
  onPessOfSection?: (
    row: { item: RecipientSection<Student>; index: number },
    classPosition: number,
    sectionPosition: number,
  ) => void
  /** What a student's line holds, in place of the picture, the name and whether the student has seen it. */
  renderStudent?: (student: Student, position: number) => ReactNode
  /** All that stands under an open section, also an empty one, in place of its lines: a table, say. */
  renderStudents?: (students: Student[], section: RecipientSection<Student>) => ReactNode
}

/**
 * The recipients of what the school sent: a list of names to tick, or classes that open to their sections and
 * students. Only what is open is drawn.
 */
export const Accordion = <Student = RecipientStudent>(props: NamesProps | ClassesProps<Student>) =>
  props.withStudents ? <Classes {...props} /> : <Names {...props} />

function Names({ List, title, onSelectAll }: NamesProps) {
  const [open, setOpen] = useState(false)
  const ticked = List.filter(row => row.isSelected).length
  const isAll = ticked > 0 && ticked === List.length
  return (
    <View style={styles.block}>
      <View style={[styles.title, ticked > 0 && { backgroundColor: Colors.themeColor }]}>
        <Opener text={title} open={open} chosen={ticked > 0} onPress={() => setOpen(!open)} />
        {open && (
          <TickBox
            checked={isAll}
            name="Select all"
            onPress={() => onSelectAll?.('', '', isAll ? 'UnAll' : 'All')}
          />
        )}
      </View>
      {open && (
        <ScrollView nestedScrollEnabled style={styles.names}>
          {List.length === 0 && <EmptyComponent />}
          {List.map((row, position) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: two people may share a name
            <View key={position} style={styles.name}>
              <Text kind="name" style={styles.label}>
                {row.name}
              </Text>
              <TickBox
                checked={row.isSelected}
                name={row.name}
                onPress={() => onSelectAll?.(row, position, 'Single')}
              />
            </View>
          ))}
        </ScrollView>
      )}
    </View>
  )
}

const Classes = <Student,>({ List, onPressOfClass, onPessOfSection, ...views }: ClassesProps<Student>) =>
  List.map((record, at) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the callbacks name the classes by position too
    <View key={at} style={[styles.block, at > 0 && divided]}>
      <View style={[styles.title, record.selectionDone && { backgroundColor: Colors.themeColor }]}>
        <Opener
          text={record.class_name}
          open={record.isExpanded}
          chosen={record.selectionDone}
          onPress={() => onPressOfClass?.(record, at)}
        />
      </View>
      {record.isExpanded && (
        <ScrollView nestedScrollEnabled style={styles.sections}>
          {!record.section?.length && <EmptyComponent />}
          {record.section?.map((section, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the callbacks name the sections by position too
            <Fragment key={index}>
              <View style={styles.section}>
                <Opener
                  text={section.section_name ?? section.name}
                  open={section.isExpand}
                  onPress={() => onPessOfSection?.({ item: section, index }, at, index)}
                />
              </View>
              {section.isExpand && record.showSections !== false && <Students section={section} {...views} />}
            </Fragment>
          ))}
        </ScrollView>
      )}
    </View>
  ))

interface OpenerProps {
  text?: string
  open?: boolean
  chosen?: boolean
  onPress: () => void
}

/** The line that opens and closes what stands below it. It fills a row; `chosen` is for a ground in the school's colour. */
export function Opener({ text, open = false, chosen, onPress }: OpenerProps) {
  const color = chosen ? inkOn(Colors.themeColor) : inkOf()
  return (
    <Press accessibilityState={{ expanded: open }} fade={0.8} style={styles.opener} onPress={onPress}>
      <Text kind="name" style={[styles.label, { color }]}>
        {text}
      </Text>
      <Glyph name={open ? 'up' : 'down'} size={22} color={color} />
    </Press>
  )
}

interface StudentsProps<Student> extends Pick<ClassesProps<Student>, 'renderStudent' | 'renderStudents'> {
  section: RecipientSection<Student>
}

function Students<Student>({ section, renderStudent, renderStudents }: StudentsProps<Student>) {
  const students = section.students ?? []
  if (renderStudents) return renderStudents(students, section)
  if (students.length === 0) return <EmptyComponent />
  return students.map((student, position) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: two students may share a name
    <View key={position} style={styles.student}>
      {renderStudent ? renderStudent(student, position) : <Reader {...(student as RecipientStudent)} />}
    </View>
  ))
}

const Reader = ({ name, avatar, view_status }: RecipientStudent) => (
  <View style={styles.reader}>
    <AppImage url={avatar} placeholderSource={MyImages.userImage} style={styles.picture} />
    <Text kind="name" numberOfLines={2} style={styles.label}>
      {name}
    </Text>
    {!!view_status && (
      <View
        style={[
          styles.status,
          { backgroundColor: view_status === 'Unseen' ? Colors.unseenColor : Colors.seenColor },
        ]}
      >
        <Text kind="label" tone="white">
          {view_status}
        </Text>
      </View>
    )}
  </View>
)

const divided = { borderTopWidth: 1, borderTopColor: Colors.lineColor }
const inLine = { flexDirection: 'row', alignItems: 'center', gap: Space.medium } as const
const styles = StyleSheet.create({
  block: { backgroundColor: Colors.white },
  title: { ...inLine, paddingRight: Space.large },
  opener: { ...inLine, flex: 1, minHeight: 48, paddingLeft: Space.large, paddingVertical: Space.tiny },
  label: { flex: 1 },
  names: { maxHeight: h(30) },
  name: { ...inLine, minHeight: 44, paddingHorizontal: Space.large },
  sections: { maxHeight: 400 },
  section: {
    ...divided,
    flexDirection: 'row',
    paddingLeft: Space.small,
    paddingRight: Space.large,
    backgroundColor: Colors.BackGroundColorFirst,
  },
  student: {
    ...divided,
    paddingVertical: Space.medium,
    paddingLeft: Space.huge,
    paddingRight: Space.large,
  },
  reader: inLine,
  picture: { width: 42, height: 42, borderRadius: Radius.round },
  status: { paddingHorizontal: Space.small, paddingVertical: Space.tiny, borderRadius: Radius.round },
})
