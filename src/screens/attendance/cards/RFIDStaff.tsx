import type { StaffScreen } from '@/app/routes'
import { FilterSheet } from '@/components/blocks/FilterSheet'
import { PickerField } from '@/components/blocks/PickerField'
import { TextField } from '@/components/blocks/TextField'
import { useFilter } from '@/components/blocks/useFilter'
import { useOptions } from '@/components/blocks/useOptions'
import { usePagedList } from '@/components/blocks/usePagedList'
import { Services } from '@/services'
import type { Choice, Id } from '@/store/records'
import { CardList, type Holder } from './CardList'

interface Employee extends Holder {
  designation?: string
  email?: string
  phone?: string
}

async function loadDesignations() {
  const reply = await Services.getUserdata<{ user_data?: { designations?: Choice[] } } | null>()
  return { ...reply, data: reply.data?.user_data?.designations ?? [] }
}

/** The staff's door cards. */
export function RFIDStaff({ navigation }: StaffScreen<'RFIDStaff'>) {
  const filter = useFilter<{ search?: string; designation_id?: Id }>({})
  const staff = usePagedList<Employee>(Services.rfidStaffTableData, { filter })
  const designations = useOptions<Choice>(loadDesignations)
  return (
    <CardList
      people={staff}
      factsOf={({ designation, email, phone }) => [
        ['Designation : ', designation],
        ['Email : ', email],
        ['Mobile Number : ', phone],
      ]}
      titleOf={() => 'Assign Card'}
      store={({ id }, card) => Services.rfidStaffStore({ staff_id: id, ...card })}
      filter={filter.button}
      goBack={navigation.goBack}
    >
      <FilterSheet filter={filter} title="Filter:" apply="Search">
        <TextField
          label="Name"
          placeholder="Enter Name"
          value={filter.draft.search ?? ''}
          onChangeText={search => filter.set({ search })}
        />
        <PickerField
          required
          label="Designation"
          options={designations}
          value={filter.draft.designation_id}
          onPick={({ id }) => filter.set({ designation_id: id })}
        />
      </FilterSheet>
    </CardList>
  )
}
