/*
 * Wraps the shared LeaveForm for the person signed in: the name comes from the store, and the form
 * sends through staffAbsenteeFormAdmin. This screen adds a strip of tiles on top and a field for
 * the kind of leave.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { LeaveForm } from '@/components/attendance/LeaveForm'
import { PickerField } from '@/components/blocks/PickerField'
import { Text } from '@/components/Text'
import { Services } from '@/services'
import { Colors } from '@/shared/colors'
import { h, w } from '@/shared/frame'
import { useStore } from '@/store'

/**
 * The name serves as id too, so the picked id can be handed back to the field as its value.
 */
const kinds = ['casual', 'holiday'].map(name => ({ id: name, name }))

/** The person who is signed in asks for leave. */
export function Leave({ navigation }: StaffScreen<'LeaveForm'>) {
  const name = useStore(state => state.UserReducer.userData.name)
  // Undefined until something is picked, which leaves the placeholder to show.
  const [kind, setKind] = useState<string>()
  return (
    <LeaveForm goBack={navigation.goBack} send={Services.staffAbsenteeFormAdmin} name={name} top={<Tiles />}>
      {() => (
        // The request has no place for the kind.
        <PickerField
          label="Leave"
          placeholder="Select Leave"
          options={kinds}
          value={kind}
          onPick={({ id }) => setKind(id)}
        />
      )}
    </LeaveForm>
  )
}

const Tiles = () => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.strip}>
    {['Item 1', 'Item 2'].map(title => (
      <View key={title} style={styles.tile}>
        <Text kind="name" tone="white">
          {title}
        </Text>
      </View>
    ))}
  </ScrollView>
)

/**
 * A ScrollView grows by default; without flexGrow 0 the strip could take up spare height in a
 * column.
 */
const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  tile: {
    width: w(50),
    height: h(7),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.teal,
  },
})
