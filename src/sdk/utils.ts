/*
 * Offers small helpers for dates, texts, numbers and records, and validators that gather errors.
 * The validators share one convention: a list of errors, or false when there is nothing to report,
 * so their results can be chained with || and spread into larger lists. The checks of single
 * records build their errors with Utils.error, and the checks of lists combine what such checks
 * return. Apart from setNonEmptyKey, which writes into the record it is given, the helpers leave
 * their input as it was.
 */
import dayjs from 'dayjs'
import advancedFormat from 'dayjs/plugin/advancedFormat'

// The "Do" in the date format, as in 1st, comes from this plugin.
dayjs.extend(advancedFormat)

type Value = unknown
type Fields = Record<string, unknown>
interface Definition {
  code: string | number
  message: string
}
type Check = { params: string[]; func?: (...values: unknown[]) => unknown }

const fileTypes: Record<string, string> = {
  png: 'image',
  jpeg: 'image',
  pdf: 'document',
  doc: 'document',
  mp4: 'video',
}

const none = (value: Value): value is null | undefined => value === null || value === undefined
const parts = (text: string, separator: string) => text.split(separator).map(part => part.trim())
/**
 * Both limits are inclusive, and a missing one doesn't limit.
 */
const within = (size: number, min?: number | null, max?: number | null) =>
  (none(min) || size >= min) && (none(max) || size <= max)
/** The list of errors, or false when there are none. */
const found = <T>(errors: T[]) => errors.length > 0 && errors

export const Utils = {
  // Without a date this is the present moment; 0 is a date like others.
  getUnixTimeInMilliSeconds: (date?: Date | number | string | null) =>
    none(date) ? Date.now() : new Date(date).getTime(),
  getUnixTime: (date?: Date | number | string | null) =>
    Math.trunc(Utils.getUnixTimeInMilliSeconds(date) / 1000),
  convertToHumanReadableDate: (seconds: number) => dayjs.unix(seconds).format('h:mm A Do MMM, YYYY'),

  isNull: (value: Value) => value === null,
  isNullOrUndefined: none,
  isUndefined: (value: Value) => value === undefined,
  isBoolean: (value: Value) => typeof value === 'boolean',
  isNumber: (value: Value) => typeof value === 'number',
  isString: (value: Value) => typeof value === 'string',
  isObject: (value: Value) => typeof value === 'object' && value !== null,
  isError: (value: Value) => value instanceof Error,
  isEmptyString: (value: { length: number }) => value.length === 0,
  isEmptyObject: (value: object) => Object.keys(value).length === 0,
  // Numbers and booleans are never empty, not even 0 or false. A Date is, as it has no keys of its
  // own.
  isEmpty: (value: Value) =>
    none(value) || value === '' || (typeof value === 'object' && Object.keys(value).length === 0),
  isInteger: (value: number) => value % 1 === 0,
  tableIsSearchable: (list: unknown[]) => list.length > 2,

  inArray: (list: unknown[], value: Value) => list.indexOf(value) >= 0,
  // The code also becomes the error's name, as text, so it shows where the error is printed.
  error: ({ code, message }: Definition, context: unknown = null) =>
    Object.assign(new Error(message), { code, name: String(code), context }),
  // False for an unknown extension. The own-key check keeps inherited names such as "toString"
  // from being found, and the case must match.
  getFileTypeByExtention: (extension: string) => Object.hasOwn(fileTypes, extension) && fileTypes[extension],
  nullFunc() {},
  // Null stands both for text that can't be read and for the JSON value null, so a caller can't
  // tell them apart.
  stringToJSON(text: string | null): unknown {
    try {
      return JSON.parse(text as string)
    } catch {
      return null
    }
  },
  stringReverse: (text: string) => [...text].reverse().join(''),
  splitWithTrim: parts,
  // Lower-cases the text and drops empty parts: " Bus, ,FEE " gives bus and fee. When no part is
  // left the result is false, not an empty list.
  stringToArray: (separator: string, text: string) =>
    found(parts(text.toLowerCase(), separator).filter(part => part)),
  // With a list of keys, values are paired by position, and a key without a value gets undefined.
  keyValueToObject: (keys: string | string[], values: unknown): Fields =>
    Array.isArray(keys)
      ? Object.fromEntries(keys.map((key, at) => [key, (values as unknown[])[at]]))
      : { [keys]: values },
  setNonEmptyKey(record: Fields, key: string, value: Value) {
    if (!none(value)) record[key] = value
    return record
  },
  fallback: <T>(value: T | null | undefined, otherwise?: T) => value ?? otherwise ?? null,
  // Halves go towards the larger number, so -2.5 becomes -2. With two digits 1.256 is scaled to
  // 125.6, rounded to 126 and scaled back to 1.26.
  round: (value: number | null | undefined, digits = 0) =>
    none(value) ? value : Math.round(value * 10 ** digits) / 10 ** digits,
  // The dots come on top of the length: "school" cut at 3 has six characters.
  truncateString: <T extends string | null | undefined>(text: T, length: number) =>
    text && text.length > length ? `${text.slice(0, length)}...` : text,
  // Hides the middle six of exactly ten characters that read as a number, and gives an empty text
  // for the rest.
  convertPhoneNumber: (text: string) =>
    text.length === 10 && Number.isFinite(Number(text)) ? `${text.slice(0, 2)}xxxxxx${text.slice(-2)}` : '',

  // Without a list of allowed keys all are kept, and a key in both lists is removed.
  sanitizeObject: (record: Value, allowed?: string[] | null, removed?: string[] | null) =>
    typeof record === 'object' && record !== null
      ? Object.fromEntries(
          Object.entries(record).filter(
            ([key]) => (!allowed || allowed.includes(key)) && !removed?.includes(key),
          ),
        )
      : null,
  sanitizeArray: <T, R>(list: T[] | unknown, clean: (entry: T) => R) =>
    Array.isArray(list) ? list.map(entry => clean(entry)) : null,
  // A pattern without the g flag takes out only its first match.
  sanitizeUsingRegx: <T extends string | null | undefined>(text: T, pattern: RegExp) =>
    text ? text.replace(pattern, '') : text,
  // Empty text and null count as 0, since Number reads them so; only what gives NaN becomes null.
  sanitizeInteger: (value: Value) => {
    const number = Math.trunc(Number(value))
    return Number.isNaN(number) ? null : number
  },
  // Goes by the number in the text, so "0" is false, and so is "true", which is no number.
  sanitizeBoolean: (value: Value) => Boolean(Number(value)),
  // Later overrides win, but a null only fills a key that is still absent. An undefined value does
  // replace what was there.
  overrideObject(record: Fields, ...overrides: Fields[]) {
    const result = { ...record }
    for (const [key, value] of overrides.flatMap(override => Object.entries(override)))
      if (value !== null || !Object.hasOwn(result, key)) result[key] = value
    return result
  },

  validateStringMinLength: (value: string | number, min: number) => String(value).length >= min,
  // A min of exactly 0 marks the text as optional, which lets null through; undefined still fails.
  validateString: (value: Value, min?: number | null, max?: number | null) =>
    (min === 0 && (value === null || value === '')) ||
    (typeof value === 'string' && within(value.length, min, max)),
  // Uses search, which ignores the pattern's lastIndex, so a pattern with the g flag gives the
  // same result each time. A match anywhere is enough unless the pattern is anchored.
  validateStringRegx: (value: Value, pattern: RegExp, min?: number | null, max?: number | null) =>
    (min === 0 && (value === null || value === '')) ||
    (!none(value) && String(value).search(pattern) >= 0 && within(String(value).length, min, max)),
  validateNumber: (value: Value, min?: number | null, max?: number | null) =>
    typeof value === 'number' && !Number.isNaN(value) && within(value, min, max),

  // Reports required keys that are undefined, or null where not_null is set. Each key reported
  // needs a definition, or reading its error throws, and a key required twice is reported twice.
  absenteeKeysCheckObject(
    record: Fields,
    context: unknown,
    definitions: Record<string, { error: Definition; not_null?: boolean }>,
    required: string[],
    conditions: Record<string, { values?: unknown[]; keys: string[] }[]> = {},
  ) {
    // A key that holds a value can require others: without values any value does so, otherwise
    // only a listed one.
    const also = Object.entries(conditions).flatMap(([key, entries]) =>
      none(record[key])
        ? []
        : entries.filter(({ values }) => !values || values.includes(record[key])).flatMap(({ keys }) => keys),
    )
    return found(
      [...required, ...also]
        .filter(key => record[key] === undefined || (record[key] === null && definitions[key].not_null))
        .map(key => Utils.error(definitions[key].error, context)),
    )
  },
  invalidKeysCheckObject(
    record: Fields,
    context: unknown,
    checks: (Check & { error: Definition })[],
    nested: (Check & { func?: (...values: unknown[]) => unknown[] | false })[] = [],
  ) {
    // A check runs only when all its params hold a value; otherwise this gives false and the check
    // is passed over.
    const valuesOf = ({ params, func }: Check) =>
      func && params.every(key => !none(record[key])) && params.map(key => record[key])
    return found([
      ...checks.flatMap(check => {
        const values = valuesOf(check)
        return values && !check.func?.(...values) ? [Utils.error(check.error, context)] : []
      }),
      ...nested.flatMap(check => {
        // A nested check returns its own list of errors, which is merged into this one unchanged.
        const values = valuesOf(check)
        return (values && check.func?.(...values)) || []
      }),
    ])
  },
  // Looks for invalid values only when absent returns something falsy. An empty list would count
  // as errors, so absent must return false instead.
  checkObjectData: <D>(
    record: Fields,
    context: unknown,
    definitions: D,
    absent: (record: Fields, context: unknown, definitions: D) => unknown[] | false,
    invalid: (record: Fields) => unknown[] | false,
  ) => absent(record, context, definitions) || invalid(record),
  // Errors about the length come first, and the entries are checked even if the length is wrong.
  checkNewObjectsList: <T>(
    list: T[],
    check: (entry: T) => unknown[] | false,
    min?: number | null,
    minError?: unknown,
    max?: number | null,
    maxError?: unknown,
  ) =>
    found([
      ...(!none(min) && list.length < min ? [minError] : []),
      ...(!none(max) && list.length > max ? [maxError] : []),
      ...list.flatMap(entry => check(entry) || []),
    ]),
  // Only the command "new" gets the check for new entries; an entry without a command counts as
  // changed.
  checkEditObjectsList: <T extends { command?: string }>(
    list: T[],
    checkNew: (entry: T) => unknown[] | false,
    checkChanged: (entry: T) => unknown[] | false,
  ) => found(list.flatMap(entry => (entry.command === 'new' ? checkNew(entry) : checkChanged(entry)) || [])),

  // Splits at each comma and line break, quoted or not. The first line gives the keys, and
  // trimming removes the \r of Windows line ends.
  convertCsvToData(text: string) {
    const [keys, ...lines] = text.split('\n').map(line => parts(line, ','))
    // Empty and missing fields become null, so a final line break adds a row of nulls: "a,
    // b\n1,\r\n" gives two rows.
    return lines.map(fields => Object.fromEntries(keys.map((key, at) => [key, fields[at] || null])))
  },
}
