import { open, press, screen, scrollToEnd, service, type } from '@test/app'

test('a card needs a device and a number; one that was typed and abandoned is never sent', async () => {
  service.answer('rfidStudentTableData', [
    { id: 1001, name: 'Has One', card_number: 77 },
    { id: 1002, name: 'Has None', card_number: null },
  ])
  await open('RFIDAdmin')
  await press('Update card number')
  await type('Enter Card Number', '')
  await press('Save')
  expect(screen.getByText('Please select device!')).toBeOnTheScreen()
  await press('OK', 'Device Type', 'Daycare door', 'Save')
  expect(screen.getByText('Enter Card Number')).toBeOnTheScreen()
  await press('OK')
  await type('Enter Card Number', 'abandoned')
  await press('Close', 'Update card number', 'Save')
  expect(screen.getByText('Card number updated successfully')).toBeOnTheScreen()

  await press('Assign card number')
  await type('Enter Card Number', '77')
  await press('Save')
  expect(screen.getByText('This card belongs to somebody else.')).toBeOnTheScreen()
  await press('OK')
  expect(screen.getByDisplayValue('77')).toBeOnTheScreen()
  await type('Enter Card Number', 'A 78')
  await press('Save')
  expect(screen.getByText('Card Number : A 78')).toBeOnTheScreen()
  expect(service.sent('rfidStudentStore')).toEqual([
    { student_id: '1001', rfid_device_id: '2', card_number: '77' },
    { student_id: '1002', rfid_device_id: '2', card_number: '77' },
    { student_id: '1002', rfid_device_id: '2', card_number: 'A 78' },
  ])
})

test('the staff are narrowed by a designation once that is searched for', async () => {
  await open('RFIDStaff')
  await press('Filter', 'Designation', 'Accountant')
  await scrollToEnd()
  expect(service.sent('rfidStaffTableData').at(-1)).toEqual({ perPage: '10', page: '1' })
  await press('Search')
  expect(screen.getByText('Suresh Kadam')).toBeOnTheScreen()
  expect(screen.queryByText('Meera Iyer')).toBeNull()
})
