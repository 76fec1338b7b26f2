import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { DialogButton } from '@/components/dialogs/DialogButton'
import { Text, TextInput } from '@/components/Text'
import type { TypingProps } from '@/platform/camera'
import { Colors } from '@/shared/colors'
import { Radius, Space } from '@/shared/space'

/** A field below the scanner for a code that is typed. */
export function TypedCode({ hasCamera, onCode }: TypingProps) {
  const [typed, setTyped] = useState('')
  const finish = () => typed.trim() && onCode(typed.trim())
  return (
    <>
      {!hasCamera && (
        <View style={styles.without}>
          <Text kind="body" align="center" style={styles.hint}>
            There is no camera here. Type the code instead.
          </Text>
        </View>
      )}
      <View style={styles.bar}>
        <TextInput
          accessibilityLabel="Code"
          placeholder="Type the code"
          autoCapitalize="none"
          value={typed}
          onChangeText={setTyped}
          onSubmitEditing={finish}
          style={styles.field}
        />
        <DialogButton isMain text="Use" onPress={finish} />
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  // Clear of the frame that aims.
  without: { flex: 1, justifyContent: 'flex-end' },
  hint: { padding: Space.huge, color: Colors.white },
  bar: {
    flexDirection: 'row',
    gap: Space.medium,
    marginTop: 'auto',
    padding: Space.large,
    backgroundColor: Colors.blackColor,
  },
  field: {
    flexGrow: 9,
    flexBasis: 0,
    minWidth: 0,
    height: 46,
    paddingHorizontal: Space.large,
    borderRadius: Radius.medium,
    fontSize: 16,
    backgroundColor: Colors.white,
  },
})
