import { render, screen } from '@testing-library/react-native'
import { createElement } from 'react'
import { send } from '@/store'
import { BottomTab } from './BottomTab'

jest.mock('@/platform/storage', () => require('@/store/memoryStorage.fixture').memoryStorage())
jest.mock('@/app/AreaTabs', () => {
  const { Text } = jest.requireActual('react-native')
  return {
    AreaTabs: ({ tabs, first }: { tabs: { name: string }[]; first: string }) => (
      <Text>{`${tabs.map(({ name }) => name).join(' ')}, ${first} first`}</Text>
    ),
  }
})

test.each([
  ['lv_staff', 'Chat NewTab Search Profile, Search first'],
  ['lv_franchisee', 'Home Chat NewTab Search Profile, Home first'],
  [undefined, 'Home Chat NewTab Search Profile, Home first'],
] as const)('%s starts with %s', (userType, tabs) => {
  const userData = { user_id: 1, userType }
  send({ type: 'ADD_USER_DATA', payload: { userGroups: [], userId: 1, isloggedIn: true, userData } })
  render(createElement(BottomTab, { route: {} } as never))
  expect(screen.getByText(tabs)).toBeOnTheScreen()
})
