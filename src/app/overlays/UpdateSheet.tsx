/*
 * Draws a sheet at the lower edge that offers to restart with downloaded code or to skip it. It
 * keeps no state: both buttons hand over to the update functions of the startup code, and the
 * store's flag decides whether the sheet is drawn.
 */
import { StyleSheet, View } from 'react-native'
import { AppShadowView } from '@/components/base/AppShadowView'
import { useInsets } from '@/components/base/useInsets'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Text } from '@/components/Text'
import { Colors, inkOf } from '@/shared/colors'
import { Fonts } from '@/shared/fonts'
import { h } from '@/shared/frame'
import { Radius, Space } from '@/shared/space'
import { _delayedRestart, _skipUpdate } from '../startup/updates'

/** New code is there: it is taken into use now, or at the next start. */
export function UpdateSheet() {
  const insets = useInsets()
  // Shared by both buttons: `flex: 1` gives them equal widths, and the height does not fall below
  // 44, so an h(4.5) of 36 becomes 44.
  const button = { flex: 1, height: Math.max(h(4.5), 44), marginHorizontal: Space.tiny }
  // The lower inset is added to the padding, so the buttons stay above the system's bar while the
  // sheet's ground reaches the edge.
  return (
    <AppShadowView style={[styles.card, { paddingBottom: Space.large + insets.bottom }]}>
      <Text kind="title" style={styles.title}>
        Update Available!
      </Text>
      <Text kind="body">
        A new update has been downloaded in the background. Click on the restart button to update and use
        <Text kind="body" tone="school" style={styles.strong}>
          {' '}
          latest features.
        </Text>
      </Text>
      <View style={styles.buttons}>
        <SubmitButton
          title="Skip"
          onPr={_skipUpdate}
          {...button}
          backgroundColor={Colors.white}
          borderWidth={1}
          borderColor={inkOf()}
          fontParams={{ color: inkOf() }}
        />
        <SubmitButton title="Restart" onPr={_delayedRestart} {...button} />
      </View>
    </AppShadowView>
  )
}

/**
 * The radius of 0 squares the lower corners; the two upper radii are more specific and win over
 * it.
 */
const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    padding: Space.large,
    borderRadius: 0,
    borderTopLeftRadius: Radius.card,
    borderTopRightRadius: Radius.card,
    shadowOffset: { width: 0, height: 8 },
    shadowOpacity: 0.7,
    shadowRadius: 10,
  },
  title: { marginBottom: Space.small },
  strong: { fontFamily: Fonts.Bold },
  buttons: { flexDirection: 'row', marginTop: Space.small, marginBottom: Space.small },
})
