import { useRef } from 'react'
import type { TextInput } from 'react-native'
import type { RootScreen } from '@/app/routes'
import { FormPage } from '@/components/blocks/FormPage'
import { useForm } from '@/components/blocks/useForm'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Header } from '@/components/headers/Header'
import { alert } from '@/platform/dialogs'
import { Services } from '@/services'
import { PasswordPair } from './PasswordPair'
import { SecretField } from './SecretField'

/** Whoever is signed in replaces their password. */
export function ChangePass({ navigation }: RootScreen<'ChangePass'>) {
  const next = useRef<TextInput>(null)
  const { values, set, submit, busy } = useForm({
    start: { current: '', password: '', confirmation: '' },
    tests: [
      [
        'You used this password recently, Please choose a different one',
        ({ current, password }) => password === current,
      ],
      ["Can't leave empty!", ({ password }) => !password],
      [
        "Confirm password does't match with new password!",
        ({ password, confirmation }) => password !== confirmation,
      ],
    ],
    ask: { title: 'Update', text: 'Are you sure want to update?', yes: 'Yes', no: 'NO' },
    creates: false,
    save: ({ current, password, confirmation }) =>
      Services.changePassword({
        current_password: current,
        new_password: password,
        confirm_password: confirmation,
      }),
    wait: 0,
    ok: () => {
      alert('Your password has been successfully updated!')
      navigation.goBack()
    },
  })
  return (
    <FormPage header={<Header isBack title="Change Password" onBack={navigation.goBack} />}>
      <SecretField
        label="Current Password"
        placeholder="Current Password"
        autoComplete="current-password"
        returnKeyType="next"
        submitBehavior="submit"
        value={values.current}
        onChangeText={current => set({ current })}
        onSubmitEditing={() => next.current?.focus()}
      />
      <PasswordPair ref={next} {...{ values, set, submit }} />
      <SubmitButton title="Continue" isLoading={busy} onPr={submit} />
    </FormPage>
  )
}
