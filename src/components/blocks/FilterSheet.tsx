import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Press } from '@/components/base/Press'
import { Sheet } from '@/components/base/Sheet'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Text } from '@/components/Text'
import { inkOf } from '@/shared/colors'
import { Fonts } from '@/shared/fonts'
import { h, textH } from '@/shared/frame'
import { strings } from '@/shared/strings'
import type { Filter } from './useFilter'

interface Props<Values> {
  filter: Filter<Values>
  title?: string
  apply?: string
  children: ReactNode
}

/** The sheet of a list's filters. Its choices count once they are applied. */
export function FilterSheet<Values>({
  filter,
  title = `${strings.filter_by} :`,
  apply = strings.apply_filters,
  children,
}: Props<Values>) {
  return (
    <Sheet open={filter.isOpen} height="content" onClose={filter.toggle}>
      <View style={styles.head}>
        <Text style={styles.title}>{title}</Text>
        <Press onPress={filter.reset} hitSlop={10}>
          <Text style={[styles.reset, { color: inkOf() }]}>{strings.reset}</Text>
        </Press>
      </View>
      <View style={styles.fields}>{children}</View>
      <SubmitButton title={apply} onPr={filter.apply} marginTop={h(3)} />
    </Sheet>
  )
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  title: { fontFamily: Fonts.Bold, fontSize: textH(2.2) },
  fields: { gap: h(2), marginTop: h(2) },
  reset: { fontFamily: Fonts.Medium, fontSize: textH(1.8) },
})
