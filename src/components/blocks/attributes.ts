import type { Option } from '@/components/base/options'

/** A field that a school has added to its records. */
export interface Attribute {
  attribute_name: string
  /** "text", "textarea", "number", "date", "dropdown" or "file". */
  attribute_type: string
  attribute_value?: string | number
  /** What a dropdown offers. */
  options?: Option[]
}

/** A record keeps its attributes as JSON text; undefined when the text can't be read. */
export function readAttributes(text: unknown): Attribute[] | undefined {
  try {
    const list: unknown = text ? JSON.parse(`${text}`) : []
    return Array.isArray(list) ? list.filter(entry => entry && typeof entry === 'object') : []
  } catch {
    return undefined
  }
}

/** The attributes that are answered with a document. */
export const isFile = ({ attribute_type }: Attribute) => attribute_type === 'file'
