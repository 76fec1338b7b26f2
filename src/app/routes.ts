import type { NavigatorScreenParams, RouteProp } from '@react-navigation/native'
import type { StackNavigationProp } from '@react-navigation/stack'
import type { ComponentType } from 'react'

/**
 * The routes of the three stacks and of the two tab bars, with their parameters. They are empty here: the
 * `routes.ts` of each area adds its own by declaration merging, beside the table that names their screens.
 */
export interface RootRoutes {
  SplashScreen: Params | undefined
  NotBuilt: { name: string }
}
export interface ParentRoutes {
  main: (Params & Partial<NavigatorScreenParams<Plain<ParentTabs>>>) | undefined
}
export interface StaffRoutes {
  main: (Params & Partial<NavigatorScreenParams<Plain<StaffTabs>>>) | undefined
}
// biome-ignore lint/suspicious/noEmptyInterface: filled by the areas
export interface ParentTabs {}
// biome-ignore lint/suspicious/noEmptyInterface: filled by the areas
export interface StaffTabs {}

export type Params = Record<string, unknown>

/** What a tapped notification hands to the screen that it opens. */
export interface NotificationParameters {
  meta_data?: Params
  notification_data?: Params
  fromNoti?: boolean
}

// biome-ignore lint/suspicious/noExplicitAny: a table holds screens of every kind of parameters
type Screen = ComponentType<any>
/** Loads a screen's code when the screen is first opened. */
export type Load = () => Promise<Screen>
/**
 * A route that needs parameters keeps an example of them beside its screen: the tools that open every screen
 * use it. A route without a screen is one whose screen is still to come.
 */
type Entry<Params> = undefined extends Params
  ? Load | { load: Load; example?: Params }
  : { load: Load; example: Params }
export type RouteTable<Routes> = { [Name in keyof Routes]?: Entry<Routes[Name]> }

/** What the `routes.ts` of an area exports. */
export interface Area {
  root?: RouteTable<RootRoutes>
  parent?: RouteTable<ParentRoutes>
  staff?: RouteTable<StaffRoutes>
  /** What the bars at the bottom of the two sides open. */
  parentTabs?: RouteTable<ParentTabs>
  staffTabs?: RouteTable<StaffTabs>
}
export type Side = keyof Area

/** The navigation library takes its lists of routes as plain types, not as interfaces. */
export type Plain<Routes> = { [Name in keyof Routes]: Routes[Name] }

/** Names that the inner stack lacks are looked up in the tabs and in the outer stack. */
type Reach<Inner, Tabs> = Plain<Inner & Omit<Tabs, keyof Inner> & Omit<RootRoutes, keyof Inner | keyof Tabs>>
export type ParentReach = Reach<ParentRoutes, ParentTabs>
export type StaffReach = Reach<StaffRoutes, StaffTabs>
export type RootReach = Plain<RootRoutes>

interface ScreenProps<Routes extends object, Name extends keyof Routes> {
  navigation: StackNavigationProp<Routes & Record<string, object | undefined>>
  route: RouteProp<Routes & Record<string, object | undefined>, Name & string>
}
export type RootScreen<Name extends keyof RootRoutes> = ScreenProps<RootReach, Name>
export type ParentScreen<Name extends keyof ParentReach> = ScreenProps<ParentReach, Name>
export type StaffScreen<Name extends keyof StaffReach> = ScreenProps<StaffReach, Name>
