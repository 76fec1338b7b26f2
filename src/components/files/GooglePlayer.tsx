import { type StyleProp, View, type ViewStyle } from 'react-native'
import { Radius } from '@/shared/space'
import { useStore } from '@/store'
import { Film } from './Film'

interface Props {
  /** A file of the phone, or one of Google Drive that the signed-in Google account may read. */
  uri: string
  style?: StyleProp<ViewStyle>
  muted?: boolean
}

/** Where Google keeps the films that schools upload to their Drive. */
export const isDriveLink = (link: string) => /^https:\/\/www\.googleapis\.com\//i.test(link)

/** Plays a video at once, with the system's own controls. */
export function GooglePlayer({ uri, style, muted }: Props) {
  const token = useStore(state => state.CommonCMPTReducer.googleToken)
  return (
    <View
      style={[{ flex: 1, overflow: 'hidden', borderRadius: Radius.card, backgroundColor: 'black' }, style]}
    >
      <Film
        uri={uri}
        muted={muted}
        headers={token && isDriveLink(uri) ? { Authorization: `Bearer ${token}` } : undefined}
      />
    </View>
  )
}
