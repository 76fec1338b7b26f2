/*
 * Fills a short table of families out to complete admission enquiries, and makes a further enquiry
 * from the fields of a submitted form. Both ways give the same fixed fields, while the rest of the
 * form travels along under its own field names. In the table the place of a row decides much of
 * the result, such as its id, occupations and phone numbers, so a row put in the middle changes
 * those after it.
 */
import { bygone, day, now } from './time'

export interface Enquiry {
  id: number
  student_name: string
  status: string
  enquiry_date: number
  lead_status: string
  /**
   * An empty string means that no follow-up is set, so test for it before calculating with the
   * date.
   */
  next_followup: number | ''
  comments: string
  followup_trans: { added_by: string; next_followup: number | ''; comments: string }[]
  /** The rest of the form, as the school has set it up. */
  [field: string]: unknown
}

/**
 * The columns are child, status, lead status, days from today, class id and father. Rows run from
 * the newest to the oldest, which lets the ids fall from 1012 to 990 along with the dates.
 */
const asked: [string, string, string, number, number, string][] = [
  ['Advik Bansal', 'New', 'Hot', 0, 1, 'Vikas Bansal'],
  ['Ira Deshmukh', 'New', 'Warm', -1, 2, 'Sachin Deshmukh'],
  ['Zoya Ansari', 'Follow Up', 'Hot', -3, 1, 'Faiz Ansari'],
  ['Neil D’Souza', 'Follow Up', 'Warm', -6, 4, 'Kevin D’Souza'],
  ['Tanvi Hegde', 'Converted', 'Hot', -9, 2, 'Ramesh Hegde'],
  ['Aryan Thakur', 'Dropped', 'Cold', -12, 7, 'Mahesh Thakur'],
  ['Mira Sen', 'Follow Up', 'Cold', -15, 3, 'Anirban Sen'],
  ['Kian Mistry', 'New', 'Cold', -17, 1, 'Cyrus Mistry'],
  ['Aditi Rane', 'Converted', 'Warm', -22, 5, 'Ganesh Rane'],
  ['Vivaan Saxena', 'Follow Up', 'Warm', -26, 2, 'Rohit Saxena'],
  ['Sara Thomas', 'Dropped', 'Warm', -31, 6, 'George Thomas'],
  ['Reyansh Bhatt', 'Converted', 'Hot', -38, 1, 'Hitesh Bhatt'],
  ['Anvi Gokhale', 'New', 'Warm', -41, 1, 'Mandar Gokhale'],
  ['Rehan Shaikh', 'Follow Up', 'Hot', -45, 3, 'Imran Shaikh'],
  ['Kiara Fernandes', 'Dropped', 'Cold', -48, 2, 'Joel Fernandes'],
  ['Shaurya Pawar', 'Converted', 'Hot', -52, 4, 'Nitin Pawar'],
  ['Nitya Raman', 'New', 'Cold', -55, 1, 'Karthik Raman'],
  ['Arhaan Kapadia', 'Follow Up', 'Warm', -59, 5, 'Farhan Kapadia'],
  ['Ovi Jagtap', 'Converted', 'Warm', -63, 2, 'Amol Jagtap'],
  ['Daksh Lodha', 'Dropped', 'Hot', -66, 6, 'Paras Lodha'],
  ['Inaaya Merchant', 'Follow Up', 'Cold', -70, 1, 'Salim Merchant'],
  ['Ved Apte', 'New', 'Hot', -74, 3, 'Shrikant Apte'],
  ['Myra Chawla', 'New', 'Cold', -79, 2, 'Gaurav Chawla'],
]

/**
 * The space at the end makes the whole first name count. A girl added to the table needs her name
 * here as well, or she is entered as "Male".
 */
const girls = /^(Ira|Zoya|Tanvi|Mira|Aditi|Sara|Anvi|Kiara|Nitya|Ovi|Inaaya|Myra) /
const programmes = ['both', 'school', 'school', 'both', 'school', 'daycare']

/**
 * Used for the rows 2, 7, 12, 17 and 22, where its fields replace the empty `mother_name`. The
 * surname is the second word of the father's name, so he needs two words.
 */
const motherOf = (father: string, index: number) => {
  const name = ['Neha', 'Shruti', 'Farah', 'Maria'][index % 4]
  return {
    mother_name: `${name} ${father.split(' ')[1]}`,
    mother_occupation: ['Architect', 'Teacher', 'Doctor'][index % 3],
    mother_mobile: `98220${52_000 + index * 41}`,
    mother_email: `${name.toLowerCase()}@example.in`,
  }
}

/**
 * The birthday follows from the class: class 2 in row 1 gives -365 * 5 + 11, or 1814 days ago. A
 * row to follow up is due as many days ahead as its place, so row 3 is due in three days.
 */
export const openEnquiries = (): Enquiry[] =>
  asked.map(([student_name, status, lead_status, offset, class_id, father_name], index) => ({
    id: 1012 - index,
    student_name,
    status,
    lead_status,
    enquiry_date: bygone(offset, offset ? 10 + (index % 6) : 8, 15),
    enquiry_form_no: String(1212 - index),
    // One was taken before the school asked for the programme.
    ...(index !== 7 && { type: programmes[index % 6] }),
    enquiry_type_id: 1 + (index % 3),
    class_id,
    source_id: 1 + (index % 6),
    dob: day(-365 * (3 + class_id) + index * 11),
    sex: girls.test(student_name) ? 'Female' : 'Male',
    father_name,
    father_mobile: `98220${String(41_000 + index * 37)}`,
    father_email: `${father_name.split(' ')[0].toLowerCase()}@example.in`,
    father_occupation: ['Engineer', 'Shopkeeper', 'Banker'][index % 3],
    mother_name: '',
    ...(index % 5 === 2 && motherOf(father_name, index)),
    address: 'Koregaon Park',
    city: 'Pune',
    state: 'Maharashtra',
    distance_from_school: `${2 + (index % 7)} km`,
    next_followup: status === 'Follow Up' ? day(index, 11) : '',
    comments: '',
    followup_trans:
      status === 'New'
        ? []
        : [
            {
              added_by: 'Rukmini Gaikwad',
              next_followup: day(offset + 3, 11),
              comments: 'Would like to see the daycare.',
            },
          ],
  }))

/**
 * `fields` is spread first so that the values below it win: a form cannot set its own id, status
 * or lead status. A date that is missing or not a number becomes NaN, which `||` turns into the
 * present time or, for the follow-up, into an empty string.
 */
export const newEnquiry = (id: number, fields: Record<string, string>): Enquiry => ({
  ...fields,
  id,
  student_name: fields.student_name,
  status: 'New',
  enquiry_date: Number(fields.enquiry_date) || now(),
  lead_status: 'Cold',
  next_followup: Number(fields.next_followup) || '',
  comments: fields.comments ?? '',
  followup_trans: [],
})
