import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { FieldLabel } from '@/components/base/FieldLabel'
import { QuietButton } from '@/components/buttons/QuietButton'
import { AppImage } from '@/components/lists/AppImage'
import { alert } from '@/platform/dialogs'
import { Colors } from '@/shared/colors'
import { selectSingleDocument } from '@/shared/files'
import { Radius, Space } from '@/shared/space'
import type { Picture } from './feeSettings'

const tooLarge = 'Files should not be larger than 10MB!'

interface Props {
  label: string
  /** The words on the button that picks another one. */
  button: string
  value: Picture
  onChange(picture: Picture): void
  isHidden?: boolean
  /** Stands between the picture and its button. */
  children?: ReactNode
}

/** The signature or the logo that receipts bear. */
export function ReceiptPicture({ label, button, value, onChange, isHidden, children }: Props) {
  // A cancelled pick is a rejection too, and needs no word.
  const pick = () =>
    selectSingleDocument('photo').then(onChange, reason => reason === tooLarge && alert(tooLarge))
  return (
    <View style={styles.field}>
      <FieldLabel required>{label}</FieldLabel>
      {!isHidden && (
        <AppImage
          url={typeof value === 'string' ? value : value.uri}
          resizeMode="contain"
          style={styles.picture}
        />
      )}
      {children}
      <QuietButton title={button} onPr={pick} marginVertical={0} />
    </View>
  )
}

const styles = StyleSheet.create({
  field: { gap: Space.medium },
  picture: {
    width: 200,
    height: 80,
    borderWidth: 1,
    borderColor: Colors.lineColor,
    borderRadius: Radius.small,
  },
})
