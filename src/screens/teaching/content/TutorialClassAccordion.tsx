/*
 * Draws the classes of a tutorial with their sections and students, and marks who has seen it. Two
 * separate states hold the id of the open class and of the open section. On every render the tree
 * is rebuilt with ids and open flags from them, and a tap is traced from its position in that tree
 * back to an id.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { StatusBadge } from '@/components/blocks/StatusBadge'
import { Accordion, type RecipientStudent } from '@/components/lists/Accordion'
import { EmptyComponent } from '@/components/lists/EmptyComponent'
import { Text } from '@/components/Text'
import { listOf } from '@/shared/replies'
import { Space } from '@/shared/space'
import type { Id } from '@/store/records'

export interface TutorialClass {
  class_id?: Id
  class_name: string
  section?: { section_id?: Id; section_name?: string; students?: RecipientStudent[] | null }[] | null
}

/** While one row is open, a tap on any row of its kind closes it. */
function useOneOpen() {
  // Holds the id of the open row, or undefined for none. With "1" open, a tap on "2" gives
  // undefined, and it takes a second tap to open "2".
  const [open, setOpen] = useState<string>()
  return [open, (id: string) => setOpen(open === undefined ? id : undefined)] as const
}

/** Who has watched a tutorial, by class and section. An open section outlives the closing of its class. */
export function TutorialClassAccordion({ classes }: { classes?: TutorialClass[] | null }) {
  const [openClass, tapClass] = useOneOpen()
  const [openSection, tapSection] = useOneOpen()
  // Ids become text to be comparable with the state. A missing id falls back on the position,
  // while an id of 0 is kept, since ?? skips just null and undefined.
  const tree = listOf(classes).map((each, at) => {
    const id = `${each.class_id ?? at}`
    const section = listOf(each.section).map((part, place) => {
      const id = `${part.section_id ?? place}`
      return { ...part, id, isExpand: id === openSection }
    })
    return { ...each, id, section, isExpanded: id === openClass }
  })
  if (tree.length === 0) return <EmptyComponent />
  // The handlers look rows up in the same tree that is passed as List, so the positions they are
  // given fit.
  return (
    <Accordion<RecipientStudent>
      withStudents
      List={tree}
      onPressOfClass={(_class, at) => tapClass(tree[at].id)}
      onPessOfSection={(_section, at, place) => tapSection(tree[at].section[place].id)}
      renderStudent={({ name, view_status }) => (
        <View style={styles.student}>
          <Text kind="label" style={styles.name}>
            {name}
          </Text>
          <StatusBadge text={view_status} status={view_status === 'Seen' ? 'good' : 'neutral'} />
        </View>
      )}
    />
  )
}

const styles = StyleSheet.create({
  student: { flexDirection: 'row', alignItems: 'center', gap: Space.medium },
  name: { flex: 1 },
})
