import type { ReactNode } from 'react'
import { Text } from '@/components/Text'

interface Props {
  required?: boolean
  children: ReactNode
}

/** What a field is called. It has the same star whether `required` adds it or the words end in one. */
export function FieldLabel({ required, children }: Props) {
  const [, words, star] = (typeof children === 'string' && /^(.*?)\s*(\*?)\s*$/.exec(children)) || []
  return (
    <Text kind="detail">
      {words ?? children}
      {(star || required) && <Star />}
    </Text>
  )
}

/** Within a text: this has to be filled in. */
export const Star = () => <Text tone="bad"> *</Text>
