import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react-native'
import { useEffect } from 'react'
import { RefreshControl } from 'react-native'
import type { Reply } from '@/services'
import { setCRUDS } from '@/shared/rights'
import { Text } from '../Text'
import { PagedList } from './PagedList'
import { useAccess } from './useAccess'
import { usePagedList } from './usePagedList'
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
  const calls: Asked[] = []
  const load = ({ search, page }: { search?: string; page: number }) =>
    new Promise<Reply<Row[]>>((resolve, reject) => {
      calls.push({
        search,
        page,
        answer: reply => resolve({ status: 'success', data: [], ...reply } as Reply<Row[]>),
        refuse: reject,
      })
    })
  return { calls, load }
}
const row = (id: number): Row => ({ id, name: `Row ${id}` })
const names = (list: { rows: Row[] }) => list.rows.map(each => each.id)

const List = ({ load }: Pick<ReturnType<typeof service>, 'load'>) => (
  <PagedList pull list={usePagedList(load)} renderRow={each => <Text>{each.name}</Text>} />
)

function ClosedList({ load }: Pick<ReturnType<typeof service>, 'load'>) {
  const list = usePagedList(load, { access: useAccess('18', '68') })
  useEffect(list.reload, [])
  return <PagedList list={list} renderRow={() => null} />
}

test('pages follow one another, one request at a time, until one is empty', async () => {
  const { calls, load } = service()
  const { result } = renderHook(() => usePagedList(load))
  await act(async () => calls[0].answer({ data: [row(1), row(2)], page: 1 }))
  act(() => result.current.next())
  act(() => result.current.next())
  expect(calls.map(call => call.page)).toEqual([0, 1])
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
  expect(calls[2].page).toBe(1)
})

test('a pull that fails says so above the rows, and begins again at the first page', async () => {
  const { calls, load } = service()
  render(<List load={load} />)
  await act(async () => calls[0].answer({ data: [row(1)], page: 1 }))
  act(() => screen.UNSAFE_getByType(RefreshControl).props.onRefresh())
  await act(async () => calls[1].refuse('No connection'))
  const texts = screen.getAllByText(/./).map(({ props }) => props.children)
  expect(texts).toEqual(['No connection', 'Retry', 'Row 1'])
  fireEvent.press(screen.getByText('Retry'))
  expect(calls.map(call => call.page)).toEqual([0, 0, 0])
})

test('a row that has moved to a later page counts once, and a page that brings nothing new is the last', async () => {
  const { calls, load } = service()
  const { result } = renderHook(() => usePagedList(load))
  await act(async () => calls[0].answer({ data: [row(1), row(2)], page: 1 }))
  act(() => result.current.next())
  await act(async () => calls[1].answer({ data: [row(2), row(3)], page: 2 }))
  expect(names(result.current)).toEqual([1, 2, 3])
  act(() => result.current.next())
  await act(async () => calls[2].answer({ data: [row(2), row(3)], page: 3 }))
  expect(result.current.nextPage).toBe(0)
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
    return { list, menu: useRowMenu(list, [{ name: 'Delete', run: remove }]) }
  })
  await act(async () => calls[0].answer({ data: [row(1), row(2)] }))
  act(() => result.current.menu.row(row(2)).onLongPress())
  act(() => result.current.list.drop(1))
  act(() => result.current.menu.header.onMenu({ name: 'Delete' }))
  expect(remove).toHaveBeenCalledWith(row(2), [row(2)])

  act(() => result.current.menu.row(row(2)).onLongPress())
  expect(result.current.menu.header.isMenu).toBe(true)
  act(() => result.current.list.reload())
  await act(async () => calls[1].answer({ data: [row(2)] }))
  expect(result.current.menu.header.isMenu).toBe(false)
})
