import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { AppShadowView } from '@/components/base/AppShadowView'
import { KeyboardAwareScrollView } from '@/platform/keyboard'
import { h } from '@/shared/frame'
import { Page } from './Page'

/** A form: its header stays, its fields scroll on a card and are never covered by the keyboard. */
export function FormPage({ header, children }: { header: ReactNode; children: ReactNode }) {
  const { bottom } = useSafeAreaInsets()
  return (
    <Page>
      {header}
      <KeyboardAwareScrollView
        bottomOffset={h(8)}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingBottom: bottom + h(4) }}
      >
        <AppShadowView style={styles.card}>{children}</AppShadowView>
      </KeyboardAwareScrollView>
    </Page>
  )
}

const styles = StyleSheet.create({
  card: { margin: h(2), padding: h(2), gap: h(2), borderRadius: h(1.5) },
})
