import { StyleSheet, View } from 'react-native'
import { Glyph } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Text } from '@/components/Text'
import * as app from '@/platform/app'
import * as device from '@/platform/device'
import { AlertWindow } from '@/platform/topLayer'
import { Colors, inkOn } from '@/shared/colors'
import { Fonts } from '@/shared/fonts'
import { h, textH, w } from '@/shared/frame'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'

const notes = ['Solved App Crashes', 'Bugs & UI fixes', 'Performance Improvement']

interface Props {
  version: string
  /** The app's page in the store. */
  url: string
  onClose: () => void
}

export function NewVersion({ version, url, onClose }: Props) {
  const ground = { backgroundColor: Colors.themeColor }
  const ink = inkOn(Colors.themeColor)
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
                <Text style={styles.title}>About Update</Text>
                <Text style={styles.red}>V {version}</Text>
              </View>
              {notes.map((note, position) => (
                <View key={note} style={styles.note}>
                  <Text style={styles.number}>{position + 1}. </Text>
                  <Text style={styles.noteText}>{note}</Text>
                </View>
              ))}
              {device.os === 'android' && (
                <Text style={styles.hint}>
                  <Text style={styles.red}>Note :</Text> If you don't find update button on playstore just
                  reinstall the app to start using <Text style={styles.red}>New version.</Text>
                </Text>
              )}
              <SubmitButton
                title="Update"
                alignSelf="center"
                width={w(40)}
                height={h(6)}
                onPr={() => app.openUrl(url)}
              />
            </View>
          </View>
        </View>
      </View>
    </AlertWindow>
  )
}

const corner = h(2)
const styles = StyleSheet.create({
  shade: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  frame: { width: w(85) },
  close: {
    alignSelf: 'flex-end',
    minWidth: 44,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    marginRight: corner,
    borderTopLeftRadius: 22,
    borderTopRightRadius: 22,
  },
  card: { borderRadius: corner, paddingBottom: h(2), backgroundColor: Colors.white },
  band: {
    height: h(10),
    alignItems: 'center',
    borderTopLeftRadius: corner,
    borderTopRightRadius: corner,
  },
  rocket: { marginTop: -h(6) },
  body: { padding: h(2) },
  head: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', marginBottom: h(3) },
  title: { fontFamily: Fonts.Bold, fontSize: textH(2.5) },
  red: { fontSize: textH(2), color: Colors.red },
  note: { flexDirection: 'row', marginBottom: h(1) },
  number: { width: w(7), fontFamily: Fonts.Bold, fontSize: textH(2) },
  noteText: { flex: 1, fontFamily: Fonts.Medium, fontSize: textH(2), color: Colors.grey },
  hint: { marginVertical: h(2), fontSize: textH(2), lineHeight: textH(2.8) },
})
