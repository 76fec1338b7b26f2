import { act } from '@testing-library/react-native'
import { AppState, type AppStateStatus } from 'react-native'
import { pass } from './time'

const listeners = new Set<(state: AppStateStatus) => void>()

beforeEach(() => {
  listeners.clear()
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_event, hear) => {
    listeners.add(hear as never)
    return { remove: () => listeners.delete(hear as never) } as never
  })
})

/** The app comes to the front or leaves it, as when its phone is locked. */
export async function turn(state: 'active' | 'background') {
  act(() => {
    for (const hear of [...listeners]) hear(state)
  })
  await pass()
}
