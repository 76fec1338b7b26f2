/*
 * Renders ContactUs with a given centre and checks the contact rows, the addresses they open and
 * the school that is shown. Opening an address is mocked, so the tests read the exact mailto and
 * tel texts. The last cases put a user into the store, which makes the screen ask the service.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { createElement } from 'react'
import { type Reply, Services } from '@/services'
import { send } from '@/store'
import { ContactUs } from './ContactUs'

/**
 * Jest lifts jest.mock above the imports and lets its factory name outer variables only if they
 * begin with "mock". The arrow function in the factory reads this one when called, after it has
 * been set.
 */
const mockOpen = jest.fn(async (_url: string) => {})
jest.mock('@/platform/app', () => ({ openUrl: (url: string) => mockOpen(url), openPage: jest.fn() }))

const open = (AppData: object) =>
  render(
    createElement(ContactUs, { navigation: { goBack: jest.fn() }, route: { params: { AppData } } } as never),
  )
/**
 * app_email is empty so that email has to step in, only one social link is filled, and there is no
 * whatsapp_no.
 */
const centre = {
  app_email: '',
  email: 'goa@school.example',
  phone: '0832 2345678',
  socialLink: [{ youTube: 'https://video.example', facebook: '' }],
  latitude: '15.5',
  longitude: '73.8',
}

test('a visitor reads the centre that was chosen, and can call, write and go there', () => {
  open(centre)
  for (const row of [/goa@school/, /\+91-8322345678/])
    fireEvent.press(screen.getByRole('button', { name: row }))
  fireEvent.press(screen.getByText('Get Direction'))
  // The number is shown without its leading 0 but dialled with it. Only the latitude of the map
  // address is checked, as its form depends on the platform.
  expect(mockOpen.mock.calls.flat()).toEqual([
    'mailto:goa@school.example',
    'tel:08322345678',
    expect.stringContaining('15.5'),
  ])
  // The empty facebook entry must not become a link.
  expect(screen.getAllByRole('link')).toHaveLength(1)
  expect(screen.queryByText('Alternative Mobile Number')).toBeNull()
})

// Each row gives the stored text, the number shown and the address dialled. Spaces, hyphens and
// slashes may stand inside a number or between two. A +91 stays in the dialled address, though the
// shown text always has its own.
test.each([
  ['98220 11223 / 98220 11224', '+91-9822011223', 'tel:9822011223'],
  ['9822011223 9822011224', '+91-9822011223', 'tel:9822011223'],
  ['98220-11223-98220-11224', '+91-9822011223', 'tel:9822011223'],
  ['+91 98220 11223 +91 98220 11224', '+91-9822011223', 'tel:+919822011223'],
  ['(0832) 234-5678, ext. 12', '+91-8322345678', 'tel:08322345678'],
  ['020/25671234', '+91-2025671234', 'tel:02025671234'],
  ['(020) / 2567 1234 / 2567 1235', '+91-2025671234', 'tel:02025671234'],
  ['98220/11223', '+91-9822011223', 'tel:9822011223'],
  ['1098/9822011223', '+91-1098', 'tel:1098'],
])('of "%s" the first number counts', (phone, text, address) => {
  open({ ...centre, phone })
  fireEvent.press(screen.getByText(text))
  expect(mockOpen).toHaveBeenLastCalledWith(address)
})

// An empty list has no first record, so the centre from the route is shown.
test.each([
  ['their own school', [{ email: 'own@school.example' }], 'own@school.example'],
  ['the given one when theirs has no details', [], 'goa@school.example'],
])('people who have signed in read %s', async (_case, data, email) => {
  const userData = { user_id: 1, franchiser_id: 5, school_id: 7 }
  send({ type: 'ADD_USER_DATA', payload: { userGroups: [], userId: 1, isloggedIn: true, userData } })
  const ask = jest
    .spyOn(Services, 'ourCentersSchoolDetails')
    .mockResolvedValue({ status: 'success', data } as Reply<never>)
  open(centre)
  // Lets the mocked reply arrive and the screen render again before the text is looked up.
  await act(async () => {})
  expect(ask).toHaveBeenCalledWith({ franchiser_id: 5, school_id: 7 })
  expect(screen.getByText(email)).toBeOnTheScreen()
})
