import { fireEvent, render, screen } from '@testing-library/react-native'
import { openUrl } from '@/platform/app'
import { HtmlView } from './HtmlView'

jest.mock('@/platform/app', () => ({ openUrl: jest.fn() }))

test('scripts, frames and pictures of the phone are left out', async () => {
  const html = `<p onclick="steal()">Bring a <b>hat</b></p><script>steal()</script>
    <iframe src="https://example.in">framed</iframe><form>Steal <font>it</font></form>
    <template>secret</template><img src="file:///data/secret.png" alt="secret">`
  render(<HtmlView html={html} />)
  await screen.findByText('Bring a hat', {}, { timeout: 25_000 })
  expect(JSON.stringify(screen.toJSON())).not.toMatch(/steal|framed|secret/i)
})

test.each([
  [
    'School is <font color=red>closed on <b>Monday</b></font> this week',
    'School is closed on Monday this week',
  ],
  ['<center>Sports Day</center>All <label>are</label> welcome', 'All are welcome'],
  ['<o:p>Bring <constructor>water</constructor></o:p><p>and a hat', 'Bring water'],
  ['<table><caption>Lunch</caption><tr><td>Rice</td></tr></table>', 'Lunch'],
])('%s reads "%s"', async (html, line) => {
  render(<HtmlView html={html} />)
  expect(await screen.findByText(line)).toBeOnTheScreen()
})

test.each([
  ['https://example.in/list', true],
  ['mailto:office@example.in', true],
  ['tel:02041234599', true],
  ['javascript:steal()', false],
  ['sms:123', false],
  ['/inside', false],
])('the link %s opens: %s', async (link, opens) => {
  jest.mocked(openUrl).mockClear()
  render(<HtmlView html={`<a href="${link}">here</a>`} />)
  fireEvent.press(await screen.findByText('here'))
  expect(jest.mocked(openUrl).mock.calls).toEqual(opens ? [[link]] : [])
})
