/*
 * Unticks the one stored class of a multiple picker and checks what the form and the service are
 * told.
 */
import { pass, press, screen, service } from '@test/app'
import { render } from '@testing-library/react-native'
import { send } from '@/store'
import { SubjectDropdown } from './SubjectDropdown'

test('of several classes, the last one unticked leaves neither classes nor sections', async () => {
  service.answer('getsectionDropdown', [{ id: 61, name: 'A' }])
  send({ type: 'ADD_CLASSES', classes: [{ id: 6, name: 'III' }] })
  const reports = { onSelectClass: jest.fn(), onSelectSection: jest.fn() }
  render(<SubjectDropdown multiple defaultClasses="[6]" defaultSections="[61]" {...reports} />)
  await pass()
  expect(screen.getByText('Sections (1 selected)')).toBeOnTheScreen()

  await press('Classes (1 selected)', 'III')
  // Null, not an empty list, tells the form that nothing is left, and it is told once.
  expect(reports.onSelectClass.mock.calls).toEqual([[null]])
  expect(reports.onSelectSection.mock.calls).toEqual([[null]])
  // The service does get an empty list, as the JSON text "[]".
  expect(service.sent('getsectionDropdown')).toEqual([{ class_id: '[6]' }, { class_id: '[]' }])
})
