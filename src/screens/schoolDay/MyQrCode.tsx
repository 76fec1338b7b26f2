/*
 * Shows a fixed card with a name, a label, a class and a QR code, centred above a strip with a
 * button. Nothing is read from the store or from a service, so the card does not depend on who is
 * signed in. The only input is the navigation prop, used for the way back.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import type { ParentScreen } from '@/app/routes'
import { AppShadowView } from '@/components/base/AppShadowView'
import { QrCode } from '@/components/base/QrCode'
import { useInsets } from '@/components/base/useInsets'
import { Page } from '@/components/blocks/Page'
import { QuietButton } from '@/components/buttons/QuietButton'
import { TypeLable } from '@/components/buttons/TypeLable'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { h, w } from '@/shared/frame'
import { Radius, Space } from '@/shared/space'

/** How a student's card looks: a specimen, the same for every account, with nothing to download. */
export function MyQrCode({ navigation }: ParentScreen<'MyQrCode'>) {
  // Added to the strip's own padding, so that the button stands above the phone's bar while the
  // strip's colour runs on beneath it.
  const { bottom } = useInsets()
  // The code is square, so its size is the smaller of a height and a width limit. The width limit
  // takes off four times Space.large: two for the padding of the scrolled content, and two to
  // leave the same margin inside the card, which has no side padding itself.
  return (
    <Page>
      <HeaderWithCart isBack title="Scan QR" onBack={navigation.goBack} />
      <ScrollView contentContainerStyle={styles.content}>
        <AppShadowView style={styles.card}>
          <Text kind="title">Anvi Deshmukh</Text>
          <View>
            <TypeLable ctom text="Student" />
          </View>
          <Text kind="name">
            Class : <Text tone="school">Nursery</Text>
          </Text>
          <View style={styles.tear}>
            <View style={styles.dashes} />
          </View>
          <QrCode
            text="https://example.org/students/anvi-deshmukh"
            size={Math.min(h(43), w(100) - 4 * Space.large)}
          />
        </AppShadowView>
      </ScrollView>
      <View
        style={[styles.strip, { paddingBottom: bottom + Space.small, backgroundColor: Colors.themeColor }]}
      >
        <QuietButton title="Download QR" disabled={false} />
      </View>
    </Page>
  )
}

/**
 * Growing to the full height lets a short card sit in the middle, while a taller one can still
 * scroll. The dashed box is 4 high and its parent shows only the first 1, which is the top border.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'center', padding: Space.large },
  card: { alignItems: 'center', gap: Space.medium, paddingVertical: Space.huge, borderRadius: Radius.card },
  // Phones dash a border only when all four sides have it: three of them are cut off.
  tear: { alignSelf: 'stretch', height: 1, overflow: 'hidden', marginTop: Space.small },
  dashes: { height: 4, borderWidth: 1, borderStyle: 'dashed', borderColor: Colors.borderColorNine },
  strip: { paddingHorizontal: Space.large, paddingTop: Space.small },
})
