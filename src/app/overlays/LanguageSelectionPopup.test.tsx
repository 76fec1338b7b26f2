/*
 * Confirms once without a choice and once with one, and looks at the warning, at `setLang` and at
 * the storage.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { alert } from '@/platform/dialogs'
import * as storage from '@/platform/storage'
import { LanguageSelectionPopup } from './LanguageSelectionPopup'

jest.mock('@/platform/dialogs', () => ({ alert: jest.fn() }))
jest.mock('@/platform/storage', () => require('@/store/memoryStorage.fixture').memoryStorage())

test('the app goes on in the language that was confirmed, and remembers it', async () => {
  const setLang = jest.fn()
  render(<LanguageSelectionPopup setLang={setLang} />)
  // The awaited `act` lets the storage write finish, since `setLang` is called only after it.
  const confirm = () => act(async () => fireEvent.press(screen.getByText('Confirm')))
  await confirm()
  expect(alert).toHaveBeenCalledWith('Please select a language.')
  expect(setLang).not.toHaveBeenCalled()

  // Two cards are pressed in a row: the later choice replaces the earlier, so 'kann' is expected.
  fireEvent.press(screen.getByText('English'))
  fireEvent.press(screen.getByText('ಕನ್ನಡ'))
  await confirm()
  expect(setLang).toHaveBeenCalledWith('kann')
  expect(await storage.get('Language')).toBe('kann')
})
