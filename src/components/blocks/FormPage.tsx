import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { AppShadowView } from '@/components/base/AppShadowView'
import { KeyboardAwareScrollView } from '@/platform/keyboard'
import { h } from '@/shared/frame'
import { Page } from './Page'

interface Props {
  header: ReactNode
  /** Scrolls with the fields, above their card. */
  above?: ReactNode
  children: ReactNode
}

/** A form: its header stays, its fields scroll on a card and are never covered by the keyboard. */
export function FormPage({ header, above, children }: Props) {
  const { bottom } = useSafeAreaInsets()
  return (
    <Page>
      {header}
      <KeyboardAwareScrollView
        bottomOffset={h(8)}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingBottom: bottom + h(4) }}
      >
        {above && <View style={styles.above}>{above}</View>}
        <AppShadowView style={styles.card}>{children}</AppShadowView>
      </KeyboardAwareScrollView>
    </Page>
  )
}

const styles = StyleSheet.create({
  above: { gap: h(2), marginTop: h(2), marginHorizontal: h(2) },
  card: { margin: h(2), padding: h(2), gap: h(2), borderRadius: h(1.5) },
})
