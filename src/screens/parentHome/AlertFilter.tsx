import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Glyph } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'
import { Sheet } from '@/components/base/Sheet'
import { PickerField } from '@/components/blocks/PickerField'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Text } from '@/components/Text'
import { Colors, inkOn } from '@/shared/colors'
import { Fonts } from '@/shared/fonts'
import { h, textH } from '@/shared/frame'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { strings } from '@/shared/strings'
import type { Id } from '@/store/records'

const kinds = [
  { id: '1', name: 'School' },
  { id: '2', name: 'Daycare' },
]

/** Narrows the alerts to those of the school or of the daycare. */
export function AlertFilter({ onApply }: { onApply(choice?: Id): void }) {
  const [isOpen, setOpen] = useState(false)
  const [choice, setChoice] = useState<Id>()
  const color = inkOn(Colors.themeColor)
  const apply = () => {
    setOpen(false)
    onApply(choice)
  }
  return (
    <>
      <Press
        hitSlop={4}
        style={[styles.button, { backgroundColor: Colors.themeColor }]}
        onPress={() => setOpen(true)}
      >
        <AppSvgIcon name="filter" customsize size={h(2)} fill={color} />
        <Text style={[styles.word, { color }]}>Filter</Text>
      </Press>
      <Sheet open={isOpen} onClose={() => setOpen(false)}>
        <View style={styles.head}>
          <Text style={styles.title}>Select For :</Text>
          <Press name="Close" hitSlop={10} onPress={() => setOpen(false)}>
            <Glyph name="close" />
          </Press>
        </View>
        <PickerField
          label="For"
          placeholder="Select For"
          options={kinds}
          value={choice}
          onPick={({ id }) => setChoice(id)}
        />
        <SubmitButton title={strings.apply_filters} marginTop={h(3)} onPr={apply} />
      </Sheet>
    </>
  )
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignSelf: 'flex-end',
    alignItems: 'center',
    gap: 6,
    minHeight: 36,
    paddingHorizontal: 14,
    borderRadius: 10,
  },
  word: { fontFamily: Fonts.Medium, fontSize: textH(1.7) },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginBottom: h(1.5) },
  title: { fontFamily: Fonts.Bold, fontSize: textH(2.2) },
})
