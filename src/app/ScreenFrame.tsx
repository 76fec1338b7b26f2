import { Component, type ReactElement, type ReactNode, Suspense } from 'react'
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'

interface Props {
  children: ReactElement
  navigation: { canGoBack(): boolean; goBack(): void }
}

/** Stands around every screen: waits for its code, and keeps a screen that fails from taking the app down. */
export function ScreenFrame({ children, navigation }: Props) {
  return (
    <Catch onBack={navigation.canGoBack() ? navigation.goBack : undefined}>
      <Suspense fallback={<ActivityIndicator style={styles.middle} color={Colors.themeColor} />}>
        {children}
      </Suspense>
    </Catch>
  )
}

class Catch extends Component<{ children: ReactNode; onBack?: () => void }, { failed: boolean }> {
  state = { failed: false }
  static getDerivedStateFromError = () => ({ failed: true })

  render() {
    if (!this.state.failed) return this.props.children
    return (
      <View style={styles.middle}>
        <Text>This page could not be shown.</Text>
        <Pressable accessibilityRole="button" onPress={() => this.setState({ failed: false })}>
          <Text style={[styles.action, { color: Colors.themeColor }]}>Try again</Text>
        </Pressable>
        {this.props.onBack && (
          <Pressable accessibilityRole="button" onPress={this.props.onBack}>
            <Text style={[styles.action, { color: Colors.themeColor }]}>Go back</Text>
          </Pressable>
        )}
      </View>
    )
  }
}

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  action: { padding: 12 },
})
