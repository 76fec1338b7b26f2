/*
 * Fills a `BlockingCard` with a fixed text about an upgrade, under a warning sign in a disc that
 * straddles the card's upper edge.
 */
import { StyleSheet, View } from 'react-native'
import { Colors } from '@/shared/colors'
import { moderateScale } from '@/shared/frame'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Space } from '@/shared/space'
import { StatusColors } from '@/shared/status'
import { BlockingCard, LabelledLine } from './BlockingCard'

export function MaintenancePopup() {
  return (
    <BlockingCard
      title="Inconvenience Regretted!"
      style={styles.card}
      picture={
        <View style={styles.disc}>
          <AppSvgIcon name="Warning" fill={StatusColors.waiting.fill} customsize size={moderateScale(30)} />
        </View>
      }
    >
      <View style={styles.note}>
        <LabelledLine
          label="Note : "
          text="Dear customer, the app and the server are being upgraded. We will be back soon!!"
        />
      </View>
    </BlockingCard>
  )
}

/**
 * The disc is placed absolutely and takes no room, so the card's upper padding has to clear its
 * lower half. With a disc of 60, `top` is -30 and the padding 30 + 6 = 36, which leaves 6 between
 * the disc and the title.
 */
const disc = moderateScale(60)
const styles = StyleSheet.create({
  card: { padding: Space.large, paddingTop: disc / 2 + 6 },
  disc: {
    position: 'absolute',
    top: -disc / 2,
    width: disc,
    height: disc,
    borderRadius: disc / 2,
    paddingTop: Space.small,
    alignItems: 'center',
    backgroundColor: Colors.white,
  },
  note: { marginTop: Space.large },
})
