/*
 * Turns the chosen variants into one line of text each, with "--" for a missing name or option.
 */
import { Text } from '@/components/Text'
import { listOf } from '@/shared/replies'
import type { ChosenVariant } from '../records'

/** What was chosen of a product: "Size : M". */
export const VariantLines = ({ of }: { of?: ChosenVariant[] | null }) =>
  listOf(of).map(({ variant_name, option_name }) => {
    // Also the key, so each pair should occur once.
    const line = `${variant_name ?? '--'} : ${option_name ?? '--'}`
    return (
      <Text key={line} kind="detail">
        {line}
      </Text>
    )
  })
