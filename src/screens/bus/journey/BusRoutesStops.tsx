import { ScrollView, StyleSheet } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Footer } from '@/components/blocks/Footer'
import { Page } from '@/components/blocks/Page'
import { Retry } from '@/components/blocks/Retry'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Header } from '@/components/headers/Header'
import { BottomLoader } from '@/components/lists/BottomLoader'
import { EmptyComponent } from '@/components/lists/EmptyComponent'
import { listOf } from '@/shared/replies'
import { Radius, Space } from '@/shared/space'
import type { BusRouteDetails } from '../records'
import { Timeline } from '../Timeline'
import { RunningJourney } from './RunningJourney'
import { useJourney } from './useJourney'
import { useJourneySteps } from './useJourneySteps'
import { WaitingNote } from './WaitingNote'

/** The crew's screen for one journey of one route. Once it stands, it needs no network. */
export function BusRoutesStops({ navigation, route }: StaffScreen<'BusRoutesStops'>) {
  const { id, name, rtype } = route.params
  const kind = `${rtype}` === '1' ? '1' : '2'
  const { journey, phase, waiting, failure, reload, goOn } = useJourney(id, kind)
  const steps = useJourneySteps(id, kind, { journey, reload, goOn })

  const body = () => {
    if (!journey) return failure ? <Retry reason={failure} onPress={reload} /> : <BottomLoader />
    return phase === 'planned' ? (
      <Planned details={journey.details} isPickUp={kind === '1'} onStart={steps.start} />
    ) : (
      <RunningJourney journey={journey} isOver={phase === 'over'} isPickUp={kind === '1'} steps={steps} />
    )
  }
  return (
    <Page>
      <Header isBack title={name} onBack={navigation.goBack} />
      {journey && <WaitingNote waiting={waiting} failure={failure} onRetry={reload} />}
      {body()}
    </Page>
  )
}

function Planned({
  details,
  isPickUp,
  onStart,
}: {
  details: BusRouteDetails
  isPickUp: boolean
  onStart(): void
}) {
  const stops = listOf(details.stop_list)
  return (
    <>
      <ScrollView>
        <AppShadowView style={styles.card}>
          {stops.length === 0 && <EmptyComponent />}
          <Timeline
            stops={stops.map(stop => ({
              name: stop.stop_name,
              state: 'ahead',
              times: [
                isPickUp
                  ? ['Estimated Pickup Time: ', stop.pickup_time]
                  : ['Estimated Drop Time: ', stop.drop_time],
              ],
            }))}
          />
        </AppShadowView>
      </ScrollView>
      <Footer>
        <SubmitButton title="Start Journey" onPr={onStart} />
      </Footer>
    </>
  )
}

const styles = StyleSheet.create({
  card: { margin: Space.large, padding: Space.large, borderRadius: Radius.card },
})
