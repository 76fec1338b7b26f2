/*
 * Supplies the kitchen's menus, picks those of a given day and sets up a meal calendar for each
 * class and for up to four daycare categories. The menu table serves both the daily choice and the
 * list of menu names, so a dish added there appears in both.
 */
import type { DaycareCategory } from './daycare'
import type { SchoolClass } from './people'
import { dateOf, schoolYear } from './time'

/** "1" is the school's, "2" the daycare's. */
type MealType = '1' | '2'

export interface MealCalendar {
  id: number
  type: MealType
  /** Of the class or the daycare category that it is for. */
  name: string
  from: number
  to: number
}

/**
 * Each meal has four menus, so all three meals turn in step: day number 20001 leaves 1 when
 * divided by 4 and gets the second menu of each.
 */
const meals: [string, string[], MealType][] = [
  ['Breakfast', ['Poha with peanuts', 'Idli and sambar', 'Vegetable upma', 'Banana pancakes'], '1'],
  ['Lunch', ['Dal, rice and beans', 'Rajma chawal', 'Vegetable pulao and raita', 'Chapati and paneer'], '1'],
  ['Evening Snack', ['Fruit and milk', 'Sprouts chaat', 'Corn soup', 'Date and nut ladoo'], '2'],
]

export const menuNames = [
  ...meals.flatMap(([, menus]) => menus),
  ...'Lemon rice,Masala dosa,Khichdi and kadhi,Aloo paratha,Curd rice,Dhokla,Pav bhaji,Ragi porridge,Chole and puri,Tomato soup,Rice kheer'.split(
    ',',
  ),
]

/** What the kitchen serves on a day; the menus take turns. */
export const mealsAt = (seconds: number) =>
  meals.map(([meal_name, menus, meal_calendar_type]) => ({
    meal_name,
    menu_name: menus[Math.floor(seconds / 86_400) % menus.length],
    meal_calendar_type,
  }))

/**
 * Ids are given after both groups are joined, so they run on without a gap: with 14 classes the
 * first daycare calendar is 301 + 14 = 315. The calendars all span 1 April to 31 March.
 */
export function openMealCalendars(classes: SchoolClass[], categories: DaycareCategory[]): MealCalendar[] {
  const year = { from: dateOf(schoolYear(), 4, 1), to: dateOf(schoolYear() + 1, 3, 31) }
  return [
    ...classes.map(({ name }) => ({ name, type: '1' as const })),
    ...categories.slice(0, 4).map(({ name }) => ({ name, type: '2' as const })),
  ].map((calendar, index) => ({ id: 301 + index, ...calendar, ...year }))
}
