import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Legend } from '@/components/home/Legend'
import { Ring } from '@/components/home/Ring'
import { Text } from '@/components/Text'
import { Radius, Space } from '@/shared/space'
import { strings } from '@/shared/strings'
import type { Attendance } from './schoolFigures'

type Count = number | string

interface Props {
  type: 'STAFF' | 'STUDENT' | 'DAYCARE'
  mainText: string
  /** The names of the first two figures. */
  value1: string
  value2: string
  /** Who is there today, of the staff or the students. */
  data?: Attendance
  staffs?: Count
  students?: Count
  /** The daycare's enrolled and present children. */
  total?: Count
  active?: Count
}

const shareOf = (part: Count = 0, whole: Count = 0) =>
  Number(whole) > 0 ? Math.round((Number(part) * 100) / Number(whole)) || 0 : 0

/** How many of a group are there today. */
export const DashboardRingCard = memo((props: Props) => {
  const { type, mainText, value1, value2 } = props
  const isDaycare = type === 'DAYCARE'
  const all = isDaycare ? props.total : type === 'STAFF' ? props.staffs : props.students
  const { presentDays, absentDays } = props.data?.day ?? {}
  const here = isDaycare ? props.active : presentDays
  const counted = isDaycare ? Number(here) : Number(presentDays) + Number(absentDays)
  const notTaken = Number(all) - counted

  const percent = shareOf(here, all)
  return (
    <AppShadowView style={styles.card}>
      <Text kind="heading" style={styles.title}>
        {mainText}
      </Text>
      <View style={styles.content}>
        <Ring percent={percent}>
          <Text kind="title">{percent}%</Text>
          <Text kind="label" tone="quiet">
            {isDaycare ? 'Active' : 'Present'}
          </Text>
        </Ring>
        <View style={styles.legend}>
          <Legend
            drawn={isDaycare ? value2 : value1}
            rows={[
              { label: value1, value: (isDaycare ? all : presentDays) ?? '' },
              { label: value2, value: (isDaycare ? here : absentDays) ?? '' },
              ...(isDaycare ? [] : [{ label: strings.total, value: all ?? '' }]),
              { label: 'Not Taken', value: Number.isNaN(notTaken) ? '' : notTaken },
            ]}
          />
        </View>
      </View>
    </AppShadowView>
  )
})

const styles = StyleSheet.create({
  // Two stand side by side where the phone is wide enough; one that is left over takes the whole row.
  card: { flexGrow: 1, flexBasis: 150, gap: Space.medium, padding: Space.large, borderRadius: Radius.card },
  // Of one height in every script, so that the rings of a row stand on one line.
  title: { alignSelf: 'flex-start' },
  // The figures stand under the ring, or beside it where there is room.
  content: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: Space.huge,
    rowGap: Space.large,
  },
  legend: { flexGrow: 1, minWidth: 110, maxWidth: '100%' },
})
