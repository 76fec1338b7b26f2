import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { AppShadowView } from '@/components/base/AppShadowView'
import { DateField } from '@/components/blocks/DateField'
import { Radius, Space } from '@/shared/space'

interface Props {
  /** The day's first second. */
  day?: number
  onChange(day: number): void
  min?: Date
  max?: Date
  children?: ReactNode
}

/** The day whose register is marked. */
export const DayCard = ({ day, children, ...field }: Props) => (
  <AppShadowView style={styles.card}>
    <DateField startOfDay label="Select Date" placeholder="Select Date" value={day} {...field} />
    {children}
  </AppShadowView>
)

const styles = StyleSheet.create({
  card: {
    gap: Space.small,
    marginHorizontal: Space.large,
    marginTop: Space.medium,
    marginBottom: Space.tiny,
    paddingHorizontal: Space.large,
    paddingVertical: Space.medium,
    borderRadius: Radius.card,
  },
})
