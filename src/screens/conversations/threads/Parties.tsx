/*
 * Renders one centred sentence with a rule beneath it and both names in the school's tone. A name
 * that is null or missing renders as nothing, and the words around it stay.
 */
import { StyleSheet } from 'react-native'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { Space } from '@/shared/space'

/** Who has begun a conversation, and with whom. */
export const Parties = ({ first, other }: { first?: string | null; other?: string | null }) => (
  <Text kind="detail" align="center" style={styles.line}>
    {'This conversation was initiated by '}
    <Text tone="school">{first}</Text>
    {' with '}
    <Text tone="school">{other}</Text>{' '}
  </Text>
)

const styles = StyleSheet.create({
  line: {
    paddingHorizontal: Space.large,
    paddingVertical: Space.small,
    borderBottomWidth: 1,
    borderBottomColor: Colors.lineColor,
  },
})
