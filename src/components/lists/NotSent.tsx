import { StyleSheet, View } from 'react-native'
import { Press } from '@/components/base/Press'
import { Text } from '@/components/Text'
import { Space } from '@/shared/space'
import { StatusColors } from '@/shared/status'

interface Props {
  text: string
  /** The words of the way to send it again. */
  action: string
  onPress(): void
}

/** A strip below the header, for as long as something has not reached the school. */
export const NotSent = ({ text, action, onPress }: Props) => (
  <View accessibilityLiveRegion="polite" style={styles.strip}>
    <Text kind="label" tone="waiting" style={styles.text}>
      {text}
    </Text>
    <Press style={styles.action} onPress={() => onPress()}>
      <Text kind="label" tone="school">
        {action}
      </Text>
    </Press>
  </View>
)

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: Space.large,
    backgroundColor: StatusColors.waiting.tint,
  },
  text: { flex: 1, paddingVertical: Space.small },
  action: { minHeight: 44, justifyContent: 'center', paddingHorizontal: Space.large },
})
