/*
 * Draws the Filter button and the sheet with its single picker. All state lives in the `filter`
 * handed in: the button calls its `open`, and the picker shows `draft.activity` and writes to it
 * with `set`. The component itself never touches the list of alerts.
 */
import { StyleSheet } from 'react-native'
import { Press } from '@/components/base/Press'
import { FilterSheet } from '@/components/blocks/FilterSheet'
import { PickerField } from '@/components/blocks/PickerField'
import type { Filter } from '@/components/blocks/useFilter'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Radius, Space } from '@/shared/space'
import { inkFor } from '@/shared/textKinds'
import type { AlertChoice } from './useAlerts'

/**
 * The `id` goes into the filter, not the name: picking Daycare sets `activity` to `'2'`. The ids
 * are strings, so the draft must hold strings too for the picker to match them.
 */
const kinds = [
  { id: '1', name: 'School' },
  { id: '2', name: 'Daycare' },
]

/** Narrows the alerts to those of the school or of the daycare. */
export function AlertFilter({ filter }: { filter: Filter<AlertChoice> }) {
  return (
    <>
      <Press
        hitSlop={4}
        style={[styles.button, { backgroundColor: Colors.themeColor }]}
        onPress={filter.open}
      >
        <AppSvgIcon name="filter" customsize size={16} fill={inkFor('onSchool')} />
        <Text kind="label" tone="onSchool">
          Filter
        </Text>
      </Press>
      <FilterSheet filter={filter} title="Select For :" onReset={null}>
        <PickerField
          label="For"
          placeholder="Select For"
          options={kinds}
          value={filter.draft.activity}
          onPick={({ id }) => filter.set({ activity: id })}
        />
      </FilterSheet>
    </>
  )
}

/**
 * The button's 36 points and the `hitSlop` of 4 above and below make a touch height of 44.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignSelf: 'flex-end',
    alignItems: 'center',
    gap: Space.small,
    minHeight: 36,
    paddingHorizontal: Space.medium,
    borderRadius: Radius.medium,
  },
})
