import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { RootScreen } from '@/app/routes'
import { FormPage } from '@/components/blocks/FormPage'
import { useAction } from '@/components/blocks/useAction'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { Text } from '@/components/Text'
import { alert } from '@/platform/dialogs'
import { failureText, Services } from '@/services'
import { Colors, inkOf } from '@/shared/colors'
import { Fonts } from '@/shared/fonts'
import { h } from '@/shared/frame'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Space } from '@/shared/space'
import { strings } from '@/shared/strings'
import { CodeBoxes, codeLength } from './CodeBoxes'
import { useCountdown } from './useCountdown'

/** Checks the code that the service has sent to whoever forgot the password. */
export function PasswordCode({ navigation, route }: RootScreen<'VerifyPasswordOTP'>) {
  const record = route.params.Pr
  const [code, setCode] = useState('')
  const [timer, restart] = useCountdown(60, 1000)
  const { run } = useAction()
  const isWhole = code.length === codeLength

  const verify = () => {
    if (!isWhole) return
    run(() => Services.forgotPasswordVerifyOtp({ ...record, otp: code }), {
      ok: () => navigation.navigate('ResetPass', record),
    })
  }
  const resend = () => {
    setCode('')
    restart()
    Services.forgotPassword({ ...record }).catch(reason => alert(failureText(reason)))
  }

  const color = inkOf()
  return (
    <FormPage header={<HeaderWithCart isBack title={strings.verify_otp} onBack={navigation.goBack} />}>
      <View style={styles.head}>
        <AppSvgIcon name="envelop" customsize size={h(9)} fill={color} />
        <Text kind="name" style={{ color }}>
          Enter 6-Dgit OTP
        </Text>
      </View>
      <CodeBoxes keyboardType="phone-pad" value={code} onChangeText={setCode} onSubmitEditing={verify} />
      <SubmitButton
        title="Verify"
        disabled={!isWhole}
        backgroundColor={isWhole ? undefined : Colors.borderLineColor}
        onPr={verify}
      />
      <Text kind="body" align="center" style={styles.line}>
        Didn’t Receive an OTP?{' '}
        {timer === 1 ? (
          <Text accessibilityRole="button" style={[styles.marked, { color }]} onPress={resend}>
            Resend
          </Text>
        ) : (
          <>
            Resent in <Text style={[styles.marked, { color }]}>{timer - 1}sec</Text>
          </>
        )}
      </Text>
    </FormPage>
  )
}

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: Space.small, paddingTop: Space.large },
  line: { marginVertical: Space.large },
  marked: { fontFamily: Fonts.Medium, textDecorationLine: 'underline' },
})
