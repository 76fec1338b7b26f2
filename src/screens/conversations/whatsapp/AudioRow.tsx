/*
 * Shows a play or pause button beside a position slider for one sound. The playback state comes
 * from useAudio; AudioRow hands its position and duration down to ProgressBar, and ProgressBar
 * reports the user's sliding back up, where it turns into seek and play calls. Neither component
 * keeps a position in state of its own.
 */
import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { Slider } from '@/components/base/Slider'
import { IconPress } from '@/components/headers/IconPress'
import { Text } from '@/components/Text'
import { useAudio } from '@/platform/audio'
import { inkOf } from '@/shared/colors'
import { w } from '@/shared/frame'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Space } from '@/shared/space'
import { playingTime } from './wording'

/** Plays a voice message, for as long as its screen is in front. */
export function AudioRow({ uri }: { uri: string }) {
  const { isPlaying, position, duration, hasFailed, play, pause, seek } = useAudio(uri)
  const isInFront = useIsFocused()
  // A screen that is covered by another can stay mounted, so unmounting alone would not silence
  // the sound. Coming back into focus does not resume it; the user presses play again.
  useEffect(() => {
    if (!isInFront) pause()
  }, [isInFront, pause])

  // This return has to stay below the hooks, which React needs in the same order on each render.
  if (hasFailed) return <Text kind="detail">This audio can't be played.</Text>
  return (
    <View style={styles.row}>
      <IconPress name={isPlaying ? 'Pause' : 'Play'} onPress={isPlaying ? pause : play}>
        <AppSvgIcon name={isPlaying ? 'pauseCircle' : 'playCircle'} customsize size={38} fill={inkOf()} />
      </IconPress>
      <ProgressBar
        currentTime={position}
        duration={duration}
        onSlideCapture={({ seekTime }) => seek(seekTime)}
        onSlideStart={play}
        onSlideComplete={play}
      />
    </View>
  )
}

interface Props {
  /**
   * Both times are in seconds, as playingTime reads them: 65.9 is shown as 01:05.
   */
  currentTime: number
  duration: number
  onSlideCapture(slide: { seekTime: number }): void
  onSlideStart(): void
  onSlideComplete(): void
}

/**
 * While the duration is still 0, the slider runs from 0 to 1 instead of having no range, and the
 * label below still reads 00:00. With a step of 1, seeking goes by whole seconds.
 */
const ProgressBar = ({ currentTime, duration, onSlideCapture, onSlideStart, onSlideComplete }: Props) => (
  <View style={styles.bar}>
    <Slider
      name="Position"
      step={1}
      maximumValue={duration || 1}
      value={currentTime}
      onValueChange={seekTime => onSlideCapture({ seekTime })}
      onSlidingStart={onSlideStart}
      onSlidingComplete={onSlideComplete}
    />
    <View style={styles.times}>
      <Text kind="caption">{playingTime(currentTime)}</Text>
      <Text kind="caption">{playingTime(duration)}</Text>
    </View>
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Space.small, width: w(64) },
  bar: { flex: 1 },
  times: { flexDirection: 'row', justifyContent: 'space-between' },
})
