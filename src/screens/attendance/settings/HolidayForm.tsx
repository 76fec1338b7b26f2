/*
 * Shows a form of foldable tick lists for weekdays, audiences and classes, and saves them as one
 * setting. useForm holds the values, fills them from the stored record through holidayFrom, tests
 * them and hands them to the save function, where fieldsOf makes the request. A tick travels from
 * the accordion through Ticks to `set` and comes back down as `chosen`.
 */
import { FormPage } from '@/components/blocks/FormPage'
import { Retry } from '@/components/blocks/Retry'
import { useClasses } from '@/components/blocks/useClasses'
import { useForm } from '@/components/blocks/useForm'
import { useStored } from '@/components/blocks/useRecord'
import { useReturn } from '@/components/blocks/useReturn'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Header } from '@/components/headers/Header'
import { Services } from '@/services'
import { weekdays } from '@/shared/dates'
import { h } from '@/shared/frame'
import { strings } from '@/shared/strings'
import type { Id } from '@/store/records'
import { SelectionAccordion } from './SelectionAccordion'
import {
  fieldsOf,
  holidayFrom,
  keyOf,
  STAFF,
  STUDENTS,
  type StoredHoliday,
  testsOf,
  type WeeklyHoliday,
} from './weeklyHoliday'

/** Which days of the week are off, and for whom. With an `id` it changes that setting. */
export function HolidayForm({ id, goBack }: { id?: Id; goBack(): void }) {
  const isNew = id === undefined
  // Serves as the label and as the starting `studentsAs`. The tests expect a new holiday to send
  // 'Students', and a stored spelling such as 'STUDENTS' to go back as it came.
  const students = isNew ? 'Students' : 'Student'
  const classes = useClasses()
  // A new holiday has no record to ask for, so null takes the place of the parameters.
  const stored = useStored<StoredHoliday>(Services.getEditAttendanceSettingsAdmin, isNew ? null : { id })
  const form = useForm({
    start: { days: [], audiences: [], classes: [], studentsAs: students } as WeeklyHoliday,
    stored,
    from: holidayFrom,
    tests: testsOf(classes),
    // The classes go along because an id on offer is sent in its own type, while an unknown one
    // stays text: '2' and '99' with only 2 on offer give [2,"99"].
    save: holiday => {
      const fields = fieldsOf(holiday, classes)
      return isNew
        ? Services.addAttendanceSettingsAdmin(fields)
        : Services.updateEditAttendanceSettingsAdmin({ id, ...fields })
    },
    ok: goBack,
  })
  // For a new holiday the classes appear once students are among the audiences; for a stored one
  // they are there from the start.
  const { values, set } = form
  // Empties only the classes, and only for a new holiday; `set` takes the changed part, so days
  // and audiences stay.
  useReturn(() => isNew && set({ classes: [] }))

  return (
    <FormPage
      header={<Header isBack title={isNew ? 'Add Holiday' : 'Edit Holiday'} onBack={goBack} />}
      form={form}
      footer={<SubmitButton title={strings.save} isLoading={classes.loading} onPr={form.submit} />}
    >
      <Ticks
        title="Weekly Holiday"
        entries={weekdays.map(name => ({ id: name, name }))}
        chosen={values.days}
        onChange={days => set({ days })}
      />
      <Ticks
        title="For"
        entries={[
          { id: STUDENTS, name: students },
          { id: STAFF, name: 'Staff' },
        ]}
        chosen={values.audiences}
        onChange={audiences => set({ audiences })}
      />
      {(!isNew || values.audiences.includes(STUDENTS)) &&
        (classes.failure ? (
          <Retry reason={classes.failure} onPress={() => classes.retry?.()} />
        ) : (
          <Ticks
            title="Classes"
            min={h(20)}
            entries={classes}
            chosen={values.classes}
            onChange={chosen => set({ classes: chosen })}
          />
        ))}
    </FormPage>
  )
}

/**
 * Entry ids may be numbers while `chosen` holds text, so the two are compared through keyOf.
 */
interface TicksProps {
  title: string
  min?: number
  entries: { id: Id; name?: string }[]
  chosen: string[]
  onChange(chosen: string[]): void
}

/**
 * Rebuilds the choice from the entries, so it follows their order and not that of the presses:
 * Saturday, then Monday gives Monday, Saturday. In 'Single' mode `!==` flips the mark at the
 * pressed place and leaves the others; 'All' keeps every key and 'UnAll' none. Chosen keys without
 * an entry are appended unchanged, so a stored class 99 that isn't on offer survives each press.
 */
function Ticks({ entries, chosen, onChange, ...look }: TicksProps) {
  // Has the same places as `entries`, so the place the accordion reports fits both.
  const keys = entries.map(({ id }) => keyOf(id))
  return (
    <SelectionAccordion
      {...look}
      List={entries.map(({ name }, place) => ({
        name: name ?? '',
        isSelected: chosen.includes(keys[place]),
      }))}
      onSelectAll={(_entry, pressed, mode) =>
        onChange([
          ...keys.filter((key, place) =>
            mode === 'Single' ? chosen.includes(key) !== (place === pressed) : mode === 'All',
          ),
          ...chosen.filter(key => !keys.includes(key)),
        ])
      }
    />
  )
}
