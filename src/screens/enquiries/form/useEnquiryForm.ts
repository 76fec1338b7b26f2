import { useState } from 'react'
import { useForm } from '@/components/blocks/useForm'
import { useOptions } from '@/components/blocks/useOptions'
import { useRecord, useStored } from '@/components/blocks/useRecord'
import { type Entries, type Field, genders, shownSections } from '@/components/enquiry/fields'
import { Services } from '@/services'
import type { Choice, Id } from '@/store/records'
import type { EnquiryRecord } from '../enquiry'
import { entriesOf, isDrawn, isMissing, programmesOf, requestOf } from './officeForm'

const nothing: Choice[] = []

async function loadSections() {
  const reply = await Services.enquiryStudentFormView({ form_type: '1' })
  const data = shownSections(reply.data)
  if (data.length === 0) throw new Error('The enquiry form could not be loaded.')
  return { ...reply, data }
}

/** The school's own form with its values: of the enquiry with this id, or of a new one. */
export function useEnquiryForm(id: Id | undefined, onSaved: () => void) {
  const setup = useRecord(loadSections)
  const stored = useStored<EnquiryRecord>(Services.editEnquiryAdmin, id ? { id } : null)
  const settings = useRecord(() => Services.enquirySettingsShowAdmin<{ form_no?: Id }>())
  const sources = useOptions<Choice>(Services.getEnquirySourceDropdown)
  const types = useOptions<Choice>(Services.FranchiseStudentEnquiryTypeDropdown)
  const [ticked, tick] = useState<string[]>()

  const sections = setup.data ?? []
  const fields = sections.flatMap(section => section.section_data)
  const programmes = ticked ?? programmesOf(stored.data?.type)
  const lists: Record<string, Choice[]> = { source_id: sources, enquiry_type_id: types, sex: genders }
  const optionsOf = ({ field_name }: Field) => lists[field_name] ?? nothing
  const numbered = (entries: Entries): Entries => ({
    enquiry_form_no: settings.data?.form_no ?? '',
    ...entries,
  })
  const lacksField = (entries: Entries) =>
    fields.some(field => isDrawn(field, !!id) && isMissing(field, entries, optionsOf(field)))

  const form = useForm<Entries, EnquiryRecord>({
    start: {},
    stored,
    from: entriesOf,
    tests: [
      ['Please fill require details', entries => lacksField(numbered(entries)) || programmes.length === 0],
      ['Please select class', entries => programmes.includes('school') && !Number(entries.class_id)],
    ],
    save: entries => {
      const request = requestOf(fields, numbered(entries), programmes)
      return id ? Services.updateEnquiryAdmin({ ...request, id }) : Services.addEnquiryAdmin(request)
    },
    ok: {
      title: 'Success',
      text: id ? 'Enquiry updated successfully' : 'Enquiry added successfully',
      after: onSaved,
    },
  })
  return {
    ...form,
    values: numbered(form.values),
    missing: setup.data ? form.missing : { failure: setup.failure, reload: setup.reload },
    beside: [
      sources,
      types,
      ...[stored, settings].filter(each => each.failure).map(each => ({ retry: each.reload })),
    ],
    sections,
    optionsOf,
    programmes,
    setProgrammes(values: string[]) {
      tick(values)
      if (values.length === 0) form.set({ class_id: '' })
    },
  }
}
