import type { ViewStyle } from 'react-native'

export type Id = number | string | null
/** What a menu offers. The service names its text in four ways. */
export interface Option {
  id?: Id
  name?: string
  label?: string
  title?: string
  student_name?: string
  [field: string]: unknown
}

/** The text by which a menu shows an option. */
export const optionText = (option: Option): string =>
  option.label || option.title || option.student_name || (option.name ?? '')

/** The ids in a stored choice: JSON text, text encoded twice, or records. Anything else is an empty choice. */
export function parseIds(stored: unknown): (number | string)[] {
  let value = stored
  for (let layer = 0; layer < 2 && typeof value === 'string'; layer++) {
    try {
      value = JSON.parse(value)
    } catch {
      return []
    }
  }
  if (!Array.isArray(value)) return []
  return value
    .map(entry => (entry !== null && typeof entry === 'object' ? entry.id : entry))
    .filter(id => typeof id === 'number' || typeof id === 'string')
}

/** A stored choice that was never made, or emptied again. */
export const isNone = (ids: unknown) => parseIds(ids).length === 0

// What a view's style may hold. A flag or a callback inside a style raises errors on phones.
const styleKeys =
  /^(flex(Grow|Shrink|Basis|Direction|Wrap)?|align(Self|Items|Content)|justifyContent|(min|max)?(Width|Height)|width|height|aspectRatio|(margin|padding)(Top|Bottom|Left|Right|Start|End|Horizontal|Vertical)?|(row|column)?[gG]ap|position|top|bottom|left|right|start|end|inset|zIndex|elevation|opacity|overflow|display|transform|backgroundColor|boxShadow|shadow(Color|Offset|Opacity|Radius)|border.*(Width|Color|Radius|Style))$/

/** The style entries among a view's properties; screens size and place the shared views by them. */
export function ownStyle(properties: object, ownKeys: string[] = []): ViewStyle {
  const entries = Object.entries(properties).filter(
    ([key, value]) =>
      styleKeys.test(key) &&
      !ownKeys.includes(key) &&
      (typeof value === 'number' ||
        typeof value === 'string' ||
        key === 'transform' ||
        key === 'shadowOffset'),
  )
  return Object.fromEntries(entries)
}
