import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { AppShadowView } from '@/components/base/AppShadowView'
import type { Option } from '@/components/base/options'
import { Press } from '@/components/base/Press'
import type { Options } from '@/components/blocks/useOptions'
import { Text } from '@/components/Text'
import { Space } from '@/shared/space'
import { DropDown, type DropDownHandle } from './DropDown'

interface Props<Entry extends Option> {
  /** Where they have not come, the box says why and asks again on a press. */
  dropDownData: Options<Entry>
  /** What is chosen. */
  label?: string
  /** The caption. */
  Placeholder: string
  /** Asks before every change. */
  showAlert?: boolean
  onValueChange(entry: Entry): void
}

/** A white box under a caption, which opens a menu. It stands on the screen's ground, above what it chooses. */
export function DropdownWithLable<Entry extends Option>({
  dropDownData,
  label,
  Placeholder,
  showAlert,
  onValueChange,
}: Props<Entry>) {
  const menu = useRef<DropDownHandle>(null)
  const { failure, retry, loading } = dropDownData
  return (
    <View style={styles.field}>
      <Text kind="caption">{Placeholder}</Text>
      <AppShadowView>
        <Press
          style={styles.box}
          onPress={() => (failure ? retry?.() : !loading && menu.current?.showMenu())}
        >
          <Text kind="name" style={styles.label}>
            {label || `Select ${Placeholder}`}
          </Text>
          <DropDown
            ref={menu}
            data={dropDownData}
            year={label}
            showAlert={showAlert}
            _onItemPress={onValueChange}
          />
        </Press>
      </AppShadowView>
      {!!failure && <Text kind="caption" tone="bad" onPress={retry}>{`${failure}\nTap to try again.`}</Text>}
    </View>
  )
}

const styles = StyleSheet.create({
  field: { gap: Space.tiny },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.medium,
    minHeight: 44,
    paddingHorizontal: Space.large,
  },
  label: { flex: 1 },
})
