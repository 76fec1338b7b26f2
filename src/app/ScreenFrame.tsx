/*
 * Catches what a screen throws while it renders, and draws a short message with one or two buttons
 * in its place. A failure sets the flag in the state of `Catch`, which takes the children out of
 * the tree. "Try again" clears the flag and mounts them anew with fresh state, so that a
 * `LateScreen` asks for its code once more.
 */
import { Component, type ReactElement, type ReactNode } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text'
import { Space } from '@/shared/space'

interface Props {
  children: ReactElement
  navigation: { canGoBack(): boolean; goBack(): void }
}

/** Stands around every screen, and keeps one that fails from taking the app down. */
export const ScreenFrame = ({ children, navigation }: Props) => (
  <Catch onBack={navigation.canGoBack() ? navigation.goBack : undefined}>{children}</Catch>
)

/**
 * React offers error boundaries to class components only. Errors in event handlers and rejected
 * promises don't reach one, which is why `LateScreen` throws its failure while rendering.
 */
class Catch extends Component<{ children: ReactNode; onBack?: () => void }, { failed: boolean }> {
  state = { failed: false }
  static getDerivedStateFromError = () => ({ failed: true })

  render() {
    if (!this.state.failed) return this.props.children
    return (
      <View style={styles.middle}>
        <Text kind="body" tone="quiet" style={styles.reason}>
          This page could not be shown.
        </Text>
        <Action text="Try again" onPress={() => this.setState({ failed: false })} />
        {this.props.onBack && <Action text="Go back" onPress={this.props.onBack} />}
      </View>
    )
  }
}

const Action = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Pressable accessibilityRole="button" style={styles.action} onPress={onPress}>
    <Text kind="name" tone="school">
      {text}
    </Text>
  </Pressable>
)

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  reason: { marginBottom: Space.small },
  action: { minHeight: 44, justifyContent: 'center', paddingHorizontal: Space.large },
})
