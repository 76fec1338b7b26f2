/*
 * Puts media and notices into the school: a teacher's photo album, an alert from the office, and a
 * video for Google Drive. Forms are filled through one helper that opens a field's sheet, ticks
 * entries and confirms. Uploads use the sample pictures and film, and the album journey also
 * breaks one upload to see that the photos still arrive once each.
 */
import type { Journey, Phone } from './phone'

/**
 * The first picture alone serves as the cover; all three are uploaded to the album.
 */
const pictures = ['sample', 'riverside', 'universal'].map(name => `assets/brands/${name}.png`)

/** Ticks entries in the sheet of a field that is still empty. */
async function choose(phone: Phone, field: string, ...entries: string[]) {
  // An empty field is labelled with its name and the word Select, such as "Class Select", so this
  // finds the field only before something is chosen.
  await phone.tap(`${field} Select`)
  for (const entry of entries) await phone.tap(entry)
  await phone.tap('Done')
}

export const journeys: Record<string, Journey> = {
  'a teacher fills a new album on a shaky connection and hides a blurred photo': async phone => {
    await phone.open({ as: 'teacher', open: 'Gallery' })
    await phone.tap('Add')
    await choose(phone, 'Class', 'III')
    await choose(phone, 'Section', 'A')
    await phone.type('Enter Title', 'Paper Boats')
    await phone.tap('Select Date')
    await phone.tap('Done')
    await phone.tap('Select Cover Image')
    await phone.pickFiles('Choose from gallery', pictures.slice(0, 1))
    await phone.sees(/^Cover image$/)
    await phone.tap('Save')
    await phone.tap('Paper Boats')

    await phone.sees('No result found')
    await phone.tap('Add')
    await phone.pickFiles('Choose from gallery', pictures)
    phone.allows(/Failed to load resource/)
    // Only the first upload is refused, so sending again can succeed without resetting the fault.
    await phone.school('faults', { on: 'post gallery-image-upload', as: '503', times: 1 })
    await phone.tap('Upload Images')
    await phone.tap('Yes')
    await phone.sees(/Error while uploading image/)
    // Yes stands here twice: it first confirms the upload, then the hiding of the third photo.
    for (const words of ['OK', 'Send again', 'Upload Images', 'Yes', 'Hide photo 3', 'Yes'])
      await phone.tap(words)
    // The button's label turns from Hide to Show when the photo is hidden, so waiting for it
    // proves that the change has arrived.
    await phone.page.getByLabel('Show photo 3').waitFor()
    const sent = await phone.requests('gallery-image-upload')
    // One refusal and three successes make four requests. A photo sent twice would add another
    // 200, and a lost one would leave a 200 out.
    if (sent.map(({ status }) => status).join() !== '503,200,200,200')
      throw new Error(`Not each photo went once: ${JSON.stringify(sent)}`)

    // Letting go of a long press leaves the photo marked.
    await phone.hold(phone.page.getByLabel('Photo 1', { exact: true }), 1200)
    for (const words of ['More options', 'Delete', 'Yes']) await phone.tap(words)
    // With photo 1 deleted the others move up, so the hidden photo 3 is now number 2 and must
    // still be hidden.
    await phone.page.getByLabel('Show photo 2').waitFor()
  },

  'the office sends an alert in a new category and looks up who has not seen it': async phone => {
    await phone.open({ as: 'admin', open: 'InstaAlert' })
    await phone.tap('Category')
    await phone.tap('Add')
    await phone.type('Enter Category', 'Weather')
    await phone.tap('Save')
    await phone.sees('Weather')
    // Looked up as a tab, so that the same words elsewhere on the screen can't be hit.
    await phone.page.getByRole('tab', { name: 'Insta Alert' }).click()
    await phone.tap('Add')
    // Choosing both School and Daycare means that the form needs a class and section as well as a
    // daycare category further down.
    await choose(phone, 'For', 'School', 'Daycare')
    await choose(phone, 'Class', 'III')
    await choose(phone, 'Section', 'A')
    await phone.tap('Select Category')
    await phone.tap('Weather')
    await choose(phone, 'Daycare Category', 'Full Day Care')
    await phone.type('Enter Alert Comment', 'Heavy rain: the school closes at noon.')
    for (const words of ['Save', 'Ok']) await phone.tap(words)
    // The form has to be closed before the list is searched for the new alert.
    await phone.seesNo('Add Alert')
    // Goes from the alert through its details to class III and section A, where the students are
    // listed with whether they have seen it.
    for (const words of ['Weather', 'Details', 'III', 'A']) await phone.tap(words)
    await phone.sees('Aarav Sharma')
    await phone.sees('Unseen')
  },

  'the office puts a video into its Google Drive': async phone => {
    await phone.open({ as: 'admin', open: 'SignInGoogle' })
    await phone.tap('Sign In With Google')
    await choose(phone, 'Class', 'III')
    await choose(phone, 'Section', 'A')
    await phone.type('Enter Title', 'Sack race')
    await phone.tap('Add Video')
    await phone.pickFiles('Choose from gallery', ['sample/files/film.webm'])
    await phone.tap('Upload')
    await phone.sees('Video Added Successfully')
  },
}
