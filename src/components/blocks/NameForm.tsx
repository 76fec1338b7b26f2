import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Header } from '@/components/headers/Header'
import { accessMessage } from '@/shared/rights'
import { strings } from '@/shared/strings'
import { FormPage } from './FormPage'
import { TextField } from './TextField'
import { useForm } from './useForm'

interface Props {
  title: string
  label: string
  placeholder: string
  /** The name so far, of an entry that is renamed. */
  name?: string | null
  /** Said where the field is empty. */
  whenEmpty: string
  /** The user may look at the entry, but not rename it. */
  isLocked?: boolean
  /** The words on the button, where they aren't "Save". */
  button?: string
  /** Said under "Success" before the screen is left; without it the screen is left at once. */
  saved?: string
  save(name: string): Promise<unknown>
  /** By the header, and once the name is saved. */
  onBack(): void
}

/** The whole screen that adds or renames an entry of one of the school's lists. */
export function NameForm({
  title,
  label,
  placeholder,
  name,
  whenEmpty,
  isLocked,
  button = strings.save,
  saved,
  save,
  onBack,
}: Props) {
  const { values, set, submit, busy } = useForm({
    start: { name: `${name ?? ''}` },
    tests: [[whenEmpty, entry => !entry.name]],
    save: entry => save(entry.name),
    ok: saved ? { title: 'Success', text: saved, after: onBack } : () => onBack(),
  })
  const refuse = () => accessMessage("Sorry! You don't have the permission to update.")
  return (
    <FormPage header={<Header isBack title={title} onBack={onBack} />}>
      <TextField
        label={label}
        placeholder={placeholder}
        returnKeyType="done"
        value={values.name}
        onChangeText={text => set({ name: text })}
      />
      <SubmitButton title={button} isLoading={busy} onPr={isLocked && values.name ? refuse : submit} />
    </FormPage>
  )
}
