/*
 * Checks two things of the administrators' side: which profiles the edit form refuses and with
 * what words, and which modules an administrator may open. The form is rendered alone with a bare
 * navigation object, next to a DialogHost so that its messages can be found on the screen.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { createElement } from 'react'
import { DialogHost } from '@/components/dialogs/DialogHost'
import { Services } from '@/services'
import { AdminModuleCatalogue } from '@/shared/modules'
import { accessibleModules } from '../accessibleModules'
import { AdminEditProfile } from './AdminEditProfile'

/**
 * Valid in each field, so that each row below fails through the one field it changes.
 */
const profile = { name: 'Meera Iyer', email: 'meera@alpha.in', phone: '9822011223' }

// The text 'null' counts as an empty email. Ten digits that start with 0 are refused, while 0
// followed by a full number, as in 09822011223, gets as far as the service.
test.each([
  [{ ...profile, name: '' }, 'Please fill required details.'],
  [{ ...profile, email: 'null' }, 'Please fill required details.'],
  [{ ...profile, email: 'meera@alpha' }, 'Enter a valid email'],
  [{ ...profile, phone: '0982201122' }, 'Enter a valid phone number'],
  [{ ...profile, phone: '98220 11223' }, 'Enter a valid phone number'],
  [{ ...profile, phone: '1e9' }, 'Enter a valid phone number'],
  [{ ...profile, phone: '09822011223' }, 'Closed for the year'],
])('a profile of %j is answered with "%s" and stays in the form', async (params, words) => {
  jest.useFakeTimers()
  // The service refuses too, so even the valid profile ends in a message and stays in the form.
  const save = jest.spyOn(Services, 'updateProfile').mockRejectedValue('Closed for the year')
  save.mockClear()
  render(
    <>
      {createElement(AdminEditProfile, { navigation: {}, route: { params } } as never)}
      <DialogHost />
    </>,
  )
  fireEvent.press(screen.getByText('Update'))
  await act(() => jest.advanceTimersByTimeAsync(600))
  expect(screen.getByText(words)).toBeOnTheScreen()
  expect(save).toHaveBeenCalledTimes(words.startsWith('Closed') ? 1 : 0)
  expect(screen.getByLabelText('Mobile').props.value).toBe(params.phone)
  fireEvent.press(screen.getByText('OK'))
  jest.useRealTimers()
})

test('administrators open everything but alerts and comments, with all of its parts', () => {
  const modules = accessibleModules({ userType: 'lv_schooladmin' })
  const open = modules.map(({ module }) => module.module_name)
  const closed = AdminModuleCatalogue.map(module => module.module_name).filter(name => !open.includes(name))
  expect(closed).toEqual(['Insta Alert ', 'Teacher Comments'])
  expect(modules[0].submodules).toEqual(['34', '35', '36'])
})
