/*
 * Shows a mock class timetable: a calendar with one marked day above a card of sample periods. The
 * add button leads to the routine form; the calendar and the periods are not linked, so no day
 * changes the list.
 */
import type { StaffScreen } from '@/app/routes'
import { AddButton } from '@/components/buttons/AddButton'
import { Lable } from '@/components/buttons/Lable'
import { AppCalender } from '@/components/dates/AppCalender'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { SearchFilter } from '@/components/lists/SearchFilter'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { strings } from '@/shared/strings'
import { Card } from '../parts/Card'
import { MenuField } from '../parts/fields'
import { Sketch } from '../parts/Sketch'

export function SampleTimeTable({ navigation }: StaffScreen<'SampleTimeTable'>) {
  // Keyed by date string. The customStyles shape goes with markingType="custom" on the calendar,
  // so the two must change together.
  const marks = { '2021-02-22': { customStyles: { container: { backgroundColor: Colors.themeColor } } } }
  // The four period rows have the same text, so the number from the array serves just as their
  // React key.
  return (
    <Sketch
      header={<SimpleHeader isBack title={strings.time_table} onBack={navigation.goBack} />}
      over={<AddButton go={() => navigation.navigate('AddTimeTable')} />}
    >
      <SearchFilter />
      <Card>
        <AppCalender markingType="custom" markedDates={marks} />
      </Card>
      <Lable Lable="Class : Nursery | A" />
      <Card>
        <Text kind="heading">Today</Text>
        {[1, 2, 3, 4].map(period => (
          <MenuField key={period} label="Period 1" text="Hindi ( 1-1 )" entries={2} />
        ))}
      </Card>
    </Sketch>
  )
}
