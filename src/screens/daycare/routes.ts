/*
 * Declares the daycare's staff screens twice over: as types, saying what each route takes, and as
 * loaders, saying where its component comes from. `Area<'daycare'>` links the two, so a new screen
 * needs an entry in both under the same name. Screens are typed by these names through
 * `StaffScreen`, and the loaders import their code on demand.
 */
import type { Area } from '@/app/routes'
import type { Id } from '@/store/records'
import type { DaycareBill } from './bills/BillRow'
import type { DaycareHistoryRecord } from './home/HistoryRow'
import type { MealCalendarRecord } from './meals/MealCalender'

/**
 * Adds to the `Areas` interface of the routes module by declaration merging. It works as an
 * addition because this file has imports and is thus a module itself. The imports it needs are
 * types, so they load no screen.
 */
declare module '@/app/routes' {
  interface Areas {
    daycare: {
      staff: {
        /**
         * `undefined` means that the route takes no parameters.
         */
        CatDayCare: undefined
        /** Without an `id` it adds a category. */
        AddCat: { id?: Id; hasUpdateAccess?: boolean } | undefined
        AssignStudent: undefined
        BillGenerate: undefined
        AddBillGenerate: undefined
        DaycareReports: undefined
        BillReports: undefined
        SeetingDaycare: undefined
        DayMoods: undefined
        DayActivities: undefined
        DayRoutines: undefined
        DayConfigurations: undefined
        MealCalender: undefined
        /** `type` 1 is the school's, 2 the daycare's. */
        ViewMeal: { data?: MealCalendarRecord; type: number }
        /**
         * The calendar's id is required, as the screen reads it straight from its parameters.
         */
        EditMealCal: { id: Id }
        /** The list of menu names. */
        AddMealCalender: undefined
        /**
         * The union with `undefined` lets the screen be opened with nothing; when parameters are
         * given, both are needed.
         */
        AddMealMenu: { id: Id; name: string } | undefined
        /**
         * The callback is optional, which is why the example below can do with a record alone.
         */
        EditDayCareHistory: { record: DaycareHistoryRecord; onSuccess?: () => void }
        CollectBill: { item: DaycareBill }
      }
    }
  }
}

/**
 * An entry is either a bare loader or an object with `load` and `example`. The screens whose
 * parameters are required have the second form, with sample values that fit the types above.
 */
export const area: Area<'daycare'> = {
  staff: {
    // The import runs when the loader is called, not when this file is read. The `then` picks the
    // component by name, so renaming an export means changing its line here too.
    CatDayCare: () => import('./home/CatDayCare').then(file => file.CatDayCare),
    AddCat: () => import('./home/AddCat').then(file => file.AddCat),
    AssignStudent: () => import('./allocation/AssignStudent').then(file => file.AssignStudent),
    BillGenerate: () => import('./bills/BillGenerate').then(file => file.BillGenerate),
    AddBillGenerate: () => import('./bills/AddBillGenerate').then(file => file.AddBillGenerate),
    CollectBill: {
      load: () => import('./bills/CollectBill').then(file => file.CollectBill),
      example: { item: { student_day_care_bill_id: 6015 } },
    },
    BillReports: () => import('./bills/BillReports').then(file => file.BillReports),
    SeetingDaycare: () => import('./bills/SeetingDaycare').then(file => file.SeetingDaycare),
    EditDayCareHistory: {
      load: () => import('./home/EditDayCareHistory').then(file => file.EditDayCareHistory),
      example: {
        record: {
          id: 5001,
          in_date: 1767600000,
          in_time: '02:05 pm',
          out_date: 1767600000,
          out_time: '05:50 pm',
        },
      },
    },
    DaycareReports: () => import('./reports/DaycareReports').then(file => file.DaycareReports),
    DayMoods: () => import('./reports/DayMoods').then(file => file.DayMoods),
    // This page and the two after it come from one module, each picking a different export of it.
    DayActivities: () => import('./reports/placeholders').then(file => file.DayActivities),
    DayRoutines: () => import('./reports/placeholders').then(file => file.DayRoutines),
    DayConfigurations: () => import('./reports/placeholders').then(file => file.DayConfigurations),
    MealCalender: () => import('./meals/MealCalender').then(file => file.MealCalender),
    ViewMeal: {
      // The example leaves out `data`, which is optional; `type` alone settles which meals are
      // asked for.
      load: () => import('./meals/ViewMeal').then(file => file.ViewMeal),
      example: { type: 1 },
    },
    EditMealCal: {
      load: () => import('./meals/EditMealCal').then(file => file.EditMealCal),
      example: { id: 301 },
    },
    AddMealCalender: () => import('./meals/AddMealCalender').then(file => file.AddMealCalender),
    AddMealMenu: {
      // Has an example although its parameters may be left out, so that the form with an id and a
      // name is covered as well.
      load: () => import('./meals/AddMealMenu').then(file => file.AddMealMenu),
      example: { id: 1, name: 'Poha with peanuts' },
    },
  },
}
