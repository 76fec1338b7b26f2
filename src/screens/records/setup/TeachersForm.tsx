import type { ReactNode } from 'react'
import { parseIds } from '@/components/base/options'
import { FormPage } from '@/components/blocks/FormPage'
import type { Form } from '@/components/blocks/useForm'
import { useOptions } from '@/components/blocks/useOptions'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { ChoiceField } from '@/components/menus/ChoiceField'
import { Services } from '@/services'
import { strings } from '@/shared/strings'
import type { Choice } from '@/store/records'

export const incomplete = 'Please fill require detail.'

interface Props {
  title: string
  /** `teacher_id` is the JSON text of a list of ids. */
  form: Form<{ teacher_id: string }>
  onBack(): void
  /** The fields above the teachers. */
  children: ReactNode
}

/** The form of something that has teachers: a class or a section. */
export function TeachersForm({ title, form, onBack, children }: Props) {
  const teachers = useOptions<Choice>(Services.getTeacherDropdown)
  return (
    <FormPage
      form={form}
      beside={[teachers]}
      header={<HeaderWithCart isBack title={title} onBack={onBack} />}
    >
      {children}
      <ChoiceField
        required
        label="Teachers"
        options={teachers}
        chosen={parseIds(form.values.teacher_id)}
        onChange={ids => form.set({ teacher_id: JSON.stringify(ids) })}
      />
      <SubmitButton title={strings.save} isLoading={form.busy} onPr={form.submit} />
    </FormPage>
  )
}
