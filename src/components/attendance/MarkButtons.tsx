/*
 * Shows the two mark buttons and, once one is pressed, the scanner over them. The pressed button
 * is kept as `mark`, which both opens the scanner and tells `onCode` what the scan was for.
 * Closing the scanner drops the mark without calling `onCode`.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Press } from '@/components/base/Press'
import { shadow } from '@/components/base/shadow'
import { Footer } from '@/components/blocks/Footer'
import { ScannerQR } from '@/components/overlays/ScannerQR'
import { Text } from '@/components/Text'
import { Colors, inkOn } from '@/shared/colors'
import { h, textH } from '@/shared/frame'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Radius, Space } from '@/shared/space'

export type Mark = 'in' | 'out'

/** The lower edge of a `Page`: two buttons that mark a person in or out by the code on the school's wall. */
export function MarkButtons({ onCode }: { onCode(mark: Mark, code: string): void }) {
  // Undefined means that no scan is going on, and the scanner isn't mounted then.
  const [mark, setMark] = useState<Mark>()
  return (
    <View style={styles.bar}>
      <Footer>
        <View style={styles.row}>
          <MarkButton title="Mark In" onPress={() => setMark('in')} />
          <MarkButton title="Mark Out" onPress={() => setMark('out')} />
        </View>
      </Footer>
      {mark && (
        <ScannerQR
          visible
          onclose={() => setMark(undefined)}
          ScanSuccess={code => {
            // Unmounts the scanner, so that the next scan starts with a new one. The call below
            // still gets the right mark, because `mark` is the constant of this render and
            // `setMark` doesn't change it.
            setMark(undefined)
            // The text is passed on as it was scanned; taking it apart is left to the caller.
            onCode(mark, code)
          }}
        />
      )}
    </View>
  )
}

function MarkButton({ title, onPress }: { title: string; onPress(): void }) {
  // The ink is worked out from the background, so title and icon change together with the theme
  // colour.
  const color = inkOn(Colors.themeColor)
  return (
    <Press
      name={title}
      fade={0.8}
      onPress={onPress}
      style={[styles.button, { backgroundColor: Colors.themeColor }]}
    >
      <Text kind="name" style={{ color }}>
        {title}
      </Text>
      <AppSvgIcon name="QrCode" customsize size={textH(2.4)} fill={color} />
    </Press>
  )
}

/**
 * A button is at least 48 points high: with `h` as a percentage, a height of 600 gives 39 and so
 * 48, while 800 gives 52.
 */
const styles = StyleSheet.create({
  bar: { borderTopWidth: 1, borderTopColor: Colors.lineColor, backgroundColor: Colors.white },
  row: { flexDirection: 'row', gap: Space.medium, paddingVertical: Space.small },
  button: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Space.medium,
    minHeight: Math.max(h(6.5), 48),
    borderRadius: Radius.medium,
    ...shadow,
  },
})
