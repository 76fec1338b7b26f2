/*
 * Checks, on a real navigation tree, what a page may still do while others lie over it or once it
 * has gone. Rendered pages leave their navigation objects in a shared record, so a test can act
 * for one that is covered or closed. A step is settled before the next, and the outcome is read
 * back as one line of route names.
 */
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native'
import { pass } from '@test/app'
import { act, render } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { stack, tabs } from './navigators'

interface Screen {
  navigation: Record<'navigate' | 'goBack' | 'popTo' | 'replace', (name?: string) => void>
  route: { name: string }
}

const root = createNavigationContainerRef<ParamListBase>()
/**
 * Filled while rendering and kept when a page closes; of two pages with one name, the one rendered
 * last holds the entry.
 */
const pages: Record<string, Screen['navigation']> = {}

function Page({ navigation, route }: Screen) {
  pages[route.name] = navigation
  return inner[route.name]
}

const inner: Record<string, ReactNode> = {
  Home: (
    <tabs.Navigator tabBar={() => null}>
      <tabs.Screen name="Feeds" component={Page} />
      <tabs.Screen name="Profile" component={Page} />
    </tabs.Navigator>
  ),
  Side: (
    <stack.Navigator>
      <stack.Screen name="Home" component={Page} />
      <stack.Screen name="List" component={Page} />
      <stack.Screen name="Form" component={Page} />
    </stack.Navigator>
  ),
}

/**
 * Puts the inner stack's routes in place of the outer route that holds them: Side with Home and
 * List, beneath Login, reads "Home List Login".
 */
const lying = () => {
  const [side, ...over] = root.getRootState()?.routes ?? []
  return [...(side.state?.routes ?? []), ...over].map(({ name }) => name).join(' ')
}

async function go(step: () => void) {
  act(step)
  await pass()
}

beforeEach(async () => {
  render(
    <NavigationContainer ref={root}>
      <stack.Navigator>
        <stack.Screen name="Side" component={Page} />
        <stack.Screen name="Login" component={Page} />
      </stack.Navigator>
    </NavigationContainer>,
  )
  await pass()
})

test('a tab that was never left opens and closes pages only while nothing lies over it', async () => {
  await go(() => root.navigate('Login'))
  await go(() => pages.Feeds.navigate('List'))
  await go(() => pages.Feeds.goBack())
  expect(lying()).toBe('Home Login')

  // The same call now succeeds, so it was Login that held it back.
  await go(() => pages.Login.goBack())
  await go(() => pages.Feeds.navigate('List'))
  expect(lying()).toBe('Home List')
})

// Replacing List swaps it where it stands: Home, List, Form becomes Home, Form, Form, and Login
// stays on top.
test.each([
  ['goes back', () => pages.Form.goBack(), 'Home List Login'],
  ['goes back to an earlier page', () => pages.Form.popTo('Home'), 'Home Login'],
  ['gives way to another page', () => pages.List.replace('Form'), 'Home Form Form Login'],
])('a page beneath those of an outer stack %s and leaves them in place', async (_way, step, left) => {
  await go(() => pages.Feeds.navigate('List'))
  await go(() => pages.List.navigate('Form'))
  await go(() => root.navigate('Login'))
  await go(step)
  expect(lying()).toBe(left)
})

test.each([
  ['goes back', () => pages.Form.goBack()],
  ['goes back to an earlier page', () => pages.Form.popTo('Home')],
  ['gives way to another page', () => pages.Form.replace('Home')],
])('a page that %s once more on its way out takes none of the others along', async (_way, step) => {
  await go(() => pages.Feeds.navigate('List'))
  await go(() => pages.List.navigate('Form'))
  // Both calls share one act, so the second runs before the tree is drawn without Form.
  act(() => {
    pages.Form.goBack()
    step()
  })
  await go(step)
  expect(lying()).toBe('Home List')
})
