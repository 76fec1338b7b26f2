/*
 * Checks which id is read from each form of video link, and which links count as Google's own.
 */
import { isDriveLink } from '@/components/files/GooglePlayer'
import { youtubeId } from './youtubeId'

// The last marker wins: in /v/one?x=1&v=two, "&v=" comes after "v/", so the id is "two".
test.each([
  ['https://www.youtube.com/watch?v=aqz-KE-bpKQ&t=3', 'aqz-KE-bpKQ'],
  ['https://www.youtube.com/watch?list=7&v=aqz-KE-bpKQ', 'aqz-KE-bpKQ'],
  ['https://youtu.be/aqz-KE-bpKQ?t=3', 'aqz-KE-bpKQ'],
  ['https://www.youtube.com/shorts/aqz-KE-bpKQ#top', 'aqz-KE-bpKQ'],
  ['https://www.youtube.com/embed/short', 'short'],
  ['https://www.youtube.com/v/one?x=1&v=two', 'two'],
  ['https://school.example/films', undefined],
  ['https://youtu.be/', undefined],
  [undefined, undefined],
])('%s plays %s', (link, id) => {
  expect(youtubeId(link)).toBe(id)
})

test('only Google itself gets the Google account', () => {
  expect(isDriveLink('https://www.googleapis.com/drive/v3/files/1?alt=media')).toBe(true)
  // Here Google's host stands only in the query, which must not count.
  expect(isDriveLink('https://films.example/?from=www.googleapis.com')).toBe(false)
})
