/*
 * Reports expenses, narrowed by type, payment mode and dates. The filter object links the parts:
 * its button heads the list, its sheet holds the fields, and the list loader receives it to narrow
 * the request. The options serve twice, as choices in the sheet and, for the modes, as the source
 * of the wording in the rows.
 */
import type { StaffScreen } from '@/app/routes'
import { FilterButton } from '@/components/blocks/FilterButton'
import { FilterSheet } from '@/components/blocks/FilterSheet'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { PickerField } from '@/components/blocks/PickerField'
import { SpanFields } from '@/components/blocks/SpanFields'
import { useFilter } from '@/components/blocks/useFilter'
import { usePagedList } from '@/components/blocks/usePagedList'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { Services } from '@/services'
import { strings } from '@/shared/strings'
import type { Id } from '@/store/records'
import { ExpenseRow } from './ExpenseRow'
import { type ExpenseRecord, modeOf } from './expense'
import { useExpenseChoices } from './useExpenseChoices'

/**
 * Each field is optional, so the report starts from an empty object with no narrowing at all.
 */
interface Narrowing {
  expenses_type_id?: Id
  payment_type?: Id
  start_date?: number
  end_date?: number
}

/** The expenses of a type, a payment mode and a span of days. */
export function ListReport({ navigation }: StaffScreen<'ListReport'>) {
  const { types, modes } = useExpenseChoices()
  const filter = useFilter<Narrowing>({})
  // The fields in the sheet read and write the `draft`, each picker setting only its own key.
  const { draft, set } = filter
  const expenses = usePagedList<ExpenseRecord>(Services.expensesReportDataAdmin, { when: 'focus', filter })
  // The mode is worked out at each drawing of a row. With no match among `modes`, a `payment_type`
  // of 2 reads "Cheque" and one of 3 reads "NEFT"; once the school's modes hold that id, their
  // name wins. The rows get no menu marks, so nothing can be edited or deleted from here.
  return (
    <Page>
      <HeaderWithCart isBack title="Reports" onBack={navigation.goBack} />
      <PagedList
        list={expenses}
        header={<FilterButton {...filter.button} />}
        renderRow={expense => <ExpenseRow expense={expense} mode={modeOf(expense, modes)} />}
      />
      <FilterSheet filter={filter} title="Filter :">
        <PickerField
          label={strings.category}
          placeholder="Select Category"
          options={types}
          value={draft.expenses_type_id}
          onPick={({ id }) => set({ expenses_type_id: id })}
        />
        <PickerField
          label="Payment Type"
          placeholder="Select Payment Type"
          options={modes}
          value={draft.payment_type}
          onPick={({ id }) => set({ payment_type: id })}
        />
        <SpanFields value={draft} onChange={set} />
      </FilterSheet>
    </Page>
  )
}
