/*
 * Walks an admin through the visitor register, the gate passes and the cameras by tapping and
 * reading what the phone shows. Within a journey the steps build on each other: a record saved by
 * one tap is found again by its text in a later one, so their order can't change. The results are
 * read from the screen, except that the free access is checked in the request sent to the school.
 */
import type { Journey } from './phone'

export const journeys: Record<string, Journey> = {
  'the front desk signs a visitor in and out': async phone => {
    await phone.open({ as: 'admin', open: 'VisitorRegistor' })
    await phone.tap('Add')
    await phone.type('Enter Name', 'Leela Bhatt')
    await phone.type('Enter Meeting Person', 'Meera Iyer')
    await phone.tap('Select in time', 'Done')
    await phone.type('Enter Mobile Number', '9822040001')
    await phone.type('Enter Reason', 'Admission of her son')
    await phone.type('Enter Total Visitors', '2')
    // The taps run on past the first Save: the new visitor is opened by name, given an out time
    // and saved again, so the name must match the one typed above.
    await phone.tap('Save', 'Leela Bhatt', 'Out Time', 'Select Time', 'Done', 'Save')
    await phone.sees('Updated Successfully!')
    await phone.tap('OK')
    // The field may be gone only because the out time is stored; before that, the taps above
    // needed it.
    await phone.seesNo('Out Time')
  },

  'the front desk accepts a request for a pass, marks the child out, and issues one for an aunt':
    async phone => {
      await phone.open({ as: 'admin', open: 'GatePassSchool' })
      // GP-1801 is tapped twice because it moves: first it is accepted under Pending, then found
      // under Issued to be marked out.
      await phone.tap('Pending', 'GP-1801', 'Accept', 'Ok', 'Issued', 'GP-1801', 'Mark out')
      await phone.sees('Marked Out Successfully')
      await phone.tap('Ok')
      await phone.seesNo('Mark out')

      await phone.tap('Close', 'Add', 'Select Class', 'Nursery', 'Select Section', 'B')
      await phone.tap('Select Student Name', 'Diya Sharma', 'Select accompanied by', 'Other', 'Add Photo')
      await phone.pickFiles('Take a photo', 'assets/brands/sample.png')
      await phone.sees('Change Photo')
      // Playwright matches labels by part of their text unless told to be exact, so a short word
      // such as Name could also hit a longer label that contains it.
      await phone.page.getByLabel('Purpose', { exact: true }).fill('Her grandmother is ill')
      await phone.page.getByLabel('Name', { exact: true }).fill('Anjali Sharma')
      await phone.type('Relatonship', 'Aunt')
      await phone.tap('Generate Gate Pass', 'Ok', 'Diya Sharma')
      await phone.sees('Anjali Sharma')
    },

  'the principal adds a camera, assigns it to a class and gives a family free access': async phone => {
    await phone.open({ as: 'admin', open: 'CCTVList' })
    await phone.tap('Add', 'Add Camera')
    await phone.type('Camera No', '13')
    await phone.type('CAM1', 'Art room')
    await phone.type('Streaming URL', 'rtsp://192.0.2.40/live')
    await phone.type('Description', 'The easels')
    await phone.tap('Add Camera', 'Art room', 'Play')
    // The stream's host lies in a range reserved for documentation, so nothing answers there and
    // the error is the expected outcome of Play.
    await phone.sees('Error play video, please try again')

    await phone.tap('Back', 'Assigned Cameras', 'Select Class', 'IV', 'Select Section', 'A', 'Search')
    await phone.tap('Add', 'Assign Camera', 'Select Class', 'IV', 'Select Section', 'A')
    await phone.tap('Select Camera Select Camera', 'Art room', 'From', 'Done', 'To', 'Done', 'Assign')
    await phone.sees('IV | A')

    await phone.open({ as: 'admin', open: 'Access' })
    await phone.page.getByRole('switch', { name: 'Choose Plan' }).first().click()
    await phone.page.getByText('Valid Till').first().click()
    await phone.tap('Done')
    await phone.seesNo('Done')
    // Only the latest request counts, as the switch and the date may each have sent one.
    const sent = (await phone.requests('cctv-assign-student-store-update')).at(-1)?.params
    // A missing request fails on the first test already. Number turns a missing date into NaN and
    // an empty one into 0, and both are rejected like a date of 0.
    if (sent?.choose_plan !== '2' || !Number(sent.validity_date))
      throw new Error(`Not free until a date: ${JSON.stringify(sent)}`)
  },
}
