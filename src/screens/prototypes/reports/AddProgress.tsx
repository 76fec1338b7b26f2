/*
 * Lays out the form of a report category as three cards inside a Sketch, between a header that
 * goes back and a last row of buttons. The fields get captions and placeholders but no value or
 * change handler, and both buttons get nothing as their handler, so this component neither keeps
 * nor sends what is entered.
 */
import type { StaffScreen } from '@/app/routes'
import { TextField } from '@/components/blocks/TextField'
import { QuietButton } from '@/components/buttons/QuietButton'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { strings } from '@/shared/strings'
import { Card } from '../parts/Card'
import { Captioned, MenuField, Tick } from '../parts/fields'
import { SideBySide } from '../parts/rows'
import { nothing, Sketch } from '../parts/Sketch'

export const AddProgress = ({ navigation }: StaffScreen<'AddProgress'>) => (
  <Sketch header={<SimpleHeader isBack title="Add Category" onBack={navigation.goBack} />}>
    <Card>
      <MenuField label="Class" text="Select Class" entries={7} />
      <TextField multiline label="Report Name" placeholder="Enter Report Name" />
      <TextField multiline label="Test Type" placeholder="Enter Test Type" />
    </Card>
    <Card ruled>
      <YesAndNo label="Result" />
      <YesAndNo label="Teacher Remark" />
      <YesAndNo label="Number Of Working Days" />
      <YesAndNo label="Number Of Present Days" />
      <YesAndNo label="Signature Of Teacher" />
      <YesAndNo label="Signature Of Principle" />
      <YesAndNo label="Evaluation" />
    </Card>
    <Card>
      <TextField multiline label="Print Page Scale" placeholder="Enter Number" />
      <Captioned label="Publish Status">
        <SideBySide>
          <Tick text="Publish" ticked />
          <Tick text="Unpublish" />
        </SideBySide>
      </Captioned>
      <SideBySide>
        <QuietButton title="Preview" flex={1} onPr={nothing} />
        <SubmitButton title={strings.save} flex={1} onPr={nothing} />
      </SideBySide>
    </Card>
  </Sketch>
)

/**
 * Draws one caption with a pair of ticks and hands ticked to Yes alone, so each line of the ruled
 * card begins with Yes. No answer is passed up to the form. AddProgress can use this constant
 * although it is declared later, because it reads it only when it renders, after the whole module
 * has run.
 */
const YesAndNo = ({ label }: { label: string }) => (
  <Captioned label={label}>
    <SideBySide>
      <Tick text="Yes" ticked />
      <Tick text="No" />
    </SideBySide>
  </Captioned>
)
