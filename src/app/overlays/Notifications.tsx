/*
 * Fills the window with a reason to allow notifications, and closes by setting the store's flag to
 * false. A yes goes through `agree`, which asks the system or opens the settings before it closes.
 * Declining and the header's back button call `close` directly.
 */
import { StyleSheet, View } from 'react-native'
import { Press } from '@/components/base/Press'
import { AlertWindow } from '@/components/base/topLayer'
import { useWindowInsets } from '@/components/base/useInsets'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { Text } from '@/components/Text'
import * as app from '@/platform/app'
import * as device from '@/platform/device'
import * as permissions from '@/platform/permissions'
import { Colors } from '@/shared/colors'
import { moderateScale, w } from '@/shared/frame'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Space } from '@/shared/space'
import { send } from '@/store'

const ground = Colors.violet
/**
 * Nothing is hidden here: the overlay is drawn as long as the store's flag is true, so this action
 * takes it away.
 */
const close = () => send({ type: 'ASK_PERMISSION', payload: false })

const logFailure = (failure: unknown) => console.error('The notifications could not be allowed:', failure)

/** Once refused for good, a permission is given only in the phone's settings; there Apple's phones always lead. */
async function agree() {
  // On iOS the `||` stops early and the system is not asked. Elsewhere 'granted' and 'denied' both
  // just close the question. A rejected request skips `close`, so the user can try again or
  // decline; the settings are not awaited, so their failure is logged and the question closes all
  // the same.
  const isBlocked = device.os === 'ios' || (await permissions.request('notifications')) === 'blocked'
  if (isBlocked) app.openSettings().catch(logFailure)
  close()
}

/** Asks for what the system's own question needs: a reason to say yes. */
export function Notifications() {
  // The inset is added to the page's own padding, to keep "Not now" clear of the system's bar.
  const { bottom } = useWindowInsets()
  // The system's back press does nothing here, unlike the arrow in the header.
  return (
    <AlertWindow onBack={() => {}}>
      <View style={[styles.page, { paddingBottom: bottom + Space.large }]}>
        <HeaderWithCart onBack={close} />
        <View style={styles.middle}>
          <AppSvgIcon name="notifi" fill={ground} customsize size={moderateScale(250)} />
          <Text kind="title" style={styles.title}>
            Notification
          </Text>
          <Text kind="label" tone="quiet" align="center" style={styles.text}>
            Allow notifications? Stay updated with the latest activities, reminders, and more. Enable
            notifications to make sure you don't miss out!
          </Text>
        </View>
        <SubmitButton
          title="Sure, I’d Like that"
          backgroundColor={ground}
          width={w(70)}
          onPr={() => agree().catch(logFailure)}
        />
        <Press style={styles.later} onPress={close}>
          <Text kind="label" tone="quiet" align="center" style={[styles.text, styles.laterText]}>
            Not now
          </Text>
        </Press>
      </View>
    </AlertWindow>
  )
}

/**
 * `laterText` stands after `text` in the array and so removes its vertical margin; `minHeight`
 * then keeps the row 44 high to press.
 */
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', backgroundColor: Colors.white },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  title: {
    marginTop: Space.huge,
    color: ground,
  },
  text: {
    marginVertical: Space.huge,
    marginHorizontal: Space.medium,
  },
  later: { minHeight: 44, justifyContent: 'center' },
  laterText: { marginVertical: 0 },
})
