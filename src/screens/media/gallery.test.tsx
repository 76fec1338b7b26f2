/*
 * Drives the gallery's tabs and its album and video forms through the same kind of test service.
 * The tests cover which tab opens first, the rights of each tab, marking and deleting, and records
 * that hang, fail or come in odd shapes. Several compare the whole request, so a field too many
 * fails as surely as a wrong one.
 */
import { longPress, open, pass, press, route, screen, service, type } from '@test/app'

/**
 * Videos default to no rights at all, so a test that names only the albums' rights gets a teacher
 * who is shut out of the videos.
 */
const teacher = (albums: string[], videos: string[] = []) => ({
  as: 'teacher',
  user: { crud_rights: { 22: { 72: albums }, 26: { 73: videos } } },
})

// The params come as an array, as an object or nested under notification_data, and 26 leads to the
// videos both as text and as number.
test.each([
  [['72'], 'Museum Trip'],
  [{ module_id: '26' }, 'Our choir'],
  [{ notification_data: { module_id: 26 } }, 'Our choir'],
])('opened with %j the gallery shows "%s"', async (params, title) => {
  await open('Gallery', { as: 'admin', params })
  expect(screen.getByText(title)).toBeOnTheScreen()
})

test('each tab has its own rights, and editing takes the update right', async () => {
  // With these rights the albums are listed, but can be neither opened nor edited.
  await open('Gallery', teacher(['0', '3']))
  await press('Museum Trip')
  expect(screen.getByText("Sorry! You don't have the permission to view.")).toBeOnTheScreen()
  await longPress('Museum Trip')
  await press('More options', 'Edit')
  expect(screen.getByText("Sorry! You don't have the permission to edit.")).toBeOnTheScreen()
  await press('Videos')
  expect(screen.getByText(/permission to access the list/)).toBeOnTheScreen()
  // The list must not even be asked for, rather than be fetched and hidden.
  expect(service.sent('getVideoListAdmin')).toEqual([])
})

test('while a card is marked a video only ends the mark, and an album opens', async () => {
  await open('Gallery', { as: 'admin', params: { module_id: '26' } })
  await longPress('Our choir')
  await press('Fire drill')
  expect(route().name).toBe('Gallery')
  await press('Photos')
  // The mark sits on another album than the one pressed next, which still opens.
  await longPress('Garden Club')
  await press('Museum Trip')
  expect(route()).toMatchObject({ name: 'SubListGallery', params: { id: 602, isAdmin: true, isRight: true } })
})

test('an album is deleted after a "Yes"; its details name its classes', async () => {
  await open('Gallery', { as: 'admin' })
  await press('About Museum Trip')
  expect(screen.getByText('A, B, C')).toBeOnTheScreen()
  await press('Close')
  await longPress('Museum Trip')
  // After "NO" the menu opens again without a new long press, so the mark must outlast a declined
  // delete. Only the "Yes" may send, hence one request.
  await press('More options', 'Delete', 'NO', 'More options', 'Delete', 'Yes')
  expect(service.sent('deleteAlbumAdmin')).toEqual([{ id: '602' }])
  expect(screen.queryByText('Museum Trip')).toBeNull()
})

test('an album whose record hangs says so, also to whoever goes on to another one', async () => {
  await open('Gallery', { as: 'admin' })
  service.hang('editAlbumAdmin')
  await longPress('Museum Trip')
  await press('More options', 'Edit')
  // The form must not wait for ever: after 15 seconds without an answer it offers "Go on".
  await pass(15_000)
  await press('Go on')
  await longPress('Garden Club')
  await press('More options', 'Edit')
  // No time has passed since the second album was opened, so the notice has to be there at once
  // and not after another 15 seconds.
  expect(screen.getByText("The school hasn't answered yet.")).toBeOnTheScreen()
})

// Classes may come as an empty text instead of a list, or as a list holding null and a blank
// section.
test.each([[''], [[null, { class_name: 'III', section: '' }]]])(
  'the details open though their classes read %j',
  async classData => {
    service.answer('getAlbumListAdmin', [{ id: 1, title: 'Picnic', added_by: 'Meera', classData }])
    await open('Gallery', { as: 'admin' })
    await press('About Picnic')
    expect(screen.getByText('Meera')).toBeOnTheScreen()
  },
)

// Kind "1" goes with classes and sections, kind "2" with categories, and neither may send the
// other's fields.
test.each([
  ['Museum Trip', { id: '602', gallery_type: '1', class_id: '[6]', section_id: '[61,62,63]' }],
  ['Daycare Picnic', { id: '606', gallery_type: '2', category_id: '[1,2,3,4,5]' }],
])('"%s" saved untouched keeps its kind and audience, though numbers come as texts', async (title, kept) => {
  await open('Gallery', { as: 'admin' })
  service.weather('texts')
  await longPress(title)
  await press('More options', 'Edit', 'Save')
  // Ten digits are Unix seconds; milliseconds would have thirteen.
  expect(service.sent('updateAlbumAdmin')).toEqual([
    {
      ...kept,
      gallery_title: title,
      gallery_date: expect.stringMatching(/^\d{10}$/),
      gallery_description: expect.any(String),
      cover_image: expect.stringContaining('/files/scene/'),
    },
  ])
  expect(route().name).toBe('Gallery')
})

test('an album needs its fields, and then its cover', async () => {
  // As the load fails, the form is left with the album handed over, which has neither title nor
  // cover, so both checks come up in turn.
  service.fail('editAlbumAdmin')
  const album = { id: 9, gallery_type: 1, date_added: 1777800000, class_id: '[6]', section_id: '[61]' }
  await open('AddPhoto', { params: { data: [album] } })
  await press('Save')
  expect(screen.getByText('Can not leave empty!')).toBeOnTheScreen()
  await press('OK')
  // One space is enough to get past the first check and on to the cover.
  await type('Enter Title', ' ')
  await press('Save')
  expect(screen.getByText('Please select cover image!')).toBeOnTheScreen()
})

test('a video whose own load fails is still changed, not added a second time', async () => {
  service.fail('editVideoAdmin')
  // The id must survive the failed load, as it makes the save an update; the request then equals
  // this record field by field.
  const video = { id: '951', video_title: 'Assembly', video_link: 'x', class_id: '[6]', section_id: '[61]' }
  await open('AddVideo', { params: { data: [video] } })
  expect(screen.getByText('Edit Videos')).toBeOnTheScreen()
  await press('Save')
  expect(service.sent('updateVideoAdmin')).toEqual([video])
})

test.each(['AddPhoto', 'AddVideo'] as const)('%s adds nothing without the add right', async name => {
  // Both forms open without an id, the case in which the add right is tested; an existing record
  // would not need it.
  await open(name, teacher(['0', '4'], ['0', '4']))
  await press('Save')
  expect(screen.getByText("Sorry! You don't have the permission to add.")).toBeOnTheScreen()
})
