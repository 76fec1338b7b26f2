import { type Ref, useRef } from 'react'
import type { TextInput } from 'react-native'
import { SecretField } from './SecretField'

interface Passwords {
  password: string
  confirmation: string
}

interface Props {
  values: Passwords
  set(part: Partial<Passwords>): void
  submit(): void
  /** The first of the two fields. */
  ref?: Ref<TextInput>
}

/** A new password, typed twice. */
export function PasswordPair({ values, set, submit, ref }: Props) {
  const second = useRef<TextInput>(null)
  return (
    <>
      <SecretField
        ref={ref}
        label="New Password"
        placeholder="Type new Password"
        autoComplete="new-password"
        returnKeyType="next"
        submitBehavior="submit"
        value={values.password}
        onChangeText={password => set({ password })}
        onSubmitEditing={() => second.current?.focus()}
      />
      <SecretField
        ref={second}
        label="Confirm Password"
        placeholder="Confirm new Password"
        autoComplete="new-password"
        returnKeyType="done"
        value={values.confirmation}
        onChangeText={confirmation => set({ confirmation })}
        onSubmitEditing={submit}
      />
    </>
  )
}
