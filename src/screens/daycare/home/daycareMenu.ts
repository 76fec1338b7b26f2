import type { MenuEntry } from '@/components/buttons/CommonPlusWithMenu'
import { retriveCrudRightOfSingleModules } from '@/shared/rights'

const pages = [
  { name: 'Assign Student', navigation: 'AssignStudent', subModule: '185' },
  { name: 'Bill Generate', navigation: 'BillGenerate', subModule: '43' },
  { name: 'Daycare reports', navigation: 'DaycareReports', subModule: '189' },
] as const

const forAdministrators = [
  { name: 'Add Category', navigation: 'AddCat' },
  { name: 'Add Bill', navigation: 'AddBillGenerate' },
  { name: 'Receipt Settings', navigation: 'SeetingDaycare' },
] as const

/** Staff get each page that their rights name at all: what they may do there is the page's own matter. */
export const daycareMenu = (isAdmin: boolean): MenuEntry[] =>
  isAdmin
    ? [...pages, ...forAdministrators]
    : pages.filter(({ subModule }) => retriveCrudRightOfSingleModules('4', subModule))
