/*
 * Builds a template out of period and break rows and stores it. The form holds the name and the
 * rows, and each card reports its edits, additions and removals through callbacks that put a new
 * array in the form. Confirming checks the name and the rows before they are turned into the
 * service's time data.
 */
import { useEffect, useRef } from 'react'
import type { ScrollView } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { Card } from '@/components/blocks/Card'
import { TextField } from '@/components/blocks/TextField'
import { useForm } from '@/components/blocks/useForm'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Header } from '@/components/headers/Header'
import { Services } from '@/services'
import { Space } from '@/shared/space'
import { strings } from '@/shared/strings'
import { CardsPage } from '../CardsPage'
import { PeriodCard } from './PeriodCard'
import { isUnfinished, timeDataOf, withNewRow } from './templateRows'

export function AddRoutine({ navigation }: StaffScreen<'AddRoutine'>) {
  // The form opens with one period row, so there is a card to fill in from the start.
  const { values, set, submit, busy } = useForm({
    start: { name: '', rows: withNewRow([], false, 0) },
    tests: [['Please fill required details!', ({ name, rows }) => !name || rows.some(isUnfinished)]],
    save: ({ name, rows }) => Services.timeTableTemplateStoreAdmin({ name, time_data: timeDataOf(rows) }),
    ok: { title: 'Success', text: 'Template added successfully!', after: navigation.goBack },
    fail: { title: 'Failed' },
  })
  const { rows } = values

  // New rows come at the end, which may be out of sight.
  const scroller = useRef<ScrollView>(null)
  // Depends on the count alone, so typing in a card does not move the page.
  useEffect(() => {
    // One row is the opening state, which must not scroll.
    if (rows.length === 1) return
    // The delay gives the new card time to be laid out, so that the end includes it. Another
    // change of the count, or leaving the screen, cancels the timer.
    const timer = setTimeout(() => scroller.current?.scrollToEnd(), 100)
    return () => clearTimeout(timer)
  }, [rows.length])

  // A row is found by identity and replaced by a copy, while its key ties the card to it across
  // edits.
  return (
    <CardsPage
      scroller={scroller}
      header={<Header isBack title="Peroid Routine" onBack={navigation.goBack} />}
      button={<SubmitButton title={strings.confirm} isLoading={busy} onPr={submit} />}
    >
      <Card gap={Space.large}>
        <TextField
          required
          label="Template Name"
          placeholder="Enter template Name"
          value={values.name}
          onChangeText={name => set({ name })}
        />
      </Card>
      {rows.map((row, position) => (
        <PeriodCard
          key={row.key}
          row={row}
          position={position}
          onChange={part => set({ rows: rows.map(each => (each === row ? { ...row, ...part } : each)) })}
          onAdd={isBreak => set({ rows: withNewRow(rows, isBreak, position) })}
          onRemove={() => set({ rows: rows.filter(each => each !== row) })}
        />
      ))}
    </CardsPage>
  )
}
