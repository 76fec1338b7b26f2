import type { RootScreen } from '@/app/routes'
import type { Id } from '@/components/base/options'
import { FormPage } from '@/components/blocks/FormPage'
import { PickerField } from '@/components/blocks/PickerField'
import { TextField } from '@/components/blocks/TextField'
import { useForm } from '@/components/blocks/useForm'
import { useOptions } from '@/components/blocks/useOptions'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { AppDatetimePicker } from '@/components/dates/AppDatetimePicker'
import { Header } from '@/components/headers/Header'
import { type Params, Services } from '@/services'
import { strings } from '@/shared/strings'
import { useStore } from '@/store'
import type { Choice } from '@/store/records'
import type { FoundAccount } from '../routes'

interface Enrolment {
  school_list?: { school_id: number; name: string }[]
}
async function branchesOf(params: Params) {
  const reply = await Services.getEnrollDataDropdown<Enrolment>(params)
  return { ...reply, data: (reply.data.school_list ?? []).map(({ school_id: id, name }) => ({ id, name })) }
}

interface Child {
  branch: Id
  class: Id
  section: Id
  birthday: number | ''
  mobile: string
}

/** Finds the user names of a family by what is known about the child. */
export function UsernameSearch({ navigation }: RootScreen<'ForgotUsername'>) {
  const appId = useStore(state => state.CommonCMPTReducer.AppId)
  const branches = useOptions(branchesOf, { appId })
  // A school with one branch leaves nothing to choose.
  const branchOf = ({ branch }: Child) => branch || (branches.length === 1 ? branches[0].id : '')
  const { values, set, submit, busy } = useForm({
    start: { branch: '', class: '', section: '', birthday: '', mobile: '' } as Child,
    creates: false,
    save: async child => {
      const { data } = await Services.getUsername<FoundAccount[]>({
        branch_id: branchOf(child),
        class_id: child.class,
        section_id: child.section,
        dob: child.birthday,
        mobile: child.mobile,
      })
      if (!data?.length) throw 'No User Found'
      return data
    },
    loader: false,
    wait: 100,
    ok: data => navigation.navigate('ListUsername', { data }),
  })
  const branch = branchOf(values)
  const classes = useOptions<Choice>(Services.getClassDropdown, branch ? { school_id: branch } : null)
  const sections = useOptions<Choice>(
    Services.websiteTcSection,
    values.class ? { school_id: branch, class_id: values.class } : null,
  )

  return (
    <FormPage header={<Header isBack title="Get Username" onBack={navigation.goBack} />}>
      {(branches.length > 1 || branches.loading || !!branches.failure) && (
        <PickerField
          label="Branch"
          placeholder="Select Branch"
          options={branches}
          value={branch}
          onPick={({ id }) => set({ branch: id, class: '', section: '' })}
        />
      )}
      {branch !== '' && (
        <PickerField
          label={strings.class}
          placeholder="Select Class"
          options={classes}
          value={values.class}
          onPick={({ id }) => set({ class: id, section: '' })}
        />
      )}
      {values.class !== '' && (
        <PickerField
          label="Section"
          placeholder="Select Section"
          options={sections}
          value={values.section}
          onPick={({ id }) => set({ section: id })}
        />
      )}
      <AppDatetimePicker label="Birthday" placeholder="DD/MM/YYYY" onChange={birthday => set({ birthday })} />
      <TextField
        label="Mobile/Email"
        placeholder="Enter Email Or Mobile Number"
        autoCapitalize="none"
        autoCorrect={false}
        value={values.mobile}
        onChangeText={mobile => set({ mobile })}
        onSubmitEditing={submit}
      />
      <SubmitButton title="Get Username" isLoading={busy} onPr={submit} />
    </FormPage>
  )
}
