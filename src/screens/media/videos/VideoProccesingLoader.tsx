/*
 * Draws a panel with the percentage and a Cancel button while a video is being uploaded. It holds
 * no state and doesn't close itself: `AddVideoDrive` shows it as long as its progress is a number.
 * Cancel therefore just calls `onCancel`, and the panel goes once the caller has cleared that
 * progress.
 */
import { StyleSheet, View } from 'react-native'
import { Layer } from '@/components/base/Layer'
import { shadow } from '@/components/base/shadow'
import { useWindowInsets } from '@/components/base/useInsets'
import { QuietButton } from '@/components/buttons/QuietButton'
import { Text } from '@/components/Text'
import { Colors, inkOf } from '@/shared/colors'
import { moderateScale } from '@/shared/frame'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Radius, Space } from '@/shared/space'

/** Covers the form while its video is on the way to Google Drive. */
export function VideoProccesingLoader({ percentage, onCancel }: { percentage: number; onCancel(): void }) {
  // Added to the panel's own padding, so that Cancel stays clear of the system's bar at the
  // screen's lower edge.
  const { bottom } = useWindowInsets()
  return (
    <Layer>
      <View style={[styles.panel, { paddingBottom: bottom + Space.huge }]}>
        <AppSvgIcon name="driveIcon" customsize size={moderateScale(50)} fill={inkOf()} />
        <Text kind="heading" align="center">
          Video upload in progress. Please avoid pressing the back button
        </Text>
        <Text kind="amount" tone="school">{`${percentage}%`}</Text>
        <QuietButton title="Cancel" alignSelf="stretch" onPr={onCancel} />
      </View>
    </Layer>
  )
}

/**
 * `marginTop: 'auto'` takes up the free height above the panel and so pushes it to the bottom,
 * which is why only the top corners are rounded.
 */
const styles = StyleSheet.create({
  panel: {
    alignItems: 'center',
    gap: Space.medium,
    marginTop: 'auto',
    padding: Space.huge,
    borderTopLeftRadius: Radius.card,
    borderTopRightRadius: Radius.card,
    backgroundColor: Colors.white,
    ...shadow,
  },
})
