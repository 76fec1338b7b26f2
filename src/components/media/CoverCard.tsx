/*
 * Draws a picture with a title line beneath it, and on request a play disc and an info button. The
 * props that aren't picked out by name, the press handler and the row marks among them, travel on
 * to `RowCard` in one bundle. The card keeps no state of its own.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Press } from '@/components/base/Press'
import { RowCard } from '@/components/blocks/RowCard'
import type { RowMarks } from '@/components/blocks/useRowMenu'
import { AppImage } from '@/components/lists/AppImage'
import { Text } from '@/components/Text'
import { Colors, inkOf } from '@/shared/colors'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Play } from '@/shared/icons/pictures'
import { Radius, Space } from '@/shared/space'

/**
 * `isMarked` is passed on with the other marks and also read here: a marked card hides its info
 * button.
 */
interface Props extends Partial<RowMarks> {
  picture?: string | null
  title?: string | null
  /**
   * Two when left out; a longer title is cut off.
   */
  titleLines?: number
  /** The card's ground, in place of white. */
  tint?: string
  /** Puts a play button on the picture. */
  isVideo?: boolean
  /**
   * Reaches `RowCard` through `card`, apart from `onInfo`, which has a button of its own.
   */
  onPress?: () => void
  /** Offers an "i" in the corner. */
  onInfo?: () => void
  /** Stands behind the title: the dot of what is unseen, say. */
  end?: ReactNode
}

/** An album or a video, as a cell of `<PagedList columns={2}>`. */
export function CoverCard({ picture, title, titleLines = 2, tint, isVideo, onInfo, end, ...card }: Props) {
  // The info button is a sibling of the card and comes after it, so it lies on top, and a press on
  // it doesn't count as a press on the card.
  return (
    <View style={styles.cell}>
      <RowCard {...card} style={[styles.card, { backgroundColor: tint }]}>
        <View style={styles.cover}>
          <AppImage url={picture} style={styles.picture} />
          {isVideo && (
            <View style={[styles.disc, styles.play]}>
              <Play width={16} height={16} fill={inkOf()} />
            </View>
          )}
        </View>
        <View style={styles.foot}>
          <Text kind="label" numberOfLines={titleLines} style={styles.title}>
            {title}
          </Text>
          {end}
        </View>
      </RowCard>
      {onInfo && !card.isMarked && (
        <Press
          name={`About ${title ?? 'it'}`}
          hitSlop={8}
          style={[styles.disc, styles.info]}
          onPress={onInfo}
        >
          <AppSvgIcon name="info" customsize size={22} fill={inkOf()} />
        </Press>
      )}
    </View>
  )
}

/**
 * `as const` keeps the words as literal types; widened to `string`, they would not fit the style
 * types where this is spread.
 */
const middle = { alignItems: 'center', justifyContent: 'center' } as const
/**
 * The picture is laid out absolutely, which leaves the centring of `cover` to the play disc. The
 * ratio sets the height from the width: 180 wide gives 150 high. The left padding of 3 moves the
 * play sign 1.5 to the right of the disc's middle.
 */
const styles = StyleSheet.create({
  cell: { flexGrow: 1 },
  card: { gap: 0, padding: 0, borderRadius: Radius.card },
  cover: { ...middle, aspectRatio: 1.2 },
  picture: {
    ...StyleSheet.absoluteFill,
    borderTopLeftRadius: Radius.card,
    borderTopRightRadius: Radius.card,
  },
  foot: { flexDirection: 'row', alignItems: 'center', gap: Space.small, padding: Space.medium },
  title: { flex: 1 },
  disc: { ...middle, borderRadius: Radius.round, backgroundColor: Colors.white },
  play: { width: 44, height: 44, paddingLeft: 3 },
  info: { position: 'absolute', top: Space.small, right: Space.small, width: 28, height: 28 },
})
