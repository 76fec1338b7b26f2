import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Press } from '@/components/base/Press'
import { DocumentPickerModal, type PickedFile } from '@/components/files/DocumentPickerModal'
import { AppImage } from '@/components/lists/AppImage'
import { Colors, inkOn } from '@/shared/colors'
import { h } from '@/shared/frame'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { MyImages } from '@/shared/images'

interface Props {
  /** Without one, a drawn person stands in. */
  url?: string | null
  onPick?(picture: PickedFile): void
  /** Lets the user cut the picture. */
  crop?: boolean
}

/** A person's picture in a profile or a form; with `onPick` the user may choose another one. */
export function PictureField({ url, onPick, crop }: Props) {
  const [isPicking, setPicking] = useState(false)
  return (
    <View style={styles.place}>
      <AppImage
        url={url}
        source={MyImages.userImage}
        placeholderSource={MyImages.userImage}
        style={styles.picture}
      />
      {onPick && (
        <Press
          name="Change picture"
          hitSlop={8}
          style={[styles.camera, styles.middle, { backgroundColor: Colors.themeColor }]}
          onPress={() => setPicking(true)}
        >
          <AppSvgIcon name="edit" customsize size={h(2.2)} fill={inkOn(Colors.themeColor)} />
        </Press>
      )}
      {isPicking && (
        <DocumentPickerModal
          isChoosFile
          type="photo"
          mediaType="photo"
          crop={crop}
          onPicked={onPick}
          onClose={() => setPicking(false)}
        />
      )}
    </View>
  )
}

const [side, button] = [h(14.78), Math.max(h(4.9), 36)]
const styles = StyleSheet.create({
  place: { alignSelf: 'center', width: side, height: side },
  picture: {
    width: side,
    height: side,
    borderRadius: side / 2,
    backgroundColor: Colors.BackGroundColorFirst,
  },
  middle: { alignItems: 'center', justifyContent: 'center' },
  camera: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: button,
    height: button,
    borderRadius: button / 2,
    borderWidth: 2,
    borderColor: Colors.white,
  },
})
