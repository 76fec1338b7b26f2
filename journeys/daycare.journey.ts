import type { Journey, Phone } from './phone'

async function tap(phone: Phone, ...names: string[]) {
  for (const name of names) await phone.tap(name)
}

/** The finger leaves when the row's cover is under it already. */
const hold = (phone: Phone, name: string) =>
  phone.page.getByText(name, { exact: true }).filter({ visible: true }).click({ delay: 900 })

export const journeys: Record<string, Journey> = {
  'a caregiver marks a child in and out of the daycare': async phone => {
    await phone.open({ as: 'admin', open: 'CatDayCare' })
    await phone.tap('Entry')
    await phone.page.getByPlaceholder('Search student...').pressSequentially('Nisha R')
    await phone.seesNo('Navya Nair')
    await tap(phone, 'IN', 'Ok', 'Out Entry')
    await phone.type('Search student...', 'Nisha R')
    await phone.seesNo('Anika Joshi')
    await tap(phone, 'OUT', 'Ok', 'History')
    await phone.type('Search student...', 'Nisha R')
    await phone.seesNo('Aarav Sharma')
    await phone.sees(/^IN : \d\d:\d\d [ap]m$/)
    await phone.sees(/^OUT : \d\d:\d\d [ap]m$/)
  },

  'the office adds a daycare category, gives it to two children and bills one': async phone => {
    await phone.open({ as: 'admin', open: 'CatDayCare' })
    await tap(phone, 'Add', 'Add Category')
    await phone.type('Enter Category Name', 'Little Owls')
    await phone.type('Enter Rate Per Month', '3000.50')
    await phone.type('Enter Extra Charge', '100')
    await phone.type('Enter Hours', '3')
    await tap(phone, 'Save', 'Add', 'Assign Student')
    await hold(phone, 'Aadhya Patel')
    await hold(phone, 'Aditya Sharma')
    await phone.sees('2 selected')
    await tap(phone, 'Category Name', 'Little Owls', 'Allocate')
    await phone.seesNo('2 selected')

    await tap(
      phone,
      'Back, Assign Student',
      'Add',
      'Add Bill',
      'Select Due Date',
      'Done',
      'Select Student',
      'Aadhya Patel',
    )
    await tap(phone, 'Select From Date', 'Done', 'Select To Date', 'Done')
    const figures = phone.page.waitForResponse(/get-student-bill-data/)
    await phone.tap('Get Details')
    await figures
    await tap(phone, 'Select Schedule Date', 'Done', 'Select Month', 'March')
    await phone.type('Enter Meal Charge', '600')
    await phone.type('Discount', '100.25')
    await tap(phone, 'Save', 'Add', 'Bill Generate')
    await phone.sees('Rs 3500.25')
  },
}
