/*
 * Lets a signed-in account ask for changes to a profile and lets the office decide on each change
 * separately. requestChange compares the sent form with the present profile and record and puts
 * the result at the front of school.profileRequests, leaving the record itself alone. The routes
 * from rowsFor list the requests of one side, give out the changes of one request and take the
 * decisions. A newly accepted change goes to accept, which writes it to the person.
 */
import { type Ask, done, found, nextId, type Rows, refuse, required } from '../ask'
import type { School } from '../school'
import { type Change, type ChangeRequest, changesOf, isOpen } from '../school/changeRequests'
import { addDocument, changePerson, formIn, recordOf } from '../school/personRecords'
import { profileOf } from '../school/profiles'
import { now } from '../school/time'

type Side = ChangeRequest['side']
type Attribute = { attribute_name: string }

/**
 * Missing or malformed text and a JSON null count as no attributes: String(undefined) is no valid
 * JSON, so the parse throws and the empty list comes back.
 */
function attributesIn(text: unknown): Attribute[] {
  try {
    return JSON.parse(String(text)) ?? []
  } catch {
    return []
  }
}

const named = (all: Attribute[], { attribute_name }: Attribute) =>
  all.find(each => each.attribute_name === attribute_name)

function currentOf({ accounts }: School, person: ChangeRequest['person']): Record<string, unknown> {
  const account = accounts.find(({ child, staff }) => (child ?? staff) === person)
  return { ...(account && profileOf(account)), ...recordOf(person) }
}

/** Puts a profile form of the signed-in account aside until the office has looked at it. */
export function requestChange({ account, school, params, files }: Ask) {
  const person = account.child ?? account.staff ?? refuse('Please sign in first.')
  const { fields, documents } = formIn(params, files)
  const current = currentOf(school, person)
  // The forms leave out the attributes that take a document, which is no change.
  const sent = attributesIn(fields.other_attributes_data)
  // Stored attributes that the form didn't send are taken out of the old side of the comparison.
  // With A and B stored and just A sent, changesOf gets A alone as the old value.
  const shared = attributesIn(current.other_attributes_data).filter(each => named(sent, each))
  school.profileRequests.unshift({
    id: nextId(school.profileRequests),
    side: account.child ? 'student' : 'staff',
    person,
    createdAt: now(),
    changes: changesOf({ ...current, other_attributes_data: JSON.stringify(shared) }, [
      ...Object.entries(fields),
      ...documents.map((document): [string, string] => ['document_file', JSON.stringify(document)]),
    ]),
  })
  return done('Your request has been sent. The school will look at it soon.')
}

export const openRequests = ({ profileRequests }: School, side: Side) =>
  profileRequests.filter(request => request.side === side && isOpen(request))

function accept(school: School, { person }: ChangeRequest, { meta_key, meta_value, original_value }: Change) {
  if (meta_value === original_value) return
  if (meta_key === 'document_file') return addDocument(person, JSON.parse(meta_value))
  if (meta_key !== 'other_attributes_data')
    return changePerson(school.accounts, person, { [meta_key]: meta_value })
  const sent = attributesIn(meta_value)
  // The list is stored as a whole, so attributes the request doesn't name have to be carried over.
  // Stored A=1, B=2 and sent A=3 give A=3, B=2. The record is read afresh, as it may have changed
  // since the request was made.
  const others = attributesIn(currentOf(school, person)[meta_key]).filter(each => !named(sent, each))
  changePerson(school.accounts, person, { [meta_key]: JSON.stringify([...sent, ...others]) })
}

const rowOf = ({ id, person, createdAt }: ChangeRequest) => ({
  id,
  name: person.name,
  request_name: person.name,
  created_at: createdAt,
})

function rowsFor(side: Side, path: string, pending: string): Rows {
  const all = ({ profileRequests }: School) => profileRequests.filter(request => request.side === side)
  return {
    [`get ${path}-${pending}-table-data`]: ({ school, page }: Ask) =>
      page(openRequests(school, side).map(rowOf)),
    [`get ${path}-table-data`]: ({ school, page }: Ask) =>
      page(
        all(school)
          .filter(request => !isOpen(request))
          .map(rowOf),
      ),
    [`get ${path}-edit`]: ({ school, params }: Ask) => found(all(school), params.id).changes,
    [`post ${path}-status`]: ({ school, params }: Ask) => {
      const request = found(all(school), params.id)
      const decided: Change[] = JSON.parse(required(params, 'request_data').request_data)
      // Decisions are matched with the stored changes by position, so both lists must be equally
      // long.
      if (decided.length !== request.changes.length) refuse('The request has changed. Please open it again.')
      for (const [at, change] of request.changes.entries()) {
        // Only a step to '1' from another status applies a change, so saving the same decisions
        // again doesn't add a document twice. The old status must be read before the next line
        // overwrites it.
        if (decided[at].status === '1' && change.status !== '1') accept(school, request, change)
        change.status = decided[at].status
      }
      return done('The decisions have been saved.')
    },
  }
}

/** The office decides on the changes that families and staff ask for. */
export const changeRequests: Rows = {
  ...rowsFor('student', 'profile-change-request', 'panding'),
  ...rowsFor('staff', 'profile-change-request-staff', 'pending'),
}
