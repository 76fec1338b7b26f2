/*
 * Loads the stops of one route and journey, lists them in a sheet over the demo map, and lets the
 * crew set a stop's status or mark a child. A press on a child sets `candidate`, which opens one
 * of two dialogs; the answer goes to `mark`, which shows the mark at once, sends it and then
 * reloads. A status goes another way, through `changeStopStatus` and a question to
 * `useStopStatus`. The map takes no part in this: its bus follows the demo route, not the loaded
 * stops.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { BottomSheet } from '@/components/base/BottomSheet'
import { tell } from '@/components/blocks/notes'
import { Page } from '@/components/blocks/Page'
import { Retry } from '@/components/blocks/Retry'
import { useRecord } from '@/components/blocks/useRecord'
import { BottomLoader } from '@/components/lists/BottomLoader'
import { EmptyComponent } from '@/components/lists/EmptyComponent'
import { alert } from '@/platform/dialogs'
import { failureText, Services } from '@/services'
import { dateToUnix } from '@/shared/dates'
import { Space } from '@/shared/space'
import { useStore } from '@/store'
import {
  candidateOf,
  type DifferentStop,
  isElsewhere,
  type MarkCandidate,
  MarkQuestion,
  tellMarked,
} from '../MarkQuestion'
import { ModalWithCustomButtons } from '../ModalWithCustomButtons'
import type { BusRouteStop } from '../records'
import { CURRENT, isSettled, loadStops, NEXT, PRESENT, stateOf } from '../stops'
import { useStopStatus } from '../useStopStatus'
import { DemoMap } from './DemoMap'
import { MapBack } from './MapButton'
import { townView } from './places'
import { SheetStop } from './SheetStop'

/** The crew's map of a journey. Its marks go straight to the service, not through the queue. */
export function BusLiveTracking({ navigation, route }: StaffScreen<'BusLiveTracking'>) {
  const { id: route_id, isTabSelect: isPickUp } = route.params
  // The same flag later picks the service call and the name of its time field, so the stops loaded
  // and the marks sent belong to one journey.
  const journey_type = isPickUp ? '1' : '2'
  const attender_id = useStore(state => state.UserReducer.userData?.user_id)
  const { data, failure, reload } = useRecord(() => loadStops(route_id, journey_type))
  const [candidate, setCandidate] = useState<MarkCandidate>()
  // The times of the marks made here, by the students' ids.
  const [marks, setMarks] = useState<Record<string, number | undefined>>({})
  const close = () => setCandidate(undefined)
  const setStopStatus = useStopStatus(route_id, journey_type, reload)

  // Lays the marks made here over the loaded children, so that a mark shows before the service has
  // answered. For `marks` of { 7: 1600000000 }, child 7 is shown as present at that time, whatever
  // status was loaded; an undefined time leaves the loaded record as it is. While `data` is
  // missing, `stops` is too, and the loader shows.
  const stops = data?.map(stop => ({
    ...stop,
    student_list: stop.student_list.map(child => {
      const time = marks[child.student_id]
      return time ? { ...child, attendance_status: PRESENT, time } : child
    }),
  }))

  // Nothing is sent before the crew answers Yes. A stop that is already next or current gets a
  // notice when asked to be next, and any other request for a settled stop ends without a word.
  // The notice must be tested first, or a stop that counts as settled could never give it.
  const changeStopStatus = (status: string, stop: BusRouteStop) => {
    if (status === NEXT && ['next', 'current'].includes(stateOf(stop)))
      return tell('Already marked as next stop!')
    if (isSettled(stop)) return
    const text = `Do you want to mark this as the ${status === CURRENT ? 'current stop' : 'next stop'}?`
    alert('', text, [{ text: 'No' }, { text: 'Yes', onPress: () => setStopStatus(status, stop) }])
  }
  // Not through `useAction`, which would drop a second mark while the first is on its way.
  const mark = async ({ stop: { stop_id }, student }: MarkCandidate, different_stop: DifferentStop) => {
    const { student_id } = student
    // Taken once, so that the time shown on the screen and the time sent are the same.
    const now = dateToUnix()
    const fields = { student_id, route_id, stop_id, attender_id, different_stop }
    close()
    // The functional update keeps the other children's marks when several requests overlap.
    setMarks(old => ({ ...old, [student_id]: now }))
    try {
      await (isPickUp
        ? Services.StudentAttendancePickupStore({ ...fields, pickup_time: now })
        : Services.StudentAttendanceDropAtStop({ ...fields, drop_time: now }))
      reload()
      tellMarked(isPickUp, student)
    } catch (reason) {
      // Takes back only this child's mark; the others may still be on their way or accepted.
      setMarks(old => ({ ...old, [student_id]: undefined }))
      tell(failureText(reason))
    }
  }

  // The two dialogs exclude each other by `isElsewhere`. In the first, both buttons record the
  // mark and differ only in `different_stop`: '0' for Skip, '1' for Confirm. Only closing it
  // leaves the child unmarked.
  return (
    <Page>
      <DemoMap hasCompass initialRegion={townView} />
      <MapBack onPress={navigation.goBack} />
      <BottomSheet isOpen sliderMinHeight="20%" sliderMaxHeight="80%">
        <ScrollView contentContainerStyle={styles.stops}>
          {failure ? <Retry reason={failure} onPress={reload} /> : !stops && <BottomLoader />}
          {stops?.length === 0 && <EmptyComponent />}
          {stops?.map((stop, place) => (
            <SheetStop
              key={stop.stop_id ?? `at ${place}`}
              {...{ stop, isPickUp }}
              onStatus={status => changeStopStatus(status, stop)}
              onMark={student => setCandidate(candidateOf(stops, stop, student))}
            />
          ))}
        </ScrollView>
      </BottomSheet>
      {candidate && isElsewhere(candidate) && (
        <ModalWithCustomButtons
          title={`Change Current Stop To ${candidate.stop.stop_name ?? ''}?`}
          button1name="Skip"
          button2name="Confirm"
          onButton1Press={() => mark(candidate, '0')}
          onButton2Press={() => mark(candidate, '1')}
          closeMoadal={close}
        />
      )}
      {candidate && !isElsewhere(candidate) && (
        <MarkQuestion
          {...{ candidate, isPickUp }}
          onMark={different_stop => mark(candidate, different_stop)}
          onClose={close}
        />
      )}
    </Page>
  )
}

/**
 * The sheet's own head stands above the list, so no padding is added at the top.
 */
const styles = StyleSheet.create({ stops: { padding: Space.large, paddingTop: 0 } })
