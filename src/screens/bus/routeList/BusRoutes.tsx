/*
 * Lists the bus routes and, on a second tab, the students who ride them. Pressing a route either
 * opens its running journey or asks which one to start; both ways end in `openJourney`. The routes
 * also reload when a waiting drop at school is accepted, since that changes what the service says
 * of the journey. The students are not fetched until their tab is first opened, and access rights
 * guard opening a route and sending an alert.
 */
import { useEffect, useState } from 'react'
import type { StaffScreen } from '@/app/routes'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { useAccess } from '@/components/blocks/useAccess'
import { usePagedList } from '@/components/blocks/usePagedList'
import { TopTabs } from '@/components/buttons/TopTabs'
import { Header } from '@/components/headers/Header'
import { IconPress } from '@/components/headers/IconPress'
import { Services } from '@/services'
import { inkOf } from '@/shared/colors'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { madeOn, maker, waitingOf } from '../journey/queue'
import { onAccepted } from '../journey/sync'
import { ModalWithCustomButtons } from '../ModalWithCustomButtons'
import type { BusRoute, JourneyKind } from '../records'
import { NumberedCard } from './NumberedCard'
import { SendAlertModal } from './SendAlertModal'

type Rider = Partial<
  Record<'student_name' | 'class_name' | 'section_name' | 'route_name' | 'stop_name', string>
>

export function BusRoutes({ navigation, route }: StaffScreen<'BusRoutes'>) {
  const { id, rtype } = route.params ?? {}
  // `hasSeenRiders` goes from false to true and never back, so the students stay loaded when the
  // user returns to the routes.
  const [{ isRoutes, hasSeenRiders }, setTabs] = useState({ isRoutes: true, hasSeenRiders: false })
  const [routeRights, riderRights] = [useAccess('busRoutes'), useAccess('busRiders')]
  const routes = usePagedList<BusRoute>(Services.getBusRouteTableDataAdmin, {
    when: 'focus',
    access: routeRights,
  })
  // The filters are sent only if the screen was opened with them: an id of 7 and no `rtype` gives
  // { route_id: 7 }.
  const riders = usePagedList<Rider>(Services.BusRouteView, {
    id: null,
    query: { ...(id && { route_id: id }), ...(rtype && { route_type: rtype }) },
    when: isRoutes ? 'open' : 'focus',
    access: riderRights,
    skip: !hasSeenRiders,
  })
  const [toStart, setToStart] = useState<BusRoute>()
  const [isAlerting, setAlerting] = useState(false)
  const { pull } = routes
  // What `onAccepted` returns becomes the effect's cleanup. Depending on `pull` alone spares a new
  // subscription whenever the rows change.
  useEffect(() => onAccepted(({ kind }) => kind === 'dropAtSchool' && pull()), [pull])

  const selectTab = (tab: number) => {
    // An empty list is asked for again on each later press of the tab. The first press needs no
    // reload, because lifting `skip` starts the loading.
    if (tab === 2 && hasSeenRiders && riders.rows.length === 0) riders.reload()
    setTabs({ isRoutes: tab === 1, hasSeenRiders: hasSeenRiders || tab === 2 })
  }
  const openJourney = ({ id, route_name }: BusRoute, kind: JourneyKind) => {
    // Closes the question first, or it would still be open on coming back to this screen.
    setToStart(undefined)
    navigation.navigate('BusRoutesStops', { id, name: route_name, rtype: kind })
  }
  // A missing or unreadable `is_journey` counts as 0, none running. So 0 and 3 ask which journey
  // to start, 2 opens the drop journey, and 1 opens the pick-up journey, unless this user's drop
  // at school for that route still waits in the queue: then the morning is over for the crew, and
  // the question is asked.
  const choose = (chosen: BusRoute) => {
    const running = Number(chosen.is_journey) || 0
    // The service takes the morning's journey for running until the drop at school has arrived.
    const isAtSchool =
      running === 1 &&
      waitingOf(maker())
        .filter(madeOn(chosen.id, '1'))
        .some(({ kind }) => kind === 'dropAtSchool')
    if (running === 0 || running === 3 || isAtSchool) setToStart(chosen)
    else openJourney(chosen, running === 1 ? '1' : '2')
  }

  // False on the routes tab or without the right, and then the header gets no button.
  const send = !isRoutes && riderRights.may('hasSendAccess') && (
    <IconPress name="Send Alert" onPress={() => setAlerting(true)}>
      <AppSvgIcon name="sendAlert" fill={inkOf()} />
    </IconPress>
  )
  return (
    <Page>
      <Header isBack title="Routes" onBack={navigation.goBack} rightComponent={send} />
      <TopTabs text1="Routes" text2="Students" isTabSelect={isRoutes} onSelectTab={selectTab} />
      {isRoutes && (
        <PagedList
          pull
          list={routes}
          renderRow={(row, position) => (
            <NumberedCard
              position={position}
              title={row.route_name}
              lines={[
                ['Bus no : ', row.bus_no],
                ['Driver name : ', row.driver_name],
                ['Attender name : ', row.attender_name],
                ['Teacher incharge : ', row.teacher_name],
              ]}
              onPress={() => routeRights.guard('hasUpdateAccess', () => choose(row))}
            />
          )}
        />
      )}
      {!isRoutes && <PagedList pull list={riders} renderRow={riderRow} />}
      {toStart && (
        <ModalWithCustomButtons
          title="Start Journey"
          button1name="Pickup"
          button2name="Drop"
          onButton1Press={() => openJourney(toStart, '1')}
          onButton2Press={() => openJourney(toStart, '2')}
          closeMoadal={() => setToStart(undefined)}
        />
      )}
      <SendAlertModal visible={isAlerting} onClose={() => setAlerting(false)} />
    </Page>
  )
}

/**
 * Needs nothing from the screen's state, so it stands outside. It passes no `onPress`: a student's
 * card opens nothing.
 */
const riderRow = (rider: Rider, position: number) => (
  <NumberedCard
    position={position}
    title={rider.student_name}
    lines={[
      ['Class : ', rider.class_name],
      ['Section : ', rider.section_name],
      ['Route : ', rider.route_name],
      ['Stop : ', rider.stop_name],
    ]}
  />
)
