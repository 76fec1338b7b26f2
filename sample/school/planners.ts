/*
 * Builds the sample planners and their categories. openPlanners first lays out category, subject
 * and time, then derives the other values, such as sub-category, files and download role, from the
 * place in that list. Inserting or moving an entry therefore also changes the ids and derived
 * values of those after it.
 */
import { day } from './time'

export interface Planner {
  id: number
  subject: string
  category: { id: number; name: string }
  subCategory: { id: number; name: string }
  /** HTML. */
  message: string
  files: string[]
  downloadStatus: 'yes' | 'no'
  /**
   * Unparsed text from the roles below; JSON.parse throws on two of them, the empty one and the
   * one that breaks off.
   */
  downloadRole: string
  at: number
}

/**
 * The first text of a row names the category and the rest its sub-categories. Category 2 gets the
 * id 2, and its sub-categories 21 and 22.
 */
export const plannerCategories = [
  ['Weekly Planners', 'Primary', 'Pre-primary'],
  ['Circulars', 'Fees', 'Outings'],
  ['Worksheets', 'English', 'Mathematics'],
].map(([name, ...subs], place) => ({
  id: place + 1,
  name,
  subCategories: subs.map((name, at) => ({ id: (place + 1) * 10 + at + 1, name })),
}))

const themes =
  'Seeds and plants,Water,Our helpers,Shapes,Festivals,Birds,The seasons,Transport,Our body,Food,Colours,The sky,Animals'.split(
    ',',
  )
const circulars = ['Fees of the second term', 'Visit to the museum', 'Winter uniform', 'Picnic at the lake']

/** Everybody, parents, the staff and the office, nobody, and one that can't be read. */
const roles = ['0', '["3"]', '["1","2"]', '', '["3",']

const messageOn = (subject: string) => `<h3>${subject}</h3>
<p>Dear parents, here is what we have <b>planned</b>. Please read it <i>together with your child</i>.</p>
<ul><li>Monday: a story and a song</li><li>Wednesday: we make something of our own</li><li>Friday: show and tell</li></ul>
<p>Questions are welcome at <a href="mailto:office@alpha.example.in">the office</a>.</p>`

/** The newest first. All weekly planners were posted yesterday: more than a page holds. */
export function openPlanners(): Planner[] {
  // Nothing sorts these rows afterwards, so they have to be written in falling order of time.
  const posted: [category: number, subject: string, at: number][] = [
    ...themes.map((theme, place): [number, string, number] => [0, theme, day(-1, 16, -10 * place)]),
    ...circulars.map((title, place): [number, string, number] => [1, title, day(-2 - place, 9, 30)]),
    ...themes.map((theme, place): [number, string, number] => [
      2,
      `Worksheet: ${theme}`,
      day(-7 - 2 * place, 11),
    ]),
  ]
  // Place 13, the first circular, gets id 9314, the sub-category 'Outings', two files, download
  // status 'no' and an empty role.
  return posted.map(([folder, subject, at], place) => ({
    id: 9301 + place,
    subject,
    category: plannerCategories[folder],
    subCategory: plannerCategories[folder].subCategories[place % 2],
    message: messageOn(subject),
    files:
      place % 4 === 3
        ? []
        : [
            `/files/document/${subject.toLowerCase().replace(/\W+/g, '-')}.pdf`,
            `/files/scene/${place + 1}.png`,
          ],
    downloadStatus: place % 7 === 6 ? 'no' : 'yes',
    downloadRole: roles[place % roles.length],
    at,
  }))
}

/** The module under which an account's unread planners are counted. */
export const plannerModuleOf = (account: { child?: unknown }) => (account.child ? '33' : '122')
