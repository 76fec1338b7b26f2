import { useState } from 'react'
import type { StaffScreen } from '@/app/routes'
import { FilterSheet } from '@/components/blocks/FilterSheet'
import { joinFilled } from '@/components/blocks/isFilled'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { PersonRow } from '@/components/blocks/PersonRow'
import { RowCard } from '@/components/blocks/RowCard'
import { useAccess } from '@/components/blocks/useAccess'
import { useAction } from '@/components/blocks/useAction'
import { useFilter } from '@/components/blocks/useFilter'
import { usePagedList } from '@/components/blocks/usePagedList'
import { editRight, useRowMenu } from '@/components/blocks/useRowMenu'
import { CommonPlusWithMenu } from '@/components/buttons/CommonPlusWithMenu'
import { DisabledButton } from '@/components/buttons/DisabledButton'
import { Header } from '@/components/headers/Header'
import { TextBoxWithFilter } from '@/components/lists/TextBoxWithFilter'
import { Services } from '@/services'
import { strings } from '@/shared/strings'
import { useStore } from '@/store'
import type { Id } from '@/store/records'
import { ListHead } from '../ListHead'
import { StatusButton } from '../StatusButton'
import { useStatusChange } from '../useStatusChange'
import { DesignationField, useDesignations } from './form/DesignationField'

export interface StaffListEntry {
  id: Id
  name: string
  user_name?: string
  designation?: string
  status?: string
  avatar?: string
}

/** The school's staff. */
export function StaffInfo({ navigation }: StaffScreen<'StaffInfo'>) {
  const access = useAccess('staff')
  const [search, setSearch] = useState('')
  const filter = useFilter({ designation_id: '' as Id })
  const staff = usePagedList<StaffListEntry>(Services.getStaffListAdmin, {
    filter,
    query: { search },
    when: 'focus',
    access,
  })
  const designations = useDesignations()
  const waiting = useStore(state => state.CommonCMPTReducer.staffCounters)
  const { run } = useAction()
  const turnStatus = useStatusChange()

  const menu = useRowMenu(
    staff,
    [
      {
        name: 'Edit',
        ...editRight,
        run: ({ id }) => navigation.navigate('Addstaff', { id, hasUpdateAccess: true }),
      },
      { name: 'Delete', needs: 'hasDeleteAccess', run: member => remove(member) },
    ],
    { access },
  )
  const remove = ({ id }: StaffListEntry) =>
    run(() => Services.deleteStaffAdmin({ id }), {
      ask: { title: 'Delete', text: 'Are you sure want to delete this Staff?', no: 'NO' },
      ok: () => {
        staff.drop(id)
        staff.next()
      },
      fail: { title: '', text: 'Failed to delete' },
    })
  const changeStatus = ({ id, status = '' }: StaffListEntry) =>
    turnStatus(
      status,
      status => staff.change(id, { status }),
      status => Services.changeStaffStatusAdmin({ id, status: status.toLowerCase() }),
    )
  const open = (item: StaffListEntry) =>
    access.guard('hasViewAccess', () =>
      navigation.navigate('StaffView', { item, hasUpdateAccess: access.flags.hasUpdateAccess }),
    )

  return (
    <Page>
      <Header isBack title={`${strings.staff} ${strings.info}`} onBack={navigation.goBack} {...menu.header} />
      <ListHead>
        <TextBoxWithFilter placeholder="Search Staff..." onTextChange={setSearch} {...filter.button} />
      </ListHead>
      <PagedList
        pull
        list={staff}
        hint={menu.hint}
        renderRow={member => (
          <RowCard
            {...menu.row(member)}
            onPress={() => open(member)}
            end={
              access.may('hasUpdateAccess') && (
                <StatusButton status={member.status} onPress={() => changeStatus(member)} />
              )
            }
          >
            <PersonRow
              name={member.name}
              picture={member.avatar}
              lines={[joinFilled([member.user_name, member.designation])]}
            />
          </RowCard>
        )}
      />
      {filter.isOpen ? null : access.may('hasAddAccess') ? (
        <CommonPlusWithMenu
          navigation={navigation}
          counters={waiting}
          menu={[
            { name: 'Add Staff', navigation: 'Addstaff' },
            { name: 'Profile Change Requests', navigation: 'ProfileChangeRequest', cts: waiting },
          ]}
        />
      ) : (
        <DisabledButton />
      )}
      <FilterSheet filter={filter}>
        <DesignationField
          options={designations}
          value={filter.draft.designation_id}
          onChange={designation_id => filter.set({ designation_id })}
        />
      </FilterSheet>
    </Page>
  )
}
