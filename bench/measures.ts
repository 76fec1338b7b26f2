/*
 * Measures how the app starts, saves its state, scrolls a growing list and answers in the staff
 * menu. Each measure opens pages through the rig, runs code inside them through the page's own
 * helpers (bench and looking), and brings plain numbers back. Medians of these become figures,
 * many of them judged against a baseline taken in the same run, such as an empty app or a short
 * list, so that the machine's speed matters less.
 */
import { type Figure, kB, MB, ms, percent, under } from './figure'
import { median, type Rig, repeat, speed, workOf } from './rig'

/** How many times the empty app's start these pages took when the app had its first screens only. */
const atFirst = { guest: 1.68, parent: 1.87 }

/** The times lie close together when both apps are opened in turn, whatever else the machine does. */
export async function start(rig: Rig): Promise<Figure[]> {
  const first = (app: 'app' | 'empty', account: string | undefined, text: string, place = '#root') =>
    rig.open(account, async page => {
      // The observer must be in place before the page loads, so this comes before goto. Text and
      // place are passed as arguments because the function runs in the page.
      await page.addInitScript(
        ([text, place]) => {
          // Holds a promise, not a result; the evaluate after goto waits until it resolves.
          globalThis.shown = bench.firstScreen(text, place)
        },
        [text, place],
      )
      await page.goto(rig.address(app))
      return page.evaluate(() => shown)
    })
  const rounds = await repeat(rig.runs, async () => ({
    empty: await first('empty', undefined, 'Ready'),
    guest: await first('app', 'guest', 'About Us'),
    parent: await first('app', 'parent', 'Hello', '[role=tablist]'),
  }))
  const times = (side: 'guest' | 'parent', what: string): Figure => {
    // The ratio is taken within each round and only then its median, so a slow moment hits both
    // sides alike. It may differ from the quotient of the two times printed. For guests the limit
    // is 1.1 × 1.68, about 1.85.
    const ratio = median(rounds.map(round => round[side].time / round.empty.time))
    return {
      what,
      measured: ms(median(rounds.map(round => round[side].time))),
      against: `${ms(median(rounds.map(({ empty }) => empty.time)))}, an empty app`,
      ratio,
      goal: `at most 10 % above ${atFirst[side]}`,
      isMet: ratio <= 1.1 * atFirst[side],
    }
  }
  // Sizes don't vary from run to run as times do, so the first round is enough.
  const [{ empty, guest }] = rounds
  const sizes = (what: string, size: number): Figure => ({
    what,
    measured: kB(size),
    against: `${kB(empty.own)}, an empty app`,
    ratio: size / empty.own,
  })
  return [
    times('guest', 'From the address to the guests’ front page'),
    times('parent', 'From the address to a parent’s home'),
    {
      ...sizes('Script that the page itself brings, compressed', guest.own),
      goal: 'at most 1.4 times',
      isMet: guest.own <= 1.4 * empty.own,
    },
    sizes('Script before the guests’ front page shows, compressed', guest.all),
  ]
}

/** A year's caches of a big school, and a badge that counts on. */
export async function store(rig: Rig): Promise<Figure[]> {
  const rounds = await repeat(rig.runs, () =>
    rig.open('parent', async page => {
      await rig.enter(page)
      return page.evaluate(async () => {
        const { send, saveNow, store } = looking
        // Each row carries 200 characters of filler, so the 1,500 products alone come to over 300
        // kB of text.
        const rows = Array.from({ length: 1500 }, (_, id) => ({
          id,
          name: `Row ${id}`,
          more: 'x'.repeat(200),
        }))
        send({ type: 'ADD_CLASSES', classes: rows.slice(0, 100) })
        send({ type: 'ADD_SUBJECTS', Subjects: rows.slice(0, 100) })
        send({ type: 'SET_ADMIN_DASHBOARD_DATA', payload: rows.slice(0, 100) })
        send({ type: 'ADD_PRODUCT_LIST', payload: rows })
        // The full caches are written out before the timing starts, and the pause lets that work
        // end; otherwise the first turn would pay for all of it.
        saveNow()
        await new Promise(resolve => setTimeout(resolve, 500))

        const count = (counter: number) => send({ type: 'ADD_COUNTERS', payload: { type: 'chat', counter } })
        const timeOf = async (work: () => unknown) => {
          const begun = performance.now()
          await work()
          return performance.now() - begun
        }
        const times = { told: [] as number[], saved: [] as number[], whole: [] as number[] }
        // The counter gets a new value in each turn, so there is a real change to tell and to save
        // each time.
        for (let turn = 1; turn <= 50; turn++) {
          times.told.push(await timeOf(() => count(turn)))
          await new Promise(resolve => setTimeout(resolve, 20))
          times.saved.push(
            await timeOf(async () => {
              // Each await of undefined lets waiting promise callbacks run, so writes that saveNow
              // puts off by a few such steps fall within the measured time.
              saveNow()
              // What is written goes out in the same turn of the page.
              for (let step = 0; step < 20; step++) await undefined
            }),
          )
          // The baseline: the whole state is turned into one text and stored under a key of its
          // own, in the same turn and with the same data.
          times.whole.push(
            await timeOf(() => localStorage.setItem('whole', JSON.stringify(store.getState()))),
          )
        }
        return times
      })
    }),
  )
  // All turns of all rounds go into one median: seven runs of 50 turns give 350 times for each
  // name.
  const [told, saved, whole] = (['told', 'saved', 'whole'] as const).map(name =>
    median(rounds.flatMap(round => round[name])),
  )
  return [
    under(1, 'One store action with full caches, until every reader is told', told),
    {
      what: 'Saving the state after one change',
      measured: ms(saved),
      against: `${ms(whole)}, the whole state as one text`,
      ratio: saved / whole,
      goal: 'at most a tenth',
      isMet: saved <= whole / 10,
    },
  ]
}

/**
 * Frames in one scroll, about five seconds at 60 frames a second.
 */
const stretch = 300

export async function list(rig: Rig): Promise<Figure[]> {
  const measure = async (rows: number) => {
    // The number of rows is set before the page opens, so that its first request already meets the
    // list at this size.
    await rig.control('list', { name: 'expenses-type', rows })
    return rig.open('admin', async page => {
      await rig.enter(page)
      const client = await page.context().newCDPSession(page)
      const memory = async () => {
        // Garbage is collected first, so the reading shows what is still held and not what merely
        // awaits collection.
        await client.send('HeapProfiler.collectGarbage')
        return (await client.send('Runtime.getHeapUsage')).usedSize
      }
      const open = () => page.evaluate(() => looking.open({ side: 'staff', name: 'ListExType' }))
      const leave = () => page.evaluate(() => looking.open({ side: 'staffTabs', name: 'Home' }))
      const scroll = () =>
        page.evaluate(
          ([frames, speed, turn]) => bench.scroll(frames, speed, turn === 1),
          [stretch, speed, rows > 50 ? 0 : 1],
        )
      // The first visit brings code, and what the browser learns about it; both stay.
      await open()
      // This round warms up with the same steps as the measured one, so that what stays in memory
      // from a first visit is already part of "before".
      await scroll()
      await page.evaluate(() => bench.loadAll())
      await leave()
      const before = await memory()
      await open()
      // The scrolls follow each other without leaving the screen: on the long list each goes on
      // where the last one ended, and seven runs cover 2,100 frames.
      const loading = await repeat(rig.runs, scroll)
      await page.evaluate(() => bench.loadAll())
      // Read once loadAll has brought the remaining rows and while the list is still open; "after"
      // is read only when the screen has been left. With 40 MB before, up to 42 MB after counts as
      // back.
      const full = await memory()
      await leave()
      return {
        inTime: median(loading.map(({ inTime }) => inTime)),
        most: Math.max(...loading.map(({ most }) => most)),
        before,
        full,
        after: await memory(),
      }
    })
  }
  const short = await measure(50)
  const long = await measure(5000)
  return [
    {
      what: 'Frames in time while 5,000 rows come page by page',
      measured: percent(long.inTime),
      against: `${percent(short.inTime)}, a list of 50 rows`,
      ratio: long.inTime / short.inTime,
      goal: 'as many, within 5 %',
      isMet: long.inTime >= 0.95 * short.inTime,
    },
    {
      what: 'Most elements that the list of 5,000 rows holds',
      measured: String(long.most),
      against: `${short.most}, a list of 50 rows`,
      ratio: long.most / short.most,
      goal: 'bounded: at most twice',
      isMet: long.most <= 2 * short.most,
    },
    {
      what: 'Memory after leaving the list of 5,000 rows',
      measured: `${MB(long.after)} (in the list ${MB(long.full)})`,
      against: `${MB(long.before)}, before it`,
      ratio: long.after / long.before,
      goal: 'back, within 5 %',
      isMet: long.after <= 1.05 * long.before,
    },
  ]
}

export async function menu(rig: Rig): Promise<Figure[]> {
  const rounds = await repeat(rig.runs, () =>
    rig.open('admin', async page => {
      await rig.enter(page)
      // The code of the other tabs has come by then, as it has for anybody who has looked at the home.
      await page.waitForTimeout(2000)
      // The time covers the work that the click sets off in the page, not the search for the tab.
      const opened = await workOf(page, 'click', () => page.getByRole('tab', { name: 'Search' }).click())
      // Opening must be over before typing starts, or its remaining work would count towards the
      // first keys.
      await page.evaluate(() => looking.quiet())
      const field = page.getByPlaceholder(/search/i)
      await field.focus()
      const keys: number[] = []
      // Types "fee", takes it back and types "st", so the search narrows, widens to everything and
      // narrows anew.
      for (const key of ['f', 'e', 'e', 'Backspace', 'Backspace', 'Backspace', 's', 't']) {
        keys.push(await workOf(page, 'input', () => page.keyboard.press(key)))
        // The pause keeps work that one key leaves behind out of the time of the next.
        await page.waitForTimeout(100)
      }
      return { opened, key: median(keys) }
    }),
  )
  // Each round has already reduced its eight keys to a median, so the figure is a median of
  // medians, and one slow key or round hardly moves it.
  const [opened, key] = [median(rounds.map(({ opened }) => opened)), median(rounds.map(({ key }) => key))]
  return [
    under(100, 'Opening the staff menu with all modules', opened),
    under(16, 'A keystroke in its search', key),
  ]
}
