import { useMemo, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { Press } from '@/components/base/Press'
import { Footer } from '@/components/blocks/Footer'
import { StatusBadge } from '@/components/blocks/StatusBadge'
import { useChoice } from '@/components/blocks/useChoice'
import { QuietButton } from '@/components/buttons/QuietButton'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { TickBox } from '@/components/buttons/TickBox'
import { Guard } from '@/components/dialogs/Guard'
import { ScannerQR } from '@/components/overlays/ScannerQR'
import { Text } from '@/components/Text'
import { openUrl } from '@/platform/app'
import { alert } from '@/platform/dialogs'
import { mapAddress } from '@/platform/maps'
import { useLatest } from '@/platform/useLatest'
import { dial } from '@/shared/dial'
import { Space } from '@/shared/space'
import { candidateOf, type MarkCandidate } from '../MarkQuestion'
import type { BusRouteStop } from '../records'
import { childButton } from '../StopControls'
import { CountDownPop } from './CountDownPop'
import { JourneyStopList, type StopHandlers } from './JourneyStopList'
import { boardingText } from './questions'
import { TapMark } from './TapMark'
import type { useJourneySteps } from './useJourneySteps'
import type { Journey } from './withEntries'

interface Props {
  journey: Journey
  isOver: boolean
  isPickUp: boolean
  steps: ReturnType<typeof useJourneySteps>
}

function showOnMap({ stop_name, latitude, longitude }: BusRouteStop) {
  const address = mapAddress({ name: stop_name ?? '', latitude: latitude ?? '', longitude: longitude ?? '' })
  if (address) openUrl(address)
}

const withTicks = (stops: BusRouteStop[], ticked: string[]) =>
  stops.map(stop => {
    const isTicked = stop.student_list.map(child => ticked.includes(`${child.student_id}`))
    if (!isTicked.includes(true)) return stop
    return {
      ...stop,
      student_list: stop.student_list.map((child, at) => ({ ...child, isSelected: isTicked[at] })),
    }
  })

export function RunningJourney({ journey: { details, stops }, isOver, isPickUp, steps }: Props) {
  const children = stops.flatMap(({ stop_id, student_list }) =>
    student_list.map(({ student_id }) => ({ student_id, stop_id })),
  )
  const boarding = useChoice(children, child => child.student_id)
  const ticked = boarding.ids.join()
  const data = useMemo(() => withTicks(stops, ticked.split(',')), [stops, ticked])
  const [candidate, setCandidate] = useState<MarkCandidate>()
  const [shown, show] = useState<'scanner' | 'boarding'>()
  const hide = () => show(undefined)

  const latest = useLatest({ stops, steps, boarding })
  const handlers = useMemo((): StopHandlers => {
    const ask: StopHandlers['onDropPress'] = (stop, child) =>
      setCandidate(candidateOf(latest.current.stops, stop, child))
    return {
      onPickUpPress: ask,
      onDropPress: ask,
      onCheckBoxPress: ({ student_id }) => latest.current.boarding.toggle({ student_id, stop_id: '' }),
      onCallPress: child => dial(child.phone),
      onDirectionPress: showOnMap,
      onStopStatusChange: (status, stop) => latest.current.steps.changeStatus(status, stop),
    }
  }, [latest])

  const pickUpAll = () =>
    boarding.ids.length > 0 ? show('boarding') : alert('Please select student for pickup!')
  const board = () => {
    hide()
    steps.pickUpFromSchool(boarding.rows)
    boarding.all(false)
  }
  const scan = (text: string) => {
    hide()
    steps.markScanned(text, stops)
  }

  return (
    <>
      <View style={styles.bar}>
        <Text kind="name" style={styles.wide}>{`Students : ${children.length}`}</Text>
        {isOver && <StatusBadge text="Journey over" />}
        {!isOver && !isPickUp && (
          <Press
            role="checkbox"
            aria-checked={boarding.isAll}
            style={styles.all}
            onPress={() => boarding.all(!boarding.isAll)}
          >
            <TickBox checked={boarding.isAll} />
            <Text kind="label">Select All</Text>
          </Press>
        )}
        {!isOver && <QuietButton {...childButton} minWidth={72} title="Scan" onPr={() => show('scanner')} />}
      </View>
      <ScrollView contentContainerStyle={styles.stops}>
        <JourneyStopList isTabSelect={isPickUp} {...{ data, details, isOver, handlers }} />
      </ScrollView>
      <Footer>
        {!isOver && isPickUp && <SubmitButton title="Drop All At School" onPr={steps.dropAllAtSchool} />}
        {!isOver && !isPickUp && (
          <View style={styles.buttons}>
            <QuietButton flex={1} title="End Journey" isLoading={steps.isEnding} onPr={steps.end} />
            <SubmitButton flex={1} title="Pick Up All" onPr={pickUpAll} />
          </View>
        )}
      </Footer>
      {candidate && (
        <TapMark
          key={candidate.student.student_id}
          {...{ candidate, isPickUp }}
          onTimeComplete={different_stop => steps.markTapped(candidate, different_stop)}
          onEnd={() => setCandidate(undefined)}
        />
      )}
      {!candidate && !shown && <Guard />}
      {shown === 'boarding' && (
        <CountDownPop seconds={30} text={boardingText(data)} closePop={hide} onComplete={board} />
      )}
      {shown === 'scanner' && <ScannerQR visible ScanSuccess={scan} onclose={hide} />}
    </>
  )
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.small,
    marginHorizontal: Space.large,
    paddingVertical: Space.small,
  },
  wide: { flex: 1 },
  all: { flexDirection: 'row', alignItems: 'center', gap: Space.small, minHeight: 44 },
  stops: { gap: Space.medium, padding: Space.large, paddingTop: Space.tiny },
  buttons: { flexDirection: 'row', gap: Space.medium },
})
