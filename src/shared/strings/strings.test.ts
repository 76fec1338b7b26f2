/*
 * Checks that each offered language leaves no text blank, and that overlapping switches end with
 * the last one asked for.
 */
import { languages, strings } from '.'

test.each(languages.map(({ code, label }) => [label, code]))('%s is complete', async (_label, code) => {
  await strings.setLanguage(code)
  const { setLanguage, ...texts } = strings
  expect(Object.entries(texts).filter(([, text]) => !text.trim())).toEqual([])
  expect(strings.log_out === 'Log Out').toBe(code === 'en')
})

test('the language chosen last stays, whichever loads first', async () => {
  // Kannada is still loading when English is chosen, so its late texts must be dropped.
  await Promise.all([strings.setLanguage('kann'), strings.setLanguage('en')])
  expect(strings.attendacne).toBe('Attendance')
  await strings.setLanguage('kann')
  await strings.setLanguage('xx')
  expect(strings.attendacne).toBe('ಹಾಜರಾತಿ')
})
