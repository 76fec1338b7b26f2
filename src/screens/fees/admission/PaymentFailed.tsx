import { QuietButton } from '@/components/buttons/QuietButton'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { contactAdmin, restartApp } from './applicant'
import { OutcomePage } from './OutcomePage'

export const PaymentFailed = () => (
  <OutcomePage
    status="bad"
    title="Payment Failed"
    text="There was a problem processing your payment. Please contact the school admin for help."
    buttons={
      <>
        <QuietButton title="Contact Admin" onPr={contactAdmin} marginBottom={0} />
        <SubmitButton title="Try Again" onPr={restartApp} />
      </>
    }
  />
)
