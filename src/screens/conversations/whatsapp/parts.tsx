import { AppImage } from '@/components/lists/AppImage'
import { MyImages } from '@/shared/images'
import { Radius } from '@/shared/space'

/** The look of a control that has no work yet. */
export const inactive = { opacity: 0.45 }

export const ContactPicture = ({ picture, size }: { picture?: string | null; size: number }) => (
  <AppImage
    url={picture}
    placeholderSource={MyImages.userImage}
    style={{ width: size, height: size, borderRadius: Radius.round }}
  />
)
