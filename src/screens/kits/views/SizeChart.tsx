/*
 * Shows a link that opens a product's size chart in a dialog, or nothing at all when the product
 * has no chart. One piece of state says whether the dialog is open. The link sets it, and the
 * dialog, its heading and a swipe down in the pager all clear it through the same function.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { Dialog } from '@/components/base/Dialog'
import { Press } from '@/components/base/Press'
import { SheetHead } from '@/components/base/SheetHead'
import { ZoomPager } from '@/components/files/Zoom'
import { Text } from '@/components/Text'
import { inkOf } from '@/shared/colors'
import { h, w } from '@/shared/frame'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Space } from '@/shared/space'

/** The link to a product's size chart, which opens over the screen and can be zoomed. */
export function SizeChart({
  sizeChartStatus,
  sizeChartUrl,
}: {
  sizeChartStatus?: string
  sizeChartUrl?: string
}) {
  const [isOpen, setOpen] = useState(false)
  // Stays below the state hook, which has to run on each render. Both props are needed: a status
  // of "yes" without an address shows no link.
  if (sizeChartStatus !== 'yes' || !sizeChartUrl) return null
  const close = () => setOpen(false)
  return (
    <>
      <Press name="Show Size Chart" style={styles.link} onPress={() => setOpen(true)}>
        <Text kind="amount" tone="school">
          Size Chart
        </Text>
        <AppSvgIcon name="stats" customsize size={18} fill={inkOf()} />
      </Press>
      {isOpen && (
        <Dialog onClose={close} style={styles.dialog}>
          <SheetHead title="Size Chart" onClose={close} />
          <ZoomPager urls={[sizeChartUrl]} onSwipeDown={close} />
        </Dialog>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-end',
    gap: Space.small,
    minHeight: 44,
  },
  dialog: { width: w(95), height: h(50), gap: 0, paddingTop: Space.small, overflow: 'hidden' },
})
