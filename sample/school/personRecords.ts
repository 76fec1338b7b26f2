/*
 * Translates between stored persons and the flat records that forms use, and prepares sample
 * records. recordOf spreads a person out under the forms' names; changePerson takes such names
 * back, writes them into the person and then refreshes the matching accounts through recordOf.
 * formIn cuts a submitted form into the fields that changePerson takes and the documents that
 * addDocument takes. Answers to the school's own questions are kept as JSON text in
 * details.other_attributes_data.
 */
import type { Params, UploadedFile } from '../ask'
import type { Account } from './accounts'
import { chance } from './chance'
import type { Gender, Person, Staff, Student } from './people'
import { saveFile } from './profiles'
import { dateOf, day } from './time'

const attribute = (attribute_name: string, attribute_type: string, options?: string[]) => ({
  attribute_name,
  attribute_type,
  attribute_value: '' as string | number,
  ...(options && { options: options.map(label => ({ value: label, label })) }),
})

/** The fields that the school has added to its students' records. */
export const studentAttributes = [
  attribute('House', 'text'),
  attribute('Meal choice', 'dropdown', ['Vegetarian', 'Non-vegetarian', 'Jain']),
  attribute('Siblings at school', 'number'),
  attribute('Last vaccination', 'date'),
  attribute('Pick-up notes', 'textarea'),
  attribute('Allergy card', 'file'),
]

/** Those of the staff, by designation; all others have the common ones. */
export const attributesFor = (designation = '') => [
  attribute('T-shirt size', 'dropdown', ['S', 'M', 'L', 'XL']),
  ...({
    Teacher: [attribute('Qualification', 'text'), attribute('Hobbies', 'textarea')],
    'Bus Driver': [attribute('Licence number', 'number'), attribute('Licence valid until', 'date')],
  }[designation] ?? []),
  attribute('Police verification', 'file'),
]

/**
 * Values are matched to attributes by position, so they must follow the order of the list. Missing
 * ones at the end become '', while a 0 is kept.
 */
export const answered = (attributes: object[], ...values: (string | number)[]) =>
  JSON.stringify(attributes.map((each, at) => ({ ...each, attribute_value: values[at] ?? '' })))

/** What the forms of both sides tell of a person, under all the names that they have for it. */
export function recordOf(person: Person | Student): Record<string, string | number> {
  const { name, phone, email, birthday, gender, address, bloodGroup, image, details } = person
  const [first_name, ...rest] = name.split(' ')
  // 'A B C D' gives first 'A', middle 'B C' and last 'D'; 'A' alone leaves the other two empty.
  const parts = { first_name, middle_name: rest.slice(0, -1).join(' '), last_name: rest.at(-1) ?? '' }
  // Details are spread last, so name parts or a permanent address stored there win over the
  // derived ones, and fname, mname and lname below follow them.
  const record = { ...parts, permanent_address: address, nationality: 'Indian', ...details }
  return {
    ...record,
    ...{ fname: record.first_name, mname: record.middle_name, lname: record.last_name },
    ...{ name, phone, mobile: phone, email, birthday, image, blood_group: bloodGroup },
    ...{ sex: gender, gender, address, current_address: address },
    ...('father' in person && { father_name: person.father, mother_name: person.mother }),
  }
}

const otherNames: Params = {
  fname: 'first_name',
  mname: 'middle_name',
  lname: 'last_name',
  gender: 'sex',
  current_address: 'address',
}

/** Changes the named fields and no others, in the record and in the person's accounts. */
export function changePerson(accounts: Account[], person: Person | Student, given: Params) {
  // Folds each alias into one name, so that the code below has a single key to look at. If a form
  // sends both fname and first_name, the later entry wins.
  const fields = Object.fromEntries(
    Object.entries(given).map(([key, value]) => [otherNames[key] ?? key, value]),
  )
  const old = recordOf(person)
  // Only a changed full name is split afresh. Splitting an unchanged one would undo a stored
  // division: first 'A B' and last 'C' would become first 'A', middle 'B' and last 'C'.
  if (fields.name && fields.name !== person.name) {
    const [first_name, ...rest] = fields.name.split(' ')
    Object.assign(old, { first_name, middle_name: rest.slice(0, -1).join(' '), last_name: rest.at(-1) ?? '' })
  }
  const { name, phone, email, birthday, sex, address, blood_group, image, ...details } = fields
  // Parts that were sent themselves override those of the full name, so last_name 'D' alone turns
  // 'A B C' into 'A B D'.
  const { first_name, middle_name, last_name } = { ...old, ...details }
  const parts = { first_name, middle_name, last_name } as Params
  // Changes the object in place, because the loop below finds its accounts by identity. An absent
  // field keeps the old value, but an empty text replaces it.
  Object.assign(person, {
    name: Object.values(parts).filter(Boolean).join(' '),
    phone: phone ?? person.phone,
    email: email ?? person.email,
    birthday: Number(birthday ?? person.birthday),
    gender: (sex ?? person.gender) as Gender,
    address: address ?? person.address,
    bloodGroup: blood_group ?? person.bloodGroup,
    image: image ?? person.image,
    details: { ...person.details, ...details, ...parts },
  })
  if ('father' in person) {
    person.father = details.father_name ?? person.father
    person.mother = details.mother_name ?? person.mother
  }
  // profileOf spreads user last, so without this copy the old values that user holds would still
  // cover the new ones.
  for (const { user, child, staff } of accounts)
    if ((child ?? staff) === person) Object.assign(user, recordOf(person))
}

/**
 * One counter serves all persons, which keeps the ids distinct; the first document gets 101.
 */
let lastDocument = 100

/** The office finds a document by its id alone, whoever it belongs to. */
export function addDocument(person: Person, document: { title: string; file_name: string }) {
  person.documents ??= []
  person.documents.push({ ...document, id: ++lastDocument })
}

const photoFields = {
  profileImage: 'image',
  fatherProfileImage: 'father_photo',
  motherProfileImage: 'mother_photo',
}

/** A person's form taken apart: its texts with the addresses of new photos, and its new documents. */
export function formIn(params: Params, files: UploadedFile[]) {
  // Photo fields are dropped from the texts under both of their names, so an image address gets
  // into the fields only through a file saved here. Without one, changePerson keeps the old image.
  const isText = ([key]: string[]) =>
    !/^document(File|Title)/.test(key) && !Object.entries(photoFields).flat().includes(key)
  const photos = Object.entries(photoFields).flatMap(([sentAs, field]) => {
    const photo = files.find(file => file.field === sentAs)
    return photo ? [[field, saveFile(photo)]] : []
  })
  // A file sent as documentFile2 takes its title from documentTitle2, or its own file name if that
  // title is missing or empty.
  return {
    fields: Object.fromEntries([...Object.entries(params).filter(isText), ...photos]) as Params,
    documents: files
      .filter(({ field }) => field.startsWith('documentFile'))
      .map(file => ({
        title: params[file.field.replace('File', 'Title')] || file.name,
        file_name: saveFile(file),
      })),
  }
}

export const blankPerson = (id: number): Person => ({
  id,
  name: '',
  gender: 'Female',
  birthday: 0,
  phone: '',
  email: '',
  address: '',
  bloodGroup: '',
  image: '',
})

/** Gives some records their papers and answers, and some the flaws that years of use leave behind. */
export function fillRecords(students: Student[], staff: Staff[]) {
  const aarav = students.find(({ name }) => name === 'Aarav Sharma') as Student
  for (const student of [students[0], aarav]) {
    const answers = ['Tagore', 'Vegetarian', '1', day(-140), 'The grandmother comes on Fridays.']
    student.details = {
      father_profession: 'Engineer',
      father_birthdate: String(dateOf(1968, 11, 2)),
      mother_profession: 'Architect',
      birth_place: 'Pune',
      other_attributes_data: answered(studentAttributes, ...answers),
    }
    addDocument(student, { title: 'Birth certificate', file_name: '/files/document/birth-certificate.pdf' })
  }
  students[2].details = { other_attributes_data: '[{"attribute_name":"House","attribute_ty' }

  const member = (name: string) => staff.find(each => each.name === name) as Staff
  // The experience is encoded twice: one JSON.parse still leaves quotes around the 12, and a
  // second removes them.
  Object.assign(member('Sunita Menon'), {
    birthday: dateOf(1970, 6, 15),
    details: { previous_experience: JSON.stringify(JSON.stringify('12')) },
  })
  member('Ashok Jadhav').details = {
    other_attributes_data: answered(attributesFor('Bus Driver'), 'L', '1220190045', day(400)),
  }
  member('Nikhil Bhat').isInactive = true
}

export const openDeletedStudents = (students: Student[]): Student[] =>
  ['Tanish Apte', 'Mahi Lele', 'Yuvan Oak'].map((name, index) => {
    const [first, last] = name.split(' ')
    // Starts from the students at 20, 50 and 80, so the list needs at least 81 entries. The copy
    // is shallow: nested values such as details stay shared with the source.
    return {
      ...students[20 + index * 30],
      id: 951 + index,
      name,
      code: `ALP${951 + index}`,
      gender: index === 1 ? 'Female' : 'Male',
      phone: `98${chance(70 + index).below(89_999_999) + 10_000_000}`,
      email: `${first}.${last}@example.in`.toLowerCase(),
      father: `Milind ${last}`,
      mother: `Gauri ${last}`,
      image: '',
      roll: 10,
      daycare: '',
      status: index === 2 ? 'Inactive' : 'Active',
    }
  })
