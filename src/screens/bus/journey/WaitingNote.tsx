import { useEffect, useState } from 'react'
import { joinFilled } from '@/components/blocks/isFilled'
import { NotSent } from '@/components/lists/NotSent'
import type { Entry } from './queue'
import { failureOf, settled, sync } from './sync'

interface Props {
  waiting: Entry[]
  /** Why the journey on show could not be loaded anew. */
  failure?: string
  onRetry(): void
}

const refusalOf = (entry: Entry) => {
  const failure = failureOf(entry)
  return failure?.isRefusal ? failure.message : undefined
}

/** Says that the phone and the school differ. It keeps quiet while a mark is merely on its way. */
export function WaitingNote({ waiting, failure, onRetry }: Props) {
  const [left, setLeft] = useState<{ refusal?: string }>()
  const [tries, setTries] = useState(0)
  // biome-ignore lint/correctness/useExhaustiveDependencies: each try may end otherwise
  useEffect(() => {
    let isCurrent = true
    settled().then(() => {
      if (isCurrent)
        setLeft(waiting.length > 0 ? { refusal: waiting.map(refusalOf).find(Boolean) } : undefined)
    })
    return () => {
      isCurrent = false
    }
  }, [waiting, tries])

  const unsent = left && waiting.length > 0 && `Saved on this phone, still to be sent: ${waiting.length}`
  if (!unsent && !failure) return null
  const retry = () => {
    sync()
    setTries(tries + 1)
    onRetry()
  }
  return (
    <NotSent
      text={joinFilled([unsent, unsent && left.refusal, failure], '\n')}
      action="Retry"
      onPress={retry}
    />
  )
}
