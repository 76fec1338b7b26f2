import { lazy, type ReactNode, Suspense } from 'react'
import { type RootState, useStore } from '@/store'
import { NoInternetConnection } from './NoInternetConnection'
import { UpdateApp } from './UpdateApp'

const SchoolClosedPopup = lazy(async () => ({
  default: (await import('./SchoolClosedPopup')).SchoolClosedPopup,
}))
const MaintenancePopup = lazy(async () => ({
  default: (await import('./MaintenancePopup')).MaintenancePopup,
}))
const UpdateSheet = lazy(async () => ({ default: (await import('./UpdateSheet')).UpdateSheet }))
const Notifications = lazy(async () => ({ default: (await import('./Notifications')).Notifications }))
const Preloader = lazy(async () => ({
  default: (await import('@/components/overlays/Preloader')).Preloader,
}))
const ErrorComponent = lazy(async () => ({
  default: (await import('@/components/overlays/ErrorComponent')).ErrorComponent,
}))

interface WhileProps {
  is: (state: RootState) => unknown
  children: ReactNode
}

/** Draws an overlay as long as the store asks for it; its code is loaded when it is first needed. */
function While({ is, children }: WhileProps) {
  const isAsked = useStore(state => Boolean(is(state)))
  return isAsked && <Suspense fallback={null}>{children}</Suspense>
}

/** What the store lays over the screens, from the lowest to the highest. */
export function Overlays() {
  return (
    <>
      <While is={state => state.CommonCMPTReducer.isSchoolClosed}>
        <SchoolClosedPopup />
      </While>
      <While is={state => state.AppDataReducer.appData?.server_maintenance_status}>
        <MaintenancePopup />
      </While>
      <While is={state => state.CommonCMPTReducer.isCodePushAvailble}>
        <UpdateSheet />
      </While>
      <UpdateApp />
      <While is={state => state.CommonCMPTReducer.loader}>
        <Preloader visible />
      </While>
      <While is={state => state.CommonCMPTReducer.isAlert}>
        <Banner />
      </While>
    </>
  )
}

function Banner() {
  const responseObject = useStore(state => state.CommonCMPTReducer.responseObject)
  return <ErrorComponent isAlert responseObject={responseObject} />
}

/** The bus staff's screens go on without a network. */
const worksOffline = (screen?: string) => screen === 'BusRoutes' || screen === 'BusRoutesStops'

/** These show over the choice of a language, too. */
export function LastingOverlays() {
  return (
    <>
      {/* Its code is there from the start: without a network a browser could not load it. */}
      <While
        is={({ CommonCMPTReducer: { hasInternet, activeScreen } }) =>
          !hasInternet && !worksOffline(activeScreen)
        }
      >
        <NoInternetConnection />
      </While>
      <While is={state => state.AppDataReducer.askForNotification}>
        <Notifications />
      </While>
    </>
  )
}
