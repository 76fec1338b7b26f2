/*
 * Shows a dialog with the student's name, place and QR code. The code's text comes from
 * codeOfStudent, the same function that cardPage uses, so the screen and the saved card carry the
 * same code. Its size is w(78), but never above 300, which keeps it from growing without end on
 * wide screens.
 */
import { StyleSheet, View } from 'react-native'
import { codeOfStudent } from '@/components/attendance/codeParts'
import { Dialog } from '@/components/base/Dialog'
import { QrCode } from '@/components/base/QrCode'
import { QuietButton } from '@/components/buttons/QuietButton'
import { Text } from '@/components/Text'
import { w } from '@/shared/frame'
import { Space } from '@/shared/space'
import type { CardHolder } from './cardPage'

/** The code by which the bus crew and the attendance mark the student. */
export const StudentCode = ({ holder, onClose }: { holder: CardHolder; onClose(): void }) => (
  <Dialog onClose={onClose}>
    <View style={styles.code}>
      <Text kind="title" align="center">
        {holder.name}
      </Text>
      <Text kind="detail" align="center">
        {holder.place}
      </Text>
      <QrCode text={codeOfStudent(holder.id)} size={Math.min(300, w(78))} />
    </View>
    <QuietButton title="Close" onPr={onClose} />
  </Dialog>
)

const styles = StyleSheet.create({ code: { alignItems: 'center', gap: Space.small } })
