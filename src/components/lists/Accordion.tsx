import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { Glyph } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'
import { shadow } from '@/components/base/shadow'
import { TickBox } from '@/components/buttons/TickBox'
import { Text } from '@/components/Text'
import { Colors, inkOf, inkOn } from '@/shared/colors'
import { Fonts } from '@/shared/fonts'
import { h, textH } from '@/shared/frame'
import { MyImages } from '@/shared/images'
import { AppImage } from './AppImage'
import { EmptyComponent } from './EmptyComponent'

export interface Recipient {
  name: string
  isSelected?: boolean
}
export interface RecipientStudent {
  name: string
  avatar: string
  view_status: string
}
export interface RecipientSection {
  section_name: string
  isExpand?: boolean
  students?: RecipientStudent[]
}
export interface RecipientClass {
  class_name: string
  isExpanded?: boolean
  selectionDone?: boolean
  /** Opened sections of this class show their students. */
  showSections?: boolean
  section?: RecipientSection[]
}

interface NamesProps {
  withStudents?: false
  List: Recipient[]
  title?: string
  onSelectAll?: (record: Recipient | '', position: number | '', mode: 'All' | 'UnAll' | 'Single') => void
}
interface ClassesProps {
  withStudents: true
  List: RecipientClass[]
  onPressOfClass?: (record: RecipientClass, position: number) => void
  onPessOfSection?: (
    row: { item: RecipientSection; index: number },
    classPosition: number,
    sectionPosition: number,
  ) => void
}

/** The recipients of what the school sent: a list of names to tick, or classes that open to their students. */
export const Accordion = (props: NamesProps | ClassesProps) =>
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
              <Text style={styles.label}>{row.name}</Text>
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

const Classes = ({ List, onPressOfClass, onPessOfSection }: ClassesProps) =>
  List.map((record, at) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the callbacks name the classes by position too
    <View key={at} style={styles.block}>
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
            <View key={index}>
              <View style={styles.section}>
                <Opener
                  text={section.section_name}
                  open={section.isExpand}
                  onPress={() => onPessOfSection?.({ item: section, index }, at, index)}
                />
              </View>
              {record.showSections && section.isExpand && <Students students={section.students} />}
            </View>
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

function Opener({ text, open = false, chosen, onPress }: OpenerProps) {
  const color = chosen ? inkOn(Colors.themeColor) : inkOf()
  return (
    <Press accessibilityState={{ expanded: open }} fade={0.8} style={styles.opener} onPress={onPress}>
      <Text style={[styles.label, { color }]}>{text}</Text>
      <Glyph name={open ? 'up' : 'down'} size={h(2.8)} color={color} />
    </Press>
  )
}

function Students({ students = [] }: { students?: RecipientStudent[] }) {
  if (students.length === 0) return <EmptyComponent />
  return students.map(({ name, avatar, view_status }, position) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: two students may share a name
    <View key={position} style={styles.student}>
      <AppImage url={avatar} placeholderSource={MyImages.userImage} style={styles.picture} />
      <Text numberOfLines={2} style={[styles.label, styles.studentName]}>
        {name}
      </Text>
      <View
        style={[
          styles.status,
          { backgroundColor: view_status === 'Unseen' ? Colors.unseenColor : Colors.seenColor },
        ]}
      >
        <Text style={styles.statusText}>{view_status}</Text>
      </View>
    </View>
  ))
}

const styles = StyleSheet.create({
  block: { marginBottom: 2, backgroundColor: Colors.white, ...shadow },
  title: { flexDirection: 'row', alignItems: 'center', gap: h(1), paddingRight: h(2) },
  opener: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: Math.max(h(6), 44),
    paddingLeft: h(2),
    paddingVertical: 6,
  },
  label: { flex: 1, fontFamily: Fonts.Medium, fontSize: 16 },
  names: { maxHeight: h(30) },
  name: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44, paddingHorizontal: h(2) },
  sections: { maxHeight: 400 },
  section: { paddingHorizontal: h(2), borderTopWidth: 1, borderTopColor: '#DFDFDF' },
  student: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: h(8),
    paddingHorizontal: h(4),
    borderTopWidth: 1,
    borderTopColor: '#EEEEEE',
  },
  picture: { width: h(5.2), height: h(5.2), borderRadius: h(2.6) },
  studentName: { fontSize: textH(1.9) },
  status: { paddingHorizontal: 10, paddingVertical: 4, borderRadius: 5 },
  statusText: { color: Colors.white, fontFamily: Fonts.Medium, fontSize: textH(1.6) },
})
