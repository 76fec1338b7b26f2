import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { useInsets } from '@/components/base/useInsets'
import { Page } from '@/components/blocks/Page'
import { KeyboardAvoidingView } from '@/platform/keyboard'

/** The ground of a conversation: what stands at its foot stays above the keyboard and the phone's own bar. */
export function ChatPage({ header, children }: { header: ReactNode; children: ReactNode }) {
  const { bottom } = useInsets()
  return (
    <Page style={{ paddingBottom: bottom }}>
      {header}
      <KeyboardAvoidingView behavior="padding" style={styles.fill}>
        {children}
      </KeyboardAvoidingView>
    </Page>
  )
}

const styles = StyleSheet.create({ fill: { flex: 1 } })
