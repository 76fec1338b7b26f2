/*
 * Draws one student's CCTV access card and turns its switches and date picker into partial
 * changes. The student's terms decide what is shown: the plan switch needs access to be on, and
 * the expiry line needs access on with an unpaid plan. Each change passes the rights guard and
 * leaves through onChange with just the field that changed. The row keeps no copy of the new
 * value, so the card follows only when the parent hands down an updated student.
 */
import { memo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Glyph } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'
import { joinFilled } from '@/components/blocks/isFilled'
import { PersonRow } from '@/components/blocks/PersonRow'
import { RowCard } from '@/components/blocks/RowCard'
import type { Access } from '@/components/blocks/useAccess'
import { OnOffSwitch } from '@/components/buttons/OnOffSwitch'
import { DT } from '@/components/dates/DT'
import { Text } from '@/components/Text'
import { dateToUnix, endOfDay, UnixToDate } from '@/shared/dates'
import { Space } from '@/shared/space'
import { sameId } from '@/store/records'
import type { CCTVAccessRecord, CCTVStudentAccess } from './records'
import { termsOf } from './useAccessChange'

interface Props {
  student: CCTVStudentAccess
  rights: Access
  onChange(student: CCTVStudentAccess, part: CCTVAccessRecord): void
}

/**
 * Status and plan share these codes: on or paid is '1', off or free is '2', so "off" is never sent
 * as 0 or false.
 */
const codeOf = (isOn: boolean) => (isOn ? '1' : '2')

/**
 * memo compares props by identity, so a parent that builds a new onChange or rights object on each
 * render makes the rows render again too.
 */
export const AccessRow = memo(({ student, rights, onChange }: Props) => {
  const terms = termsOf(student)
  const [isOn, isPaid] = [sameId(terms.cctv_access_status, 1), sameId(terms.plan_id, 1)]
  // Unix seconds. A missing or unreadable date becomes 0, which hides the date text and makes the
  // picker start from the present.
  const validTill = Number(terms.validity_date) || 0
  // While true, the picker is shown. It starts from the later of now and the expiry, so a lapsed
  // date opens on today, and the chosen day is saved as its last moment, which keeps that whole
  // day valid.
  const [isPicking, setPicking] = useState(false)
  const change = (part: CCTVAccessRecord) => rights.guard('hasUpdateAccess', () => onChange(student, part))

  return (
    <RowCard>
      <PersonRow
        size="small"
        name={student.name}
        lines={[joinFilled([student.class_name, student.section_name])]}
      />
      <OnOffSwitch
        label="CCTV Access"
        isOn={isOn}
        onChange={on => change({ cctv_access_status: codeOf(on) })}
      />
      {isOn && (
        <OnOffSwitch
          label="Choose Plan"
          words={['Paid', 'Free']}
          isOn={isPaid}
          onChange={paid => change({ plan_id: codeOf(paid) })}
        />
      )}
      {isPaid && (
        <View style={styles.line}>
          <Text kind="name" style={styles.caption}>
            Active Pack
          </Text>
          <Text kind="detail">No Active Pack</Text>
        </View>
      )}
      {isOn && !isPaid && (
        <Press style={styles.line} onPress={() => rights.guard('hasUpdateAccess', () => setPicking(true))}>
          <Text kind="name" style={styles.caption}>
            Valid Till
          </Text>
          <Glyph name="clock" size={20} />
          {validTill > 0 && <Text kind="label">{UnixToDate(validTill, 'dat')}</Text>}
        </Press>
      )}
      {isPicking && (
        <DT
          date={new Date(Math.max(Date.now(), validTill * 1000))}
          minimumDate={new Date()}
          hideCal={() => setPicking(false)}
          _onChange={(_event, date) => change({ validity_date: dateToUnix(endOfDay(date)) })}
        />
      )}
    </RowCard>
  )
})

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: Space.small, minHeight: 44 },
  caption: { flex: 1 },
})
