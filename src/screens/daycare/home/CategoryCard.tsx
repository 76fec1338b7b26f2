import { StyleSheet } from 'react-native'
import { Facts } from '@/components/blocks/Facts'
import { isFilled } from '@/components/blocks/isFilled'
import { RowCard } from '@/components/blocks/RowCard'
import type { RowMarks } from '@/components/blocks/useRowMenu'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { Space } from '@/shared/space'
import { nameFormater } from '@/shared/text'
import type { Id } from '@/store/records'

export interface DaycareCategory {
  id: Id
  name?: string
  /** Per month. */
  rate?: string | number
  /** The hours per day that the rate covers. */
  unit?: string | number
  /** Per hour beyond them. */
  extra_charge?: string | number
}

interface Props extends RowMarks {
  category: DaycareCategory
  /** The category's name, cut short, unless said. */
  title?: string
}

export const CategoryCard = ({ category, title = nameFormater(category.name), ...marks }: Props) => (
  <RowCard {...marks}>
    <Text kind="name" style={styles.name}>
      {title}
    </Text>
    <Text kind="amount" tone="school">{`${category.rate ?? '--'}/Mth`}</Text>
    <Facts
      layout="below"
      blank="--"
      style={styles.facts}
      lines={[
        ['Hours Per day', isFilled(category.unit) && `${category.unit} hours`],
        ['Extra Hour Charge', category.extra_charge],
      ]}
    />
  </RowCard>
)

const styles = StyleSheet.create({
  // The figures of two cards side by side stand on one line.
  name: { flexGrow: 1 },
  facts: {
    marginTop: Space.small,
    paddingTop: Space.medium,
    borderTopWidth: 1,
    borderTopColor: Colors.lineColor,
  },
})
