import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Mark } from '@/components/attendance/MarkButtons'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { ScannerQR } from '@/components/overlays/ScannerQR'
import { w } from '@/shared/frame'
import { Space } from '@/shared/space'
import { strings } from '@/shared/strings'

/** Each of the two opens the scanner, which closes as soon as it has read a code. */
export function CodeButtons({ onCode }: { onCode(mark: Mark, code: string): void }) {
  const [mark, setMark] = useState<Mark>()
  return (
    <>
      <View style={styles.buttons}>
        <SubmitButton {...styles.button} title={strings.mark_in} onPr={() => setMark('in')} />
        <SubmitButton {...styles.button} title={strings.mark_out} onPr={() => setMark('out')} />
      </View>
      {mark && (
        <ScannerQR
          visible
          onclose={() => setMark(undefined)}
          ScanSuccess={code => {
            setMark(undefined)
            onCode(mark, code)
          }}
        />
      )}
    </>
  )
}

const half = Math.floor((w(100) - 2 * Space.large - Space.medium) / 2)

// Words too long for half a line put the buttons below each other.
const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: Space.medium },
  button: { flexGrow: 1, minWidth: half, marginVertical: 0 },
})
