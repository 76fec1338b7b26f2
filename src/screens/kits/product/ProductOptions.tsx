/*
 * Draws a product's options as a row of chips and, once one is chosen, a second row for the
 * choices within it. It holds no state: a press sends a function that changes the old picks, and
 * the new choice comes back through the props.
 */
import { StyleSheet, View } from 'react-native'
import { Press } from '@/components/base/Press'
import { Text } from '@/components/Text'
import { Colors, inkOf } from '@/shared/colors'
import { listOf } from '@/shared/replies'
import { Radius, Space } from '@/shared/space'
import type { Id } from '@/store/records'
import type { ShopProduct, SubOption, VariantOption } from '../records'
import type { Picks, ProductChoice } from './productChoice'

interface Props {
  product: ShopProduct
  choice: ProductChoice
  onChange(change: (old: Picks) => Picks): void
}

/** A product's options, and those within the chosen one. A press on what is chosen takes the choice back. */
export function ProductOptions({ product, choice: { option, subOptions, sub }, onChange }: Props) {
  // Choices of the second row are stored under the option's id. With option 7 and sub-option 3
  // chosen, subIds is { 7: 3 }; pressing 7 again clears only optionId, so choosing 7 once more
  // brings 3 back.
  return (
    <>
      <OptionChips
        options={listOf(product.variant_option_data)}
        chosen={option}
        onChoose={optionId => onChange(old => ({ ...old, optionId }))}
      />
      {option && (
        <OptionChips
          options={subOptions}
          chosen={sub}
          onChoose={id => onChange(old => ({ ...old, subIds: { ...old.subIds, [option.id]: id } }))}
        />
      )}
    </>
  )
}

/**
 * Lets one component draw both levels: an option has its text in name, a sub-option in
 * option_name.
 */
type Chip = VariantOption & SubOption

function OptionChips({
  options,
  chosen,
  onChoose,
}: {
  options: Chip[]
  chosen?: Chip
  /**
   * Called without an id to take the choice back.
   */
  onChoose(id?: Id): void
}) {
  // The heading below is read from the first option, so an empty list has to stop here.
  if (options.length === 0) return null
  return (
    <>
      <Text kind="heading">{options[0].variant_name}</Text>
      <View style={styles.chips}>
        {options.map(option => {
          // Compares objects, not ids, so chosen must be the very entry of options. choiceOf finds
          // it in the product's own lists; a copy with the same id would not be marked.
          const selected = option === chosen
          return (
            <Press
              key={option.id}
              accessibilityState={{ selected }}
              style={[
                styles.chip,
                { borderColor: inkOf() },
                selected && { backgroundColor: Colors.themeColor },
              ]}
              onPress={() => onChoose(selected ? undefined : option.id)}
            >
              <Text kind="label" tone={selected ? 'onSchool' : 'school'}>
                {option.name ?? option.option_name}
              </Text>
            </Press>
          )
        })}
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: Space.small },
  chip: {
    minWidth: 52,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: Space.large,
    borderWidth: 1,
    borderRadius: Radius.medium,
  },
})
