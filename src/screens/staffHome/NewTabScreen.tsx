import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { IconRow, RowsCard } from '@/components/account/IconRow'
import { useInsets } from '@/components/base/useInsets'
import { Page } from '@/components/blocks/Page'
import { TextBoxWithFilter } from '@/components/lists/TextBoxWithFilter'
import { h } from '@/shared/frame'
import { Space } from '@/shared/space'
import { strings } from '@/shared/strings'

const additions = [
  { name: 'Photo', route: 'AddPhoto', icon: 'Gallery' },
  { name: 'Video', route: 'AddVideo', icon: 'Video' },
  { name: 'Homework', route: 'AddHomeWork', icon: 'Homework' },
  { name: 'School Diary', route: 'ActivityOption', icon: 'Diary' },
  { name: 'Add Enquiry', route: 'AddEnquiry', icon: 'Enq' },
  { name: 'Add Events', route: 'AddEvents', icon: 'barCal' },
  { name: 'New Student', route: 'AddStudent', icon: 'Student' },
  { name: 'Add Subject', route: 'AddSubject', icon: 'book' },
  { name: 'Add Virtual Class', route: 'AddVirtualClass', icon: 'Wave' },
] as const

/** What the staff add most often, one press away. Each form sees to its own rights. */
export function NewTabScreen({ navigation }: StaffScreen<'NewTab'>) {
  const { top } = useInsets()
  const [wanted, search] = useState('')
  const found = additions.filter(({ name }) => name.toLowerCase().includes(wanted.toLowerCase()))
  return (
    <Page>
      <View style={[styles.search, { paddingTop: top + h(1.5) }]}>
        <TextBoxWithFilter hideFilter placeholder={strings.search_modules} onTextChange={search} />
      </View>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <RowsCard>
          {found.map(({ name, route, icon }) => (
            <IconRow key={name} icon={icon} label={name} onPress={() => navigation.navigate(route)} />
          ))}
        </RowsCard>
      </ScrollView>
    </Page>
  )
}

const styles = StyleSheet.create({
  search: { paddingHorizontal: Space.large, paddingBottom: Space.small },
  content: { paddingHorizontal: Space.large, paddingTop: Space.small, paddingBottom: Space.huge },
})
