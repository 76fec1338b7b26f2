/*
 * Asks for a reason in a card over the screen. It holds no text of its own: typing goes out
 * through `onChange` and comes back as `reason`. Neither submitting nor closing hides it, so its
 * owner decides when it goes.
 */
import { Pressable, StyleSheet } from 'react-native'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Layer } from '@/components/base/Layer'
import { TextField } from '@/components/blocks/TextField'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { KeyboardAvoidingView } from '@/platform/keyboard'
import { Colors } from '@/shared/colors'
import { Space } from '@/shared/space'

interface Props {
  reason: string
  onChange(reason: string): void
  /**
   * Called for a blank reason too: the check is the owner's.
   */
  onSubmit(): void
  /** By the back key, or by a tap beside the card. */
  onClose(): void
}

/**
 * The veil comes before the card, so the card lies on top of it and only taps beside the card
 * reach the veil. Screen readers skip the veil and close by the escape gesture.
 */
export const ReasonPopup = ({ reason, onChange, onSubmit, onClose }: Props) => (
  <Layer onClose={onClose}>
    <KeyboardAvoidingView behavior="padding" onAccessibilityEscape={onClose} style={styles.place}>
      <Pressable accessible={false} style={styles.veil} onPress={onClose} />
      <AppShadowView style={styles.card}>
        <TextField
          multiline
          label="Enter Reason"
          placeholder="Enter Reason..."
          numberOfLines={4}
          value={reason}
          onChangeText={onChange}
          style={styles.reason}
        />
        <SubmitButton
          title="Submit"
          onPr={onSubmit}
          alignSelf="flex-end"
          paddingHorizontal={Space.huge}
          marginVertical={0}
        />
      </AppShadowView>
    </KeyboardAvoidingView>
  </Layer>
)

const styles = StyleSheet.create({
  place: { flex: 1, justifyContent: 'center' },
  veil: { position: 'absolute', inset: 0, backgroundColor: Colors.veil },
  card: { margin: Space.huge, padding: Space.large, gap: Space.large },
  reason: { minHeight: 104, maxHeight: 180, textAlignVertical: 'top' },
})
