import { StyleSheet, View } from 'react-native'
import { price } from '@/components/blocks/money'
import { RowCard } from '@/components/blocks/RowCard'
import { ProfileImageComponent } from '@/components/lists/ProfileImageComponent'
import { Text } from '@/components/Text'
import { Colors, inkOf } from '@/shared/colors'
import { Fonts } from '@/shared/fonts'
import { textH } from '@/shared/frame'
import type { Id } from '@/store/records'

/** What a student is to pay in a year, has paid and still owes. */
export interface StudentFeeRow {
  student_id: Id
  student_name: string
  class_name: string
  section_name: string
  /** The admission number; none while it is empty, absent or the text "null". */
  student_code?: string | null
  avatar?: string
  parent_name?: string
  email?: string
  total_fee: number | string
  paid_fee: number | string
  pending_fee: number | string
}

export const FeeRow = ({ student, onPress }: { student: StudentFeeRow; onPress(): void }) => (
  <RowCard style={styles.row} onPress={onPress}>
    <ProfileImageComponent Url={student.avatar} />
    <View style={styles.texts}>
      <View style={styles.first}>
        <Text style={styles.name}>{student.student_name}</Text>
        <Text style={[styles.amount, { color: inkOf() }]}>{price(student.total_fee)}</Text>
      </View>
      <Text style={styles.detail}>{`${student.class_name} | ${student.section_name}`}</Text>
      {student.student_code && student.student_code !== 'null' && (
        <Text style={styles.detail}>Admission No - {student.student_code}</Text>
      )}
    </View>
  </RowCard>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 3 },
  first: { flexDirection: 'row', alignItems: 'baseline', gap: 12 },
  name: { flex: 1, fontFamily: Fonts.Medium, fontSize: textH(1.9) },
  detail: { color: Colors.TextColorFirst, fontSize: textH(1.6) },
  amount: { fontFamily: Fonts.Bold, fontSize: textH(1.9) },
})
