/*
 * Shows two tabs under one header and one search: a form for the academic year, and a list of
 * sample rows with a Publish button each. The tab in view decides both the content and whether the
 * add button is there, and the header leads back or on to YearModuleBackup. Apart from the tab,
 * only the acceptance of the terms is held in state here.
 */
import { useState } from 'react'
import type { StaffScreen } from '@/app/routes'
import { TextField } from '@/components/blocks/TextField'
import { useTab } from '@/components/blocks/useTab'
import { AddButton } from '@/components/buttons/AddButton'
import { StuSta } from '@/components/buttons/StuSta'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { SearchFilter } from '@/components/lists/SearchFilter'
import { Text } from '@/components/Text'
import { Card, SameRows } from '../parts/Card'
import { DayField, TickLine } from '../parts/fields'
import { SampleRow } from '../parts/rows'
import { nothing, Sketch } from '../parts/Sketch'

export function YearManagement({ navigation }: StaffScreen<'YearManagement'>) {
  // Spreading tab.bar into StuSta connects the bar to tab.shown. A value of 1 gives the form and
  // any other the rows, while the add button needs exactly 2; otherwise over is false.
  const tab = useTab()
  // Held above the tabs because the form is unmounted while the other tab shows. State inside the
  // form would be lost on the way there and back.
  const [isAccepted, setAccepted] = useState(false)
  return (
    <Sketch
      header={
        <SimpleHeader
          isBack
          isSetting
          title="Year Management"
          onBack={navigation.goBack}
          onSetting={() => navigation.navigate('YearModuleBackup')}
        />
      }
      over={tab.shown === 2 && <AddButton go={() => navigation.navigate('AddPermoteStudent')} />}
    >
      <StuSta text1="Academic Year" text2="Permote Student" {...tab.bar} />
      <SearchFilter />
      {tab.shown === 1 ? (
        <>
          <Text kind="heading">Current Academic Year</Text>
          <Card>
            <TextField label="Start Year" placeholder="2020" />
            <TextField label="End Year" placeholder="2021" />
          </Card>
          <Text kind="heading">Current Academic Year</Text>
          <Card>
            <DayField label="Start Date" text="Select Start Date" />
            <DayField label="End Date" text="Select End Date" />
            <TickLine text="I Accept Terms & Condition" isTicked={isAccepted} onChange={setAccepted} />
          </Card>
          <SubmitButton title="Add" onPr={nothing} />
        </>
      ) : (
        <SameRows times={6}>
          <SampleRow end={<SubmitButton title="Publish" height={44} marginVertical={0} onPr={nothing} />} />
        </SameRows>
      )}
    </Sketch>
  )
}
