import type { ParentScreen } from '@/app/routes'
import { QuietButton } from '@/components/buttons/QuietButton'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { ApplicantPage } from './ApplicantPage'
import { contactAdmin, restartApp } from './applicant'

export const AdmissionRejected = ({ navigation }: ParentScreen<'AdmissionRejected'>) => (
  <ApplicantPage
    navigation={navigation}
    picture="admissionRejected"
    title="Admission Expired!"
    text="This admission is no longer active. Please contact the school admin to continue the process."
  >
    <QuietButton title="Contact Admin" onPr={contactAdmin} marginBottom={0} />
    <SubmitButton title="Refresh" onPr={restartApp} />
  </ApplicantPage>
)
