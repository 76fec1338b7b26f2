import { type ReactNode, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { FieldRow } from '@/components/base/FieldRow'
import { Glyph } from '@/components/base/Glyph'
import { DateField } from '@/components/blocks/DateField'
import { DT } from '@/components/dates/DT'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { UnixToDate } from '@/shared/dates'
import { Space } from '@/shared/space'
import { StatusColors } from '@/shared/status'
import { clockOf, dayOf, type Messages, type Moment, pickerStartOf, type Side } from './stay'

interface Props {
  side: Side
  moment: Moment
  messages?: Messages
  onChange(part: Partial<Moment>): void
}

/** The day and the time at which a child came, or went. */
export function MomentFields({ side, moment, messages = {}, onChange }: Props) {
  const [isPicking, setPicking] = useState(false)
  const { date, hour, minute, suffix } = moment
  const time = hour && minute && `${hour}:${minute} ${suffix}`.trim()
  return (
    <>
      <Checked messages={[messages.date]}>
        <DateField
          required
          label={`${side} Date`}
          placeholder={`Select ${side} Date`}
          text={date ? UnixToDate(date, 'dat') : ''}
          value={dayOf(moment) && date}
          onChange={picked => onChange({ date: picked })}
        />
      </Checked>
      <Checked messages={[messages.hour, messages.minute, messages.time]}>
        <FieldRow
          required
          head={`${side} Time`}
          text={time || `Select ${side} Time`}
          faded={!time}
          right={<Glyph name="down" size={20} color={Colors.blackColor} />}
          onPress={() => setPicking(true)}
        />
      </Checked>
      {isPicking && (
        <DT
          mode="time"
          date={pickerStartOf(moment)}
          hideCal={() => setPicking(false)}
          _onChange={(_event, picked) => onChange(clockOf(picked))}
        />
      )}
    </>
  )
}

function Checked({ messages, children }: { messages: (string | undefined)[]; children: ReactNode }) {
  const said = messages.filter(Boolean)
  return (
    <View style={styles.field}>
      <View style={said.length > 0 && styles.wrong}>{children}</View>
      {said.map(message => (
        <Text key={message} kind="caption" tone="bad" role="alert">
          {message}
        </Text>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  field: { gap: Space.tiny },
  wrong: { borderBottomWidth: 1, borderBottomColor: StatusColors.bad.fill },
})
