import { View } from 'react-native'
import { PictureField } from '@/components/account/PictureField'
import { Star } from '@/components/base/FieldLabel'
import { LIMIT_15MB } from '@/components/blocks/AttachmentField'
import type { PickedFile } from '@/components/files/pickedFiles'
import { Text } from '@/components/Text'
import { alert } from '@/platform/dialogs'
import { Space } from '@/shared/space'

/** The address of the photo that the school has, or the file that is to replace it. */
export type Photo = string | PickedFile

/** For a request that takes new photos only. */
export const newPhoto = (photo?: Photo | null) => (photo && typeof photo === 'object' ? photo : '')

interface Props {
  label: string
  required?: boolean
  value?: Photo | null
  onChange(photo: PickedFile): void
  /** Takes a photo of any size. */
  unlimited?: boolean
}

export function PhotoField({ label, required, value, onChange, unlimited }: Props) {
  return (
    <View style={{ gap: Space.tiny }}>
      <PictureField
        url={(typeof value === 'object' ? value?.uri : value) || null}
        onPick={file =>
          !unlimited && (file.size ?? 0) > LIMIT_15MB.bytes ? alert(LIMIT_15MB.text) : onChange(file)
        }
      />
      <Text kind="detail" align="center">
        {label}
        {required && <Star />}
      </Text>
    </View>
  )
}
