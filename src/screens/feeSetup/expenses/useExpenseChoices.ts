import { useOptions } from '@/components/blocks/useOptions'
import { Services } from '@/services'
import type { Choice } from '@/store/records'

/** All expense types, and the ways to pay. */
export const useExpenseChoices = () => ({
  types: useOptions<Choice>(Services.getExpensesTypeListAdmin),
  modes: useOptions<Choice>(Services.getFeePaymentModeDropdown),
})
