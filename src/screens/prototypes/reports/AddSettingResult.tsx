/*
 * Lays out the form of a result setting in one card: two signature boxes, three menus and a
 * remark, then an Add button with nothing as its handler. Only the header's back press is wired to
 * navigation, and no entered value is held here.
 */
import { View } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { TextField } from '@/components/blocks/TextField'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { Text } from '@/components/Text'
import { Card } from '../parts/Card'
import { boxed, Captioned, MenuField } from '../parts/fields'
import { nothing, Sketch } from '../parts/Sketch'

export const AddSettingResult = ({ navigation }: StaffScreen<'AddSettingResult'>) => (
  <Sketch header={<SimpleHeader isBack title="Add Result Setting" onBack={navigation.goBack} />}>
    <Card>
      <Signature label="Signature Of Teacher" />
      <Signature label="Signature Of Principal" />
      <MenuField label="From Value" text="Select From Value" entries={3} />
      <MenuField label="To Value" text="Select To Value" entries={3} />
      <MenuField label="Grade" text="Select Grade" entries={3} />
      <TextField multiline label="Remark" placeholder="Enter Remark" />
      <SubmitButton title="Add" onPr={nothing} />
    </Card>
  </Sketch>
)

/**
 * The box is a plain View without a press handler, and the size in it is text to read: no picture
 * is picked or measured here.
 */
const Signature = ({ label }: { label: string }) => (
  <Captioned label={label}>
    <View style={boxed}>
      <Text kind="label" tone="quiet" align="center">
        Upload ( 200*80 )
      </Text>
    </View>
  </Captioned>
)
