/*
 * Shows a mock form for pairing a bus with its staff. The button at the bottom does nothing, while
 * the header leads back or on to the bus details form.
 */
import type { StaffScreen } from '@/app/routes'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Header } from '@/components/headers/Header'
import { Card } from '../parts/Card'
import { MenuField } from '../parts/fields'
import { nothing, Sketch } from '../parts/Sketch'

/**
 * The header menu has a single entry, so onMenu ignores which one was picked; a second entry would
 * need a choice here.
 */
export const AssignBus = ({ navigation }: StaffScreen<'AssignBus'>) => (
  <Sketch
    header={
      <Header
        isBack
        isMenu
        title="Assign Bus"
        menuData={[{ name: 'Add Bus Details' }]}
        onBack={navigation.goBack}
        onMenu={() => navigation.navigate('AddBusDetails')}
      />
    }
  >
    <Card>
      <MenuField label="Bus Number" text="Select Bus Number" entries={3} />
      <MenuField label="Drive Name" text="Select Drive Name" entries={3} />
      <MenuField label="Attender Name" text="Select Attender Name" entries={3} />
      <SubmitButton title="Assign" onPr={nothing} />
    </Card>
  </Sketch>
)
