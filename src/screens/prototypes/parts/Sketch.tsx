import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { useInsets } from '@/components/base/useInsets'
import { Page } from '@/components/blocks/Page'
import { KeyboardAwareScrollView } from '@/platform/keyboard'
import { h } from '@/shared/frame'
import { Space } from '@/shared/space'

interface Props {
  header: ReactNode
  /** Lies over the page: an add button, a sheet. */
  over?: ReactNode
  children: ReactNode
}

/** The page of a screen that only shows how a module could look. The keyboard never covers its fields. */
export function Sketch({ header, over, children }: Props) {
  const paddingBottom = useInsets().bottom + (over ? h(12) : Space.huge)
  return (
    <Page>
      {header}
      <KeyboardAwareScrollView
        bottomOffset={100}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.content, { paddingBottom }]}
      >
        {children}
      </KeyboardAwareScrollView>
      {over}
    </Page>
  )
}

/** What a sketch's buttons do. They look like working ones, which a button without an action would not. */
export const nothing = () => {}

const styles = StyleSheet.create({ content: { gap: Space.large, padding: Space.large } })
