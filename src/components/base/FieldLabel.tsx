import type { ReactNode } from 'react'
import { Text } from '@/components/Text'

interface Props {
  required?: boolean
  children: ReactNode
}

/** What a field is called. Its star is red, whether `required` adds it or the words end in one. */
export function FieldLabel({ required, children }: Props) {
  const [, words, star] = (typeof children === 'string' && /^(.*?)( ?\* ?)$/.exec(children)) || []
  return (
    <Text kind="detail">
      {words ?? children}
      {(star || required) && <Text tone="bad">{star ?? (`${children}`.endsWith(' ') ? '*' : ' *')}</Text>}
    </Text>
  )
}
