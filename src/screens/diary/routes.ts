/*
 * Declares the staff screens of the diary twice: as types, which say what parameters each screen
 * takes, and as a table of functions that load them. The imports sit inside functions, so a
 * screen's module is asked for when its loader is called and not when this table is read. Screens
 * that take parameters also carry an example of them.
 */
import type { Area } from '@/app/routes'
import type { Id } from '@/store/records'
import type { DiaryEntryData } from './forms/record'

export interface ListedEntry {
  id: Id
  /** The name of its kind. */
  name?: string | null
  added_by?: string | null
  created_date?: number | string | null
}

/** With `SelectedID` a form edits that entry. */
type EntryForm = { SelectedID?: Id; hasUpdateAccess?: boolean } | undefined

/**
 * Merges `diary` into the shared Areas interface instead of replacing it. A screen added here
 * needs its loader in `area` under the same name.
 */
declare module '@/app/routes' {
  interface Areas {
    diary: {
      staff: {
        SchoolDiary: undefined
        ViewDiary: { data: ListedEntry }
        ActivityOption: undefined
        Activity: EntryForm
        Food: EntryForm
        Mood: EntryForm
        Note: EntryForm
        Attachment: EntryForm
        Medication: EntryForm
        Naps: EntryForm
        Diaper: EntryForm
        PostActivity: { data: DiaryEntryData }
      }
    }
  }
}

/**
 * Example parameters for a form that changes a stored entry: `editing(922)` gives `{ SelectedID:
 * 922, hasUpdateAccess: true }`.
 */
const editing = (SelectedID: number) => ({ SelectedID, hasUpdateAccess: true })

export const area: Area<'diary'> = {
  staff: {
    SchoolDiary: () => import('./list/SchoolDiary').then(file => file.SchoolDiary),
    ViewDiary: {
      load: () => import('./entry/ViewDiary').then(file => file.ViewDiary),
      example: { data: { id: 925 } },
    },
    ActivityOption: () => import('./forms/ActivityOption').then(file => file.ActivityOption),
    Activity: { load: () => import('./forms/Activity').then(file => file.Activity), example: editing(922) },
    Food: { load: () => import('./forms/Food').then(file => file.Food), example: editing(923) },
    Mood: { load: () => import('./forms/Mood').then(file => file.Mood), example: editing(921) },
    Note: { load: () => import('./forms/Note').then(file => file.Note), example: editing(926) },
    Attachment: {
      load: () => import('./forms/Attachment').then(file => file.Attachment),
      example: editing(925),
    },
    Medication: {
      load: () => import('./forms/Medication').then(file => file.Medication),
      example: editing(927),
    },
    Naps: { load: () => import('./forms/Naps').then(file => file.Naps), example: editing(935) },
    Diaper: { load: () => import('./forms/Diaper').then(file => file.Diaper), example: editing(937) },
    PostActivity: {
      // The empty `ID` in the example marks an entry not stored yet, which `postEntry` adds
      // instead of updating.
      load: () => import('./recipients/PostActivity').then(file => file.PostActivity),
      example: { data: { activity_type: 'Note', message: 'Please send a sun hat tomorrow.', ID: '' } },
    },
  },
}
