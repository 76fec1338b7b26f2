/*
 * Draws the two icon buttons that make a stop the next or the current one, and a few small pieces
 * for a child's row. Nothing here holds state: the look follows from the stop through `stateOf`
 * and `colorOf`, and a press just hands `NEXT` or `CURRENT` to `onStatus`. The icons change when
 * the owner passes a changed stop.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Press } from '@/components/base/Press'
import { StatusBadge } from '@/components/blocks/StatusBadge'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { isOn } from '@/shared/flags'
import { moderateScale } from '@/shared/frame'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Radius } from '@/shared/space'
import { Pulse } from './Pulse'
import type { BusRouteStop } from './records'
import { CURRENT, colorOf, NEXT, stateOf, stepName } from './stops'

interface IconProps {
  name: string
  icon: string
  color: string
  beats?: boolean
  onPress(): void
}

/**
 * The beat wraps the drawing and not the `Press`, so the icon grows while the 44 by 44 area that
 * takes the tap keeps its size.
 */
export const StopIcon = ({ name, icon, color, beats = false, onPress }: IconProps) => (
  <Press name={name} style={styles.icon} onPress={onPress}>
    <Pulse isOn={beats} beat={600}>
      <AppSvgIcon name={icon} customsize size={moderateScale(30)} fill={color} />
    </Pulse>
  </Press>
)

interface Props {
  stop: BusRouteStop
  onStatus(status: typeof NEXT | typeof CURRENT): void
  /** Stands between the two. */
  children?: ReactNode
}

/** Makes a stop the next or the current one. The step that is due beats. */
export function StopControls({ stop, onStatus, children }: Props) {
  // A stop in state 'next' has its second icon in the colour of 'ahead', and beating, as the
  // arrival is still to come. In another state both icons share one colour and the second rests.
  const state = stateOf(stop)
  return (
    <View style={styles.icons}>
      <StopIcon
        name={stepName(NEXT, stop)}
        icon="busround"
        color={colorOf(state)}
        beats={!isOn(stop.status)}
        onPress={() => onStatus(NEXT)}
      />
      {children}
      <StopIcon
        name={stepName(CURRENT, stop)}
        icon="checkmarkRound"
        color={colorOf(state === 'next' ? 'ahead' : state)}
        beats={state === 'next'}
        onPress={() => onStatus(CURRENT)}
      />
    </View>
  )
}

export const childButton = { height: 44, minWidth: 96, marginVertical: 0, borderRadius: Radius.medium }

export const MarkButton = ({ title, onPress }: { title: string; onPress(): void }) => (
  <SubmitButton {...childButton} title={title} onPr={onPress} />
)

export const Absent = () => <StatusBadge text="Absent" />

const styles = StyleSheet.create({
  icons: { flexDirection: 'row' },
  icon: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
})
