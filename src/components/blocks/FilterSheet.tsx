import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Press } from '@/components/base/Press'
import { Sheet } from '@/components/base/Sheet'
import { SheetHead } from '@/components/base/SheetHead'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Text } from '@/components/Text'
import { Space } from '@/shared/space'
import { strings } from '@/shared/strings'
import type { Filter } from './useFilter'

interface Props<Values> {
  filter: Filter<Values>
  title?: string
  /** The words on the button. */
  apply?: string
  /** In place of `filter.apply`, for a screen that checks the draft first. */
  onApply?: () => void
  /** "Reset" empties the fields. With `filter.clear` it counts at once; with `null` there is none. */
  onReset?: (() => void) | null
  children: ReactNode
}

/** The sheet of a list's filters. Its choices count once they are applied. */
export function FilterSheet<Values>({
  filter,
  title = `${strings.filter_by} :`,
  apply = strings.apply_filters,
  onApply = filter.apply,
  onReset = filter.reset,
  children,
}: Props<Values>) {
  return (
    <Sheet open={filter.isOpen} height="content" onClose={filter.close}>
      <SheetHead title={title} onClose={filter.close}>
        {onReset && (
          <Press onPress={onReset} style={styles.control}>
            <Text kind="label" tone="school">
              {strings.reset}
            </Text>
          </Press>
        )}
      </SheetHead>
      <View style={styles.fields}>{children}</View>
      <SubmitButton title={apply} onPr={onApply} marginTop={Space.huge} />
    </Sheet>
  )
}

const styles = StyleSheet.create({
  control: { minWidth: 44, minHeight: 44, alignItems: 'flex-end', justifyContent: 'center' },
  fields: { gap: Space.large, marginTop: Space.small },
})
