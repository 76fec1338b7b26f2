import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Layer } from '@/components/base/Layer'
import { useWindowInsets } from '@/components/base/useInsets'
import { DialogButton } from '@/components/dialogs/DialogButton'
import { openPaymentApp } from '@/platform/app'
import { hosts } from '@/platform/hosts'
import { alert } from '@/platform/overlays'
import {
  cancelled,
  type EasebuzzAnswer,
  type EasebuzzOrder,
  easebuzzAnswer,
  easebuzzPage,
  readMessage,
  readReturn,
} from '@/platform/payments'
import { WebPage } from '@/platform/webPage'
import { Colors } from '@/shared/colors'

interface Props {
  order: EasebuzzOrder
  onEnd: (answer: EasebuzzAnswer | 'failed') => void
}

/** The gateway's checkout on a page over the app. */
export function EasebuzzCheckout({ order, onEnd }: Props) {
  const windowInsets = useWindowInsets()
  const [ticket] = useState(() => `${Math.random()}${Math.random()}`)
  const hasOpened = useRef(false)
  const hasEnded = useRef(false)
  const end = (answer?: EasebuzzAnswer | 'failed') => {
    if (!answer || hasEnded.current) return
    hasEnded.current = true
    onEnd(answer)
  }
  const leave = () =>
    alert('Leave this payment?', 'Once you have approved it, this page only waits for your bank.', [
      { text: 'Stay', style: 'cancel' },
      { text: 'I have paid', onPress: () => end(easebuzzAnswer(undefined)) },
      { text: 'Not paid yet', onPress: () => end(cancelled) },
    ])

  const server = order.pay_mode === 'test' ? 'testpay' : 'pay'
  const source = order.api_key
    ? { html: easebuzzPage(order, ticket) }
    : { uri: `https://${server}.easebuzz.in/pay/${encodeURIComponent(order.access_key)}` }
  return (
    <Layer onClose={leave}>
      <View style={[styles.page, { paddingTop: windowInsets.top, paddingBottom: windowInsets.bottom }]}>
        <WebPage
          source={source}
          onMessage={text => end(readMessage(text, ticket))}
          onNavigate={url => end(readReturn(url, [hosts.main, hosts.node]))}
          onOtherApp={openPaymentApp}
          onLoad={() => {
            hasOpened.current = true
          }}
          // A page that breaks off later may have been the bank's.
          onError={() => end(hasOpened.current ? easebuzzAnswer(undefined) : 'failed')}
        />
        <View style={styles.bar}>
          <DialogButton text="Leave payment" onPress={leave} />
        </View>
      </View>
    </Layer>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  bar: { flexDirection: 'row', padding: 12 },
})
