/*
 * Holds the rows behind the office's simple forms, together with the rules that tell one list from
 * another. `list` gives rows their common fields, and `openLists` adds what is special to a list
 * by spreading its result and setting flags beside it. Several tables point at each other by
 * position counted from 1, so their order is part of the data. Each call of `openLists` builds new
 * row objects, so changes to one result do not reach the next.
 */
import { eventCategories } from './calendar'
import { menuNames } from './meals'
import { alertCategories } from './notices'
import { bygone, day } from './time'

/**
 * The fields beyond these three differ from list to list and are `unknown`, so a reader has to
 * check or convert them before use.
 */
export interface ListRow {
  id: number
  name: string
  created_at: number
  [field: string]: unknown
}

export interface List {
  /** The field in which the forms send a row's name. */
  sentAs: string
  /** Two expenses may bear one name, two designations may not. */
  mayRepeat?: boolean
  /** The field that must hold an amount. */
  amountIn?: string
  /** What a new row has beside the fields of its form. */
  fresh?: Record<string, unknown>
  /**
   * Row ids start at 1 and follow the order of the names.
   */
  rows: ListRow[]
}

/**
 * `fields` is spread last and may therefore replace the common values, even `created_at`. By
 * default a row is dated three days after the one before it, from day -60 on, which reaches day 0
 * at the 21st row. The 23 menu names would run to day 6, so their list passes a step of one day
 * and ends at day -38.
 */
const list = (
  sentAs: string,
  names: string[],
  fields: (name: string, index: number) => Record<string, unknown> = () => ({}),
): List => ({
  sentAs,
  rows: names.map((name, index) => ({
    id: index + 1,
    name,
    created_at: day(-60 + index * 3, 10),
    ...fields(name, index),
  })),
})

/**
 * The order fixes the subject ids, which the lessons also compute from it. A name put in anywhere
 * but at the end shifts the ids after it.
 */
export const subjects =
  'English,Hindi,Marathi,Mathematics,Science,Social Studies,Computer Science,Art and Craft,Music,Physical Education,General Knowledge,Moral Science'.split(
    ',',
  )
/**
 * Expenses refer to these by position counted from 1: type 6 is 'Bus Diesel'. Reordering the names
 * would file expenses under other types.
 */
const expenseTypes =
  'Stationery,Electricity,Water,Internet,Cleaning Supplies,Bus Diesel,Bus Repairs,Garden,Kitchen Groceries,Salaries,Sports Equipment,Library Books,Medical Room,Events,Building Repairs'.split(
    ',',
  )
const fines: [string, string, string][] = [
  ['Fixed', '150', 'Applicable'],
  ['Per Day', '10', 'Not Applicable'],
  ['Percentage', '2', 'Not Applicable'],
]

/**
 * Name, type id, amount as text and the day of payment as an offset from today, newest first.
 */
const expenses: [string, number, string, number][] = [
  ['Chart paper and glue', 1, '2450', -1],
  ['Electricity, last month', 2, '38400', -3],
  ['Diesel for four buses', 6, '51260.50', -5],
  ['Vegetables and milk', 9, '12890', -6],
  ['Footballs and bibs', 11, '7600', -13],
  ['New tyres, bus 4', 7, '24000', -20],
  ['Story books', 12, '9345', -27],
  ['Internet, last month', 4, '2999', -30],
  ['Saplings and compost', 8, '3100', -34],
  ['Stage lights, rent', 14, '15000', -36],
  ['Bandages and thermometers', 13, '1870', -44],
  ['Water tanker', 3, '1800', -47],
  ['Floor cleaner and mops', 5, '4320.75', -50],
  ['Diesel for four buses', 6, '49875', -53],
  ['Rice, dal and oil', 9, '18640', -55],
  ['Printer paper and toner', 1, '6890', -58],
  ['Electricity, two months ago', 2, '41210', -62],
  ['Roof of the library', 15, '86500', -66],
  ['Brake pads, bus 2', 7, '8450', -69],
  ['Sound system, sports day', 14, '12000', -73],
  ['Skipping ropes and cones', 11, '2780', -77],
  ['Atlases', 12, '5600', -81],
  ['Vegetables and milk', 9, '11975.50', -84],
  ['Paint for the nursery', 15, '22300', -88],
]

/**
 * Name, person to meet, reason, phone and number of visitors. The numbers are text, and a missing
 * phone is the text 'null', not the value null.
 */
const visitors: [string, string, string, string, string][] = [
  ['Mahesh Thakur', 'Meera Iyer', 'Admission enquiry', '9822041185', '2'],
  ['City Electricals', 'Suresh Kadam', 'Repair of the stage lights', '9822041200', '1'],
  ['Rohit Sharma', 'Kavita Joshi', 'Parent teacher talk', '9822011223', '1'],
  ['Speedy Couriers', 'Rukmini Gaikwad', 'Parcel for the office', 'null', '1'],
  ['Dr. Anjali Rane', 'Sunita Menon', 'Health check of the nursery', '9822041377', '3'],
  ['Nitin Sawant', 'Suresh Kadam', 'Question about a receipt', '9822041422', '1'],
  ['Vidya Book House', 'Meera Iyer', 'Samples of next year’s books', '9822041509', '2'],
  ['Shabnam Shaikh', 'Farah Khan', 'Settling in of her son', '9822041618', '1'],
]

/** The lists that the school keeps for its forms, each by the name that its calls begin with. */
export const openLists = (): Record<string, List> => ({
  designation: list('designation_name', [
    'Principal',
    'Vice Principal',
    'Teacher',
    'Daycare Caregiver',
    'Accountant',
    'Receptionist',
    'Sports Coach',
    'Bus Driver',
    'Bus Attendant',
    'Franchise Owner',
  ]),
  'enquiry-reason': list('title', [
    'Fees too high',
    'Too far from home',
    'Joined another school',
    'Moving to another city',
  ]),
  'enquiry-source': list('source_name', [
    'Website',
    'Friends and family',
    'Newspaper',
    'Hoarding',
    'Social media',
    'Walk-in',
  ]),
  'event-category': list(
    'name',
    eventCategories.map(({ name }) => name),
  ),
  'expenses-type': list('name', expenseTypes),
  expenses: {
    ...list(
      'name',
      expenses.map(([name]) => name),
      (_name, index) => {
        // Looked up by index because names repeat: a search for 'Diesel for four buses' would find
        // the first payment twice.
        const [, type, amount, offset] = expenses[index]
        // The payment type runs through '1' to '4' in turn. `created_at` replaces the default
        // date, so that an expense is entered on the day it was paid.
        return {
          amount,
          expenses_type_id: type,
          payment_type: String((index % 4) + 1),
          payment_date: day(offset),
          created_at: day(offset, 12),
          remark: '',
        }
      },
    ),
    mayRepeat: true,
    amountIn: 'amount',
  },
  'additional-fee-category': {
    ...list('name', ['Trips', 'Costumes', 'Material', 'Competitions', 'Clubs', 'Summer Camp'], name => ({
      status: name === 'Summer Camp' ? '0' : '1',
    })),
    fresh: { status: '1' },
  },
  'fee-fine': {
    ...list(
      'fine_type',
      fines.map(([type]) => type),
      (_name, index) => ({
        fine_type: fines[index][0],
        fine: fines[index][1],
        status: fines[index][2],
      }),
    ),
    mayRepeat: true,
    amountIn: 'fine',
  },
  'fee-type': {
    ...list(
      'fee_type_name',
      ['Tuition Fee', 'Activity Fee', 'Computer Lab', 'Transport Fee', 'Admission Fee'],
      (_name, index) => ({
        order_no: String(index + 1),
        status: 'Active',
      }),
    ),
    fresh: { status: 'Active' },
  },
  'menu-name': list('name', menuNames, (_name, index) => ({ created_at: day(-60 + index, 10) })),
  'visitor-register': {
    ...list(
      'name',
      [...visitors, ...visitors, ...visitors].map(([name]) => name),
      (_name, index) => {
        // The eight visitors are listed three times over, so the index wraps around: row 10 takes
        // its details from visitor 2, whose name it bears too.
        const [, to_meet, reason, phone, total_visitors] = visitors[index % visitors.length]
        // Three a day, so that a day goes on from one page to the next.
        const in_time = bygone(-Math.floor(index / 3), 8, 45 - (index % 3) * 15)
        // Rows run back in time: the first three ask for 8:45, 8:30 and 8:15 today, the fourth for
        // 8:45 yesterday. The first visitor has an empty `out_time`, those without a phone the
        // text 'null', and the others leave after 1800 seconds, half an hour.
        return {
          to_meet,
          reason,
          phone,
          total_visitors,
          in_time,
          out_time: phone === 'null' ? 'null' : index ? in_time + 1800 : '',
          created_at: in_time,
        }
      },
    ),
    mayRepeat: true,
  },
  'insta-category': list(
    'name',
    alertCategories.map(({ name }) => name),
  ),
  subject: list('subject_name', subjects, subject_name => ({
    subject_name,
    class_id: 6,
    class_name: 'III',
    section_id: '[61]',
    section_name: 'A',
    teacher_id: '102',
  })),
})
