import { Card } from '@/components/blocks/Card'
import { type ClassSection, ClassSectionFields } from '@/components/blocks/ClassSectionFields'
import { DateField } from '@/components/blocks/DateField'
import type { Form } from '@/components/blocks/useForm'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { dateLimits } from '@/components/dates/dateLimits'
import { Space } from '@/shared/space'
import { strings } from '@/shared/strings'

export interface Search extends Required<ClassSection> {
  /** The day's first second. */
  date?: number
}

/** Whose attendance is to be marked, and for which day. */
export const SearchCard = ({ form: { values, set, submit } }: { form: Form<Search> }) => (
  <Card gap={Space.large}>
    <ClassSectionFields value={values} onChange={set} />
    <DateField
      startOfDay
      required
      label={strings.date}
      placeholder={strings.select_date}
      value={values.date}
      onChange={date => set({ date })}
      {...dateLimits('studentAttendance')}
    />
    <SubmitButton title={strings.search} onPr={submit} />
  </Card>
)
