import { type ComponentRef, useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Footer } from '@/components/blocks/Footer'
import { tell } from '@/components/blocks/notes'
import { Page } from '@/components/blocks/Page'
import { PickerField } from '@/components/blocks/PickerField'
import { useAction } from '@/components/blocks/useAction'
import { useOptions } from '@/components/blocks/useOptions'
import { QuietButton } from '@/components/buttons/QuietButton'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { Text } from '@/components/Text'
import { KeyboardAwareScrollView } from '@/platform/keyboard'
import { Services } from '@/services'
import { Space } from '@/shared/space'
import type { Choice, Id } from '@/store/records'
import { type Charge, ChargeFields } from './ChargeFields'

const noCharge = (key: number): Charge => ({ key, fee_id: '', amount: '' })

/** Gives one student several additional fees, under a configuration type of the student's class. */
export function FeeConfiguration({ navigation, route }: StaffScreen<'FeeConfiguration'>) {
  const { res, selectedAcademicID } = route.params
  const categories = useOptions<Choice>(Services.additionalFeeCategoryDropdownAdmin)
  const [typeId, setTypeId] = useState<Id>('')
  const [charges, setCharges] = useState([noCharge(0)])
  const { run, busy } = useAction()

  const scroller = useRef<ComponentRef<typeof KeyboardAwareScrollView>>(null)
  const add = () => {
    setCharges(old => [...old, noCharge((old.at(-1)?.key ?? 0) + 1)])
    // The new one comes at the end, which may be out of sight.
    setTimeout(() => scroller.current?.scrollToEnd(), 100)
  }
  const change = (key: number, part: Partial<Charge>) =>
    setCharges(old => old.map(charge => (charge.key === key ? { ...charge, ...part } : charge)))
  const remove = (key: number) => setCharges(old => old.filter(charge => charge.key !== key))
  const toStudents = () => navigation.popTo('StudentInfo')
  const save = () => {
    if (typeId === '') return tell({ title: 'Please select config type' })
    const request = {
      class_id: res.class_id,
      class_config_type_id: typeId,
      student_id: res.student_id,
      additional_fee_data: JSON.stringify(charges.map(({ fee_id, amount }) => ({ fee_id, amount }))),
    }
    run(() => Services.studentAssignFeeMulipleAdditionalFee(request), {
      creates: true,
      leave: toStudents,
      ok: toStudents,
    })
  }

  return (
    <Page>
      <SimpleHeader isBack title="Fee Configuration Type" onBack={navigation.goBack} />
      <KeyboardAwareScrollView
        ref={scroller}
        bottomOffset={150}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.cards}
      >
        <AppShadowView padding={Space.large}>
          <PickerField
            required
            label="Configuration Type"
            placeholder="Select Configuration Type"
            options={res.classConfigTypeDropDown ?? []}
            value={typeId}
            onPick={({ id }) => setTypeId(id)}
          />
        </AppShadowView>
        <Text kind="heading" accessibilityRole="header">
          Allocate additional Fee
        </Text>
        {charges.map(charge => (
          <AppShadowView key={charge.key} padding={Space.large}>
            <ChargeFields
              charge={charge}
              categories={categories}
              year={selectedAcademicID}
              onChange={part => change(charge.key, part)}
              onDelete={() => remove(charge.key)}
              onAdd={add}
            />
          </AppShadowView>
        ))}
        {charges.length === 0 && <QuietButton title="Assign" onPr={add} />}
      </KeyboardAwareScrollView>
      <Footer>
        <SubmitButton title="Save" isLoading={busy} onPr={save} />
      </Footer>
    </Page>
  )
}

const styles = StyleSheet.create({ cards: { gap: Space.medium, padding: Space.large } })
