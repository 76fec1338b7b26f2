import { StyleSheet, View } from 'react-native'
import { PictureField } from '@/components/account/PictureField'
import { LIMIT_15MB } from '@/components/blocks/AttachmentField'
import type { Form } from '@/components/blocks/useForm'
import type { PickedFile } from '@/components/files/pickedFiles'
import { Text } from '@/components/Text'
import { alert } from '@/platform/dialogs'
import { Space } from '@/shared/space'
import type { MyProfileRecord, Photo, StudentProfile } from './studentProfile'

interface Props {
  form: Form<StudentProfile>
  record: MyProfileRecord
  photos: readonly Photo[]
}

/** The photos that the school has, side by side, or those that were picked to take their places. */
export function PhotoFields({ form: { values, set }, record, photos }: Props) {
  const pick = (key: Photo['key'], file: PickedFile) =>
    (file.size ?? 0) > LIMIT_15MB.bytes
      ? alert(LIMIT_15MB.text)
      : set({ picked: { ...values.picked, [key]: file } })
  return (
    <View style={styles.photos}>
      {photos.map(({ key, label }) => (
        <View key={key} style={styles.photo}>
          <PictureField
            url={values.picked[key]?.uri ?? (record[key] || null)}
            onPick={file => pick(key, file)}
          />
          <Text kind="detail" align="center">
            {label}
          </Text>
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  photos: { flexDirection: 'row', justifyContent: 'space-around' },
  photo: { gap: Space.tiny },
})
