import { strings } from './strings'

const moduleTitles: Record<string, string | (() => string)> = {
  'Get Pass': 'Gate Pass',
  'Exam Management': 'Hall Ticket',
  'Addmission form': 'Parent Confirmations',
  Attendance: () => strings.attendacne,
  CCTV: () => strings.cctv,
  'E-Learning': () => strings.el,
  'Meal Calendar': () => strings.meal_cal,
  Events: () => strings.events,
  'Day care': () => strings.day_care,
  'Teacher Comments': () => strings.teacher_comments,
  'Test Report': () => strings.test_report,
  Fees: () => strings.fee,
  Feedback: () => strings.feedbacks,
  'Feedback Box': () => strings.feedbacks,
  Gallery: () => strings.gall,
  'Homework & Assignment': () => strings.homw_assign,
  'Virtual Classroom': () => strings.virtualclass,
  'Holiday Calendar': () => strings.holy_cal,
  Timetable: () => strings.time_table,
  'School Diary': () => strings.school_diary,
  'Insta Alert': () => strings.insta,
  'Insta Alert ': () => strings.insta,
  'Progress Report': () => strings.progress_report,
  Student: () => strings.student,
  Staff: () => strings.staff,
  'Visitor Register': () => strings.visitor_register,
  'Meeting room': () => strings.meeting_room,
  'Daycare Billing': () => strings.day_care,
  'Birthday Reminder': () => strings.birthday_reminder,
  'Admission Enquiry': () => strings.Admission_enquiry,
}

/** A module's title in the language in use; a module without one goes by its own name. */
export function getTransaltedModuleName(name: string) {
  const title = Object.hasOwn(moduleTitles, name) ? moduleTitles[name] : name
  return typeof title === 'string' ? title : title()
}

const cut = (text: string, length: number) => (text.length > length ? `${text.slice(0, length)}...` : text)

/**
 * Shortens a text, by default to 17 characters. A `limit` below 17 leaves it whole; above, it is cut at
 * `shortLimit` or else at the limit. `maximumLength` comes before both.
 */
export function nameFormater(
  text: string,
  limit?: number,
  shortLimit?: number,
  maximumLength?: number,
): string
export function nameFormater(
  text: string | null | undefined,
  limit?: number,
  shortLimit?: number,
  maximumLength?: number,
): string | undefined
export function nameFormater(
  text: string | null | undefined,
  limit?: number,
  shortLimit?: number,
  maximumLength?: number,
) {
  if (text == null) return undefined
  if (maximumLength && text.length > maximumLength) return cut(text, maximumLength)
  if (!limit) return cut(text, 17)
  return limit < 17 ? text : cut(text, shortLimit || limit)
}

export const capitalizeFirstLetter = (text = '') => text.charAt(0).toUpperCase() + text.slice(1)

export const titleCase = (text = '') => text.split(' ').map(capitalizeFirstLetter).join(' ')

export const getFirstName = (fullName = '') => fullName.trim().split(/\s+/)[0]

/** An amount in crore: "1.25 Cr". */
export const intoShortForm = (amount: number) => `${Number((amount / 10000000).toFixed(2))} Cr`

/** A row's serial number: "01". */
export const indexNumber = (position: number) => String(position).padStart(2, '0')

/** The letter of an answer option: "1" is A. */
export const getOptionName = (option: string) => String.fromCharCode(64 + Number(option))

export const isValidEmail = (text: string) => /^[^\s@]+@[^\s@.]+(\.[^\s@.]+)+$/.test(text)

interface ScrollPosition {
  layoutMeasurement: { height: number }
  contentOffset: { y: number }
  contentSize: { height: number }
}
/** Whether a list has been scrolled near its end. */
export const isCloseToBottom = ({ layoutMeasurement, contentOffset, contentSize }: ScrollPosition) =>
  layoutMeasurement.height + contentOffset.y >= contentSize.height - 20

/** How descriptions written in HTML look. */
export const tagsStyles = {
  body: { color: '#5B5B5B', fontSize: 14, lineHeight: 20 },
  p: { marginTop: 0, marginBottom: 6 },
  ul: { marginTop: 0, marginBottom: 6 },
  ol: { marginTop: 0, marginBottom: 6 },
}

interface CartLine {
  variant_id?: unknown
  option_id?: unknown
}
const same = (one: unknown, other: unknown) => String(one ?? '') === String(other ?? '')

/** Whether the cart holds a variant; a product without variants has the empty id. */
export const checkItemAlreadyExistInCart = (cart: CartLine[], variantId: unknown) =>
  cart.some(line => same(line.variant_id, variantId))

export const checkItemAlreadyExistInCartWithSubVariant = (
  cart: CartLine[],
  variantId: unknown,
  subVariantId: unknown,
) => cart.some(line => same(line.variant_id, variantId) && same(line.option_id, subVariantId))

// biome-ignore format: read as rows of ten
const units = [
  '', 'One ', 'Two ', 'Three ', 'Four ', 'Five ', 'Six ', 'Seven ', 'Eight ', 'Nine ',
  'Ten ', 'Eleven ', 'Twelve ', 'Thirteen ', 'Fourteen ', 'Fifteen ', 'Sixteen ', 'Seventeen ', 'Eighteen ', 'Nineteen ',
]
const tens = ['', '', 'Twenty', 'Thirty', 'Forty', 'Fifty', 'Sixty', 'Seventy', 'Eighty', 'Ninety']
const words = (group: string) =>
  units[Number(group)] ?? `${tens[Number(group[0])]} ${units[Number(group[1])]}`

/** Writes a whole number of up to nine digits in words, counting in lakh and crore. */
export function inWords(amount: number | string) {
  const text = String(amount)
  if (text.length > 9) return 'overflow'
  const groups = /^(\d{2})(\d{2})(\d{2})(\d)(\d{2})$/.exec(text.padStart(9, '0'))
  if (!groups) return undefined
  const [, crore, lakh, thousand, hundred, rest] = groups
  const large = [
    [crore, 'Crore '],
    [lakh, 'Lakh '],
    [thousand, 'Thousand '],
    [hundred, 'Hundred '],
  ]
    .filter(([group]) => Number(group))
    .map(([group, name]) => words(group) + name)
    .join('')
  return Number(rest) ? `${large}${large && 'and '}${words(rest)}only ` : large
}

/** The kilometres between two places over the earth's surface. */
export function calculateDistance(
  latitude1: number,
  longitude1: number,
  latitude2: number,
  longitude2: number,
) {
  const radians = (degrees: number) => (degrees * Math.PI) / 180
  const half = (from: number, to: number) => Math.sin(radians(to - from) / 2) ** 2
  const share =
    half(latitude1, latitude2) +
    Math.cos(radians(latitude1)) * Math.cos(radians(latitude2)) * half(longitude1, longitude2)
  return 2 * 6371 * Math.asin(Math.sqrt(share))
}
