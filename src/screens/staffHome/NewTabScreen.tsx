/*
 * Lists the forms with which staff add something, and narrows the list as they type. Each entry of
 * a fixed table becomes a row that navigates to its form. Where the entry names a right, the row
 * first passes through the access check, so a press without that right does not get as far as the
 * form.
 */
import { type ComponentProps, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { IconRow, RowsCard } from '@/components/account/IconRow'
import { useInsets } from '@/components/base/useInsets'
import { Page } from '@/components/blocks/Page'
import { useAccess } from '@/components/blocks/useAccess'
import { TextBoxWithFilter } from '@/components/lists/TextBoxWithFilter'
import { h } from '@/shared/frame'
import type { Right } from '@/shared/modules'
import { Space } from '@/shared/space'
import { strings } from '@/shared/strings'

/**
 * `as const` keeps each route and right as its exact text, which lets the compiler check them
 * against the known screens and rights. The names serve as keys of the rows as well, so they must
 * differ.
 */
const additions = [
  { name: 'Photo', route: 'AddPhoto', icon: 'Gallery', right: 'photoAlbums' },
  { name: 'Video', route: 'AddVideo', icon: 'Video', right: 'videos' },
  { name: 'Homework', route: 'AddHomeWork', icon: 'Homework', right: 'homework' },
  { name: 'School Diary', route: 'ActivityOption', icon: 'Diary', right: 'diary' },
  { name: 'Add Enquiry', route: 'AddEnquiry', icon: 'Enq', right: 'enquiries' },
  { name: 'Add Events', route: 'AddEvents', icon: 'barCal', right: 'events' },
  { name: 'New Student', route: 'AddStudent', icon: 'Student', right: 'students' },
  { name: 'Add Subject', route: 'AddSubject', icon: 'book', right: null },
  { name: 'Add Virtual Class', route: 'AddVirtualClass', icon: 'Wave', right: 'virtualClasses' },
] as const

/** Says at once what the form would refuse only once it is filled in. */
function GuardedRow({ right, onPress, ...row }: ComponentProps<typeof IconRow> & { right: Right }) {
  // A component of its own because this is a hook: called inside the loop over the found entries,
  // it would run a changing number of times as the search narrows them.
  const access = useAccess(right)
  // The row's own action is handed to the guard rather than run here, so the guard decides whether
  // it happens.
  return <IconRow {...row} onPress={() => access.guard('hasAddAccess', onPress)} />
}

/** What the staff add most often, one press away. */
export function NewTabScreen({ navigation }: StaffScreen<'NewTab'>) {
  const { top } = useInsets()
  const [wanted, search] = useState('')
  // Compares the names shown, not the routes: "add" finds the four entries from "Add Enquiry" to
  // "Add Virtual Class", but not "Photo", although its route is AddPhoto. An empty search finds
  // everything.
  const found = additions.filter(({ name }) => name.toLowerCase().includes(wanted.toLowerCase()))
  return (
    <Page>
      <View style={[styles.search, { paddingTop: top + h(1.5) }]}>
        <TextBoxWithFilter hideFilter placeholder={strings.search_modules} onTextChange={search} />
      </View>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <RowsCard>
          {found.map(({ name, route, icon, right }) => {
            const row = { icon, label: name, onPress: () => navigation.navigate(route) }
            // An entry whose right is null gets the plain row, which navigates without a check.
            return right ? <GuardedRow key={name} {...row} right={right} /> : <IconRow key={name} {...row} />
          })}
        </RowsCard>
      </ScrollView>
    </Page>
  )
}

const styles = StyleSheet.create({
  search: { paddingHorizontal: Space.large, paddingBottom: Space.small },
  content: { paddingHorizontal: Space.large, paddingTop: Space.small, paddingBottom: Space.huge },
})
