/*
 * Draws a small round badge over whatever it is mounted in and shortens larger counts so that they
 * fit. It draws itself for zero and for a missing count too, so whoever mounts it decides whether
 * there is anything to show.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { ownStyle } from '@/components/base/options'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { Fonts } from '@/shared/fonts'
import { textH } from '@/shared/frame'

interface Props extends ViewStyle {
  cnt?: number | string | null
}

/** The red badge with a count; style entries given as properties move it. */
export function Couter({ cnt, ...rest }: Props) {
  // 10 is shown as it is, while 11 and the text "12" become "10+". For null the parse gives NaN,
  // the comparison is false, and the badge stays empty.
  return (
    <View style={[styles.badge, ownStyle(rest)]}>
      <Text style={styles.count}>{Number.parseInt(String(cnt), 10) > 10 ? '10+' : cnt}</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: -textH(1),
    left: textH(2),
    zIndex: 10,
    alignSelf: 'center',
    minWidth: textH(2.5),
    height: textH(2.5),
    paddingHorizontal: 3,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Colors.white,
    borderRadius: textH(1.25),
    backgroundColor: Colors.red,
  },
  count: { color: Colors.white, fontFamily: Fonts.Bold, fontSize: textH(1.25) },
})
