import { useState } from 'react'
import type { ParentScreen } from '@/app/routes'
import { FieldRow } from '@/components/base/FieldRow'
import { Glyph } from '@/components/base/Glyph'
import { Layer } from '@/components/base/Layer'
import { FormPage } from '@/components/blocks/FormPage'
import { PickerField } from '@/components/blocks/PickerField'
import { TextField } from '@/components/blocks/TextField'
import { Calender } from '@/components/dates/Calender'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { Colors } from '@/shared/colors'

const optionsOf = (...titles: string[]) => titles.map(title => ({ id: title, title }))
const classes = optionsOf(
  'Playground',
  'Nursery',
  'Juniour Kinder Kinder',
  'Senior Kinder Kinder',
  'Class 1',
  'Class 2',
  'Class 3',
)
const enquiryTypes = optionsOf('Facebook', 'Website', 'Newspaper', 'A friend')
const keepNothing = () => {}

/** A sample of the enquiry form. The one that reaches the school is the guests'. */
export function AdmissionEnquiry({ navigation }: ParentScreen<'AdmissionEnquiry'>) {
  const [showsCalendar, showCalendar] = useState(false)
  const close = () => showCalendar(false)
  return (
    <FormPage header={<HeaderWithCart isBack title="Admission Enquiry" onBack={navigation.goBack} />}>
      <PickerField required label="Select Class" options={classes} value="Playground" onPick={keepNothing} />
      <PickerField
        required
        label="Select Enquiry Type"
        options={enquiryTypes}
        value="Facebook"
        onPick={keepNothing}
      />
      <TextField label="Child's Name" placeholder="Enter Child's Name" />
      <TextField label="Father's Name" placeholder="Enter Father's Name" />
      <TextField label="Mobile Number" placeholder="Enter Mobile Number" keyboardType="phone-pad" />
      <FieldRow
        faded
        head="Date of Birth"
        text="DD/MM/YY"
        right={<Glyph name="down" size={20} color={Colors.blackColor} />}
        onPress={() => showCalendar(true)}
      />
      {showsCalendar && (
        <Layer onClose={close}>
          <Calender Cancle={close} Continue={close} />
        </Layer>
      )}
    </FormPage>
  )
}
