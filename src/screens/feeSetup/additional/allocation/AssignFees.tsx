import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { AppShadowView } from '@/components/base/AppShadowView'
import { isFilled, joinFilled } from '@/components/blocks/isFilled'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { PickerField } from '@/components/blocks/PickerField'
import { RowCard } from '@/components/blocks/RowCard'
import { StatusBadge } from '@/components/blocks/StatusBadge'
import { useChoice } from '@/components/blocks/useChoice'
import { useForm } from '@/components/blocks/useForm'
import { useOptions } from '@/components/blocks/useOptions'
import { usePagedList } from '@/components/blocks/usePagedList'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { TickBox } from '@/components/buttons/TickBox'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { Text } from '@/components/Text'
import { Services } from '@/services'
import { Space } from '@/shared/space'
import { type Choice, type Id, sameId } from '@/store/records'

interface AllocatableStudent {
  student_id: Id
  name?: string
  category_name?: string
  username?: string
  class_name?: string
  section_name?: string
  status?: Id
}

const idOf = (student: AllocatableStudent) => student.student_id

/** Gives an additional fee to the ticked students. */
export function AssignFees({ navigation }: StaffScreen<'AssignFees'>) {
  const fees = useOptions<Choice>(Services.additionalFeesDropdownAdmin)
  const students = usePagedList<AllocatableStudent>(Services.additionalFeeAssignAllocateListAdmin, {
    id: idOf,
  })
  const ticked = useChoice(students.rows, idOf)
  const { values, set, submit, busy } = useForm({
    start: { additional_fee_id: '' as Id },
    tests: [
      ['Please select fee name!', fee => fee.additional_fee_id === ''],
      ['Please select at least one student!', () => ticked.ids.length === 0],
    ],
    save: fee =>
      Services.additionalFeeAssignAllocateStoreAdmin({ ...fee, student_id: JSON.stringify(ticked.ids) }),
    ok: navigation.goBack,
  })
  return (
    <Page>
      <HeaderWithCart isBack title="Assign Fees" onBack={navigation.goBack} />
      <AppShadowView style={styles.card}>
        <PickerField
          required
          label="Select Fee Name"
          options={fees}
          value={values.additional_fee_id}
          onPick={({ id }) => set({ additional_fee_id: id })}
        />
        <SubmitButton title="Allocate" isLoading={busy} onPr={submit} marginVertical={0} />
      </AppShadowView>
      <PagedList
        joined
        list={students}
        renderRow={student => (
          <StudentRow student={student} isTicked={ticked.has(student)} onTick={ticked.toggle} />
        )}
      />
    </Page>
  )
}

interface RowProps {
  student: AllocatableStudent
  isTicked: boolean
  onTick(student: AllocatableStudent): void
}

const StudentRow = memo(({ student, isTicked, onTick }: RowProps) => {
  const name = student.name?.trim()
  return (
    <RowCard style={styles.row}>
      <TickBox name={name} checked={isTicked} onPress={() => onTick(student)} />
      <View style={styles.texts}>
        <Text kind="name">{name}</Text>
        {isFilled(student.category_name) && <Text kind="detail">{student.category_name}</Text>}
        <Text kind="detail">{`Username : ${student.username ?? ''}`}</Text>
        <Text kind="detail">{joinFilled([student.class_name, student.section_name])}</Text>
      </View>
      <StatusBadge
        text={student.status === 'Active' ? 'Active' : 'Un-Published'}
        status={sameId(student.status, 1) ? 'bad' : 'good'}
      />
    </RowCard>
  )
})

const styles = StyleSheet.create({
  card: { margin: Space.large, marginBottom: Space.small, padding: Space.large, gap: Space.medium },
  row: { flexDirection: 'row', alignItems: 'center', gap: Space.medium },
  texts: { flex: 1, gap: Space.tiny },
})
