/*
 * Puts a loader that fails once inside the frame and follows both ways out of the failure.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from '@/components/Text'
import { LateScreen } from './LateScreen'
import { ScreenFrame } from './ScreenFrame'

const navigation = { canGoBack: () => true, goBack: jest.fn() }

test('a screen whose code did not come can be tried again, and left', async () => {
  // React logs an error even when a boundary catches it, which would fill the test's output.
  jest.spyOn(console, 'error').mockImplementation()
  const load = jest
    .fn()
    .mockRejectedValueOnce(new Error('No network'))
    .mockResolvedValue(() => <Text>Fees</Text>)
  render(
    <ScreenFrame navigation={navigation}>
      <LateScreen load={load} />
    </ScreenFrame>,
  )
  await screen.findByText('This page could not be shown.')
  // `goBack` is a mock and leads nowhere, so the failed page stays and its other button can still
  // be pressed.
  fireEvent.press(screen.getByText('Go back'))
  expect(navigation.goBack).toHaveBeenCalled()
  fireEvent.press(screen.getByText('Try again'))
  await screen.findByText('Fees')
})
