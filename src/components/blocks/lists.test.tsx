/*
 * Drives paged lists and the hooks around them (row menu, choice, filter) against two fake
 * services. One holds its requests open, so that a test decides in which order replies arrive; the
 * other answers by itself, cutting pages of ten from rows that a test may replace. Hooks run alone
 * through `renderHook` where state is the point, and inside a drawn list where texts, layout or
 * scrolling are. A `page` of 0 in a reply means that no page follows. Steps that change state go
 * through `act`, so that the next line reads the rendered result.
 */
import { NavigationContext } from '@react-navigation/native'
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react-native'
import { type ComponentProps, useEffect } from 'react'
import { FlatList, RefreshControl, ScrollView } from 'react-native'
import type { Reply } from '@/services'
import { setCRUDS } from '@/shared/rights'
import { Text } from '../Text'
import { FilterButton } from './FilterButton'
import { byHeading } from './groups'
import { PagedList } from './PagedList'
import { allPages, type PageLoad } from './pages'
import { type Access, useAccess } from './useAccess'
import { useChoice } from './useChoice'
import { useFilter } from './useFilter'
import { usePagedList } from './usePagedList'
import { endLate } from './useReturn'
import { useRowMenu } from './useRowMenu'

interface Row {
  id: number
  name: string
}
type Asked = {
  search?: string
  page: number
  answer(reply: Partial<Reply<Row[]>>): void
  refuse(why?: string): void
}

/** A service that answers when the test says so. */
function service() {
  // In the order of asking, so `calls[1]` is the second request, whatever page it was for.
  const calls: Asked[] = []
  const load = ({ search, page }: { search?: string; page: number }) =>
    new Promise<Reply<Row[]>>((resolve, reject) => {
      // The promise's executor runs at once, so the entry is here as soon as `load` has been
      // called, long before any answer.
      calls.push({
        search,
        page,
        // The given fields are spread last and win over the defaults. A test that leaves out
        // `page` describes a service that names no further page.
        answer: reply => resolve({ status: 'success', data: [], ...reply } as Reply<Row[]>),
        refuse: reject,
      })
    })
  return { calls, load }
}
/**
 * A new object on each call: `row(2)` equals another `row(2)` in content but isn't the same
 * object, so what is passed this way can be recognised by its id only.
 */
const row = (id: number): Row => ({ id, name: `Row ${id}` })
/**
 * Gives the ids, despite its name. It takes anything with `rows`, so a hook's result and a
 * school's `kept` can be compared.
 */
const names = (list: { rows: Row[] }) => list.rows.map(each => each.id)

/**
 * Counts from 1: `upTo(3)` is [1, 2, 3].
 */
const upTo = (last: number) => Array.from({ length: last }, (_, at) => at + 1)

/** A service that cuts its pages from the rows as they are when it is asked. */
function school(count: number) {
  // Held in an object because a test assigns new `rows` later, and `load` has to see them on its
  // next call.
  const kept = { rows: upTo(count).map(row) }
  // With 25 rows, page 0 brings 1 to 10 and names page 1; page 2 brings 21 to 25, and as 30 is not
  // below 25 it names 0, the end.
  const load = jest.fn(async ({ page }: { page: number }) => ({
    status: 'success',
    data: kept.rows.slice(page * 10, (page + 1) * 10),
    page: (page + 1) * 10 < kept.rows.length ? page + 1 : 0,
    total: kept.rows.length,
  }))
  return { kept, load }
}
/**
 * Awaiting an empty `act` lets promises that are already resolved run on and their state be
 * rendered. It is enough for `school`, not for `service`, which waits for the test.
 */
const settle = () => act(async () => {})
/**
 * In the order of drawing. The children come back unconverted, so a number that was drawn is
 * compared as a number.
 */
const texts = () => screen.getAllByText(/./).map(({ props }) => props.children)

/**
 * The caller's props are spread last, so a test can replace `renderRow` or add groups, columns and
 * headings.
 */
const List = ({
  load,
  ...props
}: { load: PageLoad<Row> } & Partial<ComponentProps<typeof PagedList<Row>>>) => (
  <PagedList
    pull
    list={usePagedList(load, { when: 'focus' })}
    renderRow={each => <Text>{each.name}</Text>}
    {...props}
  />
)

function ClosedList({ load }: Pick<ReturnType<typeof service>, 'load'>) {
  const list = usePagedList(load, { access: useAccess('diary') })
  // Asks for a reload straight after mounting, as a screen would after a change, so the test
  // covers this path as well as the first load.
  useEffect(list.reload, [])
  return <PagedList list={list} renderRow={() => null} />
}

/** Its user may update, and nothing else. */
function HeldList({ load, entry }: { load: PageLoad<Row>; entry: object }) {
  const list = usePagedList(load)
  // Only `may` is provided; the cast hides that the rest of `Access` is absent.
  const access = { may: (flag: string) => flag === 'hasUpdateAccess' } as unknown as Access
  // The entry's fields override the defaults, which lets a test add `offered` or `needs` to an
  // otherwise plain "Edit".
  const { hint } = useRowMenu(list, [{ name: 'Edit', run: jest.fn(), ...entry }], { access })
  return <PagedList list={list} hint={hint} renderRow={each => <Text>{each.name}</Text>} />
}

test('pages follow one another, one request at a time, until one is empty', async () => {
  const { calls, load } = service()
  const { result } = renderHook(() => usePagedList(load))
  await act(async () => calls[0].answer({ data: [row(1), row(2)], page: 1 }))
  act(() => result.current.next())
  // Page 1 is still unanswered here, so this second call must not ask for it again.
  act(() => result.current.next())
  expect(calls.map(call => call.page)).toEqual([0, 1])
  // The empty reply still names page 2. Having no rows is what ends the list, so the `next()`
  // below asks nothing.
  await act(async () => calls[1].answer({ data: [], page: 2 }))
  act(() => result.current.next())
  expect(calls).toHaveLength(2)
  expect(names(result.current)).toEqual([1, 2])
})

test('an answer to an earlier search never mixes into the new list', async () => {
  const { calls, load } = service()
  const { result, rerender } = renderHook(
    ({ search }: { search: string }) => usePagedList(load, { query: { search } }),
    {
      initialProps: { search: 'a' },
    },
  )
  rerender({ search: 'ab' })
  // The later request is answered first; the reply for "a" then arrives last and would replace the
  // rows if it were still accepted.
  await act(async () => calls[1].answer({ data: [row(2)] }))
  await act(async () => calls[0].answer({ data: [row(1)] }))
  expect(names(result.current)).toEqual([2])
})

test('a first page that fails says why and loads again on a press', async () => {
  const { calls, load } = service()
  render(<List load={load} />)
  await act(async () => calls[0].refuse('Closed for the year'))
  expect(screen.getByText('Closed for the year')).toBeOnTheScreen()
  fireEvent.press(screen.getByText('Retry'))
  await act(async () => calls[1].answer({ data: [row(1)] }))
  await waitFor(() => expect(screen.getByText('Row 1')).toBeOnTheScreen())
})

test('a further page that fails leaves the rows and can be asked again', async () => {
  const { calls, load } = service()
  const { result } = renderHook(() => usePagedList(load))
  await act(async () => calls[0].answer({ data: [row(1)], page: 1 }))
  act(() => result.current.next())
  await act(async () => calls[1].refuse())
  expect(names(result.current)).toEqual([1])
  act(() => result.current.next())
  // Still page 1: a failure doesn't move the list on, or the rows of that page would be skipped.
  expect(calls[2].page).toBe(1)
})

test('a pull that fails says so above the rows, and begins again at the first page', async () => {
  const { calls, load } = service()
  render(<List load={load} />)
  await act(async () => calls[0].answer({ data: [row(1)], page: 1 }))
  act(() => screen.UNSAFE_getByType(RefreshControl).props.onRefresh())
  await act(async () => calls[1].refuse('No connection'))
  expect(texts()).toEqual(['No connection', 'Retry', 'Row 1'])
  fireEvent.press(screen.getByText('Retry'))
  // The first load, the pull and the retry. The first reply had named page 1, but a retry repeats
  // what failed.
  expect(calls.map(call => call.page)).toEqual([0, 0, 0])
})

test('a row that has moved to a later page counts once, and a service that only repeats itself is left alone', async () => {
  const { calls, load } = service()
  const { result } = renderHook(() => usePagedList(load))
  await act(async () => calls[0].answer({ data: [row(1), row(2)], page: 1 }))
  act(() => result.current.next())
  // Row 2 was on the first page already, so only row 3 is added.
  await act(async () => calls[1].answer({ data: [row(2), row(3)], page: 2 }))
  expect(names(result.current)).toEqual([1, 2, 3])
  act(() => result.current.next())
  // Nothing new for the first time. That alone doesn't end the list, as a fourth request must
  // still follow; after the second such reply `nextPage` is 0 although the service names page 4.
  await act(async () => calls[2].answer({ data: [row(2), row(3)], page: 3 }))
  act(() => result.current.next())
  await act(async () => calls[3].answer({ data: [row(2), row(3)], page: 4 }))
  expect(result.current.nextPage).toBe(0)
})

test('a change made while the list loads anew is not undone by the older reply, and lasts for that one only', async () => {
  const { calls, load } = service()
  const { result } = renderHook(() => usePagedList(load))
  await act(async () => calls[0].answer({ data: [row(1), row(2)] }))
  act(() => result.current.pull())
  // The id is given as a text while the row holds a number; both have to mean the same row.
  act(() => result.current.change('1', { name: 'Inactive' }))
  // This request began before the change, so its row 1 still has the old name. The order is taken
  // from the reply, the name from the change.
  await act(async () => calls[1].answer({ data: [row(2), row(1)] }))
  expect(result.current.rows).toEqual([row(2), { id: 1, name: 'Inactive' }])
  // Asked after the change, so this reply is believed as it is and row 1 gets its old name back.
  act(() => result.current.pull())
  await act(async () => calls[2].answer({ data: [row(1)] }))
  expect(result.current.rows).toEqual([row(1)])
})

test('without the right to see a list nothing is asked, not even after a change', async () => {
  const { load, calls } = service()
  setCRUDS({ '18': { '68': ['2'] } })
  render(<ClosedList load={load} />)
  expect(screen.getByText("Sorry! You don't have the permission to access the list.")).toBeOnTheScreen()
  expect(calls).toHaveLength(0)
})

test('the menu acts on the marked row, wherever it has moved to, and on none after a reload', async () => {
  const { calls, load } = service()
  const remove = jest.fn()
  const { result } = renderHook(() => {
    const list = usePagedList(load)
    // Both hooks share one component, so that dropping a row from the list renders the menu with
    // the new rows.
    return { list, menu: useRowMenu(list, [{ name: 'Delete', run: remove }]) }
  })
  await act(async () => calls[0].answer({ data: [row(1), row(2)] }))
  act(() => result.current.menu.row(row(2)).onLongPress())
  // Row 2 moves from index 1 to index 0. A mark kept by index would now point at nothing.
  act(() => result.current.list.drop(1))
  act(() => result.current.menu.header.onMenu({ name: 'Delete' }))
  expect(remove).toHaveBeenCalledWith(row(2), [row(2)])

  // The user may still say "No", and the service may refuse.
  expect(result.current.menu.header.isMenu).toBe(true)
  // Row 2 comes back in the reply, yet its mark is gone: reloading ends the marking, not the
  // absence of the row.
  act(() => result.current.list.reload())
  await act(async () => calls[1].answer({ data: [row(2)] }))
  expect(result.current.menu.header.isMenu).toBe(false)
})

test('the rows of one search are never drawn under the next', async () => {
  const { load } = school(2)
  // Gets an entry on every render, so even a single render with the new search and the old rows
  // would be caught.
  const drawn: string[] = []
  const { rerender } = renderHook(
    ({ search }: { search: string }) =>
      drawn.push(`${search} ${usePagedList(load, { query: { search } }).rows.length}`),
    { initialProps: { search: 'a' } },
  )
  await settle()
  rerender({ search: 'b' })
  // Shows that the first search did get its two rows; without it the next expectation could pass
  // on an empty list.
  expect(drawn).toContain('a 2')
  expect(drawn).not.toContain('b 2')
  await settle()
})

// The columns are the pages loaded beforehand, the ids deleted, and whether the next page is asked
// for before the list hears of the deletion. Deleting row 2 after one page shifts the service's
// rows: its page 0 now ends with 11 and page 1 begins with 12, so simply going on would lose row
// 11.
test.each([
  ['one row', 1, [2], false],
  ['a whole page and more', 2, upTo(12), false],
  ['a row while the next page is under way', 1, [2], true],
])('after deleting %s every other row comes once', async (_case, pages, gone, isUnderWay) => {
  const { kept, load } = school(35)
  const { result } = renderHook(() => usePagedList(load))
  const next = () => act(async () => result.current.next())
  await settle()
  if (pages > 1) await next()
  await act(async () => {
    // The service loses the rows first. A page asked for on the next line is therefore already cut
    // from the shortened rows, while the list still counts the old ones.
    kept.rows = kept.rows.filter(({ id }) => !gone.includes(id))
    if (isUnderWay) result.current.next()
    // The service keeps the old name of row 10, so the new one survives only if rows that are
    // fetched again don't overwrite the change.
    result.current.change('10', { name: 'Renamed' })
    result.current.drop(...gone.map(String))
  })
  while (result.current.nextPage) await next()
  expect(names(result.current)).toEqual(names(kept))
  // In the second case row 10 is itself among the deleted, so no renamed row may remain.
  expect(result.current.rows.some(({ name }) => name === 'Renamed')).toBe(!gone.includes(10))
  expect(result.current.reply.total).toBe(kept.rows.length)
})

// The view is 800 high. Ten rows of 20 fill 200 and even all 25 only 500, so all three pages load;
// ten rows of 300 reach 3000, and one page is enough.
test.each([
  ['goes on while its end is in sight', 20, 3],
  ['waits while its end is far below', 300, 1],
  ['waits while a busy phone has not measured its rows', undefined, 1],
])('a list that nobody scrolls %s', async (_case, height, pages) => {
  jest.useFakeTimers()
  const { load } = school(25)
  render(<List load={load} />)
  const scroller = screen.UNSAFE_getByType(ScrollView).props
  act(() => {
    scroller.onLayout({ nativeEvent: { layout: { width: 400, height: 800 } } })
    // The height of the content while it holds nothing but the loader.
    scroller.onContentSizeChange(400, 800)
  })
  // Rows are drawn and measured in steps, so each round lets time pass and then reports the layout
  // of the cells there are by now.
  for (const _ of upTo(8)) {
    await act(() => jest.advanceTimersByTimeAsync(200))
    if (!height) continue
    // A string type is a host element; without that check the components that hand the same prop
    // down would be counted as cells too.
    const cells = screen.root.findAll(({ type, props }) => typeof type === 'string' && props.onFocusCapture)
    for (const [at, cell] of cells.entries())
      fireEvent(cell, 'layout', { nativeEvent: { layout: { x: 0, y: at * height, width: 400, height } } })
  }
  expect(load).toHaveBeenCalledTimes(pages)
  jest.useRealTimers()
})

test('groups gather the rows of all pages in their own order, past pages with nothing to show', async () => {
  // Rows 1 to 20 have a heading that isn't listed, so the first two pages show nothing and the
  // list has to reach the third by itself.
  const { load } = school(23)
  const groups = byHeading<Row>(['Even', 'Odd', 'Empty'], ({ id }) =>
    id < 21 ? '' : id % 2 ? 'Odd' : 'Even',
  )
  render(
    <List
      load={load}
      groups={groups}
      renderRow={({ id }, position) => <Text>{`${position + 1}. ${id}`}</Text>}
    />,
  )
  await screen.findByText('Odd')
  // Positions begin again in each group, and "Empty" isn't drawn because it has no rows.
  expect(texts()).toEqual(['Even', '1. 22', 'Odd', '1. 21', '2. 23'])
})

test('in a grid each heading begins a new line', async () => {
  const { load } = school(6)
  render(
    <List
      load={load}
      columns={3}
      headingOf={({ id }) => (id < 5 ? 'Today' : 'Yesterday')}
      renderRow={({ id }) => <Text>{id}</Text>}
    />,
  )
  await settle()
  expect(texts()).toEqual(['Today', 1, 2, 3, 4, 'Yesterday', 5, 6])
  const lines: { cells: Row[] }[] = screen.UNSAFE_getByType(FlatList).props.data
  // Four rows under "Today" make lines of 3 and 1; "Yesterday" doesn't fill up the second line but
  // starts a third with its 2.
  expect(lines.map(({ cells }) => cells.length)).toEqual([3, 1, 2])
})

test('on return a list starts at its top, and says there when it could not be loaded', async () => {
  const { load } = school(2)
  const listeners = new Map<string, () => void>()
  // Keeps the latest listener for each event name, so the test can fire "blur" and "focus" itself.
  const navigation = { addListener: (name: string, call: () => void) => void listeners.set(name, call) }
  render(
    <NavigationContext value={navigation as never}>
      <List load={load} />
    </NavigationContext>,
  )
  await settle()
  const scroll = jest.spyOn(screen.UNSAFE_getByType(FlatList).instance, 'scrollToOffset')
  // Set only after the first load has settled, so it is the reload on return that fails.
  load.mockRejectedValueOnce('No connection')
  // The blur has to come first: a return is a focus after having left.
  for (const event of ['blur', 'focus']) act(() => listeners.get(event)?.())
  await settle()
  expect(scroll).toHaveBeenCalledWith({ offset: 0, animated: false })
  expect(texts()).toEqual(['No connection', 'Retry', 'Row 1', 'Row 2'])
})

test('after a late answer a list loads anew, but stays where it is', async () => {
  const { load } = school(2)
  render(<List load={load} />)
  await settle()
  const scroll = jest.spyOn(screen.UNSAFE_getByType(FlatList).instance, 'scrollToOffset')
  act(endLate)
  await settle()
  expect(load).toHaveBeenCalledTimes(2)
  expect(scroll).not.toHaveBeenCalled()
})

test('all pages come as one, or not at all', async () => {
  const { load } = school(25)
  expect(names({ rows: (await allPages(load)).data })).toEqual(upTo(25))
  // Names page 1 for ever and repeats the same row. `allPages` must stop by itself, or this test
  // would never end.
  const stuck = async () => ({ status: 'success', data: [row(1)], page: 1 })
  expect((await allPages(stuck)).page).toBe(0)
  // The first page succeeds and the second is refused; its rows are not handed out as if they were
  // all.
  const failing = (asked: { page: number }) => (asked.page ? Promise.reject('Closed') : load(asked))
  await expect(allPages(failing)).rejects.toBe('Closed')
})

test('rows without an id have to name their key, and one that lacks it is never marked', () => {
  // Checked by the types alone: the function around the hook is never called, since a hook can't
  // run outside a component.
  const load = async () => ({ status: 'success', data: [{ name: 'Asha' }] })
  // @ts-expect-error: nothing tells these rows apart
  void (() => usePagedList(load))
  const rows = [{ name: 'Asha' }, { name: 'Kabir' }]
  const { result } = renderHook(() =>
    useRowMenu({ rows, idOf: () => undefined, busy: null }, [{ name: 'Delete', run: jest.fn() }]),
  )
  // Neither row has an id. If `undefined` counted as one, holding the second would mark both.
  act(() => result.current.row(rows[1]).onLongPress())
  expect(rows.map(each => result.current.row(each).isMarked)).toEqual([false, false])
  expect(result.current.header.isMenu).toBe(false)
})

test('the menu offers what fits the last marked row, and hands the rows over in the order of marking', () => {
  const run = jest.fn()
  const guard = jest.fn()
  const { result } = renderHook(() =>
    useRowMenu<Row>(
      { rows: upTo(3).map(row), idOf: ({ id }) => id, busy: null },
      [
        { name: 'Send', run },
        { name: 'Edit', run, needs: 'hasUpdateAccess', refusal: 'Not yours' },
        { name: 'Close', run, offered: ({ id }) => id === 3 },
        { name: 'Delete', run, offered: false },
      ],
      { many: true, access: { guard, may: () => true } as never },
    ),
  )
  // Row 1 is marked last, so "Close", offered for row 3 only, is left out of the menu.
  for (const id of [3, 1]) act(() => result.current.row(row(id)).onLongPress())
  expect(result.current.header.menuData).toEqual([{ name: 'Send' }, { name: 'Edit' }])
  // `guard` is a bare mock that never runs what it is given, so "Edit" stops there and only "Send"
  // reaches `run`.
  for (const name of ['Edit', 'Send']) result.current.header.onMenu({ name })
  expect(guard).toHaveBeenCalledWith('hasUpdateAccess', expect.anything(), 'Not yours')
  // The last marked row comes first, then all marked rows, 3 before 1.
  expect(run.mock.calls).toEqual([[row(1), [row(3), row(1)]]])
  act(() => result.current.unmark())
  expect(result.current.marked).toEqual([])
})

test.each([
  ['for some rows', { offered: ({ id }: Row) => id === 9 }, true],
  ['that this user may use', { needs: 'hasUpdateAccess' }, true],
  ['that would only be refused', { needs: 'hasDeleteAccess' }, false],
  ['that isn’t offered', { offered: false }, false],
] as const)(
  'a list says that its rows can be held where there is an entry %s',
  async (_case, entry, isSaid) => {
    // The only row has id 1. An entry offered for id 9 still brings the hint, so the hint doesn't
    // depend on the rows at hand.
    render(<HeldList load={school(1).load} entry={entry} />)
    // Before the rows have come there is nothing to hold, so nothing is said.
    expect(screen.queryByText(/hold/)).toBeNull()
    await settle()
    expect(texts()).toEqual(isSaid ? ['Touch and hold for more options', 'Row 1'] : ['Row 1'])
  },
)

test('a kept choice outlives its rows, and knows an id as a text or a number', () => {
  const { result, rerender } = renderHook(
    ({ ids }: { ids: number[] }) =>
      useChoice(ids.map(row), ({ id }) => id, { keep: true, start: ['2', row(9)] }),
    { initialProps: { ids: [1, 2] } },
  )
  expect(result.current.has(row(2))).toBe(true)
  // Adds row 1 behind the starting 2 and 9; the next toggle takes out 2, which was given as a
  // text.
  act(() => result.current.toggle(row(1)))
  act(() => result.current.toggle(row(2)))
  rerender({ ids: [3] })
  // Neither 9 nor 1 is among the rows any more, yet both are handed over whole. Row 3 isn't
  // chosen, hence `isAll` is false.
  expect(result.current).toMatchObject({ ids: [9, 1], rows: [row(9), row(1)], isAll: false })
})

test.each([
  ['other than at the start', { year: 1 }, true],
  ['the one of the start, as a text', { year: '2' }, false],
  ['first chosen and then emptied', { class_id: '', kinds: [] }, false],
  ['0, which is an id too', { class_id: 0 }, true],
  ['one of several kinds', { kinds: ['Nap'] }, true],
])('the filter’s button tells of a value that is %s', (_case, values, isFiltered) => {
  interface Values {
    year: number | string
    class_id?: number | string
    kinds?: string[]
  }
  const { result } = renderHook(() => useFilter<Values>({ year: 2 }))
  act(() => result.current.set(values))
  // The values are only a draft until `apply`, and the button tells of applied ones.
  expect(result.current.button.isFiltered).toBe(false)
  act(() => result.current.apply())
  render(<FilterButton {...result.current.button} />)
  expect(screen.getByRole('button')).toHaveProp('accessibilityState', { selected: isFiltered })
})

test('a dismissed filter forgets its draft, and each applying loads anew', async () => {
  const { load } = school(1)
  const { result } = renderHook(() => {
    const filter = useFilter({ class_id: 0 })
    usePagedList(load, { filter })
    return filter
  })
  // A number sets the draft, a name calls that method. Each step has its own `act`, so the next
  // one uses the hook's latest result.
  const take = async (...steps: ('open' | 'close' | 'apply' | 'clear' | number)[]) => {
    for (const step of steps)
      await act(async () =>
        typeof step === 'number' ? result.current.set({ class_id: step }) : result.current[step](),
      )
  }
  // The second `close` finds the filter closed already and must do no harm.
  await take('open', 2, 'close', 'close')
  expect(result.current.isOpen).toBe(false)
  await take('open', 'apply', 'open', 3, 'apply', 'clear')
  // The first load, then 0 because the draft 2 was forgotten, then 3, then 0 after clearing.
  // Applying an unchanged 0 loads as well.
  expect(load.mock.calls.flat()).toMatchObject([0, 0, 3, 0].map(class_id => ({ class_id })))
})
