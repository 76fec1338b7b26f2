/*
 * Lays out a three-step form for allocating students to a bus, made of sample content. The step
 * number decides the heading, the content of the card and its button. The markers jump to any
 * step, while "Next" goes one further.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { TextField } from '@/components/blocks/TextField'
import { useChoice } from '@/components/blocks/useChoice'
import { Number as StepMarker } from '@/components/buttons/Number'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { TickBox } from '@/components/buttons/TickBox'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { Text } from '@/components/Text'
import { Card } from '../parts/Card'
import { MenuField } from '../parts/fields'
import { SampleRow, sampleAddress, samplePerson } from '../parts/rows'
import { nothing, Sketch } from '../parts/Sketch'

/**
 * Read with `step - 1`, so the order has to match the step numbers: step 1 is "Bus Details".
 */
const headings = ['Bus Details', 'Student Details', 'Select Student']

/** Three steps, in any order. A step that is left forgets what was typed or ticked in it. */
export function AddAllocateStudent({ navigation }: StaffScreen<'AddAllocateStudent'>) {
  // Lives above the card and so outlasts a change of step. The card has the step as its key, so
  // React builds it anew each time and drops what its fields held. "Next" is missing on step 3,
  // which keeps the number from passing 3.
  const [step, setStep] = useState(1)
  return (
    <Sketch header={<SimpleHeader isBack title="Allocate student" onBack={navigation.goBack} />}>
      <Card>
        <View style={styles.steps}>
          {[1, 2, 3].map((number, index) => (
            <StepMarker
              key={number}
              isNumber
              {...{ number, index }}
              isTabSelect={number === step}
              onSelect={() => setStep(number)}
            />
          ))}
        </View>
      </Card>
      <Text kind="heading">{headings[step - 1]}</Text>
      <Card key={step}>
        {step === 3 ? <Allocate3 /> : <Allocate step={step} />}
        {step === 3 ? (
          <SubmitButton title="Allocate" onPr={nothing} />
        ) : (
          <SubmitButton title="Next" onPr={() => setStep(step + 1)} />
        )}
      </Card>
    </Sketch>
  )
}

/**
 * Whatever isn't step 1 gets the class and section fields, so the caller has to send step 3
 * elsewhere.
 */
const Allocate = ({ step }: { step: number }) =>
  step === 1 ? (
    <>
      <MenuField label="Bus Number" text="Select Bus Number" entries={1} />
      <MenuField label="Bus Route" text="Select Bus Route" entries={1} />
      <TextField label="Seating Capacity" placeholder="Enter Number" />
      <TextField label="Seating Capacity" placeholder="Enter Number" />
    </>
  ) : (
    <>
      <MenuField label="Class" text="Select Class" entries={1} />
      <MenuField label="Section" text="Select Section" entries={1} />
    </>
  )

/**
 * Made once outside the component, so the rows are the same objects in each render.
 */
const students = [1, 2, 3, 4, 5].map(id => ({ id }))

/**
 * The ticks are held in here, which is why they are gone once the step is left. The five rows show
 * the same sample person and differ only by id, which serves both as key and for telling ticks
 * apart.
 */
function Allocate3() {
  const ticks = useChoice(students, ({ id }) => id)
  return students.map(student => (
    <SampleRow
      key={student.id}
      lines={['Nursery | A', sampleAddress]}
      end={<TickBox name={samplePerson} checked={ticks.has(student)} onPress={() => ticks.toggle(student)} />}
    />
  ))
}

const styles = StyleSheet.create({ steps: { flexDirection: 'row', justifyContent: 'center' } })
