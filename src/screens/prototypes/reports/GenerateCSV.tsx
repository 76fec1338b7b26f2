/*
 * Lays out a title input and three buttons in one card, under a header that goes back. The buttons
 * all get nothing as their handler, and the title is not held in state.
 */
import type { StaffScreen } from '@/app/routes'
import { QuietButton } from '@/components/buttons/QuietButton'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { TextInput } from '@/components/Text'
import { h } from '@/shared/frame'
import { TextKinds } from '@/shared/textKinds'
import { Card } from '../parts/Card'
import { boxed } from '../parts/fields'
import { nothing, Sketch } from '../parts/Sketch'

/**
 * The input has no caption drawn beside it, so accessibilityLabel gives screen readers its name.
 * In its style list boxed comes last and wins over TextKinds.name where both set the same
 * property.
 */
export const GenerateCSV = ({ navigation }: StaffScreen<'GenerateCSV'>) => (
  <Sketch header={<SimpleHeader isBack title="Generate CSV" onBack={navigation.goBack} />}>
    <Card>
      <TextInput
        accessibilityLabel="Document Title"
        placeholder="Enter Document Title"
        style={[TextKinds.name, boxed]}
      />
      <QuietButton title="Upload Document" onPr={nothing} />
      <QuietButton title="Import" marginTop={h(30)} marginBottom={0} onPr={nothing} />
      <SubmitButton title="Generate CSV" marginVertical={0} onPr={nothing} />
    </Card>
  </Sketch>
)
