import { StyleSheet, View } from 'react-native'
import { EmptyComponent } from '@/components/lists/EmptyComponent'
import { TextKinds } from '@/shared/textKinds'

/** Stands in place of a list that the user may not see. */
export const EmptyListComponent = () => (
  <View style={styles.space}>
    <EmptyComponent
      customIcon="noaccess"
      message="Sorry! You don't have the permission to access the list."
      style={styles.message}
    />
  </View>
)

const styles = StyleSheet.create({
  space: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  message: TextKinds.body,
})
