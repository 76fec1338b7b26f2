/*
 * Drives the calendar's screens through the test app: a test opens a screen, presses and picks as
 * a user would, then checks the texts shown and the requests sent. Two tests call `marksOf`
 * directly instead. Answers, refusals and failures of the service are set up before the step that
 * asks for them. Dates are mostly relative to today, so that the tests hold in any month.
 */
import { goBack, longPress, open, press, route, screen, scrollToEnd, service, type } from '@test/app'
import { pick } from '@test/pickers'
import { marksOf } from './month'

// Jest lifts this call above the imports, so the factory has to fetch its module with `require`
// and cannot use an imported name.
jest.mock('@/platform/datePicker', () => require('@test/pickers'))

const today = new Date()
/**
 * A month past December rolls over into the next year: in December, `inMonths(1, 5)` is 5 January.
 * The time is local, midnight unless an hour is given.
 */
const inMonths = (months: number, date: number, hour = 0) =>
  new Date(today.getFullYear(), today.getMonth() + months, date, hour)
/**
 * The service speaks in seconds, `Date` in milliseconds. The dates used here have no fraction of a
 * second, so the result is whole.
 */
const secondsOf = (date: Date) => date.getTime() / 1000
const shows = (text: string | RegExp) => expect(screen.getByText(text)).toBeOnTheScreen()
/**
 * Opens a screen as a teacher who has only the rights given.
 */
const staff = (crud_rights: Record<string, Record<string, string[]>>) => ({
  as: 'teacher',
  user: { crud_rights },
})

// Only the days of the calendar page may be walked through, not every day up to the year 2900.
test('a day bears the mark of the last period that covers it, however long that is', () => {
  const period = (name: string, from: Date, to: Date) => ({
    name,
    start_date: secondsOf(from),
    end_date: secondsOf(to),
  })
  // 'evening' starts at 21:00 and ends at 09:00 on the same 31 March, yet it counts as a whole
  // day, both first and last. It also comes after 'endless' in the list and therefore wins that
  // day. 'reversed' ends before it starts and marks nothing.
  const marks = marksOf(
    new Date(2026, 2),
    [
      period('endless', new Date(2026, 2, 20), new Date(2900, 0)),
      period('evening', new Date(2026, 2, 31, 21), new Date(2026, 2, 31, 9)),
      period('reversed', new Date(2026, 2, 9), new Date(2026, 2, 3)),
    ],
    ({ isFirst, isLast }, { name }) => ({ status: name, startingDay: isFirst, endingDay: isLast }),
  )
  expect(marks['2026-03-05']).toBeUndefined()
  expect(marks['2026-03-20']).toEqual({ status: 'endless', startingDay: true, endingDay: false })
  expect(marks['2026-03-31']).toEqual({ status: 'evening', startingDay: true, endingDay: true })
  // A page of six weeks has 42 days, and 'endless' begins only on the 20th.
  expect(Object.keys(marks).length).toBeLessThan(42)
})

test('a short event inside a long one leaves its band whole', () => {
  const march = (from: number, to: number) => ({
    start_date: secondsOf(new Date(2026, 2, from)),
    end_date: secondsOf(new Date(2026, 2, to)),
  })
  // The 11th belongs to the one-day event, which alone would both start and end there. The days
  // around it are covered by the long event, so it joins on both sides and the band stays
  // unbroken.
  const marks = marksOf(new Date(2026, 2), [march(10, 13), march(11, 11), march(13, 13)], place => ({
    startingDay: !place.joinsBefore,
    endingDay: !place.joinsAfter,
  }))
  expect(marks['2026-03-11']).toEqual({ startingDay: false, endingDay: false })
  // Nothing covers the 14th, so the band ends here, although the one-day event of the 13th has no
  // day before it of its own.
  expect(marks['2026-03-13']).toEqual({ startingDay: false, endingDay: true })
})

describe('events', () => {
  test('the month shows ten, and "See all" the whole month on show, to its last evening', async () => {
    await open('Events')
    expect(screen.queryByText('Star Gazing')).toBeNull()
    await press('See all')
    shows('Star Gazing')
    await goBack()

    service.answer(
      'getEventListAdmin',
      [1, 2, 3, 4].map(id => ({ id, title: `Event ${id}` })),
    )
    await press('Next month', 'See all')
    // The end is one second before the first of the following month, which is 23:59:59 on the last
    // day, whatever the month's length.
    expect(service.sent('getEventCalendarAdmin').at(-1)).toEqual({
      start_date: `${secondsOf(inMonths(1, 1))}`,
      end_date: `${secondsOf(inMonths(2, 1)) - 1}`,
    })
  })

  test('a tap beside a mark only ends it; a delete names the event by its own id', async () => {
    // The first event has an `event_id` beside its `id`, the second only an `id`. The delete must
    // send 304 and not 1, while the opened 'Race' gets its `id` as `event_id`.
    service.answer('getEventListAdmin', [
      { id: 1, event_id: 304, title: 'Fair' },
      { id: 305, title: 'Race' },
    ])
    await open('Events')
    await longPress('Fair')
    // This press only lifts the mark from 'Fair'; the same press after the delete opens 'Race'.
    await press('Race')
    expect(route().name).toBe('Events')
    await longPress('Fair')
    await press('More options', 'Delete', 'NO', 'More options', 'Delete', 'Yes', 'Race')
    // A single request proves that 'NO' sent nothing.
    expect(service.sent('deleteEventAdmin')).toEqual([{ id: '304' }])
    expect(route()).toMatchObject({ name: 'Calebration', params: { item: { event_id: 305 } } })
  })

  test('events and categories each have their rights', async () => {
    // These rights open the list of events, but neither their edit form nor the categories.
    await open('Events', staff({ 21: { 70: ['0', '3'] } }))
    await longPress('Art Week')
    await press('More options', 'Edit')
    shows("Sorry! You don't have the permission to edit.")
    await press('Category')
    shows("Sorry! You don't have the permission to access the list.")
  })

  test('an edit sends back what is stored, also a minute that the list lacks', async () => {
    // Numbers and texts are mixed on purpose: the form sends all of them back as texts, so 1e9 is
    // expected as '1000000000'.
    const stored = {
      category_id: 2,
      class_id: '[1]',
      section_id: '[11]',
      start_date: 1e9,
      end_date: 1e9,
      reminder_date: 9e8,
    }
    // Hour 0 and minute 7 come as numbers and must be padded to '00' and '07'.
    service.answer('editEventAdmin', [
      { ...stored, title: 'Run', time_hour: 0, time_minute: 7, time_zone: 'PM' },
    ])
    await open('AddEvents')
    shows('00:07')
    // Refused, so that the test also sees the service's reason on the screen.
    service.refuse('updateEventAdmin', 'Closed for the year')
    await press('Update')
    shows('Closed for the year')
    const asTexts = Object.fromEntries(Object.entries(stored).map(([key, value]) => [key, `${value}`]))
    expect(service.sent('updateEventAdmin')).toEqual([
      {
        ...asTexts,
        id: '304',
        title: 'Run',
        description: '',
        time_hour: '00',
        time_minute: '07',
        time_zone: 'PM',
      },
    ])
  })

  test('a first day after the last one clears it; the same day does not', async () => {
    await open('AddEvents')
    // The end is picked for 08:00 on the 5th. The earliest day on offer starts at midnight,
    // whatever time the first day carries.
    expect((await pick(/^End Date/, inMonths(2, 5, 8))).minimumDate?.getHours()).toBe(0)
    // At 17:00 the start is later than the end by the clock but on the same day, so the end stays.
    // The 6th is a later day and clears it.
    await pick(/^Start Date/, inMonths(2, 5, 17))
    expect(screen.queryByText('Select End Date')).toBeNull()
    await pick(/^Start Date/, inMonths(2, 6))
    await press('Update')
    shows('Please fill required fields!')
    await press('OK')
    // With the end cleared, the picker opens on the earliest day it allows.
    expect(await pick('Select End Date', inMonths(2, 7))).toMatchObject({
      minimumDate: inMonths(2, 6),
      value: inMonths(2, 6),
    })
  })

  test('an event of one day never ends before it starts', async () => {
    await open('AddEvents')
    // The start carries 17:00 and the end midnight of the same day. The end is raised to the
    // start, so both go out as the same second.
    await pick(/^Start Date/, inMonths(2, 5, 17))
    await pick('Select End Date', inMonths(2, 5))
    await press('Update')
    const start_date = `${secondsOf(inMonths(2, 5, 17))}`
    expect(service.sent('updateEventAdmin')).toMatchObject([{ start_date, end_date: start_date }])
  })

  test('the form asks for the classes that the home could not load', async () => {
    // The failure must be in place before the form opens, and mended before the retry is pressed.
    service.fail('getClassDropdown')
    await open('AddEvents', { params: undefined })
    service.mend()
    await press(/Tap to try again/)
    await press('Class Select')
    shows('LKG')
  })

  test.each([
    [322, 6],
    [321, 5],
  ])('event %i shows %i photos, until a filter leaves nobody', async (event_id, photos) => {
    // Nobody matches 'UKG' in either event, so no photo is left; the reset must bring back the
    // same number.
    await open('Calebration', { params: { item: { event_id } } })
    expect(screen.getAllByLabelText('Participant')).toHaveLength(photos)
    await press('Filter', 'Select Class', 'UKG', 'Apply Filters')
    expect(screen.queryByLabelText('Participant')).toBeNull()
    await press('Filter', 'Reset')
    expect(screen.getAllByLabelText('Participant')).toHaveLength(photos)
  })

  test('the sample form tells every fault under its field', async () => {
    await open('SampleEventForm')
    await press('Save')
    // Ten fields are required, and each has its own message.
    expect(screen.getAllByText(/is required$/)).toHaveLength(10)
    // The end is one day before the start, which only a check across both fields can tell. 13:00
    // is shown on a twelve-hour clock.
    await pick('Start Date', inMonths(1, 6))
    await pick('End Date', inMonths(1, 5))
    await pick('Time', inMonths(0, 1, 13))
    await press('Save')
    shows('End date cannot be before start date')
    shows('01:00 PM')
  })
})

describe('holidays', () => {
  test('weekly days off are not listed, and "Edit" without the right to update saves nothing', async () => {
    const day = { start_date: secondsOf(inMonths(0, 3)), end_date: secondsOf(inMonths(0, 3)) }
    // The entry with id 0 is the weekly day off. The other has a `holiday_for` that is no valid
    // JSON, which must not keep it from being listed or edited.
    service.answer('getCalendarAdmin', [
      { ...day, id: 0, title: 'Weekly holiday' },
      { ...day, id: 401, title: 'Founders’ Day', holiday_for: '[broken' },
    ])
    await open('HolidayCalender', staff({ 14: { 81: ['0', '3'] } }))
    expect(screen.queryByText('Weekly holiday')).toBeNull()
    await longPress('Founders’ Day')
    await press('More options', 'Edit', 'Save')
    shows("Sorry! You don't have the permission to update.")
    // The refusal comes at 'Save', so the form itself did open.
    expect(service.sent('updateHolidayCalendarAdmin')).toEqual([])
  })

  // Without a refusal the holiday is saved: one for staff alone needs no classes. For students,
  // type '1' asks for classes and type 0 for daycare categories. An empty `holiday_for` is refused
  // before either.
  test.each([
    ['["Staff"]', '1', undefined],
    ['["Student"]', '1', 'Please select students!'],
    ['["Student"]', 0, 'Please select daycare categories'],
    ['[]', '1', 'Please fill mandatory details!'],
  ])(
    'a holiday for %s of type %s without classes and categories: %s',
    async (holiday_for, holiday_type, refusal) => {
      service.answer('editHolidayCalendarAdmin', [
        { title: 'Rest', start_date: 1e9, end_date: 1e9, class: '[]', holiday_for, holiday_type },
      ])
      await open('AddHolidayList')
      await press('Save')
      if (refusal) shows(refusal)
      expect(service.sent('updateHolidayCalendarAdmin')).toHaveLength(refusal ? 0 : 1)
    },
  )

  test('an edit keeps its classes and categories, also when their lists fail', async () => {
    // The categories cannot be loaded, so the ids expected below can come only from the stored
    // holiday and not from a list on the screen.
    service.fail('daycareDropdownCategoryAdmin')
    await open('AddHolidayList')
    await type('Holiday Title', 'May Day')
    await press('Save')
    expect(service.sent('updateHolidayCalendarAdmin')).toMatchObject([
      {
        id: '401',
        holiday_type: '0',
        holiday_for: '["Student","Staff"]',
        class_id: JSON.stringify(service.school.classes.map(({ id }) => id)),
        daycare_category_id: JSON.stringify(service.school.daycare.categories.map(({ id }) => id)),
      },
    ])
  })
})

describe('birthdays', () => {
  test('a range takes whole days, and ends with its tab', async () => {
    await open('BirthdayReminder')
    // A page holds ten rows, so the 25 birthdays take three pages: the first, then one for each
    // scroll.
    await scrollToEnd()
    await scrollToEnd()
    expect(screen.getAllByText(/^Birthdate/)).toHaveLength(25)
    await press('Filter')
    // Both picks carry 11:00 of the same day. The request must stretch them from midnight to
    // 23:59:59, or most of that day would be lost.
    await pick('Start Date', inMonths(1, 5, 11))
    await pick('End Date', inMonths(1, 5, 11))
    await press('Apply Filters', 'Staff')
    expect(service.sent('getStudentBirthday').at(-1)).toMatchObject({
      start_date: `${secondsOf(inMonths(1, 5))}`,
      end_date: `${secondsOf(inMonths(1, 6)) - 1}`,
    })
    // The staff tab asks once, with empty dates: the filter of the students' tab did not come
    // along.
    expect(service.sent('getTeacherBirthday')).toEqual([
      { perPage: '10', page: '0', start_date: '', end_date: '', date: '' },
    ])
  })

  test('a father of two, born in 1970, follows the rights of the students', async () => {
    // The same right serves students, fathers and mothers in `groups`, so 'Father' opens while
    // 'Staff' is refused.
    await open('BirthdayReminder', staff({ 2: { 38: ['0'] } }))
    await press('Staff')
    shows("Sorry! You don't have the permission to access the list.")
    await press('Father')
    // Two children bring the same father, and both rows must stay; dropping repeated ids would
    // leave one. The year also shows that a birthday in 1970 is not taken for a missing one.
    expect(screen.getAllByText(/^\d\d \w+, 1970$/).length).toBeGreaterThanOrEqual(2)
  })
})
