import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { AppShadowView } from '@/components/base/AppShadowView'
import { BottomLoader } from '@/components/lists/BottomLoader'
import { KeyboardAwareScrollView } from '@/platform/keyboard'
import { h } from '@/shared/frame'
import { Radius, Space } from '@/shared/space'
import { Page } from './Page'
import { Retry } from './PagedList'
import type { Form } from './useForm'

interface Props {
  header: ReactNode
  /** A form that edits shows a loader in place of its fields until its record is there, or why it is not. */
  form?: Pick<Form<unknown>, 'missing'>
  /** What was asked for beside the record, such as options. The record's "Retry" asks again for those that failed. */
  beside?: { retry?(): void }[]
  /** Scrolls with the fields, above their card. */
  above?: ReactNode
  children: ReactNode
}

/** A form: its header stays, its fields scroll on a card and are never covered by the keyboard. */
export function FormPage({ header, form, beside = [], above, children }: Props) {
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
        {missing.failure ? <Retry reason={missing.failure} onPress={retry} /> : <BottomLoader />}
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
        {above && <View style={styles.above}>{above}</View>}
        <AppShadowView style={styles.card}>{children}</AppShadowView>
      </KeyboardAwareScrollView>
    </Page>
  )
}

const styles = StyleSheet.create({
  above: { gap: Space.large, marginTop: Space.large, marginHorizontal: Space.large },
  card: { margin: Space.large, padding: Space.large, gap: Space.large, borderRadius: Radius.medium },
})
