import { useEffect } from 'react'
import type { ParentScreen } from '@/app/routes'
import { useAction } from '@/components/blocks/useAction'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { takeAccountIntoUse } from '@/session/landing'
import { Colors } from '@/shared/colors'
import { send } from '@/store'
import { ApplicantPage, useAppName } from './ApplicantPage'
import { standingOffer } from './applicant'

export function AdmissionConfirmed({ navigation }: ParentScreen<'AdmissionConfirmed'>) {
  const appName = useAppName()
  const { busy, run } = useAction()
  useEffect(() => {
    send({ type: 'SET_STATUSBAR_COLOR', payload: Colors.white })
  }, [])

  const next = () =>
    run(() => standingOffer(navigation), {
      loader: false,
      ok: user => {
        if (!user) return
        takeAccountIntoUse(user)
        navigation.navigate('FeeSelection')
      },
    })

  return (
    <ApplicantPage
      navigation={navigation}
      picture="addmisionConfirmUI"
      title="Your Admission is Confirmed! 🎉"
      text={`Welcome to ${appName}! Let's take the next step to complete your admission.`}
    >
      <SubmitButton title={busy ? 'Loading...' : 'Next'} disabled={busy} onPr={next} />
    </ApplicantPage>
  )
}
