import { useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { Press } from '@/components/base/Press'
import { joinFilled } from '@/components/blocks/isFilled'
import { Text } from '@/components/Text'
import { Radius, Space } from '@/shared/space'
import { StatusColors } from '@/shared/status'
import type { Entry } from './queue'
import { refusalOf, settled, sync } from './sync'

interface Props {
  waiting: Entry[]
  /** Why the journey on show could not be loaded anew. */
  failure?: string
  onRetry(): void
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
        setLeft(waiting.length > 0 ? { refusal: waiting.map(refusalOf).find(Boolean)?.message } : undefined)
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
    <Press style={styles.note} onPress={retry}>
      <Text kind="detail" tone="waiting" role="alert" style={styles.text}>
        {joinFilled([unsent, unsent && left.refusal, failure], '\n')}
      </Text>
      <Text kind="label" tone="waiting">
        Retry
      </Text>
    </Press>
  )
}

const styles = StyleSheet.create({
  note: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.medium,
    marginHorizontal: Space.large,
    marginBottom: Space.small,
    padding: Space.medium,
    borderRadius: Radius.medium,
    backgroundColor: StatusColors.waiting.tint,
  },
  text: { flex: 1 },
})
