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
import { Drawing } from './BlockingCard'

/** "rocket-launch" of the family that the named icons come from. */
const rocket =
  'M13.13 22.19L11.5 18.36C13.07 17.78 14.54 17 15.9 16.09L13.13 22.19M5.64 12.5L1.81 10.87L7.91 8.1C7 9.46 6.22 10.93 5.64 12.5M21.61 2.39C21.61 2.39 16.66 .269 11 5.93C8.81 8.12 7.5 10.53 6.65 12.64C6.37 13.39 6.56 14.21 7.11 14.77L9.24 16.89C9.79 17.45 10.61 17.63 11.36 17.35C13.5 16.53 15.88 15.19 18.07 13C23.73 7.34 21.61 2.39 21.61 2.39M14.54 9.46C13.76 8.68 13.76 7.41 14.54 6.63S16.59 5.85 17.37 6.63C18.14 7.41 18.15 8.68 17.37 9.46C16.59 10.24 15.32 10.24 14.54 9.46M8.88 16.53L7.47 15.12L8.88 16.53M6.24 22L9.88 18.36C9.54 18.27 9.21 18.12 8.91 17.91L4.83 22H6.24M2 22H3.41L8.18 17.24L6.76 15.83L2 20.59V22M2 19.17L6.09 15.09C5.88 14.79 5.73 14.47 5.64 14.12L2 17.76V19.17Z'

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
                <Drawing path={rocket} size={h(10)} colour={Colors.white} />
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
