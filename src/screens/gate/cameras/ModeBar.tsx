import { StyleSheet, View } from 'react-native'
import { CloseButton } from '@/components/buttons/CloseButton'
import { Text } from '@/components/Text'
import { Space } from '@/shared/space'

interface Props {
  /** Of the marked rows, while rows are being selected. */
  count?: number
  onClose?: () => void
}

/** Stands above a list while its rows are being selected or edited. */
export const ModeBar = ({ count, onClose }: Props) => (
  <View style={styles.bar}>
    <Text kind="name">{count === undefined ? '' : `Selected Items : ${count}`}</Text>
    {onClose && <CloseButton onPress={onClose} />}
  </View>
)

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: Space.large,
    marginTop: Space.medium,
  },
})
