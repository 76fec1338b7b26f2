import { useMemo } from 'react'
import { View } from 'react-native'
import { toQR } from 'toqr'
import { Path, Svg } from '@/platform/svg'
import { Colors } from '@/shared/colors'

/** Readers need this many light squares around a code. */
const margin = 4

/** The outline of a QR code's dark squares, on a ground that is `side` of them wide. */
export function drawnCode(text: string) {
  const squares = toQR(text)
  const across = Math.sqrt(squares.length)
  const dark = [...squares].map((isDark, at) =>
    isDark ? `M${margin + (at % across)} ${margin + Math.floor(at / across)}h1v1h-1z` : '',
  )
  return { side: across + 2 * margin, outline: dark.join('') }
}

/** A text as a QR code, `size` points wide with its margin. */
export function QrCode({ text, size }: { text: string; size: number }) {
  const { side, outline } = useMemo(() => drawnCode(text), [text])
  return (
    <View accessible role="img" accessibilityLabel="QR code" style={{ backgroundColor: Colors.white }}>
      <Svg width={size} height={size} viewBox={`0 0 ${side} ${side}`}>
        <Path d={outline} fill={Colors.blackColor} />
      </Svg>
    </View>
  )
}
