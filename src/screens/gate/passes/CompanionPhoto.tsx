import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { FieldLabel } from '@/components/base/FieldLabel'
import { Avatar } from '@/components/blocks/Avatar'
import { QuietButton } from '@/components/buttons/QuietButton'
import { DocumentPickerModal, type PickedFile } from '@/components/files/DocumentPickerModal'
import { Text } from '@/components/Text'
import { Space } from '@/shared/space'
import type { Companion } from './companions'

interface Props {
  companion: Companion
  picked?: PickedFile
  required?: boolean
  onPick(photo: PickedFile): void
}

/** Who takes the child along, with the school's photo of them, or else one that is taken for the pass. */
export function CompanionPhoto({ companion: { role, name, storedPhoto }, picked, required, onPick }: Props) {
  const [isPicking, setPicking] = useState(false)
  return (
    <View style={styles.block}>
      <View style={styles.person}>
        <Avatar size="large" name="" picture={storedPhoto ?? picked?.uri} />
        <View style={styles.texts}>
          <FieldLabel required={required}>{role}</FieldLabel>
          <Text kind="name">{name}</Text>
        </View>
      </View>
      {!storedPhoto && (
        <QuietButton title={picked ? 'Change Photo' : 'Add Photo'} onPr={() => setPicking(true)} />
      )}
      {isPicking && (
        <DocumentPickerModal
          crop
          mediaType="photo"
          type="photo"
          onPicked={onPick}
          onClose={() => setPicking(false)}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  block: { gap: Space.small },
  person: { flexDirection: 'row', alignItems: 'center', gap: Space.large },
  texts: { flex: 1, gap: Space.tiny },
})
