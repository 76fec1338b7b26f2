/*
 * Lets somebody who cannot sign in prove who they are and set a new password. The three
 * forgot-password steps run in order and share `school.recoveries`, keyed by username: the first
 * puts an empty record there, the second stamps it with `verifiedAt`, and the third needs a recent
 * stamp and deletes the record. Each step proves the account again from its own parameters, so
 * nothing but that record is carried over.
 */
import { done, type Params, type Rows, refuse, required, type Visit } from '../ask'
import type { Account } from '../school'
import { now, sameDay } from '../school/time'

/** No message is ever sent here, so every code is this one. */
const CODE = '123456'
/**
 * Seconds, as `now()` counts them, so ten minutes.
 */
const VALID_FOR = 10 * 60

const proofs: Record<string, (account: Account, given: string) => boolean> = {
  1: ({ user }, given) => user.phone === given.trim(),
  2: ({ user }, given) => user.email.toLowerCase() === given.trim().toLowerCase(),
  3: ({ user }, given) => sameDay(user.birthday, Number(given)),
}

/**
 * The `phone` parameter holds whatever proof `type` asks for: a phone number, an email address or
 * a birthday. An unknown username and a wrong proof get the same refusal.
 */
function accountFor({ params, school }: Visit) {
  const { username, type, phone } = params as Partial<Params>
  const account = school.accounts.find(each => each.username === username)
  const isProven = account && phone && type && proofs[type]?.(account, phone)
  return isProven ? account : refuse('These details don’t belong to any account.')
}

/** For those who have forgotten how to sign in. */
export const recovery: Rows<Visit> = {
  'post forgot-password': visit => {
    // A fresh record replaces an earlier one, so an old `verifiedAt` does not outlive a new
    // request.
    visit.school.recoveries.set(accountFor(visit).username, {})
    return done('We have sent you a code.')
  },
  'post forgot-password-verify-otp': visit => {
    const sent = visit.school.recoveries.get(accountFor(visit).username)
    if (!sent || visit.params.otp !== CODE) refuse('This code is not right.')
    sent.verifiedAt = now()
    return done('The code is right.')
  },
  'post forgot-reset-password': visit => {
    const { school, params } = visit
    const account = accountFor(visit)
    // Without a verified record this falls back to 0, which is far more than 600 seconds ago and
    // is refused below.
    const verifiedAt = school.recoveries.get(account.username)?.verifiedAt ?? 0
    if (now() - verifiedAt > VALID_FOR) refuse('Please ask for a new code first.')
    const { password, confirm_password } = required(params, 'password', 'confirm_password')
    if (password !== confirm_password) refuse('The passwords don’t match.')
    // Deleted only after the passwords match, so a mistyped one can be sent again, while a
    // successful change uses the verification up.
    school.recoveries.delete(account.username)
    account.password = password
    account.tokens.endAll()
    return done('Your password has been changed.')
  },
  'get verify-guest-otp': ({ params }) => {
    if (params.otp !== CODE) refuse('This code is not right.')
    return done('Your number is confirmed.')
  },
  'get get-username': ({ params, school }) => {
    const { class_id, section_id, dob, mobile } = params
    if (!dob && !mobile) return []
    return school.accounts
      .filter(
        ({ child, user }) =>
          child &&
          (!class_id || String(child.class.id) === class_id) &&
          (!section_id || String(child.section.id) === section_id) &&
          (!dob || sameDay(child.birthday, Number(dob))) &&
          (!mobile || [user.phone, user.email].includes(mobile)),
      )
      .map(({ username, user }) => ({ username, name: user.name }))
  },
}
