/*
 * Checks which tabs a user type gets and which of them opens first. AreaTabs is replaced by one
 * line of text, the names in order and then the first one, so a row compares a single string.
 */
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

// A route counts only if it is among the user's own tabs: 'Home' is no tab of lv_staff and falls
// back to Search, 'Feeds' is none here and falls back to Home.
test.each([
  ['lv_staff', undefined, 'Chat NewTab Search Profile, Search first'],
  ['lv_staff', 'Profile', 'Chat NewTab Search Profile, Profile first'],
  ['lv_staff', 'Home', 'Chat NewTab Search Profile, Search first'],
  ['lv_franchisee', 'Feeds', 'Home Chat NewTab Search Profile, Home first'],
  [undefined, undefined, 'Home Chat NewTab Search Profile, Home first'],
] as const)('%s, sent to %s, starts with %s', (userType, route, tabs) => {
  const userData = { user_id: 1, userType }
  send({ type: 'ADD_USER_DATA', payload: { userGroups: [], userId: 1, isloggedIn: true, userData } })
  render(createElement(BottomTab, { route: { params: { route } } } as never))
  expect(screen.getByText(tabs)).toBeOnTheScreen()
})
