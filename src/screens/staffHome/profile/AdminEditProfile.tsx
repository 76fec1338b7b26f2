/*
 * Edits the email, phone and picture of the own profile. The starting values come with the route
 * rather than from the service, and useForm holds them, tests them and saves them. Every user type
 * sends the same request; the type decides only whether the page closes at once or first tells of
 * the approval to come.
 */
import type { StaffScreen } from '@/app/routes'
import { PictureField } from '@/components/account/PictureField'
import { FormPage } from '@/components/blocks/FormPage'
import { isFilled } from '@/components/blocks/isFilled'
import { TextField } from '@/components/blocks/TextField'
import { useForm } from '@/components/blocks/useForm'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import type { PickedFile } from '@/components/files/DocumentPickerModal'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { Services } from '@/services'
import { isValidEmail } from '@/shared/text'
import { useStore } from '@/store'

/**
 * The name has no field here: it comes with the route and goes back with the request.
 */
interface Values {
  name: string
  email: string
  phone: string
  /**
   * Set only once a new picture is picked; the present one is known by its address alone.
   */
  profileImage?: PickedFile
}

/**
 * Gives the fields a string in every case: a phone number that arrives as a number becomes its
 * digits, and a missing value becomes empty.
 */
const textIn = (value: unknown) => (isFilled(value) ? `${value}` : '')

/** Administrators change their own profile at once; of others the school looks at it first. */
export function AdminEditProfile({ navigation, route }: StaffScreen<'AdminEditProfile'>) {
  // The screen can be opened without parameters; all four are then undefined.
  const { name, email, phone, image } = route.params ?? {}
  const userType = useStore(state => state.UserReducer.userData.userType)
  const isDirect = userType === 'lv_staff' || userType === 'lv_schooladmin'
  // Each test names its message and returns true to refuse. The phone may have leading zeros, then
  // needs ten digits of which the first is not 0: "09876543210" passes, while "+919876543210" and
  // "98765 43210" do not.
  const { values, set, submit, busy } = useForm<Values>({
    start: { name: textIn(name), email: textIn(email), phone: textIn(phone) },
    tests: [
      ['Please fill required details.', ({ name, email, phone }) => !name || !email || !phone],
      ['Enter a valid email', ({ email }) => !isValidEmail(email)],
      ['Enter a valid phone number', ({ phone }) => !/^0*[1-9]\d{9}$/.test(phone.trim())],
    ],
    // Without a new picture the key is left out altogether, since spreading undefined adds
    // nothing.
    save: ({ profileImage, ...texts }) =>
      Services.updateProfile({ ...texts, ...(profileImage && { profileImage }) }),
    ok: isDirect
      ? navigation.goBack
      : {
          title: 'Successful',
          text: 'Your request has been sent to the admin for approval.',
          after: navigation.goBack,
        },
  })
  // A picture just picked is shown in place of the one from the route before it is saved.
  return (
    <FormPage header={<HeaderWithCart isBack title="Edit Profile" onBack={navigation.goBack} />}>
      <PictureField
        crop
        url={values.profileImage?.uri ?? image}
        onPick={profileImage => set({ profileImage })}
      />
      <TextField
        required
        label="Email"
        placeholder="Enter email"
        keyboardType="email-address"
        autoCapitalize="none"
        value={values.email}
        onChangeText={email => set({ email })}
      />
      <TextField
        required
        label="Mobile"
        placeholder="Enter mobile number"
        keyboardType="numeric"
        returnKeyType="done"
        value={values.phone}
        onChangeText={phone => set({ phone })}
      />
      <SubmitButton title="Update" isLoading={busy} onPr={submit} />
    </FormPage>
  )
}
