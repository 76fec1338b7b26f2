import type { Attribute } from '@/components/blocks/attributes'
import { documentParams, type RecordDocument } from '@/components/blocks/DocumentsField'
import { paramsOf, startOf } from '@/components/blocks/FormFields'
import { isFilled } from '@/components/blocks/isFilled'
import { isOn } from '@/shared/flags'
import { listOf } from '@/shared/replies'
import { type Id, isId } from '@/store/records'
import { newPhoto, type Photo } from '../../PhotoField'
import { attributesIn } from '../../values'
import type { StoredStudent, StudentRecord } from '../student'
import { fields, type PhotoName, photoNames, photos, type StudentField } from './fields'
import type { Rules } from './settings'

export type StudentValues = Record<StudentField['key'] | 'year' | 'category_id', string | number> &
  /** Null for a photo that neither a record has brought nor the user has picked. */
  Record<PhotoName, Photo | null> & {
    /** "school", "daycare" or both; an empty text stands for the type that a record lacks. */
    selectedType: string[]
    /** Undefined where the record's text can't be read: it is left as it is then. */
    attributes?: Attribute[]
    /** Those without an id are new. */
    documents: RecordDocument[]
  }

/** Those of the form's values that are ids. */
export const idNames = ['year', 'class_id', 'section_id', 'category_id'] as const

const cleared = { ...startOf(fields, {}), image: null, father_photo: null, mother_photo: null }

/** What "Reset" empties. What the school's settings hide isn't touched, but for the section of an emptied class. */
export const clearedBy = ({ isShown }: Rules): Partial<StudentValues> =>
  Object.fromEntries(
    Object.entries(cleared).filter(
      ([name]) => isShown(name) || (name === 'section_id' && isShown('class_id')),
    ),
  )

export const noStudent: StudentValues = {
  ...cleared,
  year: '',
  category_id: '',
  selectedType: [],
  documents: [],
}

export const typesIn = ({ selectedType }: StudentValues) => selectedType.filter(Boolean)

function storedTypes(type: unknown) {
  if (type === 'both') return ['school', 'daycare']
  return isFilled(type) && isOn(type) ? [`${type}`] : []
}

function valuesIn(record: StudentRecord, names: 'stored' | 'enquiry', type: unknown): StudentValues {
  const renamed = Object.fromEntries(fields.map(field => [field.key, record[field[names] ?? field.key]]))
  return {
    ...noStudent,
    ...startOf(fields, renamed),
    ...Object.fromEntries(photoNames.map(name => [name, record[name] || ''])),
    year: record.year ?? '',
    category_id: record.category_id ?? '',
    selectedType: storedTypes(type),
    attributes: attributesIn(record.other_attributes_data),
  }
}

export function fromStudent({ student_data, student_document }: StoredStudent): StudentValues {
  const values = valuesIn(student_data, 'stored', student_data.student_type)
  // An edit can't tick "School", so a record that has no type must be able to keep that.
  const selectedType = values.selectedType.length > 0 ? values.selectedType : ['']
  return { ...values, selectedType, documents: listOf(student_document) }
}

export function fromEnquiry(enquiry: StudentRecord): StudentValues {
  const values = valuesIn(enquiry, 'enquiry', enquiry.type)
  return {
    ...values,
    ...Object.fromEntries(idNames.map(name => [name, isId(values[name]) ? values[name] : ''])),
  }
}

/** The request of the student form; with an id it changes that student. */
export const requestOf = (values: StudentValues, id?: Id) => ({
  ...paramsOf(fields, values),
  ...Object.fromEntries(photoNames.map(name => [photos[name].sendAs, newPhoto(values[name])])),
  year: values.year,
  id,
  other_attributes_data: values.attributes && JSON.stringify(values.attributes),
  rte_student: 'no',
  ...documentParams(values.documents),
  student_type: typesIn(values).length > 1 ? 'both' : (typesIn(values)[0] ?? ''),
  category_id: values.category_id,
})
