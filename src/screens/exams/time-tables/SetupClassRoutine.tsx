/*
 * Fills a grid of subjects by period and day, then stores it as a new routine or as a change to an
 * existing one. The template's entries give the periods, and their positions index the grid, so
 * the two must stay in the same order. Pressing a day opens one shared sheet for that cell, and
 * the pick is written into the form. Hiding days removes their cells from every period and from
 * what has to be filled.
 */
import { useState } from 'react'
import type { StaffScreen } from '@/app/routes'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Sheet } from '@/components/base/Sheet'
import { SheetHead } from '@/components/base/SheetHead'
import { joinFilled } from '@/components/blocks/isFilled'
import { useForm } from '@/components/blocks/useForm'
import { QuietButton } from '@/components/buttons/QuietButton'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Header } from '@/components/headers/Header'
import { OptionSearch } from '@/components/menus/OptionSearch'
import { Services } from '@/services'
import { h } from '@/shared/frame'
import { strings } from '@/shared/strings'
import { sameId } from '@/store/records'
import { CardsPage } from '../CardsPage'
import { Fold } from '../Fold'
import { DayCell } from './DayCell'
import { DayHideModal } from './DayHideModal'
import {
  emptyGrid,
  initalDays,
  isBreak,
  isComplete,
  routineOf,
  shownDays,
  titleOf,
  withHidden,
  withSubject,
} from './routineGrid'

export function SetupClassRoutine({ navigation, route }: StaffScreen<'SetupClassRoutine'>) {
  const draft = route.params
  const { id, Subject } = draft
  // Without a template the list is empty, which the completeness check refuses, so saving never
  // runs without one.
  const entries = draft.selectedTamplteData[0]?.time_data ?? []
  const {
    values: grid,
    set,
    submit,
    busy,
  } = useForm({
    start: emptyGrid(entries),
    tests: [['Please Select subjects.', filledIn => !isComplete(entries, filledIn)]],
    // Only a routine that already exists has an id, and that alone decides between updating and
    // storing.
    save: filledIn =>
      id
        ? Services.timeTableUpdateAdmin({ ...routineOf(draft, filledIn), id })
        : Services.timeTableStoreAdmin(routineOf(draft, filledIn)),
    ok: { title: 'Success', text: 'Added successfully', after: navigation.goBack },
    fail: { title: 'Failed' },
  })
  // Holds the position of the one unfolded period, so opening another folds it. Undefined means
  // that all are folded.
  const [opened, setOpened] = useState<number>()
  const [isHiding, setHiding] = useState(false)
  // Openness is kept apart from the position and day, so the sheet's title still names the cell
  // while the sheet closes.
  const [cell, setCell] = useState({ position: 0, day: initalDays[0], isOpen: false })
  const closeCell = () => setCell({ ...cell, isOpen: false })
  // The sheet asks for position 0 even before a cell is pressed, so the row may be missing when
  // the template has no entries.
  const subjectAt = (position: number, day: string) =>
    Subject.find(subject => sameId(subject.id, grid.subjects[position]?.[day]))

  return (
    <CardsPage
      header={<Header isBack title="Setup Subjects" onBack={navigation.goBack} />}
      button={<SubmitButton title={strings.confirm} isLoading={busy} onPr={submit} />}
    >
      <QuietButton
        title="Hide days"
        alignSelf="flex-end"
        height={44}
        marginVertical={0}
        onPr={() => setHiding(true)}
      />
      {entries.map((entry, position) => (
        <AppShadowView key={entry.id}>
          {isBreak(entry) ? (
            <Fold tone="bad" title={titleOf(entry)} />
          ) : (
            <Fold
              title={titleOf(entry)}
              isOpen={position === opened}
              onToggle={() => setOpened(position === opened ? undefined : position)}
            >
              {shownDays(grid).map(day => (
                <DayCell
                  key={day.id}
                  day={day.name}
                  subject={subjectAt(position, day.id)?.name}
                  onPress={() => setCell({ position, day, isOpen: true })}
                />
              ))}
            </Fold>
          )}
        </AppShadowView>
      ))}
      <Sheet open={cell.isOpen} height={h(80)} onClose={closeCell}>
        <SheetHead title={joinFilled([entries[cell.position]?.name, cell.day.name])} onClose={closeCell} />
        <OptionSearch
          options={Subject}
          isChosen={subject => subject === subjectAt(cell.position, cell.day.id)}
          onPress={subject => {
            closeCell()
            // A choice without an id closes the sheet and leaves the grid unchanged. The free
            // period has the id "0", so it is stored like a subject.
            if (subject.id != null) set(withSubject(grid, cell.position, cell.day.id, subject.id))
          }}
        />
      </Sheet>
      {isHiding && (
        <DayHideModal
          hidden={grid.hidden}
          closeModal={() => setHiding(false)}
          confirm={hidden => {
            setHiding(false)
            // Subjects of days hidden here are dropped from the grid, so showing such a day again
            // leaves it to be filled anew.
            set(withHidden(grid, hidden))
          }}
        />
      )}
    </CardsPage>
  )
}
