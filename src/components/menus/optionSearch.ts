import type { Option } from '@/components/base/options'

type Key = number | string | boolean
export type Value = Key | Key[] | null | undefined

const isChoice = (value: unknown): value is Key => value !== undefined && value !== null && value !== ''

/** A field's value as a list of keys. 0 and false are values. */
export const normalizeValue = (value: Value): Key[] => [value].flat().filter(isChoice)

/** What the option is chosen by: its id if it has one at all. */
export const keyOf = (option: Option) => ('id' in option ? option.id : option.value) as Key

export const findOptionByValue = (options: Option[], key: Key) =>
  options.find(option => isChoice(key) && (option.id === key || option.value === key))

/** The options whose texts or keys hold what is typed. */
export function filterOptions<Entry extends Option>(options: Entry[], typed: string): Entry[] {
  const search = typed.trim().toLowerCase()
  return options.filter(({ label, name, value, id }) =>
    [label, name, value, id].some(text =>
      String(text || '')
        .toLowerCase()
        .includes(search),
    ),
  )
}
