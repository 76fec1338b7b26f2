import { View } from 'react-native'
import { useInsets } from '@/components/base/useInsets'
import { BackMark } from '@/components/files/BackMark'
import { h } from '@/shared/frame'
import { Space } from '@/shared/space'

/** A black page with nothing but a way back. */
export function ImageViewer({ navigation }: { navigation: { goBack(): void } }) {
  const insets = useInsets()
  return (
    <View
      style={{ flex: 1, backgroundColor: 'black', paddingTop: insets.top + h(2), paddingLeft: Space.huge }}
    >
      <BackMark onPress={navigation.goBack} />
    </View>
  )
}
