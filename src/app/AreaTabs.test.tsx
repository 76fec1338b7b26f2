/*
 * Checks which tab AreaTabs opens first, and which screens keep their state when the user moves
 * between tabs. The mocked screens count in shared records how often they were made and which
 * presses they heard, and each test empties these by opening the tabs anew.
 */
import { NavigationContainer } from '@react-navigation/native'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { useEffect, useState } from 'react'
import { Text } from 'react-native'
import { type Reply, Services } from '@/services'
import { AreaTabs } from './AreaTabs'

const visits = { Home: 0, Feeds: 0 }
const presses: string[] = []

jest.mock('./screens', () => ({
  fetchTabs: jest.fn(),
  // AreaTabs calls this while it loads, before the constants above have values; a function
  // declaration such as MockScreen is there already. Jest also lets a mock's factory use outer
  // names only if they begin with "mock", in any case.
  screensOf: () => [
    { name: 'Home', component: MockScreen },
    { name: 'Feeds', component: MockScreen },
  ],
}))

interface Props {
  route: { name: 'Home' | 'Feeds' }
  navigation: { addListener(event: string, act: () => void): () => void }
}

/** Says how often its screen has been made. */
function MockScreen({ route: { name }, navigation }: Props) {
  // The initialiser runs once per mount, so the number counts new screens and not renders.
  const [visit] = useState(() => {
    visits[name] += 1
    return visits[name]
  })
  useEffect(() => navigation.addListener('tabPress', () => presses.push(name)), [navigation, name])
  return <Text>{`${name} ${visit}`}</Text>
}

const open = async (first?: string) => {
  Object.assign(visits, { Home: 0, Feeds: 0 })
  presses.length = 0
  jest
    .spyOn(Services, 'getTeacherCommentListAdmin')
    .mockResolvedValue({ status: 'success', data: undefined as never, total_unread: 4 } as Reply<never>)
  render(
    <NavigationContainer>
      <AreaTabs
        side="parentTabs"
        first={first}
        tabs={[{ name: 'Home' }, { name: 'Feeds', isFleeting: true }]}
      />
    </NavigationContainer>,
  )
  // Stays well below the 1000 ms after which AreaTabs calls fetchTabs.
  await act(() => jest.advanceTimersByTimeAsync(50))
}
const press = async (name: string) => {
  fireEvent.press(screen.getByRole('tab', { name }))
  await act(() => jest.advanceTimersByTimeAsync(50))
}

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

// 'Fees' is not among the tabs, so Home opens as if nothing had been asked for. The zeros show
// that an unchosen tab is not made yet.
test.each([
  ['Feeds', 'Feeds 1', { Home: 0, Feeds: 1 }],
  ['Fees', 'Home 1', { Home: 1, Feeds: 0 }],
  [undefined, 'Home 1', { Home: 1, Feeds: 0 }],
])('asked for %s, the tabs start with %s alone', async (first, shown, made) => {
  await open(first)
  expect(screen.getByText(shown)).toBeOnTheScreen()
  expect(visits).toEqual(made)
})

test('the feed starts afresh at each visit, the home stays as it was and hears each press', async () => {
  await open()
  await press('Feed')
  expect(screen.getByText('Feeds 1')).toBeOnTheScreen()
  await press('Home')
  await press('Home')
  expect(screen.getByText('Home 1')).toBeOnTheScreen()
  await press('Feed')
  expect(screen.getByText('Feeds 2')).toBeOnTheScreen()
  // Feeds was pressed twice but is not here: at each of those moments its screen was not mounted,
  // and so had no listener.
  expect(presses).toEqual(['Home', 'Home'])
})
