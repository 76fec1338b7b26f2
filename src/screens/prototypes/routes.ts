/*
 * Joins the prototype screens to the app's routes in two halves. The module declaration tells the
 * type checker which screen names exist and what they take, and area maps the same names to
 * functions that import the components. A screen's file is asked for when its function is called,
 * not when this module loads. A new screen needs an entry in both halves, under one spelling.
 */
import type { Area } from '@/app/routes'

// Sketches of modules to come: fixed sample data, no request, and no menu that leads to them.

declare module '@/app/routes' {
  // Interfaces merge across declarations, so this adds the prototypes key to Areas and leaves its
  // other keys alone. It must stay an interface, as a type alias would not merge.
  interface Areas {
    prototypes: {
      staff: {
        /**
         * Undefined means that a screen takes no parameters, so navigate needs nothing but its
         * name. These keys are also what the screens hand to StaffScreen to type their navigation.
         */
        LogsSmsEmail: undefined
        Module: undefined
        SendSmsEmail: undefined
        /**
         * The test expects Continue on SmsEmail to lead here, with the sheet still open on the way
         * back.
         */
        SendStaff: undefined
        SettingSmsEmail: undefined
        SmsEmail: undefined
        StatsEmail: undefined
        /**
         * The test expects the add button on the Deallocate tab of ManageBus to open this one.
         */
        AddAllocateStudent: undefined
        AddBus: undefined
        AddBusDetails: undefined
        AddManageDoc: undefined
        AddRoute: undefined
        AssignBus: undefined
        BusTrack: undefined
        ManageBus: undefined
        ViewBus: undefined
        ViewBusStudent: undefined
        AddProgress: undefined
        /**
         * Opened by the add button of ProgressSetting.
         */
        AddSettingResult: undefined
        GenerateCSV: undefined
        ProgressSetting: undefined
        ViewProgressData: undefined
        AddMeal: undefined
        AddMealMenuCal: undefined
        AddTimeTable: undefined
        SampleTimeTable: undefined
        /**
         * Opened by the add button on the second tab of YearManagement.
         */
        AddPermoteStudent: undefined
        YearManagement: undefined
        /**
         * Opened by the settings press in the header of YearManagement.
         */
        YearModuleBackup: undefined
        AddSinglePhoto: undefined
        AddTemplateSchool: undefined
        GallerySetting: undefined
      }
    }
  }
}

export const area: Area<'prototypes'> = {
  staff: {
    // The import resolves to the whole module, and then picks the named export, so the promise
    // yields the component itself. Each path is written out because the bundler must find it as a
    // literal; one built from the key would not be bundled. If the import fails, the promise
    // rejects and the caller has to deal with it.
    LogsSmsEmail: () => import('./messages/LogsSmsEmail').then(file => file.LogsSmsEmail),
    Module: () => import('./messages/Module').then(file => file.Module),
    SendSmsEmail: () => import('./messages/SendSmsEmail').then(file => file.SendSmsEmail),
    SendStaff: () => import('./messages/SendStaff').then(file => file.SendStaff),
    SettingSmsEmail: () => import('./messages/SettingSmsEmail').then(file => file.SettingSmsEmail),
    SmsEmail: () => import('./messages/SmsEmail').then(file => file.SmsEmail),
    StatsEmail: () => import('./messages/StatsEmail').then(file => file.StatsEmail),
    // The folder is part of the path alone and not of the route name, so moving a screen to
    // another folder changes its line here and no navigate call.
    AddAllocateStudent: () => import('./buses/AddAllocateStudent').then(file => file.AddAllocateStudent),
    AddBus: () => import('./buses/AddBus').then(file => file.AddBus),
    AddBusDetails: () => import('./buses/AddBusDetails').then(file => file.AddBusDetails),
    AddManageDoc: () => import('./buses/AddManageDoc').then(file => file.AddManageDoc),
    AddRoute: () => import('./buses/AddRoute').then(file => file.AddRoute),
    AssignBus: () => import('./buses/AssignBus').then(file => file.AssignBus),
    BusTrack: () => import('./buses/BusTrack').then(file => file.BusTrack),
    ManageBus: () => import('./buses/ManageBus').then(file => file.ManageBus),
    ViewBus: () => import('./buses/ViewBus').then(file => file.ViewBus),
    ViewBusStudent: () => import('./buses/ViewBusStudent').then(file => file.ViewBusStudent),
    AddProgress: () => import('./reports/AddProgress').then(file => file.AddProgress),
    AddSettingResult: () => import('./reports/AddSettingResult').then(file => file.AddSettingResult),
    GenerateCSV: () => import('./reports/GenerateCSV').then(file => file.GenerateCSV),
    ProgressSetting: () => import('./reports/ProgressSetting').then(file => file.ProgressSetting),
    ViewProgressData: () => import('./reports/ViewProgressData').then(file => file.ViewProgressData),
    AddMeal: () => import('./calendars/AddMeal').then(file => file.AddMeal),
    AddMealMenuCal: () => import('./calendars/AddMealMenuCal').then(file => file.AddMealMenuCal),
    AddTimeTable: () => import('./calendars/AddTimeTable').then(file => file.AddTimeTable),
    SampleTimeTable: () => import('./calendars/SampleTimeTable').then(file => file.SampleTimeTable),
    // The spelling is shared by the key, the file, the export and the navigate call in
    // YearManagement, so a rename has to reach them all.
    AddPermoteStudent: () => import('./years/AddPermoteStudent').then(file => file.AddPermoteStudent),
    YearManagement: () => import('./years/YearManagement').then(file => file.YearManagement),
    YearModuleBackup: () => import('./years/YearModuleBackup').then(file => file.YearModuleBackup),
    AddSinglePhoto: () => import('./gallery/AddSinglePhoto').then(file => file.AddSinglePhoto),
    AddTemplateSchool: () => import('./gallery/AddTemplateSchool').then(file => file.AddTemplateSchool),
    GallerySetting: () => import('./gallery/GallerySetting').then(file => file.GallerySetting),
  },
}
