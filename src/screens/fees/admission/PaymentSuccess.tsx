import { StyleSheet } from 'react-native'
import type { ParentScreen } from '@/app/routes'
import { Facts } from '@/components/blocks/Facts'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Colors } from '@/shared/colors'
import { Radius, Space } from '@/shared/space'
import { send, store } from '@/store'
import { OutcomePage } from './OutcomePage'

export function PaymentSuccess({ navigation, route }: ParentScreen<'PaymentSuccess'>) {
  const { amount, date } = route.params.paymentDetails

  function enterHome() {
    const { userGroups, userData } = store.getState().UserReducer
    send({
      type: 'UPDATE_USER_DATA',
      payload: {
        userGroups,
        userId: userData.user_id,
        isloggedIn: true,
        userData: { ...userData, pre_admission: false },
      },
    })
    send({ type: 'SET_STATUSBAR_COLOR', payload: Colors.themeColor })
    navigation.reset({ index: 0, routes: [{ name: 'main', state: { routes: [{ name: 'Home' }] } }] })
  }

  return (
    <OutcomePage
      status="good"
      title="Payment successful!"
      text="We've received your payment. Thank you for completing this step"
      buttons={<SubmitButton title="Continue" onPr={enterHome} />}
    >
      <Facts
        layout="end"
        style={styles.box}
        lines={[
          ['Amount Paid', amount],
          ['Transaction Date', date],
        ]}
      />
    </OutcomePage>
  )
}

const styles = StyleSheet.create({
  box: { padding: Space.large, borderRadius: Radius.card, backgroundColor: Colors.backColor },
})
