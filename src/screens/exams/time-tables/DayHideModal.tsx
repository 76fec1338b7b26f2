/*
 * Lets days be ticked as hidden and hands the result back on confirming. The ticks live in the
 * dialog's own state, so closing it without confirming leaves the caller's list as it was.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { Dialog } from '@/components/base/Dialog'
import { Press } from '@/components/base/Press'
import { SheetHead } from '@/components/base/SheetHead'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { TickBox } from '@/components/buttons/TickBox'
import { Text } from '@/components/Text'
import { strings } from '@/shared/strings'
import { withOrWithout } from '../withOrWithout'
import { initalDays } from './routineGrid'

interface Props {
  /** The ids of the days that are hidden so far. */
  hidden: string[]
  /**
   * Gets the whole new list, not just the days that changed. The caller also has to close the
   * dialog, as confirming does not call closeModal.
   */
  confirm(hidden: string[]): void
  closeModal(): void
}

/** The days without classes are ticked. */
export function DayHideModal({ hidden, confirm, closeModal }: Props) {
  // The prop is read only on mounting. The dialog must be mounted anew for each opening, or it
  // would show old ticks.
  const [ticked, setTicked] = useState(hidden)
  return (
    <Dialog onClose={closeModal}>
      <SheetHead title="Hide days" onClose={closeModal} />
      <ScrollView>
        {initalDays.map(({ id, name }) => (
          <Press
            key={id}
            accessibilityRole="checkbox"
            aria-checked={ticked.includes(id)}
            style={styles.day}
            onPress={() => setTicked(withOrWithout(ticked, id))}
          >
            <Text kind="name">{name}</Text>
            <TickBox checked={ticked.includes(id)} />
          </Press>
        ))}
      </ScrollView>
      <SubmitButton title={strings.confirm} onPr={() => confirm(ticked)} />
    </Dialog>
  )
}

const styles = StyleSheet.create({
  day: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 44 },
})
