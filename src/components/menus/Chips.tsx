import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Glyph } from '@/components/base/Glyph'
import { type Option, optionText } from '@/components/base/options'
import { Press } from '@/components/base/Press'
import { Text } from '@/components/Text'
import { Colors, inkOf } from '@/shared/colors'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import type { IconName } from '@/shared/icons/icons'
import { Radius, Space } from '@/shared/space'

interface Props<Entry> {
  entries: Entry[]
  onRemove: (entry: Entry) => void
  /** Stands before each entry's text. */
  icon?: IconName
}

const few = 4

/** The chosen entries, each with a mark that removes it. More than four are folded away. */
export function Chips<Entry extends Option>({ entries, onRemove, icon }: Props<Entry>) {
  const [isUnfolded, setUnfolded] = useState(false)
  if (entries.length === 0) return null
  const hidden = entries.length - few
  return (
    <View style={styles.chips}>
      {(isUnfolded ? entries : entries.slice(0, few)).map(entry => (
        <View key={`${entry.id} ${optionText(entry)}`} style={styles.chip}>
          {icon && <AppSvgIcon name={icon} customsize size={16} fill={inkOf()} />}
          <Text kind="body" style={styles.text}>
            {optionText(entry)}
          </Text>
          <Press name={`Remove ${optionText(entry)}`} hitSlop={12} onPress={() => onRemove(entry)}>
            <Glyph name="close" size={16} color={Colors.TextColorFirst} />
          </Press>
        </View>
      ))}
      {hidden > 0 && (
        <Press style={styles.chip} onPress={() => setUnfolded(!isUnfolded)}>
          <Text kind="body" tone="school" style={styles.text}>
            {isUnfolded ? '< Show Less' : `+${hidden} more`}
          </Text>
        </Press>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: Space.small, marginTop: Space.small },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.small,
    maxWidth: '100%',
    minHeight: 36,
    paddingHorizontal: Space.medium,
    paddingVertical: Space.tiny,
    borderWidth: 1,
    borderColor: Colors.BorderColorFirst,
    borderRadius: Radius.small,
    backgroundColor: Colors.white,
  },
  text: { flexShrink: 1 },
})
