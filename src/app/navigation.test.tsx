/*
 * Renders `CombinedRoot` around a small stack whose first screen resets to a route that the stack
 * does not declare, and expects the words of `NotBuilt`.
 */
import { render, screen } from '@testing-library/react-native'
import { useEffect } from 'react'
import { stack } from '@/platform/navigators'
import { NotBuilt } from './NotBuilt'
import { CombinedRoot } from './navigation'

function Home({ navigation }: { navigation: { reset(state: object): void } }) {
  // The reset runs in an effect, after the first render, which is why the test waits with
  // `findByText`.
  useEffect(() => navigation.reset({ index: 0, routes: [{ name: 'SportsDay' }] }), [navigation])
  return null
}

test('a first screen that sends its user on to a missing one ends on a word, not on a blank page', async () => {
  render(
    <CombinedRoot>
      <stack.Navigator>
        <stack.Screen name="Home" component={Home as never} />
        <stack.Screen name="NotBuilt" component={NotBuilt as never} />
      </stack.Navigator>
    </CombinedRoot>,
  )
  expect(await screen.findByText('Sports Day is not built yet.')).toBeTruthy()
})
