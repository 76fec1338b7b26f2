/*
 * Fills the page with one picture, fitted whole, and lays a back mark over it just below the top
 * inset. The picture's address and an optional callback both come from the route's parameters.
 */
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { useInsets } from '@/components/base/useInsets'
import { AppImage } from '@/components/lists/AppImage'
import { Space } from '@/shared/space'
import { BackMark } from './BackMark'

export interface PreviewParameters {
  imageUrl: string
  /** Shows the panel that made way for the picture again. */
  setModalView?: (isShown: boolean) => void
  modalView?: boolean
}

/** The photo on a gate pass, whole and on black. */
export function PreviewImageScreen({ navigation, route }: StaffScreen<'PreviewImageGatePassSchool'>) {
  const { imageUrl, setModalView } = route.params
  const { top } = useInsets()
  // Leaving by the back mark is not the only way to lose focus, so the callback hangs on 'blur'
  // and not on the press. addListener returns its own unsubscribe function, which the effect hands
  // back as its cleanup.
  useEffect(() => navigation.addListener('blur', () => setModalView?.(true)), [navigation, setModalView])
  return (
    <View style={styles.page}>
      <AppImage url={imageUrl} resizeMode="contain" style={styles.picture} />
      <View style={[styles.back, { top: top + Space.small }]}>
        <BackMark onPress={navigation.goBack} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'black' },
  picture: { width: '100%', height: '100%', backgroundColor: 'black' },
  back: { position: 'absolute', left: Space.large },
})
