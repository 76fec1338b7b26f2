export interface TemplateRow {
  /** Tells it from the other rows of the form, and isn't sent. */
  key: number
  name: string
  time_start: string | null
  time_end: string | null
  isBreak: boolean
  /** The position, from 1, of the row whose button has added it. */
  srNo: string
}

export const withNewRow = (rows: TemplateRow[], isBreak: boolean, addedAt: number): TemplateRow[] => [
  ...rows,
  {
    key: Math.max(0, ...rows.map(({ key }) => key)) + 1,
    name: '',
    time_start: null,
    time_end: null,
    isBreak,
    srNo: String(addedAt + 1),
  },
]

export const isUnfinished = ({ name, time_start, time_end }: TemplateRow) => !name || !time_start || !time_end

export const timeDataOf = (rows: TemplateRow[]) =>
  JSON.stringify(
    rows.map(({ name, time_start, time_end, isBreak, srNo }) => ({
      name,
      time_start,
      time_end,
      isBreak,
      break: isBreak,
      routine_type: isBreak ? '0' : '1',
      srNo,
    })),
  )
