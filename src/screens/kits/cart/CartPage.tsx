/*
 * Lays out a cart screen: a header, a card for every line, further content below the lines, and a
 * bar with the sum and one action. Lines, loading state and failure arrive in `open`, while the
 * caller says how a line is drawn, how the sum reads and what the button does. From these the page
 * picks what stands in the bar, and it stops touches on the lines while a payment runs.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Card } from '@/components/blocks/Card'
import { Column } from '@/components/blocks/Column'
import { Page } from '@/components/blocks/Page'
import { Retry } from '@/components/blocks/Retry'
import { QuietButton } from '@/components/buttons/QuietButton'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { BottomLoader } from '@/components/lists/BottomLoader'
import { EmptyComponent } from '@/components/lists/EmptyComponent'
import { usePaid } from '@/components/payments/usePaid'
import { mayOrder } from '@/payments/unsettled'
import type { CartItem } from '@/store/kitCart'
import { TotalBar } from '../views/TotalBar'
import { feeOfCart } from './carts'
import type { OpenCart } from './useCart'

interface Props<Line extends CartItem> {
  header: ReactNode
  open: OpenCart<Line>
  renderLine(line: Line): ReactNode
  caption?: string
  /** The sum, as it is written. */
  total: string
  /** What orders the cart; none while that isn't known. */
  button?: { title: string; onPr(): unknown }
  /** A change is on its way to the service. */
  isChanging: boolean
  isPaying: boolean
  /** Stands below the lines. */
  children?: ReactNode
}

/** A cart's lines over their sum. It can be ordered only while it shows what the service holds. */
export function CartPage<Line extends CartItem>(props: Props<Line>) {
  const { header, open, renderLine, caption = 'Total', total, button, isChanging, isPaying, children } = props
  const { lines, isLoading, failure, reload } = open
  // Used in two places: in the card when a failed load left no lines, so that an unread cart isn't
  // called empty, and in the bar instead of the order button when there are lines.
  const retry = failure ? <Retry reason={failure} onPress={() => reload(true)} /> : undefined
  const fee = feeOfCart(open.cart)
  const isPaid = usePaid()
  // Comes first in the bar, ahead of the retry and the button, so a cart with a payment kept as
  // paid offers no way here to order it twice. A press hands the same fee to `mayOrder`.
  const sent = isPaid(fee) ? <QuietButton title="Payment sent" onPr={() => mayOrder(fee)} /> : undefined
  const empty = <EmptyComponent message="Your cart is empty, Please add some item in the cart first" />
  return (
    <Page>
      {header}
      <View style={styles.lines} pointerEvents={isPaying ? 'none' : 'auto'}>
        <Column>
          {lines.length === 0 && <Card>{isLoading ? <BottomLoader /> : (retry ?? empty)}</Card>}
          {lines.map(line => (
            <Card key={line.id}>{renderLine(line)}</Card>
          ))}
          {lines.length > 0 && children}
        </Column>
      </View>
      {lines.length > 0 && (
        <TotalBar caption={caption} total={total}>
          {sent ??
            retry ??
            (button ? <SubmitButton {...button} disabled={isLoading || isChanging} /> : <BottomLoader />)}
        </TotalBar>
      )}
    </Page>
  )
}

const styles = StyleSheet.create({ lines: { flex: 1 } })
