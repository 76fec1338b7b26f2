// The screens with the most rows and fields, each at its full size.
import type { Locator, Page } from 'playwright-core'
import type { School } from '../sample/school'
import { giveUp } from '../scripts/lib'
import type { OpenRoute } from '../src/app/lookAround'
import { type Figure, percent, under } from './figure'
import { admitUpTo, albumOf, testOf60, threadOf } from './fullSize'
import { median, type Rig, repeat, speed, workOf } from './rig'

const onScreen = <Result>(
  rig: Rig,
  account: string,
  route: OpenRoute,
  use: (page: Page) => Promise<Result>,
) =>
  rig.open(account, async page => {
    await rig.enter(page)
    // The function runs inside the page and can't see variables from here, so the route is handed
    // over as an argument. A returned text means that the screen did not open, and the run ends
    // there.
    const trouble = await page.evaluate(route => looking.open(route), route)
    if (trouble) giveUp(`${route.name} has not opened: ${trouble}.`)
    return use(page)
  })

const rest = (page: Page) => page.evaluate(() => looking.quiet())

/** Presses one of the boxes after the other; each must be ticked by it. */
const ticks = (rig: Rig, page: Page, boxes: Locator) =>
  repeat(2 * rig.runs, async turn => {
    // Each turn takes the next box, so seven runs need at least 14 unticked ones. check() doesn't
    // click a box that is already ticked, which would leave no click to measure.
    const box = boxes.nth(turn)
    await box.scrollIntoViewIfNeeded()
    // Scrolling sets off work of its own; it must settle first or it would be counted as part of
    // the click.
    await rest(page)
    return workOf(page, 'click', () => box.check())
  })

/** Types two keys and takes them back, again and again. */
async function keys(rig: Rig, page: Page, field: Locator, [one, other]: string) {
  await field.clear()
  // Four keys bring the field back to its start: with "42" it holds 4, 42, 4 and nothing. Every
  // round therefore measures the same states, and seven runs give 28 times.
  const round = [one, other, 'Backspace', 'Backspace']
  return repeat(round.length * rig.runs, async turn => {
    await rest(page)
    return workOf(page, 'input', () => page.keyboard.press(round[turn % round.length]))
  })
}

export async function register(rig: Rig): Promise<Figure[]> {
  // The screen gets its pupils through the route, under the field names built here, so the number
  // in the figure's title is that of the rows passed in.
  const data = rig.school.students
    .filter(student => student.class.name === 'III' && student.section.name === 'C')
    .map(({ id, name, code }) => ({ id, name, student_code: code, status: '0' }))
  const example = { data, hasUpdateAccess: true }
  const times = await onScreen(rig, 'admin', { side: 'staff', name: 'SearchedStudents', example }, page =>
    ticks(rig, page, page.getByRole('radio', { name: /: Present$/ })),
  )
  return [under(50, `A mark in a class of ${data.length}`, median(times))]
}

export async function marks(rig: Rig): Promise<Figure[]> {
  // testOf60 changes the school's first test as well as giving its id, so it has to run before the
  // screen opens.
  const example = { item: { id: testOf60(rig.school) } }
  return onScreen(rig, 'admin', { side: 'staff', name: 'ViewTestReport', example }, async page => {
    const fields = page.getByLabel(/^Marks of /)
    // Index 30 is the 31st field, so the section needs at least that many pupils. 42 stays within
    // the total of 100 that testOf60 sets.
    const times = await keys(rig, page, fields.nth(30), '42')
    return [under(50, `A key in the marks of ${await fields.count()}`, median(times))]
  })
}

export async function student(rig: Rig): Promise<Figure[]> {
  const times = await onScreen(rig, 'admin', { side: 'staff', name: 'AddStudent' }, async page => {
    // Both parts are opened before any key is timed, and the wait for Nationality makes sure that
    // their fields are there.
    for (const name of ['Family', 'More Information']) await page.getByRole('button', { name }).click()
    await page.getByLabel('Nationality').waitFor()
    return keys(rig, page, page.getByLabel('First Name'), 'Ir')
  })
  return [under(50, 'A key in the student form, all of it open', median(times))]
}

export async function recipients(rig: Rig): Promise<Figure[]> {
  // The school must have its 2,000 students before the screen opens and asks for them.
  admitUpTo(2000, rig.school)
  const example = { data: { activity_type: 'Note', message: 'Please send a sun hat.', ID: '' } }
  const times = await onScreen(rig, 'admin', { side: 'staff', name: 'PostActivity', example }, async page => {
    // A tick costs most while nearly everybody is chosen.
    await page.getByRole('checkbox', { name: /^Select All Classes/ }).check()
    // First the class opens, then its section. Without exact, "III" would also match any longer
    // button name that contains it.
    for (const name of ['III', 'Section: C']) await page.getByRole('button', { name, exact: true }).click()
    // Only an unticked box can be pressed by check(), so this group is cleared again while the
    // other recipients stay chosen. The filter below then leaves out the boxes that select whole
    // groups.
    await page.getByRole('checkbox', { name: 'Select All Students' }).uncheck()
    return ticks(rig, page, page.getByRole('checkbox').filter({ hasNotText: 'Select All' }))
  })
  return [under(50, 'A tick among 2,000 recipients', median(times))]
}

/**
 * Describes one list for the scrolling test, which opens it at 100 and at 1,000 rows.
 */
interface LongList {
  /** Its name and that of its rows: "a thread" of "messages". */
  names: [list: string, rows: string]
  account: string
  /** Gives the list so many rows. */
  routeTo(rows: number, school: School): OpenRoute
}

/**
 * Compares a long list with a short one of the same kind, so that the goals hold on a slow machine
 * too: with 98 % of frames in time at 100 rows, 1,000 rows need at least 93.1 %.
 */
async function scrolling(rig: Rig, { names: [list, rows], account, routeTo }: LongList): Promise<Figure[]> {
  const travel = async (count: number) => {
    // The reset comes before routeTo, which grows the list in rig.school itself; a later reset
    // could undo that.
    await rig.control('reset', {})
    return onScreen(rig, account, routeTo(count, rig.school), async page => {
      const { frames, late, most } = await page.evaluate(speed => bench.thereAndBack(speed), speed)
      // The trip lasts as long as the list does, so late frames count as a share: 6 late of 600
      // give 0.99.
      return { inTime: 1 - late / frames, most }
    })
  }
  // The short trip is repeated, three times for seven runs, and gives a median; the long one is
  // made once, over far more frames.
  const shorts = await repeat(Math.ceil(rig.runs / 3), () => travel(100))
  const short = {
    inTime: median(shorts.map(({ inTime }) => inTime)),
    most: Math.max(...shorts.map(({ most }) => most)),
  }
  const long = await travel(1000)
  return [
    {
      what: `Frames in time through ${list} of 1,000 ${rows} and back`,
      measured: percent(long.inTime),
      against: `${percent(short.inTime)}, one of 100`,
      ratio: long.inTime / short.inTime,
      goal: 'as many, within 5 %',
      isMet: long.inTime >= 0.95 * short.inTime,
    },
    {
      what: `Most elements that ${list} of 1,000 ${rows} holds`,
      measured: String(long.most),
      against: `${short.most}, one of 100`,
      ratio: long.most / short.most,
      goal: 'bounded: at most twice',
      isMet: long.most <= 2 * short.most,
    },
  ]
}

export const thread = (rig: Rig) =>
  scrolling(rig, {
    names: ['a thread', 'messages'],
    account: 'parent',
    // threadOf fills the thread with this many messages and gives its id, so calling routeTo
    // changes the school.
    routeTo: (rows, school) => ({
      side: 'parent',
      name: 'Chat',
      example: { chatId: threadOf(rows, school), chat_end: '0' },
    }),
  })

export const album = (rig: Rig) =>
  scrolling(rig, {
    names: ['an album', 'photos'],
    account: 'admin',
    // As with the thread, albumOf fills the album while the route is being made.
    routeTo: (rows, school) => ({
      side: 'staff',
      name: 'SubListGallery',
      example: { id: albumOf(rows, school), isAdmin: true },
    }),
  })
