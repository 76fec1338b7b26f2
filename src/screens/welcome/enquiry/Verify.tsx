import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { RootScreen } from '@/app/routes'
import { Press } from '@/components/base/Press'
import { FormPage } from '@/components/blocks/FormPage'
import { useAction } from '@/components/blocks/useAction'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { Text, TextInput } from '@/components/Text'
import { alert } from '@/platform/dialogs'
import { failureText, isUnanswered, Services } from '@/services'
import { Colors, inkOf } from '@/shared/colors'
import { h } from '@/shared/frame'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Radius, Space } from '@/shared/space'
import { TextKinds } from '@/shared/textKinds'
import { useStore } from '@/store'
import { CodeBox } from './CodeBox'
import { codeText, drawCode } from './captcha'
import { unsent } from './enquiryForm'

/** Sends a visitor's enquiry, which is the route's parameters, once its code has been typed. */
export function Verify({ navigation, route }: RootScreen<'Verify'>) {
  const franchiser_id = useStore(state => state.AppDataReducer.appData?.franchiser_id)
  const [code, setCode] = useState(drawCode)
  const [typed, setTyped] = useState('')
  const [isSent, setSent] = useState(false)
  const { busy, run } = useAction()

  const renew = () => {
    setCode(drawCode())
    setTyped('')
  }
  const toStart = () => navigation.reset({ index: 0, routes: [{ name: 'GuestLogin' }] })
  const verify = () => {
    if (typed !== codeText(code)) {
      alert('Invalid Captcha', 'Please enter the exact captcha code')
      return renew()
    }
    run(() => Services.enquiryAddGuestStudentEnquiry({ ...route.params, franchiser_id }), {
      creates: true,
      leave() {
        unsent.entries = {}
        toStart()
      },
      ok: () => {
        setSent(true)
        unsent.entries = {}
        alert('Successful', 'Thanks, We have successfully received your enquiry.', [
          { text: 'Ok', onPress: toStart },
        ])
      },
      fail: reason =>
        alert('Error', reason && !isUnanswered(reason) ? JSON.stringify(reason) : failureText(reason)),
    })
  }

  const isOff = busy || isSent
  return (
    <FormPage header={<HeaderWithCart isBack title="Verify Captcha" onBack={navigation.goBack} />}>
      <Text kind="name">Enter Captcha Code:</Text>
      <View style={styles.row}>
        <CodeBox code={code} />
        <Press name="New code" hitSlop={4} style={styles.renew} onPress={renew}>
          <AppSvgIcon name="refresh" customsize size={20} fill={inkOf()} />
        </Press>
      </View>
      <TextInput
        accessibilityLabel="Captcha code"
        placeholder="Enter captcha code"
        value={typed}
        onChangeText={setTyped}
        maxLength={6}
        autoCapitalize="none"
        autoComplete="off"
        autoCorrect={false}
        spellCheck={false}
        returnKeyType="send"
        onSubmitEditing={isOff ? undefined : verify}
        style={styles.input}
      />
      <Text kind="detail" align="center">
        Please enter the code shown above to verify you are human.
      </Text>
      <SubmitButton
        title="Verify Captcha"
        disabled={isOff}
        backgroundColor={isOff ? Colors.borderColorFifth : Colors.themeColor}
        onPr={verify}
      />
    </FormPage>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: Space.small },
  renew: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  input: {
    ...TextKinds.heading,
    minHeight: Math.max(h(6), 44),
    borderWidth: 1,
    borderColor: Colors.BorderColorFirst,
    borderRadius: Radius.small,
    textAlign: 'center',
  },
})
