/*
 * Opens five forms and looks up each demanded field by its whole label. The words and the nested
 * star are matched as one text, with a single space between them.
 */
import { open, screen } from '@test/app'

test.each([
  ['AddHomeWork', ['Homework Type *', 'Schedule Type : *', 'Class *']],
  ['AddVirtualClass', ['Meeting Type *', 'Schedule Type *']],
  ['AddAdditionalFees', ['Select Fee Type *', 'Generate Receipt *']],
  ['AddTutorial', ['Select Class *', 'Select Section *', 'Select Subject *', 'Category *']],
  ['Comment', ['Select Class *', 'Select Section *', 'Students *']],
] as const)('what %s demands has a star, and all stars look alike', async (form, labels) => {
  await open(form, { params: undefined })
  for (const label of labels) expect(screen.getByText(label)).toBeOnTheScreen()
})
