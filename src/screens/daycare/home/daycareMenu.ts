import type { MenuEntry } from '@/components/buttons/CommonPlusWithMenu'
import { rightsTo } from '@/shared/rights'

const pages = [
  { name: 'Assign Student', navigation: 'AssignStudent', right: 'daycareAllocation' },
  { name: 'Bill Generate', navigation: 'BillGenerate', right: 'daycareBills' },
  { name: 'Daycare reports', navigation: 'DaycareReports', right: 'daycareReports' },
] as const

const forAdministrators = [
  { name: 'Add Category', navigation: 'AddCat' },
  { name: 'Add Bill', navigation: 'AddBillGenerate' },
  { name: 'Receipt Settings', navigation: 'SeetingDaycare' },
] as const

/** Staff get each page that their rights name at all: what they may do there is the page's own matter. */
export const daycareMenu = (isAdmin: boolean): MenuEntry[] =>
  isAdmin ? [...pages, ...forAdministrators] : pages.filter(({ right }) => rightsTo(right))
