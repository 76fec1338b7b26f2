import { StyleSheet, View } from 'react-native'
import { Sheet } from '@/components/base/Sheet'
import { SheetHead } from '@/components/base/SheetHead'
import { PickerField } from '@/components/blocks/PickerField'
import { TextField } from '@/components/blocks/TextField'
import type { Form } from '@/components/blocks/useForm'
import type { Options } from '@/components/blocks/useOptions'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Space } from '@/shared/space'
import { strings } from '@/shared/strings'
import type { Choice, Id } from '@/store/records'

export interface Card {
  card_number: string
  rfid_device_id?: Id
}

interface Props {
  open: boolean
  title: string
  /** Whose card it is. */
  holder: string
  form: Form<Card>
  devices: Options<Choice>
  onClose(): void
}

/** The number of a card, and the device that reads it. */
export const CardSheet = ({ open, title, holder, form, devices, onClose }: Props) => (
  <Sheet open={open} onClose={onClose}>
    <SheetHead title={`${title} :`} onClose={onClose} />
    <View style={styles.fields}>
      <TextField
        required
        label={holder}
        placeholder="Enter Card Number"
        autoCorrect={false}
        autoCapitalize="none"
        value={form.values.card_number}
        onChangeText={card_number => form.set({ card_number })}
      />
      <PickerField
        required
        label="Device Type"
        options={devices}
        value={form.values.rfid_device_id}
        onPick={({ id }) => form.set({ rfid_device_id: id })}
      />
      <SubmitButton title={strings.save} isLoading={form.busy} onPr={form.submit} />
    </View>
  </Sheet>
)

const styles = StyleSheet.create({ fields: { gap: Space.large, marginTop: Space.small } })
