import { StyleSheet, View } from 'react-native'
import { Dialog } from '@/components/base/Dialog'
import { Glyph } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'
import { QuietButton } from '@/components/buttons/QuietButton'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { Space } from '@/shared/space'

interface Props {
  visible?: boolean
  title?: string
  /** "fees" asks about another year; anything else about collecting fees. */
  type?: string
  year?: string
  onClickConfirm?: () => void
  onClickCancle?: () => void
}

/** Asks whether the academic year is the right one. */
export function CommonPopup({ visible, title, type, year, onClickConfirm, onClickCancle }: Props) {
  if (!visible) return null
  const [before, after] =
    type === 'fees'
      ? ['You are about to change the academic year to ', ', would you like to proceed with the change?']
      : ['You are about to collect fees for year ', ', would you like to proceed?']
  return (
    <Dialog>
      <View style={styles.head}>
        <Text accessibilityRole="header" kind="title" tone="school" style={styles.title}>
          {title}
        </Text>
        <Press name="Close" hitSlop={10} onPress={onClickCancle}>
          <Glyph name="close" color={Colors.borderColorNine} />
        </Press>
      </View>
      <Text kind="body" tone="quiet">
        {before}
        <Text kind="label" tone="school">
          {year}
        </Text>
        {after}
      </Text>
      <View style={styles.buttons}>
        <QuietButton title="Cancel" flex={1} onPr={onClickCancle} />
        <SubmitButton title="Confirm" flex={1} onPr={onClickConfirm} />
      </View>
    </Dialog>
  )
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: Space.small },
  title: { flexShrink: 1 },
  buttons: { flexDirection: 'row', gap: Space.medium },
})
