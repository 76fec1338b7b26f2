import { useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import type { RootScreen } from '@/app/routes'
import { FormPage } from '@/components/blocks/FormPage'
import { useAction } from '@/components/blocks/useAction'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Header } from '@/components/headers/Header'
import { Text } from '@/components/Text'
import * as device from '@/platform/device'
import { alert } from '@/platform/dialogs'
import { failureText, Services } from '@/services'
import { Fonts } from '@/shared/fonts'
import { readGuest } from '@/store/accounts'
import type { Id } from '@/store/records'
import { CodeBoxes, codeLength } from './CodeBoxes'
import { useCountdown } from './useCountdown'

type Credits = { phone: string; school_id: Id; authentication_key: string }

/** Has a code sent on behalf of the guest account that the phone keeps. */
async function requestCode(phone: string) {
  const guest = await readGuest()
  if (!guest) return
  const { school_id, authentication_key } = guest
  const unique_device_id = await device.uniqueId()
  const { data } = await Services.addGuestUser<Credits>({
    school_id,
    unique_device_id,
    authentication_key,
    phone,
  })
  return data
}

/** Checks that a visitor's phone number or e-mail address is theirs. */
export function Forgot({ navigation, route }: RootScreen<'Forgot' | 'EmailReset'>) {
  const { number } = route.params
  const [code, setCode] = useState('')
  const [credits, setCredits] = useState<Credits>()
  const [timer] = useCountdown(3600, 10)
  const { run } = useAction()
  useEffect(() => {
    requestCode(number).then(setCredits, reason => console.log('No code was sent:', failureText(reason)))
  }, [number])

  const verify = () => {
    if (code.length !== codeLength) return alert('Please input valid otp')
    const { phone, school_id, authentication_key } = credits ?? {}
    run(() => Services.verifyGuestOtp({ otp: code, phone, school_id, authentication_key }), {
      wait: 0,
      ok: () => navigation.navigate('ChangePass'),
    })
  }

  const seconds = Math.floor(timer / 60)
  return (
    <FormPage header={<Header isBack title="Forgot Password" onBack={navigation.goBack} />}>
      <Text kind="body" align="center">
        Sending code on{'\n'}
        <Text kind="heading">{route.name === 'Forgot' ? `+91 ${number}` : number}</Text>
      </Text>
      <CodeBoxes keyboardType="number-pad" value={code} onChangeText={setCode} onSubmitEditing={verify} />
      {credits && (
        <Text kind="body" align="center">
          We have just texted a code to you.
        </Text>
      )}
      <Text kind="body" align="center" style={seconds === 0 && styles.late}>
        {seconds > 0 ? `resend in ${seconds} sec` : 'Did not receive OTP? Send it again.'}
      </Text>
      <SubmitButton title="Verify OTP" onPr={verify} />
    </FormPage>
  )
}

/** The same page, opened for an e-mail address. */
export const EmailReset = Forgot

const styles = StyleSheet.create({
  late: { fontFamily: Fonts.Medium },
})
