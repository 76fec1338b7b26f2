import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { IconRow } from '@/components/account/IconRow'
import { AppShadowView } from '@/components/base/AppShadowView'
import { useInsets } from '@/components/base/useInsets'
import { Page } from '@/components/blocks/Page'
import { TextBoxWithFilter } from '@/components/lists/TextBoxWithFilter'
import { h } from '@/shared/frame'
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
]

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
        <AppShadowView style={styles.card}>
          {found.map(({ name, route, icon }, position) => (
            <IconRow
              key={name}
              isFirst={position === 0}
              icon={icon}
              label={name}
              onPress={() => navigation.navigate(route)}
            />
          ))}
        </AppShadowView>
      </ScrollView>
    </Page>
  )
}

const styles = StyleSheet.create({
  search: { paddingHorizontal: h(2), paddingBottom: h(1) },
  content: { paddingBottom: h(3) },
  card: { marginHorizontal: h(2), marginTop: h(1), paddingHorizontal: h(2) },
})
