import type { ReactNode, Ref } from 'react'
import { type ScrollView, StyleSheet } from 'react-native'
import { useInsets } from '@/components/base/useInsets'
import { Footer } from '@/components/blocks/Footer'
import { Page } from '@/components/blocks/Page'
import { Awaited } from '@/components/blocks/Retry'
import type { RecordState } from '@/components/blocks/useRecord'
import { KeyboardAwareScrollView } from '@/platform/keyboard'
import { h } from '@/shared/frame'
import { Space } from '@/shared/space'

interface Props {
  header: ReactNode
  /** Until it is there the page shows a loader, or why it has not come. */
  record?: RecordState<unknown>
  /** Stays in sight below the cards. */
  button?: ReactNode
  scroller?: Ref<ScrollView>
  children: ReactNode
}

/** A long page of cards, whose fields are never covered by the keyboard. */
export function CardsPage({ header, record, button, scroller, children }: Props) {
  const { bottom } = useInsets()
  if (record && !record.data)
    return (
      <Page>
        {header}
        <Awaited record={record} />
      </Page>
    )
  return (
    <Page>
      {header}
      <KeyboardAwareScrollView
        ref={scroller as never}
        bottomOffset={h(8)}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.cards, !button && { paddingBottom: bottom + Space.huge }]}
      >
        {children}
      </KeyboardAwareScrollView>
      {!!button && <Footer>{button}</Footer>}
    </Page>
  )
}

const styles = StyleSheet.create({
  cards: { gap: Space.medium, padding: Space.large },
})
