/*
 * Asks the service for the digital content and chooses between two outcomes. With data it shows
 * two tiles, one to the subjects and one to the web page at the received address. If the call
 * fails and there is no data, it resets the stack to E_learning, so that this screen is gone from
 * the history. Until one of these is settled, a loader is shown.
 */
import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { Image, ScrollView, StyleSheet, View } from 'react-native'
import type { ParentScreen } from '@/app/routes'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Page } from '@/components/blocks/Page'
import { useStored } from '@/components/blocks/useRecord'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { BottomLoader } from '@/components/lists/BottomLoader'
import { Text } from '@/components/Text'
import { Services } from '@/services'
import { w } from '@/shared/frame'
import { MyImages } from '@/shared/images'
import { Radius, Space } from '@/shared/space'
import { strings } from '@/shared/strings'

/** The door to e-learning. A school without digital content has only its subjects, which then open by themselves. */
export function Main_ELearn({ navigation }: ParentScreen<'Main_ELearn'>) {
  // Data counts before state: if a call fails while data is there, the tiles stay and nobody is
  // sent on.
  const { data, state } = useStored<{ digital_url?: string }>(Services.getDigital)
  // Focus is part of the condition because a reset from a covered screen would throw away the
  // screen on top of it. useIsFocused stands first in the chain, so the hook runs on every render.
  const goesOn = useIsFocused() && state === 'failed' && !data
  // Navigation has to wait for the effect, as it must not happen during render. The empty params
  // matter: without fromMain, E_learning knows that it stands alone and leads back to the menu.
  useEffect(() => {
    if (goesOn) navigation.reset({ index: 0, routes: [{ name: 'E_learning', params: {} }] })
  }, [goesOn, navigation])

  return (
    <Page>
      <HeaderWithCart isBack title={strings.el} onBack={navigation.goBack} />
      {data ? (
        <ScrollView contentContainerStyle={styles.tiles}>
          <Tile
            label={'Learning\nManagement\nSystem'}
            picture={MyImages.Learning_image}
            onPress={() => navigation.navigate('E_learning', { fromMain: true })}
          />
          <Tile
            label="Digital Content"
            picture={MyImages.Digital}
            onPress={() => navigation.navigate('DigitalContents', { digital_url: data.digital_url })}
          />
        </ScrollView>
      ) : (
        <BottomLoader />
      )}
    </Page>
  )
}

/**
 * The words take the width that the fixed-size picture leaves. The button carries the press; the
 * card around it has no handler.
 */
const Tile = ({ label, picture, onPress }: { label: string; picture: number; onPress(): void }) => (
  <AppShadowView style={styles.tile}>
    <View style={styles.words}>
      <Text kind="title">{label}</Text>
      <SubmitButton title="Explore" height={44} width={w(30)} onPr={onPress} />
    </View>
    <Image source={picture} resizeMode="contain" style={styles.picture} />
  </AppShadowView>
)

const styles = StyleSheet.create({
  tiles: { gap: Space.large, padding: Space.large },
  tile: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 190,
    padding: Space.large,
    borderRadius: Radius.card,
  },
  words: { flex: 1, gap: Space.small },
  picture: { width: w(38), height: w(32) },
})
