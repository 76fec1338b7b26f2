/*
 * Draws branches as groups that open to sections or students, with boxes to choose them where the
 * caller hands in the means. Tree holds neither the open branches nor the chosen ids: both come in
 * as props, and presses go back through the callbacks. Each Group draws its head, then either its
 * students or, for a class, further Groups for the sections. Every box is worked out from `chosen`
 * and the ids below it, so a tick in one place shows in all the others.
 */
import { memo, type ReactNode, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { Press } from '@/components/base/Press'
import { TickBox } from '@/components/buttons/TickBox'
import { Opener } from '@/components/lists/Accordion'
import { EmptyComponent } from '@/components/lists/EmptyComponent'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { Space } from '@/shared/space'
import type { Id } from '@/store/records'
import type { Branch } from './branches'
import { StudentChoice, StudentSeen } from './StudentLine'
import type { Opening, Ticks } from './useTree'

/** What tells one tree from another. Keep it the same object. */
export interface Look {
  /** Beside the box that chooses everybody, and the one that chooses the students of a branch. */
  everybody?: string
  wholeBranch?: string
  beforeSection?: string
  /** Makes a tree that tells who has seen the entry. */
  isSeen?(status: unknown): boolean
}

/**
 * Without the ticks the tree is for reading: no `selectAllPlease` means no box at the top, no
 * `selectAll` none beside a branch, and no `selectSpecificStudent` turns the students into
 * StudentSeen lines.
 */
export type TreeProps = { List: Branch[] } & Opening & Partial<Ticks>

/**
 * Takes the place of `chosen` in a tree without ticks, so that the code below can call `has`
 * without asking.
 */
const nobody = new Set<Id>()
/**
 * The length is tested because `every` is true for an empty list, which would show a group without
 * students as chosen.
 */
const areAllIn = (chosen: ReadonlySet<Id>, ids: Id[]) => ids.length > 0 && ids.every(id => chosen.has(id))

/** Groups that open to their students. Only what is open is drawn, and a tick draws anew only its own branch. */
export function Tree({ List, selectAllPlease, chosen = nobody, ...shared }: TreeProps & { look: Look }) {
  const everybody = List.flatMap(({ ids }) => ids)
  return (
    <>
      {selectAllPlease && (
        <View style={styles.top}>
          <AllBox
            wide
            text={shared.look.everybody}
            isOn={areAllIn(chosen, everybody)}
            onTick={selectAllPlease}
          />
        </View>
      )}
      {List.map((branch, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two groups may share a name
        <Group key={position} {...shared} branch={branch} chosen={chosen} />
      ))}
    </>
  )
}

interface GroupProps extends Omit<TreeProps, 'List' | 'selectAllPlease'> {
  branch: Branch
  chosen: ReadonlySet<Id>
  look: Look
  isSection?: boolean
}

/**
 * Calls itself through Group for sections, handing on all props but the branch.
 */
function Drawn(props: GroupProps): ReactNode {
  const { branch, chosen, look, isSection, selectAll } = props
  const { name, sections, ids } = branch
  // Branches are matched as objects, not by name, so a list built anew starts with everything
  // closed.
  const isOpen = props.open.has(branch)
  // Only a class with sections lights up, as soon as one id below it is chosen, so a choice stays
  // visible while the class is closed.
  const isLit = !!sections && ids.some(id => chosen.has(id))
  const text = isSection ? `${look.beforeSection ?? ''}${name}` : name
  // The two functions differ when `useOpening` runs with `one`: a press on a class then empties
  // the open set first, while a press on a section leaves its class open.
  const flip = () => (isSection ? props.onPessOfSection : props.onPressOfClass)(branch)
  return (
    <>
      <View
        style={[styles.head, isSection && styles.indented, isLit && { backgroundColor: Colors.themeColor }]}
      >
        {isOpen && selectAll && !sections && ids.length > 0 ? (
          <>
            <Press aria-expanded style={styles.title} onPress={flip}>
              <Text kind="name" tone="school">
                {text}
              </Text>
            </Press>
            <AllBox
              text={look.wholeBranch}
              isOn={areAllIn(chosen, ids)}
              onTick={on => selectAll(branch, on)}
            />
          </>
        ) : (
          <Opener text={text} open={isOpen} chosen={isLit} onPress={flip} />
        )}
      </View>
      {isOpen && !sections && <Students {...props} />}
      {isOpen &&
        sections?.map((section, position) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: two sections may share a name
          <Group key={position} {...props} isSection branch={section} />
        ))}
    </>
  )
}

/**
 * Compares only what changes a group's look. Ticking id 3 leaves a group with the ids 1 and 2
 * undrawn. New callbacks or a new `look` alone don't cause a draw, so they have to stay the same;
 * `selectAllPlease`, which `useTicks` makes anew each time, stops at Tree.
 */
const Group = memo(
  Drawn,
  (old, { branch, open, chosen }) =>
    old.branch === branch &&
    old.open === open &&
    branch.ids.every(id => old.chosen.has(id) === chosen.has(id)),
)

const PORTION = 20
const WINDOW = 400

/** A virtual list can't lie in a scrolling page, so the students are drawn in portions, ahead of the scrolling. */
function Students({ branch: { students }, chosen, look, selectSpecificStudent }: GroupProps) {
  // Lives as long as the branch is open; closing it starts again at 20.
  const [drawn, setDrawn] = useState(PORTION)
  if (students.length === 0) return <EmptyComponent />
  return (
    <ScrollView
      nestedScrollEnabled
      style={styles.students}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent: { contentOffset, contentSize } }) => {
        // Measured from the top of the visible part: 1200 high and scrolled to 800 leaves 400,
        // below 800, so 20 drawn students become 40.
        const isNearEnd = contentSize.height - contentOffset.y < 2 * WINDOW
        if (isNearEnd && drawn < students.length) setDrawn(drawn + PORTION)
      }}
    >
      {students.slice(0, drawn).map((student, position) => {
        // The position keeps keys apart where ids are missing or repeated.
        const key = `${position} ${student.id}`
        return selectSpecificStudent ? (
          <StudentChoice
            key={key}
            student={student}
            isChosen={student.id != null && chosen.has(student.id)}
            onTick={selectSpecificStudent}
          />
        ) : (
          <StudentSeen key={key} student={student} isSeen={!!look.isSeen?.(student.view_status)} />
        )
      })}
    </ScrollView>
  )
}

interface AllBoxProps {
  text?: string
  isOn: boolean
  onTick(on: boolean): void
  /** Fills its line. */
  wide?: boolean
}

const AllBox = ({ text, isOn, onTick, wide }: AllBoxProps) => (
  <Press accessibilityRole="checkbox" aria-checked={isOn} style={styles.all} onPress={() => onTick(!isOn)}>
    <Text kind={wide ? 'label' : 'detail'} tone="school" style={wide && styles.wide}>
      {text}
    </Text>
    <TickBox checked={isOn} />
  </Press>
)

const styles = StyleSheet.create({
  top: { paddingHorizontal: Space.large, paddingVertical: Space.tiny },
  all: { flexDirection: 'row', alignItems: 'center', gap: Space.small, minHeight: 48 },
  wide: { flex: 1 },
  head: {
    flexDirection: 'row',
    gap: Space.small,
    paddingRight: Space.large,
    borderTopWidth: 1,
    borderTopColor: Colors.lineColor,
  },
  indented: { paddingLeft: Space.large },
  title: { flex: 1, justifyContent: 'center', paddingLeft: Space.large, paddingVertical: Space.tiny },
  students: { maxHeight: WINDOW },
})
