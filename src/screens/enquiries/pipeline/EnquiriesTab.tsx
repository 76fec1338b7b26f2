import { useState } from 'react'
import { PagedList } from '@/components/blocks/PagedList'
import { useAccess } from '@/components/blocks/useAccess'
import { useAction } from '@/components/blocks/useAction'
import type { Filter } from '@/components/blocks/useFilter'
import { usePagedList } from '@/components/blocks/usePagedList'
import { editRight, useRowMenu } from '@/components/blocks/useRowMenu'
import { AddIfAllowed } from '@/components/buttons/AddIfAllowed'
import { Services } from '@/services'
import { dateToUnix } from '@/shared/dates'
import { type EnquiryRecord, isOpen } from '../enquiry'
import { type EnquiryCount, EnquiryCounts } from './EnquiryCounts'
import { EnquiryFilter, type FilterValues } from './EnquiryFilter'
import { EnquiryRow } from './EnquiryRow'
import { deleting, type TabProps } from './tab'

export function EnquiriesTab({ navigation, head, filter }: TabProps & { filter: Filter<FilterValues> }) {
  const access = useAccess('enquiries')
  const [today, setToday] = useState(false)
  const enquiries = usePagedList<EnquiryRecord, { enquiryCount: EnquiryCount }>(
    page => Services.getEnquiryListAdmin({ ...page, enquiry_date: today ? dateToUnix() : '' }),
    { filter, key: today, access, when: 'focus' },
  )
  const { run } = useAction()
  const remove = ({ id }: EnquiryRecord) =>
    run(() => Services.deleteEnquiryAdmin({ id }), {
      ...deleting('Are you sure want to delete this Enquiry ?'),
      ok: () => enquiries.drop(id),
    })
  const edit = (data: EnquiryRecord) =>
    navigation.navigate('AddEnquiry', { id: data.id, data, hasUpdateAccess: true, isAdmin: access.isAdmin })
  const menu = useRowMenu(
    enquiries,
    [
      { name: 'Edit', ...editRight, offered: isOpen, run: edit },
      { name: 'Delete', needs: 'hasDeleteAccess', run: remove },
      {
        name: 'Update Followup',
        offered: isOpen,
        run: ({ id }) => navigation.navigate('NextFollowUpUpdate', { id }),
      },
      {
        name: 'Convert Enquiry',
        offered: isOpen,
        run: ({ id }) => navigation.navigate('AddStudent', { eid: id, fromEnq: true }),
      },
      {
        name: 'Drop Enquiry',
        offered: isOpen,
        run: ({ id }) => navigation.navigate('DropEnquiry', { eid: id, fromEnq: true }),
      },
    ],
    { access },
  )
  const view = ({ id, student_name, status }: EnquiryRecord) => {
    menu.unmark()
    access.guard('hasViewAccess', () =>
      navigation.navigate('ViewEnquiry', { id, name: student_name, status }),
    )
  }

  return (
    <>
      {head(menu.header)}
      <PagedList
        list={enquiries}
        hint={menu.hint}
        pull
        header={
          <EnquiryCounts
            count={enquiries.reply.enquiryCount}
            today={today}
            onToday={() => setToday(!today)}
            filter={filter.button}
          />
        }
        renderRow={(enquiry, position) => (
          <EnquiryRow
            enquiry={enquiry}
            position={position}
            onPress={() => view(enquiry)}
            onLead={async lead => {
              await Services.enquiryLeadStatusChangeAdmin({ id: enquiry.id, status: lead.id })
              enquiries.change(enquiry.id, { lead_status: lead.name })
            }}
            {...menu.row(enquiry)}
          />
        )}
      />
      <AddIfAllowed access={access} go={() => navigation.navigate('AddEnquiry')} />
      <EnquiryFilter filter={filter} />
    </>
  )
}
