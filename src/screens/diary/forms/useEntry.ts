import type { StaffScreen } from '@/app/routes'
import { type Form, type Test, useForm } from '@/components/blocks/useForm'
import { useStored } from '@/components/blocks/useRecord'
import type { DiaryKind } from '@/components/diary/kinds'
import { Services } from '@/services'
import type { DiaryEntryData, StoredEntry } from './record'

export const FILL_ALL = 'Plese fill all fields'

interface Options<Values> {
  /** Beside the message, which every kind has. */
  start: Values
  from(stored: StoredEntry): NoInfer<Partial<Values>>
  /** The one field that the kind can't do without. */
  required: NoInfer<Test<Values & { message: string }>>
  /** The kind's own fields of the record. */
  fields(values: Values): Partial<DiaryEntryData>
}

export interface Entry<Values = object> extends Form<Values & { message: string }> {
  kind: DiaryKind
  leave(): void
}

/** The values of an entry's form, new or stored. It saves nothing: "Next" hands them to the choice of recipients. */
export function useEntry<Values extends object>(
  { navigation, route }: StaffScreen<DiaryKind>,
  { start, from, required, fields }: Options<Values>,
): Entry<Values> {
  const ID = route.params?.SelectedID ?? ''
  const stored = useStored<StoredEntry>(Services.editDiaryAdmin, ID === '' ? null : { id: ID })
  const form = useForm<Values & { message: string }, StoredEntry>({
    start: { ...start, message: '' },
    stored,
    from: entry => ({ ...start, ...from(entry), message: String(entry.message ?? '') }),
    tests: [required],
    loader: false,
    save: async values => {
      const data: DiaryEntryData = {
        activity_type: route.name,
        ...fields(values),
        message: values.message,
        ID,
      }
      navigation.navigate('PostActivity', { data })
    },
  })
  return { ...form, kind: route.name, leave: navigation.goBack }
}
