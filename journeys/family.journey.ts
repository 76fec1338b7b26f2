/*
 * Plays what families ask of the school: a gate pass, a camera plan, photos, a change of address
 * and a hall ticket. The pass goes from the parent to the office and back, with the phone opened
 * anew for each side, and is followed by its number. Where a file is handed out, the browser's own
 * download event is the proof, and not a message on the screen.
 */
import type { Journey, Phone } from './phone'

/**
 * Several cards may carry the same button, so the first visible one with exactly this name is
 * taken.
 */
const first = (phone: Phone, name: string) =>
  phone.page.getByRole('button', { name, exact: true }).filter({ visible: true }).first()

/**
 * The press comes as a function so that it can't start before the wait for the download stands. A
 * promise handed over would already be running.
 */
async function downloads(phone: Phone, press: () => Promise<void>) {
  const download = phone.page.waitForEvent('download')
  await press()
  await download
}

export const journeys: Record<string, Journey> = {
  'a mother asks for a pass for the grandfather, and downloads it once it is approved': async phone => {
    await phone.open({ as: 'parent', open: 'GatePassStudent' })
    await phone.tap('Add', 'Select accompined by', 'Other')
    await phone.page.getByLabel('Name', { exact: true }).fill('Mohan Sharma')
    await phone.type('Relatonship', 'Grandfather')
    await phone.tap('Generate Gate Pass', 'Ok', 'GP-1824')
    await phone.sees('Mohan Sharma')
    // Before the office has accepted the pass, there must be nothing to download. This makes the
    // download further down a proof of the approval.
    await phone.seesNo('Download')

    await phone.open({ as: 'admin', open: 'GatePassSchool' })
    await phone.tap('Pending', 'GP-1824', 'Accept', 'Ok')

    await phone.open({ as: 'parent', open: 'GatePassStudent' })
    await phone.tap('GP-1824')
    await downloads(phone, () => phone.tap('Download'))
  },

  'a father buys a camera plan, looks into the classroom and saves photos of sports day': async phone => {
    await phone.open({ as: 'parent', open: 'ListCCTV' })
    await phone.tap('Packs')
    await first(phone, 'Buy').click()
    await phone.tap('UPI', 'Continue', 'Pay')
    await phone.sees('Your subscription is activated.')
    await phone.tap('Ok')
    await phone.sees('Remaining Days: 30')
    // The message shows that the plan is active, but not how often it was booked. Counting the
    // requests catches a payment that was sent twice.
    const booked = await phone.requests('process-cctv-payment')
    if (booked.length !== 1) throw new Error(`The plan was booked ${booked.length} times.`)

    await phone.tap('CCTV', 'Classroom', 'Play')
    // The sample school's cameras rest in the last minute of the day.
    await phone.page.getByTitle('Web page').or(phone.page.getByText('Camera is not active!')).waitFor()

    await phone.open({ as: 'parent', open: 'ParentGallery' })
    await phone.tap('Sports Day Prac...')
    // Photo 1 is held and the two others are tapped, so three pictures go into a single download.
    await phone.hold(first(phone, 'Photo 1'), 1300)
    await phone.tap('Photo 2', 'Photo 4', 'Download')
    await phone.sees('All images are saved successfuly')
  },

  'a family that has moved sends its new address with a proof, and fetches a hall ticket': async phone => {
    await phone.open({ as: 'parent', open: 'EditProfileCommon', with: { name: 'Aarav Sharma' } })
    // The address stands further on in the form, and both earlier steps are passed without a
    // change.
    await phone.tap('Next', 'Next')
    await phone.type('Enter Current Address', '5, Hill Road, Pune')
    await phone.tap('Profile & Documents', 'Add Documents')
    await phone.pickFiles('Choose file', {
      name: 'lease.pdf',
      mimeType: 'application/pdf',
      buffer: Buffer.from('%PDF-1.4'),
    })
    // The name of the file shows that the proof is attached. Submit must wait for that.
    await phone.sees('lease.pdf')
    await phone.tap('Submit')
    await phone.sees('kindly please wait for approval')

    await phone.open({ as: 'parent', open: 'ExamParent' })
    // The tap is wrapped in a function here too, so that downloads() can listen first.
    await downloads(phone, () => first(phone, 'View Hall Ticket').click())
  },
}
