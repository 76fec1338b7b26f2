import type { Grouping } from '@/components/blocks/groups'
import type { Readable } from '@/components/blocks/useReading'
import { strings } from '@/shared/strings'
import type { Id } from '@/store/records'

export interface HomeworkItem extends Readable {
  homework_id: Id
  name?: string | null
  subject_name?: string | null
  schedule_date?: number | string | null
  end_date?: number | string | null
  status?: string | null
  record_status?: string | null
  homework_status?: string | null
}

/** Each is the key of its heading too. */
type Section = 'active' | 'upcoming' | 'completed' | 'archieved'

export function sectionOf({ status, record_status }: HomeworkItem): Section {
  if (status === 'active' && record_status === 'Published') return 'active'
  if (status === 'active' && record_status === 'Scheduled') return 'upcoming'
  return status === 'completed' ? 'completed' : 'archieved'
}

const under =
  (...sections: Section[]): Grouping<HomeworkItem> =>
  items =>
    sections.map(section => ({
      heading: strings[section],
      rows: items.filter(item => sectionOf(item) === section),
    }))

/** The sections of the two tabs. An item that belongs to the other tab isn't shown. */
export const current = under('active', 'upcoming', 'completed')
export const archive = under('archieved')
