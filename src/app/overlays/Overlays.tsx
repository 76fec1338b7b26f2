import type { ReactNode } from 'react'
import { type RootState, useStore } from '@/store'
import { goOn } from '@/store/loader'
import { Late } from './Late'
import { NoInternetConnection } from './NoInternetConnection'
import { UpdateApp } from './UpdateApp'

const schoolClosed = async () => (await import('./SchoolClosedPopup')).SchoolClosedPopup
const maintenance = async () => (await import('./MaintenancePopup')).MaintenancePopup
const update = async () => (await import('./UpdateSheet')).UpdateSheet
const notifications = async () => (await import('./Notifications')).Notifications
const preloader = async () => (await import('@/components/overlays/Preloader')).Preloader
const errorComponent = async () => (await import('@/components/overlays/ErrorComponent')).ErrorComponent

interface WhileProps {
  is: (state: RootState) => unknown
  children: ReactNode
}

/** Draws an overlay as long as the store asks for it. */
const While = ({ is, children }: WhileProps) => useStore(state => Boolean(is(state))) && children

/** What the store lays over the screens, from the lowest to the highest. */
export function Overlays() {
  return (
    <>
      <While is={state => state.CommonCMPTReducer.isSchoolClosed}>
        <Late load={schoolClosed} />
      </While>
      <While is={state => state.AppDataReducer.appData?.server_maintenance_status}>
        <Late load={maintenance} />
      </While>
      <While is={state => state.CommonCMPTReducer.isCodePushAvailble}>
        <Late load={update} />
      </While>
      <UpdateApp />
      <While is={state => state.CommonCMPTReducer.loader}>
        <Loader />
      </While>
      <While is={state => state.CommonCMPTReducer.isAlert}>
        <Banner />
      </While>
    </>
  )
}

function Loader() {
  const kind = useStore(state => state.CommonCMPTReducer.loader)
  return (
    <Late
      load={preloader}
      visible
      onGoOn={kind === 'firm' ? undefined : goOn}
      sendsEntries={kind === 'entries'}
    />
  )
}

function Banner() {
  const responseObject = useStore(state => state.CommonCMPTReducer.responseObject)
  return <Late load={errorComponent} isAlert responseObject={responseObject} />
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
        <Late load={notifications} />
      </While>
    </>
  )
}
