import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { KeyboardAwareScrollView } from '@/platform/keyboard'
import { useSafeAreaInsets } from '@/platform/safeArea'
import { h } from '@/shared/frame'
import { Space } from '@/shared/space'
import { Footer } from './Footer'
import { Page } from './Page'
import { Awaited } from './Retry'
import { TitledCard } from './TitledCard'
import type { Form } from './useForm'

interface Props {
  header: ReactNode
  /** A form that edits shows a loader in place of its fields until its record is there, or why it is not. */
  form?: Pick<Form<unknown>, 'missing'>
  /** What was asked for beside the record, such as options. The record's "Retry" asks again for those that failed. */
  beside?: { retry?(): void }[]
  /** Stays at the lower edge while the fields scroll. */
  footer?: ReactNode
  children: ReactNode
}

/** A form: its header stays, its fields scroll on a card and are never covered by the keyboard. */
export function FormPage({
  above,
  children,
  ...page
}: Props & {
  /** Scrolls with the fields, above their card. */
  above?: ReactNode
}) {
  return (
    <LongFormPage {...page}>
      {above && <View style={styles.above}>{above}</View>}
      <TitledCard>{children}</TitledCard>
    </LongFormPage>
  )
}

/** A form of several `TitledCard`s. */
export function LongFormPage({ header, form, beside = [], footer, children }: Props) {
  const { bottom } = useSafeAreaInsets()
  const missing = form?.missing
  const retry = () => {
    missing?.reload()
    for (const each of beside) each.retry?.()
  }
  if (missing)
    return (
      <Page>
        {header}
        <Awaited record={{ failure: missing.failure, reload: retry }} />
      </Page>
    )
  return (
    <Page>
      {header}
      <KeyboardAwareScrollView
        bottomOffset={h(8)}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingBottom: bottom + Space.huge }}
      >
        <View style={styles.cards}>{children}</View>
      </KeyboardAwareScrollView>
      {!!footer && <Footer>{footer}</Footer>}
    </Page>
  )
}

const styles = StyleSheet.create({
  cards: { gap: Space.large, padding: Space.large },
  above: { gap: Space.large },
})
