/*
 * Makes up the people of the school: classes with their sections, then students, an applicant,
 * former students and staff. `person` draws the contact details that all of them share, and each
 * builder spreads its result first and lays its own fields over it. Students and staff need the
 * classes beforehand, since ages, codes and class teachers are worked out from them. Other sample
 * data picks people by position or id, so the order in which they are made must hold.
 */
import type { SavedDocument } from './accounts'
import { chance } from './chance'
import { dateOf, day, schoolYear } from './time'

export interface Option {
  id: number
  name: string
}

/**
 * `sections` may be empty, as for a class that has just opened; such a class gets no students.
 */
export interface SchoolClass extends Option {
  sections: (Option & { teachers?: string })[]
  /** JSON text of ids, once the office has named them. */
  teachers?: string
  nickName?: string
  isInactive?: boolean
}

export type Gender = 'Male' | 'Female'

export interface Person extends Option {
  gender: Gender
  birthday: number
  phone: string
  email: string
  address: string
  bloodGroup: string
  image: string
  /** The rest of the office's form, under the names of its fields. */
  details?: Record<string, string>
  documents?: SavedDocument[]
}

/**
 * `class` and `section` hold id and name only. `father` and `mother` are plain names, not links to
 * other persons.
 */
export interface Student extends Person {
  code: string
  class: Option
  section: Option
  roll: number
  father: string
  mother: string
  admitted: number
  daycare: string
  status: 'Active' | 'Inactive' | 'Pre-Admission'
}

export interface Staff extends Person {
  designation: string
  joined: number
  isInactive?: boolean
  /** The class that a class teacher leads. */
  leads?: { class: Option; section: Option }
}

const boys =
  'Aarav Vihaan Reyansh Kabir Arjun Ishaan Dhruv Rohan Aditya Advik Krishna Rudra Veer Yash Om Tejas Parth Neel Samar Zain'.split(
    ' ',
  )
const girls =
  'Diya Ananya Saanvi Aadhya Kavya Myra Ira Riya Anika Pari Meher Tara Nisha Aisha Zara Navya Pooja Sneha Lavanya Gauri'.split(
    ' ',
  )
/**
 * First names for the parents; the women's list also decides the gender of the staff.
 */
const men = 'Rahul Amit Sanjay Vikram Suresh Manoj Rajesh Imran Deepak Ashok Nikhil Prakash'.split(' ')
const women = 'Priya Sunita Neha Pooja Lakshmi Farah Rekha Shalini Divya Asha Swati Geeta'.split(' ')
const surnames =
  'Sharma Nair Mehta Kulkarni Iyer Reddy Singh Patel Khan Das Joshi Rao Bose Gupta Pillai Chauhan Menon Shetty Verma Fernandes'.split(
    ' ',
  )
const streets = ['MG Road', 'Lake View Road', 'Temple Street', 'Park Avenue', 'Station Road', 'Hill Road']
const bloodGroups = ['O+', 'A+', 'B+', 'AB+', 'O-', 'B-']

/** III C has 60 students, every other section 9. */
const FULL_SECTION = 63

export const openClasses = (): SchoolClass[] => [
  ...'Nursery LKG UKG I II III IV V VI VII VIII IX X'.split(' ').map((name, index) => ({
    id: index + 1,
    name,
    sections: (name === 'III' ? 'ABC' : index < 8 ? 'AB' : 'A')
      .split('')
      .map((letter, place) => ({ id: (index + 1) * 10 + place + 1, name: letter })),
  })),
  // Just opened: it has neither sections nor children yet.
  { id: 14, name: 'Playgroup', sections: [] },
]

type Draw = ReturnType<typeof chance>

/**
 * The order of the fields is the order of the draws, so a new draw put between them changes which
 * draw the later fields get. `birthday` is a placeholder that each caller here replaces. The phone
 * is a 9 followed by a nine-digit number.
 */
function person(draw: Draw, id: number, gender: Gender, first: string, last: string): Person {
  return {
    id,
    name: `${first} ${last}`,
    gender,
    birthday: 0,
    phone: `9${String(800_000_000 + draw.below(99_999_999))}`,
    email: `${first}.${last}${id}@example.in`.toLowerCase(),
    address: `${1 + draw.below(180)}, ${draw.pick(streets)}, Pune`,
    bloodGroup: draw.pick(bloodGroups),
    image: '',
  }
}

const sharmas = {
  father: 'Rohit Sharma',
  mother: 'Priya Sharma',
  phone: '9822011223',
  email: 'priya.sharma@example.in',
  address: '23, Lake View Road, Pune',
}

/** The children of the sample accounts sit in their classes before all others. */
const known: Record<string, [first: string, last: string, Partial<Student>]> = {
  'III A': ['Aarav', 'Sharma', { ...sharmas, daycare: 'After School Care' }],
  'Nursery B': ['Diya', 'Sharma', sharmas],
  'VI A': ['Ishaan', 'Nair', { father: 'Rahul Nair', mother: 'Divya Nair' }],
  'IX A': ['Ananya', 'Mehta', { father: 'Nikhil Mehta', mother: 'Asha Mehta' }],
}

/**
 * Keyed by the position of the class counted from 0, so 1 is LKG and 2 is UKG. Other levels below
 * 6 fall back to 'After School Care'.
 */
const daycareOfLevel: Record<number, string> = { 1: 'Full Day Care', 2: 'Half Day Care' }

/**
 * Seats nine children in every section and then fills up the one large section. All of them share
 * one `draw` and one growing array, so the order of the calls to `seat` decides ids and details.
 */
export function openStudents(classes: SchoolClass[]): Student[] {
  const draw = chance(7)
  const students: Student[] = []
  // The sample children's names are reserved from the start, so that no drawn child gets one
  // before or after they are seated.
  const taken = new Set(Object.values(known).map(([first, last]) => `${first} ${last}`))
  function newName(): [string, string] {
    const name: [string, string] = [draw.pick(draw.falls(0.5) ? boys : girls), draw.pick(surnames)]
    // Draws again until the name is new. There are 40 first names and 20 surnames, 800 pairs in
    // all, so far more children than now would leave this without an end.
    if (taken.has(name.join(' '))) return newName()
    taken.add(name.join(' '))
    return name
  }
  function seat(each: SchoolClass, section: Option, roll: number) {
    // The position in the list, not the id, serves as the level: Nursery is 0 and III is 5.
    const level = classes.indexOf(each)
    const child = roll === 1 ? known[`${each.name} ${section.name}`] : undefined
    const [first, last] = child ?? newName()
    // Taken from the length before the push, so ids run from 1001 without gaps.
    const id = 1001 + students.length
    // A child of level 5 is born 8 years before the school year, and days stop at 28 so that every
    // month has them. Admission goes back at most six years, and the code repeats its year: level
    // 5 in 2025 with id 1100 gives ALP20201100. A sample child's own fields are spread last and
    // win over the drawn ones; what they leave out, such as the daycare, stays drawn.
    students.push({
      ...person(draw, id, boys.includes(first) ? 'Male' : 'Female', first, last),
      birthday: dateOf(schoolYear() - 3 - level, 1 + draw.below(12), 1 + draw.below(28)),
      code: `ALP${schoolYear() - Math.min(level, 6)}${id}`,
      class: { id: each.id, name: each.name },
      section,
      roll,
      father: `${draw.pick(men)} ${last}`,
      mother: `${draw.pick(women)} ${last}`,
      admitted: dateOf(schoolYear() - Math.min(level, 6), 4, 3 + draw.below(20)),
      daycare: level < 6 && draw.falls(0.25) ? (daycareOfLevel[level] ?? 'After School Care') : '',
      status: 'Active',
      image: `/files/child/${id}.png`,
      ...child?.[2],
    })
  }
  // Keeps each section beside its class, since a section alone does not tell to which class it
  // belongs.
  const sections = classes.flatMap(each => each.sections.map(section => ({ each, section })))
  for (const { each, section } of sections) for (let roll = 1; roll <= 9; roll++) seat(each, section, roll)
  // Runs after the first round on purpose of the ids: the 22 sections take 1001 to 1198, and the
  // 51 extra children follow as 1199 to 1249. Section 63 is the third of class id 6, as ids are
  // class id times 10 plus place.
  for (const { each, section } of sections.filter(({ section }) => section.id === FULL_SECTION))
    for (let roll = 10; roll <= 60; roll++) seat(each, section, roll)
  return students
}

/** A child whose parents still have to accept the offered place. */
export const openApplicant = (classes: SchoolClass[]): Student => ({
  ...person(chance(11), 2001, 'Male', 'Kabir', 'Kulkarni'),
  birthday: dateOf(schoolYear() - 3, 8, 19),
  code: 'NaN',
  class: { id: classes[1].id, name: classes[1].name },
  section: classes[1].sections[0],
  roll: 0,
  father: 'Amit Kulkarni',
  mother: 'Sneha Kulkarni',
  admitted: 0,
  daycare: '',
  status: 'Pre-Admission',
  image: '/files/child/2001.png',
})

/**
 * The class and section ids are written out here and must match those of `openClasses`, where X is
 * the 13th class and its section A is 131. Each child has a `chance` of its own, so their details
 * do not depend on each other.
 */
export const openFormerStudents = (): Student[] =>
  ['Rhea Kapoor', 'Manav Trivedi', 'Simran Gill'].map((name, index) => {
    const [first, last] = name.split(' ')
    return {
      ...person(chance(50 + index), 3001 + index, index === 1 ? 'Male' : 'Female', first, last),
      birthday: dateOf(schoolYear() - 16, 2 + index, 7),
      code: `ALP${3001 + index}`,
      class: { id: 13, name: 'X' },
      section: { id: 131, name: 'A' },
      roll: index + 1,
      father: `${men[index]} ${last}`,
      mother: `${women[index]} ${last}`,
      admitted: dateOf(schoolYear() - 10, 4, 3),
      daycare: '',
      status: 'Inactive',
    }
  })

/**
 * First name, last name, designation and, for class teachers, the class and section they lead,
 * parted by a space. Leaves and meeting rooms pick staff by position, and ids follow it as well,
 * so new members belong at the end.
 */
const team: [string, string, string, string?][] = [
  ['Meera', 'Iyer', 'Principal'],
  ['Kavita', 'Joshi', 'Teacher', 'III A'],
  ['Anita', 'Desai', 'Teacher', 'UKG B'],
  ['Vikram', 'Rao', 'Franchise Owner'],
  ['Sunita', 'Menon', 'Vice Principal'],
  ['Farah', 'Khan', 'Teacher', 'Nursery A'],
  ['Lakshmi', 'Pillai', 'Teacher', 'Nursery B'],
  ['Neha', 'Gupta', 'Teacher', 'LKG A'],
  ['Rekha', 'Bose', 'Teacher', 'UKG A'],
  ['Deepak', 'Verma', 'Teacher', 'I A'],
  ['Shalini', 'Reddy', 'Teacher', 'II A'],
  ['Manoj', 'Patel', 'Teacher', 'IV A'],
  ['Swati', 'Shetty', 'Teacher', 'V A'],
  ['Imran', 'Sheikh', 'Teacher', 'VI A'],
  ['Prakash', 'Das', 'Teacher', 'VII A'],
  ['Geeta', 'Singh', 'Teacher', 'VIII A'],
  ['Rajesh', 'Nair', 'Teacher', 'IX A'],
  ['Divya', 'Fernandes', 'Teacher', 'X A'],
  ['Asha', 'Chauhan', 'Daycare Caregiver'],
  ['Pooja', 'Das', 'Daycare Caregiver'],
  ['Suresh', 'Kadam', 'Accountant'],
  ['Nikhil', 'Bhat', 'Sports Coach'],
  ['Ashok', 'Jadhav', 'Bus Driver'],
  ['Santosh', 'More', 'Bus Attendant'],
  ['Rukmini', 'Gaikwad', 'Receptionist'],
]

export function openStaff(classes: SchoolClass[]): Staff[] {
  const draw = chance(23)
  return team.map(([first, last, designation, leads], index) => {
    const [className, letter] = leads?.split(' ') ?? []
    // Without a fourth entry both parts are undefined and nothing is found. `leads` is then
    // undefined, as it is when the class exists but the section does not.
    const led = classes.find(({ name }) => name === className)
    const section = led?.sections.find(({ name }) => name === letter)
    // The names added here are those of women on the team that the list of mothers lacks. A new
    // one that is in neither would come out as 'Male'.
    const gender = [...women, 'Meera', 'Kavita', 'Anita', 'Rukmini'].includes(first) ? 'Female' : 'Male'
    const today = new Date()
    // One member has a birthday on the current day and joined six days ago, whenever the data is
    // built. The year 1996 is a leap year, so this works on 29 February too. No birthday or
    // joining date is drawn for that member.
    return {
      ...person(draw, 101 + index, gender, first, last),
      designation,
      birthday:
        first === 'Anita'
          ? dateOf(1996, today.getMonth() + 1, today.getDate())
          : dateOf(1972 + draw.below(25), 1 + draw.below(12), 1 + draw.below(28)),
      joined: first === 'Anita' ? day(-6) : dateOf(schoolYear() - 1 - draw.below(9), 6, 1 + draw.below(20)),
      leads: led && section && { class: { id: led.id, name: led.name }, section },
      image: `/files/person/${101 + index}.png`,
    }
  })
}
