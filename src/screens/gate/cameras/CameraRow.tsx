/*
 * Draws a camera as a card with a pressable head and, when open, a play area beneath it. The row
 * holds no state: the parent decides isOpen, reacts to onPress and starts the stream in onPlay.
 * Both camera lists use it, one filling detail and time, the other description and end. Mark props
 * pass straight through to RowCard.
 */
import type { ComponentProps, ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Glyph } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'
import { isFilled, type Value } from '@/components/blocks/isFilled'
import { RowCard } from '@/components/blocks/RowCard'
import { Text } from '@/components/Text'
import { Colors, inkOf } from '@/shared/colors'
import { h } from '@/shared/frame'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Radius, Space } from '@/shared/space'

interface Props extends Pick<ComponentProps<typeof RowCard>, 'isMarked' | 'onUnmark'> {
  name?: string
  /** Below the name. */
  detail?: Value
  /** Small, before the chevron. */
  time?: string
  /** In the chevron's place. */
  end?: ReactNode
  /**
   * Turns the chevron down, reveals the play area and is announced as the expanded state.
   */
  isOpen: boolean
  /** Above the play area. */
  description?: string
  /**
   * Left out while a list is in edit mode, where the button in end does the work instead.
   */
  onPress?: () => void
  onPlay(): void
}

/** A camera of a list. Opened, it shows the way to its live view. */
export function CameraRow({
  name,
  detail,
  time,
  end,
  isOpen,
  description,
  onPress,
  onPlay,
  ...marks
}: Props) {
  // The end slot is tested with ||, so the false that CCTVList passes outside edit mode falls back
  // to the chevron.
  return (
    <RowCard {...marks} style={styles.card}>
      <Press accessibilityState={{ expanded: isOpen }} style={styles.head} onPress={onPress}>
        <AppSvgIcon name="CCTV" fill={inkOf()} />
        <View style={styles.texts}>
          <Text kind="name">{name}</Text>
          {isFilled(detail) && <Text kind="detail">{detail}</Text>}
        </View>
        {isFilled(time) && <Text kind="caption">{time}</Text>}
        {end || <Glyph name={isOpen ? 'down' : 'forward'} size={20} />}
      </Press>
      {isOpen && (
        <View style={styles.more}>
          {isFilled(description) && <Text kind="detail">{description}</Text>}
          <Press name="Play" fade={0.85} style={styles.screen} onPress={onPlay}>
            <View style={styles.play}>
              <AppSvgIcon name="Play" customsize size={32} fill={inkOf()} />
            </View>
          </Press>
        </View>
      )}
    </RowCard>
  )
}

/**
 * as const keeps the two words literal; widened to string, they would not fit the style types when
 * spread below.
 */
const middle = { alignItems: 'center', justifyContent: 'center' } as const
/**
 * The card gives up its own padding so that the head's press area reaches the card's edges. The
 * head and the opened part bring their own, and the latter has none on top because the head
 * already leaves that space.
 */
const styles = StyleSheet.create({
  card: { padding: 0, gap: 0 },
  head: { flexDirection: 'row', alignItems: 'center', gap: Space.medium, padding: Space.large },
  texts: { flex: 1, gap: Space.tiny },
  more: { gap: Space.medium, padding: Space.large, paddingTop: 0 },
  screen: { ...middle, height: h(30), borderRadius: Radius.small, backgroundColor: 'black' },
  play: { ...middle, width: 56, height: 56, borderRadius: Radius.round, backgroundColor: Colors.white },
})
