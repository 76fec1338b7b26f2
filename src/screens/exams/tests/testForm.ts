/*
 * Holds the rules and requests behind the test form: its empty values, the check before saving,
 * and the loading and adding of a test. An edited test is pieced together from two places, the ids
 * from the service and the rest from the row that was tapped in the list.
 */
import { rowsOf } from '@/components/blocks/pages'
import { noRecord, recordIn } from '@/components/blocks/useRecord'
import { Services } from '@/services'
import { type Choice, type Id, isId, sameId } from '@/store/records'
import type { TestRecord } from './TestRow'

/**
 * The ids start as empty text but are typed as Id, so a picked number fits too.
 */
export const emptyTest = {
  class_id: '' as Id,
  section_id: '' as Id,
  subject_id: '' as Id,
  exam_date: '' as Id,
  exam_type: '' as Id,
  total_marks: '',
  leaderboard_status: '0',
}

type TestValues = typeof emptyTest

/**
 * True means the form can't be saved. The empty total needs its own test, because Number('') is 0
 * and would pass as a number; "ten" gives NaN and is caught by the last line.
 */
export const isIncomplete = ({
  class_id,
  section_id,
  subject_id,
  exam_type,
  exam_date,
  total_marks,
}: TestValues) =>
  ![class_id, section_id, subject_id, exam_type].every(isId) ||
  [exam_date, total_marks].includes('') ||
  Number.isNaN(Number(total_marks))

/** A test as the form holds it. The service tells the ids of all but the class, which is found by its name. */
export async function loadTest(id: unknown, listed: Partial<TestRecord> = {}) {
  // The requests don't need each other, so they run together; if either fails, the whole load
  // fails.
  const [classes, reply] = await Promise.all([
    Services.getClassDropdown<Choice[]>({ withAll: 0 }),
    Services.testsEditAdmin<Partial<TestValues>[]>({ id }),
  ])
  const ids = recordIn(reply.data)
  if (!ids) throw new Error(noRecord)
  const own = rowsOf(classes).find(({ name }) => name === listed.class_name)
  if (!own)
    throw new Error('The class of this test is not among the school’s classes, so it can’t be changed.')
  // The keys must match emptyTest. The leaderboard's status may come as number or text and is
  // brought to "1" or "0", as the switch compares with "1".
  const data = {
    class_id: own.id,
    section_id: ids.section_id,
    subject_id: ids.subject_id,
    exam_date: listed.exam_date,
    exam_type: ids.exam_type,
    total_marks: listed.total_marks,
    leaderboard_status: sameId(ids.leaderboard_status, '1') ? '1' : '0',
  }
  return { ...reply, data }
}

/**
 * The service reports through a callback, so it is wrapped in a promise for the form to wait on. A
 * truthy failure rejects it with that failure.
 */
export const addTest = (test: TestValues) =>
  new Promise<void>((stored, refused) =>
    Services.addTest(failure => (failure ? refused(failure) : stored()), { ...test, id: '' }),
  )
