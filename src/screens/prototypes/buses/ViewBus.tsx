/*
 * Shows one bus as fixed, read-only rows, with a header menu that leads on to the bus's students.
 */
import type { StaffScreen } from '@/app/routes'
import { FieldRow } from '@/components/base/FieldRow'
import { Header } from '@/components/headers/Header'
import { Card } from '../parts/Card'
import { sampleDriver } from '../parts/rows'
import { Sketch } from '../parts/Sketch'

/**
 * The rows get no onPress here, unlike those of MenuField. Driver and attender show the same
 * sampleDriver text, so a change to that constant alters both rows and the BusTrack list too.
 */
export const ViewBus = ({ navigation }: StaffScreen<'ViewBus'>) => (
  <Sketch
    header={
      <Header
        isBack
        isMenu
        title="Bus Details"
        menuData={[{ name: 'View Student' }]}
        onBack={navigation.goBack}
        onMenu={() => navigation.navigate('ViewBusStudent')}
      />
    }
  >
    <Card>
      <FieldRow head="Bus Number" text="123" />
      <FieldRow head="Bus Model" text="123" />
      <FieldRow head="Driver Name" text={sampleDriver} />
      <FieldRow head="Registration Number" text="1238" />
      <FieldRow head="Seating Capacity" text="50" />
      <FieldRow head="Attender Name" text={sampleDriver} />
    </Card>
  </Sketch>
)
