/*
 * Lays out the form for a new bus, with a header menu that leads on to `AddBusDetails`. The fields
 * get only a label and a placeholder, so what is typed never reaches this component.
 */
import type { StaffScreen } from '@/app/routes'
import { TextField } from '@/components/blocks/TextField'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Header } from '@/components/headers/Header'
import { strings } from '@/shared/strings'
import { Card } from '../parts/Card'
import { nothing, Sketch } from '../parts/Sketch'

/**
 * The menu has a single entry, so `onMenu` navigates without looking at which one was chosen. A
 * second entry would need that distinction.
 */
export const AddBus = ({ navigation }: StaffScreen<'AddBus'>) => (
  <Sketch
    header={
      <Header
        isBack
        isMenu
        title="Add Bus"
        menuData={[{ name: 'Add Bus Details' }]}
        onBack={navigation.goBack}
        onMenu={() => navigation.navigate('AddBusDetails')}
      />
    }
  >
    <Card>
      <TextField label="Bus Number" placeholder="Enter Number" />
      <TextField label="Registration Number" placeholder="Enter Number" />
      <TextField label="Bus Model" placeholder="Enter Modal" />
      <TextField label="Bus Color" placeholder="Enter Color" />
      <TextField label="Date of Registration" placeholder="Enter Date" />
      <TextField label="Seating Capacity" placeholder="Enter Number" />
      <TextField label="Vender Name" placeholder="Enter Name" />
      <TextField label="Email" placeholder="Enter E mail" />
      <TextField label="Vender Phone Number" placeholder="Enter Vender Phone Number" />
      <SubmitButton title={strings.save} onPr={nothing} />
    </Card>
  </Sketch>
)
