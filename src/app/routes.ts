import type { ParamListBase, RouteProp } from '@react-navigation/native'
import type { StackNavigationProp } from '@react-navigation/stack'
import type { ComponentType } from 'react'

/** The three stacks, and the bars at the bottom of the two signed-in sides. */
export type Side = 'root' | 'parent' | 'staff' | 'parentTabs' | 'staffTabs'

/**
 * The routes with their parameters, by area and side. Here are only those that the navigators bring themselves: the
 * `routes.ts` of each area adds its own by declaration merging, beside the table that names their screens.
 */
export interface Areas {
  app: {
    root: { SplashScreen: Arrival | undefined }
    parent: { main: (Arrival & { screen?: keyof ParentTabs }) | undefined }
    staff: { main: (Arrival & { screen?: keyof StaffTabs }) | undefined }
  }
}

type AllOf<Union> = (Union extends unknown ? (each: Union) => void : never) extends (all: infer All) => void
  ? All
  : never
type Plain<Routes> = { [Name in keyof Routes]: Routes[Name] }
type RoutesOf<On extends Side> = Plain<AllOf<Extract<Areas[keyof Areas], Record<On, object>>[On]>>

type RootRoutes = RoutesOf<'root'>
type ParentRoutes = RoutesOf<'parent'>
type StaffRoutes = RoutesOf<'staff'>
export type ParentTabs = RoutesOf<'parentTabs'>
export type StaffTabs = RoutesOf<'staffTabs'>

/** What a tapped notification hands to the screen that it opens. */
export interface NotificationParameters {
  meta_data?: Record<string, unknown>
  notification_data?: Record<string, unknown>
  fromNoti?: boolean
}

/** What the start hands on to the home that it opens. */
export interface Arrival {
  /** The tab to show first. */
  route?: string
  fromNoti?: boolean
  /** The route that a tapped notification is about, and its parameters. */
  module_Name?: string
  notyData?: NotificationParameters
}

// biome-ignore lint/suspicious/noExplicitAny: a table holds screens of every kind of parameters
type Screen = ComponentType<any>
/** Loads a screen's code when the screen is first opened. */
export type Load = () => Promise<Screen>
/** A route that needs parameters keeps an example of them beside its screen, for the tools that open every screen. */
type Entry<Params> = undefined extends Params
  ? Load | { load: Load; example?: Params }
  : { load: Load; example: Params }

/** Who has a route of this name on this side. Two would take the whole side down. */
type Owners<On extends PropertyKey, Name extends PropertyKey> = {
  [Area in keyof Areas]: Areas[Area] extends Record<On, Record<Name, unknown>> ? Area : never
}[keyof Areas]

/** What the `routes.ts` of an area exports: a screen for each route that it declares, and no other. */
export type Area<Own extends keyof Areas> = {
  [On in keyof Areas[Own]]: {
    [Name in keyof Areas[Own][On]]: [Owners<On, Name>] extends [Own]
      ? Entry<Areas[Own][On][Name]>
      : `The area "${Exclude<Owners<On, Name>, Own>}" has a route of this name, too`
  }
}

/** Any area's table, for what goes through all of them. */
export type AnyArea = { [On in Side]?: Record<string, Load | { load: Load; example?: object }> }

/** Names that the inner stack lacks are looked up in the tabs and in the outer stack. */
type Reach<Inner, Tabs> = Plain<Inner & Omit<Tabs, keyof Inner> & Omit<RootRoutes, keyof Inner | keyof Tabs>>
export type ParentReach = Reach<ParentRoutes, ParentTabs>
export type StaffReach = Reach<StaffRoutes, StaffTabs>
export type RootReach = RootRoutes

/** The routes that need no parameters, so that a menu can open them by their name alone. */
export type Door<Routes> = {
  [Name in keyof Routes]: undefined extends Routes[Name] ? Name : never
}[keyof Routes]

interface ScreenProps<Routes extends ParamListBase, Name extends keyof Routes> {
  navigation: StackNavigationProp<Routes>
  route: RouteProp<Routes, Name>
}
export type RootScreen<Name extends keyof RootRoutes> = ScreenProps<RootReach, Name>
export type ParentScreen<Name extends keyof ParentReach> = ScreenProps<ParentReach, Name>
export type StaffScreen<Name extends keyof StaffReach> = ScreenProps<StaffReach, Name>
