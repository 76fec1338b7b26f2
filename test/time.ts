import { act } from '@testing-library/react-native'

/** Lets time go by. React draws between its steps, so that one answer can lead to the next request. */
export async function pass(ms = 800) {
  for (let step = 0; step < 8; step++) await act(() => jest.advanceTimersByTimeAsync(ms / 8))
}
