/*
 * Lays out a fixed page: a date field, a multiline text field and a button, under a header whose
 * back arrow leaves the page. The component has no state of its own, and its one change handler is
 * empty.
 */
import { StyleSheet } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { DateField } from '@/components/blocks/DateField'
import { FormPage } from '@/components/blocks/FormPage'
import { TextField } from '@/components/blocks/TextField'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { Colors } from '@/shared/colors'
import { Radius, Space } from '@/shared/space'

/** A form for a day that was marked wrongly. The service takes no such requests yet: nothing is kept or sent. */
export const Regularize = ({ navigation }: StaffScreen<'Regularize'>) => (
  <FormPage header={<HeaderWithCart isBack title="Regularize" onBack={navigation.goBack} />}>
    <DateField label="Date" placeholder="Select Date" onChange={() => {}} />
    <TextField multiline label="Reasons" placeholder="Write reason here" style={styles.reasons} />
    <SubmitButton title="Save" />
  </FormPage>
)

/**
 * The box starts at 100 high and may grow with its text. Android centres text vertically in a tall
 * multiline field, so `textAlignVertical` keeps the first line at the top.
 */
const styles = StyleSheet.create({
  reasons: {
    minHeight: 100,
    marginTop: Space.tiny,
    paddingHorizontal: Space.medium,
    borderWidth: 1,
    borderColor: Colors.BorderColorFirst,
    borderRadius: Radius.small,
    textAlignVertical: 'top',
  },
})
