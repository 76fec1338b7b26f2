import type { Entries, Field } from '@/components/enquiry/fields'
import { recordOf, refusalOf, sectionsOf } from './enquiryForm'

const field = (field_name: string, field_type = '2', more: Partial<Field> = {}): Field => ({
  field_name,
  label: field_name,
  field_type,
  required: '0',
  visibility: '1',
  ...more,
})
const hidden = { visibility: '0', required: '1' }
const definition = [
  {
    section_name: 'Student',
    section_data: [
      field('enquiry_type_id', '1'),
      field('name'),
      field('sex', '1'),
      field('code', '2', hidden),
    ],
  },
  { section_name: 'Follow Up', section_data: [field('next', '4')] },
  { section_name: 'Office', section_data: [field('remark', '3', hidden)] },
  { section_name: 'Nothing', section_data: [] },
]

test('visitors get the sections that show something, without those of the office', () => {
  const expected = [['Student', ['name', 'sex', 'code']]]
  for (const sent of [definition, JSON.stringify(definition)])
    expect(
      sectionsOf(sent).map(section => [
        section.section_name,
        section.section_data.map(({ field_name }) => field_name),
      ]),
    ).toEqual(expected)
  expect(sectionsOf('<html>')).toEqual([])
})

const required = { required: '1' }
const classes = [{ id: 3, name: 'Nursery' }]
test.each<[string, Field[], Entries, string | undefined]>([
  ['a missing name', [field('Name', '2', required)], { Name: ' ' }, 'Please fill required details Name'],
  ['a missing class', [field('class_id', '1')], {}, 'Please fill required details class_id'],
  ['a choice from nothing', [field('hobby', '1', required)], {}, undefined],
  [
    'an address without a dot',
    [field('Email')],
    { Email: 'a@b' },
    'Please enter a valid email address for Email',
  ],
  ['an address', [field('Email')], { Email: 'a@b.in' }, undefined],
  ['a number with blanks', [field('Mobile')], { Mobile: '98220-11 223' }, undefined],
  [
    'a number with its country',
    [field('Phone')],
    { Phone: '+91 9822011223' },
    'Please enter a valid 10-digit mobile number for Phone',
  ],
])('%s', (_case, fields, entries, words) => {
  const optionsOf = ({ field_name }: Field) => (field_name === 'class_id' ? classes : [])
  const refusal = refusalOf({ fields, entries, optionsOf, branch: 1, types: [1] })
  expect(refusal && [refusal.title, refusal.text].filter(Boolean).join(' ')).toBe(words)
})

test('the enquiry goes to the chosen branch, whatever fields the form has', () => {
  const sections = [
    { section_name: '', section_data: [field('name'), field('sex', '1'), field('school_id')] },
  ]
  expect(recordOf(sections, { name: 'Asha ', school_id: 9 }, 7, [1, 2])).toEqual({
    name: 'Asha ',
    sex: undefined,
    school_id: 7,
    branch_id: 7,
    type: 'both',
  })
  expect(recordOf([], {}, 7, ['2']).type).toBe('2')
})
