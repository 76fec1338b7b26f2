import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text'
import { Colors, inkOf } from '@/shared/colors'
import { Space } from '@/shared/space'
import { strings } from '@/shared/strings'

interface Props {
  visible?: boolean
  /** Stands under the spinner, followed by dots; with an empty one there is no line. */
  text?: string
  size?: 'small' | 'large'
  loaderColor?: string
  textColor?: string
  backgroundColor?: string
}

/** Covers the view that holds it while that waits, and takes its touches. Leave the header out: it leads back. */
export function Loader({
  visible,
  text = strings.loading,
  size = 'large',
  loaderColor = inkOf(),
  textColor = Colors.TextColorFirst,
  backgroundColor = Colors.lightVeil,
}: Props) {
  if (!visible) return null
  return (
    <View aria-busy style={[styles.cover, { backgroundColor }]}>
      <ActivityIndicator size={size} color={loaderColor} />
      {!!text && <Text kind="label" style={{ color: textColor }}>{`${text}...`}</Text>}
    </View>
  )
}

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    zIndex: 1000,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Space.medium,
  },
})
