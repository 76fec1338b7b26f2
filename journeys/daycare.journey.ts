import type { Journey } from './phone'

export const journeys: Record<string, Journey> = {
  'a caregiver marks a child in and out of the daycare': async phone => {
    await phone.open({ as: 'admin', open: 'CatDayCare' })
    await phone.tap('Entry')
    await phone.page.getByPlaceholder('Search student...').pressSequentially('Nisha R')
    await phone.seesNo('Navya Nair')
    await phone.tap('IN', 'Ok', 'Out Entry')
    await phone.type('Search student...', 'Nisha R')
    await phone.seesNo('Anika Joshi')
    await phone.tap('OUT', 'Ok', 'History')
    await phone.type('Search student...', 'Nisha R')
    await phone.seesNo('Aarav Sharma')
    await phone.sees(/^IN : \d\d:\d\d [ap]m$/)
    await phone.sees(/^OUT : \d\d:\d\d [ap]m$/)
  },

  'the office adds a daycare category, gives it to two children and bills one': async phone => {
    await phone.open({ as: 'admin', open: 'CatDayCare' })
    await phone.tap('Add', 'Add Category')
    await phone.type('Enter Category Name', 'Little Owls')
    await phone.type('Enter Rate Per Month', '3000.50')
    await phone.type('Enter Extra Charge', '100')
    await phone.type('Enter Hours', '3')
    await phone.tap('Save', 'Add', 'Assign Student')
    await phone.hold('Aadhya Patel')
    await phone.hold('Aditya Sharma')
    await phone.sees('2 selected')
    await phone.tap('Category Name', 'Little Owls', 'Allocate')
    await phone.seesNo('2 selected')

    await phone.tap(
      'Back, Assign Student',
      'Add',
      'Add Bill',
      'Select Due Date',
      'Done',
      'Select Student',
      'Aadhya Patel',
    )
    await phone.tap('Select From Date', 'Done', 'Select To Date', 'Done')
    const figures = phone.page.waitForResponse(/get-student-bill-data/)
    await phone.tap('Get Details')
    await figures
    await phone.tap('Select Schedule Date', 'Done', 'Select Month', 'March')
    await phone.type('Enter Meal Charge', '600')
    await phone.type('Discount', '100.25')
    await phone.tap('Save', 'Add', 'Bill Generate')
    await phone.sees('Rs 3500.25')
  },

  'the accountant takes a daycare bill by cheque and finds it in the report': async phone => {
    await phone.open({ as: 'admin', open: 'BillGenerate' })
    await phone.tap('Approved', 'Collect', 'Select Collection Date', 'Done', 'Select Payment Mode', 'Cheque')
    await phone.type('Receipt Number', '7001')
    await phone.type('Enter Cheque Number', '441100')
    await phone.type('Enter Bank Name', 'Town Bank')
    await phone.tap('Select Cheque Date', 'Done', 'Pay Bill')
    await phone.sees('Approved')
    await phone.seesNo('Aarav Shar')
    await phone.tap('Pending', 'Add', 'Reports')
    await phone.sees('Billing Report')
    await phone.page.getByText('Aarav Sharma').filter({ visible: true }).first().click()
    await phone.sees('DC-7001')
  },

  'a caregiver corrects the time at which a child went home': async phone => {
    await phone.open({ as: 'admin', open: 'CatDayCare' })
    await phone.page.getByRole('button', { name: 'Edit Aarav Sharma' }).first().click()
    await phone.page.getByRole('button', { name: /^Out Time/ }).click()
    await phone.page.locator('input[type=time]').fill('19:25')
    await phone.tap('Done', 'Submit', 'Ok')
    await phone.sees('OUT : 07:25 pm')
  },
}
