import { Fragment, useEffect } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { AlertWindow, ToastWindow } from '@/components/base/topLayer'
import { Text } from '@/components/Text'
import { type Alert, answer, endToast, type Toast, useOverlays, wayOut } from '@/platform/overlays'
import { useEnter } from '@/platform/useEnter'
import { Colors } from '@/shared/colors'
import { Fonts } from '@/shared/fonts'
import { h, w } from '@/shared/frame'
import { DialogButton } from './DialogButton'
import { SplashCover } from './SplashCover'

/** Draws what lies over the app: alerts, toasts and pages without a screen. The root view ends with it. */
export function DialogHost() {
  const {
    alerts: [alert],
    toasts: [toast],
    pages,
    isCovered,
  } = useOverlays()
  return (
    <>
      {pages.map(({ id, content }) => (
        <Fragment key={id}>{content}</Fragment>
      ))}
      {isCovered && <SplashCover />}
      {alert && <AlertCard key={alert.id} alert={alert} />}
      {toast && <ToastLine key={toast.id} toast={toast} />}
    </>
  )
}

/** Many questions have a blank before their mark, which must not begin a line of its own. */
const whole = (sentence: string) => sentence.replace(/ (?=[?!]$)/, '\u00a0')

function AlertCard({ alert }: { alert: Alert }) {
  const { title, message, buttons } = alert
  const out = wayOut(alert)
  const main = buttons.findLast(button => button !== out) ?? buttons[0]
  const leave = () => out && answer(alert, out)
  useEnter(() => answer(alert, main))
  return (
    <AlertWindow onBack={leave}>
      <View style={styles.shade}>
        <View
          role="alertdialog"
          aria-modal
          aria-label={title || message}
          tabIndex={-1}
          onAccessibilityEscape={leave}
          style={styles.card}
        >
          <ScrollView style={styles.scroll} contentContainerStyle={styles.texts} bounces={false}>
            {!!title && <Text style={message ? styles.title : styles.sentence}>{whole(title)}</Text>}
            {!!message && <Text style={title ? styles.message : styles.sentence}>{whole(message)}</Text>}
          </ScrollView>
          <View style={styles.buttons}>
            {buttons.map((button, position) => (
              <DialogButton
                // biome-ignore lint/suspicious/noArrayIndexKey: the buttons of an alert never change
                key={position}
                text={button.text}
                isMain={button === main}
                onPress={() => answer(alert, button)}
              />
            ))}
          </View>
        </View>
      </View>
    </AlertWindow>
  )
}

function ToastLine({ toast }: { toast: Toast }) {
  useEffect(() => {
    const timer = setTimeout(() => endToast(toast), toast.ms)
    return () => clearTimeout(timer)
  }, [toast])
  return (
    <ToastWindow>
      <View pointerEvents="none" style={styles.low}>
        <View role="status" accessibilityLiveRegion="polite" style={styles.toast}>
          <Text style={styles.toastText}>{toast.text}</Text>
        </View>
      </View>
    </ToastWindow>
  )
}

const styles = StyleSheet.create({
  shade: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.45)' },
  low: { position: 'absolute', left: 0, right: 0, bottom: '11%', alignItems: 'center' },
  card: {
    width: Math.min(w(86), 340),
    maxHeight: h(80),
    borderRadius: 20,
    backgroundColor: Colors.white,
    // A browser moves the focus here when the dialog opens.
    outlineStyle: 'solid',
    outlineWidth: 0,
    boxShadow: '0 12px 40px rgba(0, 0, 0, 0.25)',
  },
  scroll: { flexGrow: 0 },
  texts: { paddingHorizontal: 24, paddingTop: 24, paddingBottom: 4, gap: 8 },
  title: { fontFamily: Fonts.Bold, fontSize: 18, lineHeight: 24, textAlign: 'center' },
  message: { fontSize: 15, lineHeight: 22, textAlign: 'center' },
  sentence: { fontFamily: Fonts.Medium, fontSize: 16, lineHeight: 23, textAlign: 'center' },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, padding: 20 },
  toast: {
    maxWidth: w(86),
    paddingHorizontal: 20,
    paddingVertical: 12,
    borderRadius: 22,
    backgroundColor: 'rgba(41, 41, 41, 0.94)',
  },
  toastText: {
    fontFamily: Fonts.Medium,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    color: Colors.white,
  },
})
