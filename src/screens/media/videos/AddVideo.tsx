/*
 * Draws the form that adds or edits a video by a link the user pastes in. The component holds no
 * state: `useVideoForm` gives the values, the title, the busy flag and the submit action, and each
 * field writes back through `set`. The user uploads the film on YouTube's own page, opened from
 * the middle of the form, and brings the link back by hand. A save stores those values and then
 * leaves the page.
 */
import { Image, StyleSheet } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { Press } from '@/components/base/Press'
import { backWithNews } from '@/components/blocks/backWithNews'
import { FormPage } from '@/components/blocks/FormPage'
import { TextField } from '@/components/blocks/TextField'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Header } from '@/components/headers/Header'
import { ClassesFields } from '@/components/menus/ClassesFields'
import { Text } from '@/components/Text'
import { openUrl } from '@/platform/app'
import { inkOf } from '@/shared/colors'
import { MyImages } from '@/shared/images'
import { Space } from '@/shared/space'
import { strings } from '@/shared/strings'
import { lacksClasses } from '../audience'
import { useVideoForm } from './useVideoForm'

/** A video of the school, by its YouTube link. */
export function AddVideo({ navigation, route }: StaffScreen<'AddVideo'>) {
  // The predicate answers true for a video that isn't ready: without classes, without a title or
  // without a link. The form of `AddVideoDrive` doesn't ask for the link, as it has none before
  // its upload.
  const form = useVideoForm(route.params?.data, {
    test: ['Can not leave empty!', video => lacksClasses(video) || !video.video_title || !video.video_link],
    // The typed values already hold the link, so they are stored as they stand, with no step
    // before the store.
    save: (video, store) => store(video),
    ok: () => backWithNews(navigation),
  })
  // Each field passes `set` just its own key, such as `{ video_title }`, and not the whole record.
  const { values, set } = form
  return (
    <FormPage form={form} header={<Header isBack title={form.title} onBack={navigation.goBack} />}>
      <ClassesFields values={values} set={set} />
      <TextField
        required
        label="Title"
        placeholder="Enter Title"
        returnKeyType="done"
        value={values.video_title}
        onChangeText={video_title => set({ video_title })}
      />
      <Press
        accessibilityRole="link"
        style={styles.upload}
        onPress={() => openUrl('https://www.youtube.com/upload')}
      >
        <Image source={MyImages.upload} tintColor={inkOf()} resizeMode="contain" style={styles.mark} />
        <Text kind="name" tone="school">
          Upload Video
        </Text>
      </Press>
      <TextField
        required
        label="Youtube Url"
        placeholder="Enter Youtube Video link"
        returnKeyType="done"
        autoCapitalize="none"
        autoCorrect={false}
        value={values.video_link}
        onChangeText={video_link => set({ video_link })}
      />
      <SubmitButton title={strings.save} isLoading={form.busy} onPr={form.submit} />
    </FormPage>
  )
}

const styles = StyleSheet.create({
  upload: { flexDirection: 'row', alignItems: 'center', gap: Space.medium, minHeight: 44 },
  mark: { width: 26, height: 26 },
})
