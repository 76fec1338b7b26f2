import type { Endpoints } from '../endpoint'

export const MealCalendar = {
  getMenuNameAdmin: 'get menu-name-table-data API_URN_GET_MENU_NAME_ADMIN',
  addMenuNameAdmin: 'post menu-name-store API_URN_ADD_MENU_NAME_ADMIN',
  addMenuNameImportAdmin: 'post menu-name-import API_URN_GET_MENU_NAME_IMPORT',
  generateMenuNameAdmin: 'get menu-name-generate API_URN_GET_MENU_NAME_GENERATE',
  editMenuNameAdmin: 'get menu-name-edit API_URN_EDIT_MENU_NAME_ADMIN',
  updateMenuNameAdmin: 'post menu-name-update API_URN_UPDATE_MENU_NAME_ADMIN',
  deleteMenuNameAdmin: 'post menu-name-destroy API_URN_DELETE_MENU_NAME_ADMIN',
  getMealCalendarAdmin: 'get meal-calendar-table-data API_URN_GET_MEAL_CALENDAR_ADMIN',
  addMealCalendarAdmin: 'post meal-calendar-store API_URN_ADD_MEAL_CALENDAR_ADMIN',
  editMealCalendarAdmin: 'get meal-calendar-edit API_URN_EDIT_MEAL_CALENDAR_ADMIN',
  updateMealCalendarAdmin: 'post meal-calendar-update API_URN_UPDATE_MEAL_CALENDAR_ADMIN',
  deleteMealCalendarAdmin: 'post meal-calendar-destroy API_URN_DELETE_MEAL_CALENDAR_ADMIN',
  showMealCalendarAdmin: 'get meal-calendar-show API_URN_SHOW_MEAL_CALENDAR_ADMIN',
  getMealCalendarParent: 'get student/meal-calendar API_URN_GET_MEAL_CALENDAR_PARENT',
  getMealAdmin: 'get get-meal API_URN_GET_MEAL_ADMIN',
  getMealAllAdmin: 'get get-meal-time-all API_URN_GET_MEAL_ALL_ADMIN',
  updateHideMealAdmin: 'post hide-meal-time API_URN_UPDATE_HIDE_MEAL_TIME_ADMIN',
  addMealSettingsAdmin: 'post meal-setting-store API_URN_ADD_MEAL_SETTING_ADMIN',
  editMealSettingsAdmin: 'get meal-setting-edit API_URN_EDIT_MEAL_SETTING_ADMIN',
  getMealCalendarMonthParent: 'get student/meal-calendar-month API_URN_GET_MEAL_CALENDAR_MONTH_PARENT',
} satisfies Endpoints
