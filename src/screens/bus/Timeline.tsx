/*
 * Draws the stops of a route as a column of rows, each with a dot in the colour of its state, its
 * name and its labelled times. `Timeline` tells the last row that it is the last, so that no link
 * hangs below it. The state comes from the caller and is not worked out here.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { Radius, Space } from '@/shared/space'
import { Pulse } from './Pulse'
import type { Time } from './records'
import { clock, colorOf, type StopState } from './stops'

/**
 * The labels in `times` must differ within one stop: they are the keys of its lines.
 */
export interface TimelineStop {
  name?: string
  state: StopState
  /** Each with the words before it. */
  times: [label: string, time: Time | undefined][]
}

export const StopDot = ({ state, size = 20 }: { state: StopState; size?: number }) => (
  <View
    style={[styles.dot, { width: size, height: size, backgroundColor: colorOf(state, Colors.offColor) }]}
  />
)

/** The stops of a route below each other, joined by dots. The next one beats. */
export const Timeline = ({ stops }: { stops: TimelineStop[] }) =>
  stops.map(({ name, state, times }, place) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: stops have no id here, and a route may pass one twice
    <TimelineRow key={place} state={state} isLast={place === stops.length - 1}>
      <Text kind="name">{name}</Text>
      {times.map(([label, time]) => (
        <Text key={label} kind="detail">
          {label}
          <Text tone="school">{clock(time)}</Text>
        </Text>
      ))}
    </TimelineRow>
  ))

/**
 * The dot's column is as high as the row, so the link fills what the dot leaves and spreads its
 * two small dots over it. The space between stops is padding inside the texts: as a margin between
 * rows it would leave a gap in the link.
 */
function TimelineRow({
  state,
  isLast,
  children,
}: {
  state: StopState
  isLast: boolean
  children: ReactNode
}) {
  return (
    <View style={styles.row}>
      <View style={styles.way}>
        <Pulse isOn={state === 'next'} beat={500}>
          <StopDot state={state} />
        </Pulse>
        {!isLast && (
          <View style={styles.link}>
            <StopDot state="ahead" size={5} />
            <StopDot state="ahead" size={5} />
          </View>
        )}
      </View>
      <View style={[styles.texts, !isLast && styles.spaced]}>{children}</View>
    </View>
  )
}

const styles = StyleSheet.create({
  dot: { borderRadius: Radius.round },
  row: { flexDirection: 'row', gap: Space.medium },
  way: { alignItems: 'center' },
  link: { flex: 1, justifyContent: 'space-evenly' },
  texts: { flex: 1, gap: 2 },
  spaced: { paddingBottom: Space.large },
})
