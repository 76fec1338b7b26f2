import type { RootScreen } from '@/app/routes'
import { FormPage } from '@/components/blocks/FormPage'
import { useForm } from '@/components/blocks/useForm'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Header } from '@/components/headers/Header'
import { alert } from '@/platform/dialogs'
import { Services } from '@/services'
import { PasswordPair } from './PasswordPair'

/** The end of a recovery: a new password, with which the user then signs in. */
export function NewPassword({ navigation, route }: RootScreen<'ResetPass'>) {
  const { values, set, submit } = useForm({
    start: { password: '', confirmation: '' },
    tests: [
      ["Can't leave empty!", ({ password }) => !password],
      [
        "Confirm password does't match with new password!",
        ({ password, confirmation }) => password !== confirmation,
      ],
    ],
    creates: false,
    save: ({ password, confirmation }) =>
      Services.forgotResetPassword({ ...route.params, password, confirm_password: confirmation }),
    ok: () => {
      // The sign-in may lie over screens to which it leads back: it keeps its parameters.
      navigation.popTo('LoginScreen', {}, { merge: true })
      setTimeout(alert, 500, 'Your password has been successfully updated!')
    },
  })
  return (
    <FormPage header={<Header isBack title="Reset Password" onBack={navigation.goBack} />}>
      <PasswordPair {...{ values, set, submit }} />
      <SubmitButton title="Continue" onPr={submit} />
    </FormPage>
  )
}
