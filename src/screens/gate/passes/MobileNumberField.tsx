import { View } from 'react-native'
import { TextField } from '@/components/blocks/TextField'
import { Text } from '@/components/Text'
import { Space } from '@/shared/space'

interface MobileNumber {
  phone: string
  /** Empty while nothing is wrong with what was typed. */
  phoneError: string
}

/** Anything but digits is refused: the number stays as it was. */
function afterTyping(text: string, before: string): MobileNumber {
  if (/\D/.test(text)) return { phone: before, phoneError: 'Only numeric characters are allowed.' }
  if (text.length < 10) return { phone: text, phoneError: 'Phone number must be exactly 10 digits.' }
  return { phone: text, phoneError: text.length > 10 ? 'Phone number must not exceed 10 digits.' : '' }
}

export function MobileNumberField({
  phone,
  phoneError,
  onChange,
}: MobileNumber & { onChange(number: MobileNumber): void }) {
  return (
    <View style={{ gap: Space.tiny }}>
      <TextField
        required
        label="Mobile Number"
        keyboardType="phone-pad"
        value={phone}
        onChangeText={text => onChange(afterTyping(text, phone))}
      />
      {!!phoneError && (
        <Text kind="caption" tone="bad" role="alert">
          {phoneError}
        </Text>
      )}
    </View>
  )
}
