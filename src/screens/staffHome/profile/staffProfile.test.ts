/*
 * Follows a staff record through profileOf and requestOf, and checks what would reach the service:
 * the names of the fields, the new files and the school's own attributes. No screen is rendered
 * and no service is called.
 */
import type { PickedFile } from '@/components/files/pickedFiles'
import { profileOf, requestOf } from './staffProfile'

const file = (name: string): PickedFile => ({ uri: `blob:${name}`, name, type: 'application/pdf' })
const saved = { id: 4, title: 'Degree.pdf' }
const attributes = [
  { attribute_name: 'Hobbies', attribute_type: 'text', attribute_value: 'Chess' },
  { attribute_name: 'Police verification', attribute_type: 'file' },
]
/**
 * Holds the text null both plain and in quotes, and lacks most fields; the test expects empty
 * texts for these.
 */
const record = {
  name: 'Kavita',
  gender: 'Female',
  current_address: 'Pune',
  marital_status: 'null',
  previous_experience: '"null"',
  image: '/files/1.png',
  other_attributes_data: JSON.stringify(attributes),
  staff_document: [saved],
}

test('a profile goes back whole, under the names of the request', () => {
  const request = requestOf(profileOf(record))
  expect(request).toMatchObject({
    name: 'Kavita',
    sex: 'Female',
    address: 'Pune',
    marital_status: '',
    previous_experience: '',
    father_birthdate: '',
    image: '/files/1.png',
    other_attributes_data: JSON.stringify([attributes[0]]),
  })
  // The pattern minds capitals: image may be there, but profileImage may not, as no new picture
  // was picked.
  expect(Object.keys(request).filter(name => /gender|current|Image|document/.test(name))).toEqual([])
})

// The saved document stands between the two new ones, so paper.pdf must get number 1 and not its
// place in the list, 2.
test('only new documents are sent, numbered among themselves, and a new picture twice', () => {
  const [letter, photo, paper] = [file('letter.pdf'), file('me.png'), file('paper.pdf')]
  const profile = { ...profileOf(record), documents: [letter, saved, paper], picked: { image: photo } }
  expect(requestOf(profile)).toMatchObject({
    'documentFile[0]': letter,
    'documentTitle[0]': 'letter.pdf',
    'documentFile[1]': paper,
    'documentTitle[1]': 'paper.pdf',
    image: photo,
    profileImage: photo,
  })
  // The name is given as a list because Jest would read the brackets in a plain text as a path.
  expect(requestOf(profile)).not.toHaveProperty(['documentFile[2]'])
})

// Only the unreadable text leaves the field out of the request; the others send an empty list.
test.each([
  ['no text', undefined, '[]'],
  ['another record', '{}', '[]'],
  ['a text that can’t be read', '[{"attri', undefined],
])('the school’s own fields, kept as %s, do no harm', (_case, other_attributes_data, sent) => {
  const profile = profileOf({ ...record, other_attributes_data })
  expect(profile.name).toBe('Kavita')
  expect((requestOf(profile) as Record<string, unknown>).other_attributes_data).toBe(sent)
})
