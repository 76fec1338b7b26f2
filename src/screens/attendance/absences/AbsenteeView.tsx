import { StyleSheet, View } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { Press } from '@/components/base/Press'
import { backSaying } from '@/components/blocks/backWithNews'
import { Facts } from '@/components/blocks/Facts'
import { FormPage } from '@/components/blocks/FormPage'
import { Retry } from '@/components/blocks/Retry'
import { filled, useForm } from '@/components/blocks/useForm'
import { useStored } from '@/components/blocks/useRecord'
import { Header } from '@/components/headers/Header'
import { BottomLoader } from '@/components/lists/BottomLoader'
import { Text, TextInput } from '@/components/Text'
import { Services } from '@/services'
import { Colors } from '@/shared/colors'
import { UnixToDate } from '@/shared/dates'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Radius, Space } from '@/shared/space'
import { inkFor, TextKinds } from '@/shared/textKinds'
import { type Id, sameId } from '@/store/records'

interface Detail {
  start_date?: number | string
  reason?: string
  /** "0" until it is answered, then "1". */
  reply_status?: Id
  reply_msg?: string
  replied_by?: string
}

/** One absence note, with the school's answer or the place to write it. */
export function AbsenteeView({ navigation, route }: StaffScreen<'AbsenteeView'>) {
  const { id, student_name } = route.params.item
  const { data: note, state, failure, reload } = useStored<Detail>(Services.viewAbsenteeFormAdmin, { id })
  const { values, set, submit } = useForm({
    start: { reply_msg: '' },
    tests: [['Please enter reply message', answer => !filled(answer, 'reply_msg')]],
    save: answer => Services.absenteeFormReplyAdmin({ id, ...answer }),
    ok: () => backSaying('Your reply has been sent.', navigation.goBack),
  })
  const icon = <AppSvgIcon name="Comment" customsize size={22} fill={inkFor('school')} />

  return (
    <FormPage header={<Header isBack title="Absentee Details" onBack={navigation.goBack} />}>
      <Facts
        lines={[
          ['Student Name : ', student_name],
          note && ['Start Date : ', UnixToDate(note.start_date, 'dat')],
          ['Reason : ', note?.reason],
        ]}
      />
      {state === 'loading' && <BottomLoader />}
      {state === 'failed' && <Retry reason={failure} onPress={reload} />}
      {sameId(note?.reply_status, '0') && (
        <View style={styles.answer}>
          {icon}
          <TextInput
            multiline
            accessibilityLabel="Reply"
            placeholder="Reply"
            value={values.reply_msg}
            onChangeText={reply_msg => set({ reply_msg })}
            style={[styles.words, TextKinds.body]}
          />
          <Press name="Send" style={styles.send} onPress={submit}>
            <AppSvgIcon name="send" customsize size={24} fill={inkFor('school')} />
          </Press>
        </View>
      )}
      {sameId(note?.reply_status, '1') && (
        <View style={styles.answer}>
          {icon}
          <Text kind="body" style={styles.words}>
            <Text kind="label">{`Replied by ${note?.replied_by ?? ''} : `}</Text>
            {note?.reply_msg}
          </Text>
        </View>
      )}
    </FormPage>
  )
}

const styles = StyleSheet.create({
  answer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.medium,
    paddingHorizontal: Space.medium,
    borderRadius: Radius.small,
    backgroundColor: Colors.BackGroundColorFirst,
  },
  words: { flex: 1, minWidth: 0, paddingVertical: Space.medium },
  send: { width: 44, height: 44, alignItems: 'flex-end', justifyContent: 'center' },
})
