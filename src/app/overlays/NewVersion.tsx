/*
 * Draws a window that offers a newer app, with its version, a few notes and a button that leads to
 * the store. Whether it is open is the caller's business: the cross and a back press both call
 * `onClose`. The Update button only opens `url` and leaves the window standing.
 */
import { StyleSheet, View } from 'react-native'
import { Glyph } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'
import { AlertWindow } from '@/components/base/topLayer'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Text } from '@/components/Text'
import * as app from '@/platform/app'
import * as device from '@/platform/device'
import { Colors, inkOn } from '@/shared/colors'
import { h, w } from '@/shared/frame'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Radius, Space } from '@/shared/space'

/**
 * The same notes show for whatever `version` is passed. Each text is also its React key, so no two
 * may be equal; the number in front comes from the position, 0 giving "1.".
 */
const notes = ['Solved App Crashes', 'Bugs & UI fixes', 'Performance Improvement']

interface Props {
  version: string
  /** The app's page in the store. */
  url: string
  onClose: () => void
}

export function NewVersion({ version, url, onClose }: Props) {
  // Read while rendering and not in `styles`, which is built once when the module loads, so a
  // theme colour that is set later shows at the next render.
  const ground = { backgroundColor: Colors.themeColor }
  const ink = inkOn(Colors.themeColor)
  // The cross stands above the card in the same frame, like a tab on its edge. The hint speaks of
  // the Play Store and is therefore drawn on Android alone.
  return (
    <AlertWindow onBack={onClose}>
      <View style={styles.shade}>
        <View style={styles.frame}>
          <Press name="Close" style={[styles.close, ground]} onPress={onClose}>
            <Glyph name="close" size={h(4)} color={ink} />
          </Press>
          <View style={styles.card}>
            <View style={[styles.band, ground]}>
              <View style={styles.rocket}>
                <AppSvgIcon name="rocket" customsize size={h(10)} fill={Colors.white} />
              </View>
            </View>
            <View style={styles.body}>
              <View style={styles.head}>
                <Text kind="title">About Update</Text>
                <Text kind="body" tone="bad">
                  V {version}
                </Text>
              </View>
              {notes.map((note, position) => (
                <View key={note} style={styles.note}>
                  <Text kind="heading" style={styles.number}>
                    {position + 1}.{' '}
                  </Text>
                  <Text kind="body" tone="quiet" style={styles.noteText}>
                    {note}
                  </Text>
                </View>
              ))}
              {device.os === 'android' && (
                <Text kind="body" style={styles.hint}>
                  <Text kind="body" tone="bad">
                    Note :
                  </Text>{' '}
                  If you don't find update button on playstore just reinstall the app to start using{' '}
                  <Text kind="body" tone="bad">
                    New version.
                  </Text>
                </Text>
              )}
              <SubmitButton title="Update" alignSelf="center" width={w(40)} onPr={() => app.openUrl(url)} />
            </View>
          </View>
        </View>
      </View>
    </AlertWindow>
  )
}

/**
 * The rocket is h(10) high and moved up by h(6), so h(4) of it stays within the band and the rest
 * rises above the card. Hiding the card's overflow would cut it off; the band therefore rounds its
 * own upper corners to match the card. The fixed width of `number` lines the notes up, and `flex:
 * 1` lets a long one wrap beside its number.
 */
const styles = StyleSheet.create({
  shade: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.veil },
  frame: { width: w(85), maxWidth: '95%' },
  close: {
    alignSelf: 'flex-end',
    minWidth: 44,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    marginRight: Space.large,
    borderTopLeftRadius: 22,
    borderTopRightRadius: 22,
  },
  card: { borderRadius: Radius.card, paddingBottom: Space.large, backgroundColor: Colors.white },
  band: {
    height: h(10),
    alignItems: 'center',
    borderTopLeftRadius: Radius.card,
    borderTopRightRadius: Radius.card,
  },
  rocket: { marginTop: -h(6) },
  body: { padding: Space.large },
  head: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    marginBottom: Space.huge,
  },
  note: { flexDirection: 'row', marginBottom: Space.small },
  number: { width: w(7) },
  noteText: { flex: 1 },
  hint: { marginVertical: Space.large },
})
