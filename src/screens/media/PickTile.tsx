/*
 * Draws the two pressable pieces around a picked file: a dashed tile that stands in while nothing
 * is chosen, and a round mark that clears what is. Neither keeps state; both hand the tap to the
 * caller, who decides which of the two to show.
 */
import { StyleSheet } from 'react-native'
import { Glyph } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'
import { Text } from '@/components/Text'
import { Colors, inkOf, inkOn } from '@/shared/colors'
import { h, moderateScale } from '@/shared/frame'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Radius, Space } from '@/shared/space'

/** Stands where a form's picture or video will be, and asks for it. */
export const PickTile = ({ icon, text, onPress }: { icon: string; text: string; onPress(): void }) => (
  <Press style={styles.tile} onPress={onPress}>
    <AppSvgIcon name={icon} customsize size={moderateScale(44)} fill={inkOf()} />
    <Text kind="label" tone="school">
      {text}
    </Text>
  </Press>
)

/** Takes away what was picked; it sits on the upper right corner of its box. */
export const DropMark = ({ name, onPress }: { name: string; onPress(): void }) => (
  <Press
    name={name}
    hitSlop={10}
    style={[styles.drop, { backgroundColor: Colors.themeColor }]}
    onPress={onPress}
  >
    <Glyph name="close" size={16} color={inkOn(Colors.themeColor)} />
  </Press>
)

/**
 * The negative offsets push the mark past the upper right corner of its parent, so the parent must
 * fit tightly around the picture. A glyph of 16 with a padding of 6 on both sides asks for 28
 * across, and hitSlop adds 10 more on each side for the finger.
 */
const styles = StyleSheet.create({
  tile: {
    height: h(15),
    alignItems: 'center',
    justifyContent: 'center',
    gap: Space.small,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: Colors.borderColorNine,
    borderRadius: Radius.medium,
    backgroundColor: Colors.backColor,
  },
  drop: {
    position: 'absolute',
    top: -Space.small,
    right: -Space.small,
    padding: 6,
    borderRadius: Radius.round,
  },
})
