/*
 * Drags across a rendered August and reads the title to see whether `MonthGrid` turned its page.
 */
import { drag } from '@test/drag'
import { act, render, screen } from '@testing-library/react-native'
import { Text } from '@/components/Text'
import { MonthGrid } from './MonthGrid'

// Leftwards means the next month. The last case stays in August because 100 sideways isn't more
// than twice 300 down.
test.each([
  ['on a day', () => screen.getByText('15'), { right: -100 }, 'September'],
  ['between the days', () => screen.getByText('Sat'), { right: 100 }, 'July'],
  ['between the days, but down', () => screen.getByText('Sat'), { right: 100, down: 300 }, 'August'],
])('a swipe that begins %s', (_case, start, way, month) => {
  render(
    <MonthGrid
      month={new Date(2026, 7, 1)}
      title={shown => shown.toLocaleString('en', { month: 'long' })}
      renderDay={({ day }) => <Text kind="body">{day}</Text>}
    />,
  )
  act(() => drag(start(), way))
  expect(screen.getByText(month)).toBeOnTheScreen()
})
