/*
 * Makes a daycare bill for one student and period. The form holds what the office enters, while
 * the charges worked out by the service are kept apart in useBillFigures and fetched by Get
 * Details. Checking, saving and the sums in BillCharges therefore take both the bill and the
 * figures. Changing the student or the period drops the figures, so they have to be fetched again.
 */
import type { StaffScreen } from '@/app/routes'
import { backSaying } from '@/components/blocks/backWithNews'
import { Card } from '@/components/blocks/Card'
import { FormPage } from '@/components/blocks/FormPage'
import { useForm } from '@/components/blocks/useForm'
import { useStored } from '@/components/blocks/useRecord'
import { QuietButton } from '@/components/buttons/QuietButton'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Header } from '@/components/headers/Header'
import { ChoiceField } from '@/components/menus/ChoiceField'
import { Services } from '@/services'
import { Space } from '@/shared/space'
import { strings } from '@/shared/strings'
import { type Id, sameId } from '@/store/records'
import { BillCharges } from './BillCharges'
import { emptyBill, isIncomplete, requestOf, untyped } from './bill'
import { BillDay, ShownFigure } from './billFields'
import { useBillFigures } from './useBillFigures'

interface FormData {
  /** The first entry only asks for a choice. */
  student?: { label: string; value: Id }[] | null
  /**
   * A number suggested for the new bill; the form keeps it under the name receipt_no.
   */
  receipt_number?: Id | null
}

export function AddBillGenerate({ navigation }: StaffScreen<'AddBillGenerate'>) {
  const stored = useStored<FormData>(Services.generateStudentBillFormAdmin)
  // Drops the prompt and renames the fields for ChoiceField: a prompt followed by { label: 'A',
  // value: 7 } becomes [{ id: 7, name: 'A' }]. While nothing has loaded, or when the list is null,
  // there are simply no options.
  const students = (stored.data?.student ?? [])
    .slice(1)
    .map(({ label, value }) => ({ id: value, name: label }))
  const { figures, ...details } = useBillFigures()
  // The test and the request read the figures of the current render, as these are not among the
  // form's values.
  const form = useForm({
    start: emptyBill,
    stored,
    from: ({ receipt_number }: FormData) => ({ receipt_no: receipt_number }),
    tests: [['Please fill required ', bill => isIncomplete(bill, figures)]],
    // The figures go in beside the bill, since the bill alone lacks the charges that came from the
    // service.
    save: bill => Services.generateStudentBillAdmin(requestOf(bill, figures)),
    ok: () => backSaying('Saved', navigation.goBack),
  })
  const { values, set } = form
  /** The figures belong to one student and one period. */
  const pick = (name: 'student_id' | 'from_date' | 'to_date', value: Id) => {
    // Picking the same value again must not throw away figures that still fit.
    if (sameId(values[name], value)) return
    // Without this, a bill could be saved for one student with the charges of another.
    details.forget()
    set({ [name]: value })
  }
  // Lays `untyped` over the bill before asking, so that fresh figures don't meet leftovers of an
  // earlier round. The question is put with the values this render was drawn from.
  const getDetails = () => {
    set(untyped)
    details.ask(values)
  }

  // The due date is set directly and not through pick, because the figures don't depend on it. The
  // student and the two ends of the period do go through pick.
  return (
    <FormPage
      form={form}
      header={<Header isBack title={strings.bill_generate} onBack={navigation.goBack} />}
      above={
        <Card gap={Space.large}>
          <BillDay
            label="Due Date"
            placeholder="Select Due Date"
            value={values.receipt_date}
            onChange={receipt_date => set({ receipt_date })}
          />
          <ChoiceField
            single
            required
            label="Student ID"
            hint="Select Student"
            options={students}
            chosen={[values.student_id]}
            onChange={([id]) => pick('student_id', id)}
          />
          <ShownFigure label="Category Name" placeholder="Category Name" value={figures?.category_name} />
          <BillDay
            label="From Date"
            placeholder="Select From Date"
            value={values.from_date}
            onChange={day => pick('from_date', day)}
          />
          <BillDay
            label="To Date"
            placeholder="Select To Date"
            value={values.to_date}
            onChange={day => pick('to_date', day)}
          />
          <ShownFigure
            label="Monthly Charge"
            placeholder="Enter Monthly Charge"
            value={figures?.monthly_charge}
          />
          <ShownFigure label="Extra Charge" placeholder="Enter Extra Charge" value={figures?.extra_charge} />
          <QuietButton title="Get Details" isLoading={details.busy} onPr={getDetails} />
        </Card>
      }
    >
      <BillCharges values={values} set={set} figures={figures} />
      <SubmitButton title={strings.save} isLoading={form.busy} onPr={form.submit} />
    </FormPage>
  )
}
