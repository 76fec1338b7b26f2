/*
 * Holds the routine grid's shape and the pure functions that fill, check and send it. Changes
 * return a new grid and leave the old one untouched. Subjects are stored by entry position and
 * then by day id, so they match a template only while its entries keep their order.
 */
import type { Choice, Id } from '@/store/records'
import { twelveHours } from './timeOfDay'

interface TemplateEntry {
  id: Id
  template_id?: Id
  name?: string
  time_start?: string | null
  time_end?: string | null
  /** "0" is a break. */
  routine_type?: string | number
}

export interface TemplateDetails {
  id: Id
  time_data?: TemplateEntry[] | null
}

/** What the routine's form hands to the grid. */
export interface RoutineDraft {
  /** Of the routine that is being changed. */
  id?: Id
  /**
   * Includes the free period, which the form adds after the taught subjects.
   */
  Subject: Choice[]
  selectedTamplteData: TemplateDetails[]
  SelectedClass: Id
  SelectedSection: Id
  time_start: Id
  time_end: Id
}

/**
 * The ids run from "1" for Sunday to "7" for Saturday.
 */
export const initalDays = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'].map(
  (name, position) => ({ name, id: String(position + 1) }),
)

export const freePeriod = { id: '0', label: 'Free Peroid', value: '0', name: 'Free Peroid' }

interface Grid {
  /** The ids of the days without classes. */
  hidden: string[]
  /** For each entry of the template, the subjects' ids by the days' ids. */
  subjects: Record<string, Id>[]
}

/**
 * Each entry gets an object of its own, breaks included, so that positions line up with the
 * template's.
 */
export const emptyGrid = (entries: TemplateEntry[]): Grid => ({
  hidden: [],
  subjects: entries.map(() => ({})),
})

export const isBreak = ({ routine_type }: TemplateEntry) => String(routine_type) === '0'
export const shownDays = ({ hidden }: Grid) => initalDays.filter(({ id }) => !hidden.includes(id))
export const titleOf = ({ name, time_start, time_end }: Omit<TemplateEntry, 'id'>) =>
  `${name ?? ''} - ${twelveHours(time_start)} | ${twelveHours(time_end)}`

/**
 * A subject already set for that day is replaced.
 */
export const withSubject = (grid: Grid, position: number, day: string, subject: Id): Grid => ({
  ...grid,
  subjects: grid.subjects.map((days, at) => (at === position ? { ...days, [day]: subject } : days)),
})

/** A hidden day loses its subjects. */
export const withHidden = (grid: Grid, hidden: string[]): Grid => ({
  hidden,
  subjects: grid.subjects.map(days =>
    Object.fromEntries(Object.entries(days).filter(([day]) => !hidden.includes(day))),
  ),
})

/**
 * Looks for the day's key rather than its value, so a free period counts as filled. Breaks need
 * nothing, and hidden days are not asked for.
 */
export const isComplete = (entries: TemplateEntry[], grid: Grid) =>
  entries.length > 0 &&
  entries.every((entry, at) => isBreak(entry) || shownDays(grid).every(({ id }) => id in grid.subjects[at]))

/**
 * Needs a template in the draft, as its id is read directly. Entry fields spread after title and
 * body win over them, while those listed after the spread win over the entry. With day "1" hidden,
 * day_data starts with status 0 for it and has 1 for the others.
 */
export function routineOf(draft: RoutineDraft, { hidden, subjects }: Grid) {
  const [template] = draft.selectedTamplteData
  return {
    class_id: draft.SelectedClass,
    section_id: draft.SelectedSection,
    start_date: draft.time_start,
    end_date: draft.time_end,
    template_id: template.id,
    time_data: JSON.stringify(
      template.time_data?.map(({ id, ...entry }, at) => ({
        id,
        title: titleOf(entry),
        body: entry.template_id,
        ...entry,
        subjects: subjects[at],
        passableSubjects: subjects[at],
        template_data_id: id,
        period_name: entry.name,
        start_time: entry.time_start,
        end_time: entry.time_end,
      })),
    ),
    day_data: JSON.stringify(initalDays.map(({ id }) => ({ day: id, status: hidden.includes(id) ? 0 : 1 }))),
  }
}
