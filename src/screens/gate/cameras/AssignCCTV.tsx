/*
 * Assigns one or more cameras, each with a daily time window, to a class section. The chosen
 * section decides which cameras can be picked, and setups is the form's list seen through that
 * offer. Validation, saving and rendering use this filtered list, while edits are written to the
 * unfiltered one in the form. A camera hidden by a change of section is therefore remembered and
 * shows again if its section is chosen again.
 */
import type { StaffScreen } from '@/app/routes'
import { type ClassSection, ClassSectionFields } from '@/components/blocks/ClassSectionFields'
import { FormPage } from '@/components/blocks/FormPage'
import { useForm } from '@/components/blocks/useForm'
import { useOptions } from '@/components/blocks/useOptions'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { Services } from '@/services'
import { strings } from '@/shared/strings'
import { sameId } from '@/store/records'
import { type CameraOption, type Setup, SetupFields } from './SetupFields'

interface Values extends ClassSection {
  setups: Setup[]
}

/** A camera that the section doesn't offer counts as not chosen. */
const onOffer = (setups: Setup[], cameras: CameraOption[]) =>
  setups.map(setup =>
    cameras.some(({ id }) => sameId(id, setup.cctv_id)) ? setup : { ...setup, cctv_id: undefined },
  )

export function AssignCCTV({ navigation }: StaffScreen<'AssignCCTV'>) {
  // The tests and save read setups, a const declared further down. That works because they run on
  // submit, after the render has finished; called during this line they would throw.
  const { values, set, submit, busy } = useForm<Values>({
    start: { setups: [{ key: 0 }] },
    tests: [
      ['Please select class!', ({ class_id }) => !class_id],
      ['Please select section!', ({ section_id }) => !section_id],
      [
        'Please complete your setup (fill required details) !',
        () => setups.some(({ cctv_id, startTime, end_time }) => !cctv_id || !startTime || !end_time),
      ],
    ],
    // The two JSON arrays are matched by position: cameras 5 and 7 go as [5,7], with the window of
    // 5 first in time_limit and that of 7 second.
    save: ({ class_id, section_id }) =>
      Services.cctvAssignStoreAdmin({
        class_id,
        section_id,
        cctv_id: JSON.stringify(setups.map(({ cctv_id }) => cctv_id)),
        time_limit: JSON.stringify(setups.map(({ startTime, end_time }) => ({ startTime, end_time }))),
      }),
    ok: () => navigation.goBack(),
    fail: 'Failed to Assign!',
  })
  const { class_id, section_id } = values
  // Without a section the request is null, so there is nothing to ask the service for.
  const cameras = useOptions<CameraOption>(
    Services.getCctvDropdown,
    section_id ? { class_id, section_id } : null,
  )
  const setups: Setup[] = onOffer(values.setups, cameras)
  // Compared by reference below to put the add button on the last setup only. It exists because
  // the list starts with one setup and the remove button is withheld when one is left.
  const last = setups[setups.length - 1]

  // New keys go at the end, one above the last, so they stay ascending and unique: after removing
  // 1 from 0, 1, 2 the next is 3.
  const add = () => set({ setups: [...values.setups, { key: last.key + 1 }] })
  const remove = (key: number) => set({ setups: values.setups.filter(setup => setup.key !== key) })
  const change = (key: number, part: Partial<Setup>) =>
    set({ setups: values.setups.map(setup => (setup.key === key ? { ...setup, ...part } : setup)) })

  return (
    <FormPage header={<SimpleHeader isBack title={strings.assign_cctv} onBack={navigation.goBack} />}>
      <ClassSectionFields required value={values} onChange={set} />
      {setups.map(setup => (
        <SetupFields
          key={setup.key}
          setup={setup}
          cameras={cameras}
          onChange={part => change(setup.key, part)}
          onAdd={setup === last ? add : undefined}
          onRemove={setups.length > 1 ? () => remove(setup.key) : undefined}
        />
      ))}
      <SubmitButton title="Assign" isLoading={busy} onPr={submit} />
    </FormPage>
  )
}
