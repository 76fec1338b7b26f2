/*
 * Draws texts of several lengths over the started app and lets afterEach judge them by the
 * findings that phone.rest has gathered. Each test takes its own layer away again with the
 * function that show returns.
 */
import { View } from 'react-native'
import { Layer } from '@/components/base/Layer'
import { ReadMoreComponent } from '@/components/lists/ReadMoreComponent'
import { present } from '@/platform/overlays'
import { AboutSchool } from '@/screens/welcome/visitor/AboutSchool'
import { phone } from './phone'

// A phone never measures a text as higher than its box.

const sentence = 'The school’s garden is open to all families on Saturday. '

beforeAll(phone.start)
// This is the whole check of the test with many sentences, which expects nothing itself: a layout
// that flips between two places is a finding.
afterEach(async () => {
  expect(phone.takeFindings()).toEqual([])
})
afterAll(phone.closeWindow)

async function show(content: React.ReactNode) {
  // Drops what the start has left behind, so that a finding belongs to the content shown here.
  phone.takeFindings()
  const close = present(
    <Layer>
      <View style={{ marginTop: 50 }}>{content}</View>
    </Layer>,
  )
  await phone.rest()
  return close
}

test('a text of more than four lines can be unfolded, and a short one has nothing more', async () => {
  const close = await show(<ReadMoreComponent msg="Note">{sentence.repeat(9)}</ReadMoreComponent>)
  await phone.press('Read more')
  expect(phone.texts()).toContain('Read less')
  close()
  const closeShort = await show(<ReadMoreComponent msg="Note">{sentence}</ReadMoreComponent>)
  expect(phone.texts()).not.toContain('Read more')
  closeShort()
})

test.each([1, 9, 40])('what a school says about itself in %s sentences stands still', async count => {
  const close = await show(<AboutSchool name="Alpha School" about={sentence.repeat(count)} />)
  await phone.rest()
  close()
})
