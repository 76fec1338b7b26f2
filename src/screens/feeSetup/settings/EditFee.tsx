/*
 * Loads the school's fee settings into one form and sends all of them back on save. The settings
 * reply passes through valuesOf, useForm holds the result, and every field writes its own part
 * with set. The fee types come from a request of their own, so the chosen ids and the list they
 * belong to may arrive in either order. Both the completeness test and requestOf therefore take
 * the list beside the values. Ids are compared with sameId, because the settings and the list may
 * write the same id differently.
 */
import { StyleSheet, View } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { parseIds } from '@/components/base/options'
import { backSaying } from '@/components/blocks/backWithNews'
import { FormPage } from '@/components/blocks/FormPage'
import { RadioField } from '@/components/blocks/RadioField'
import { Retry } from '@/components/blocks/Retry'
import { TextField } from '@/components/blocks/TextField'
import { useForm } from '@/components/blocks/useForm'
import { useOptions } from '@/components/blocks/useOptions'
import { recordIn, useRecord } from '@/components/blocks/useRecord'
import { CheckBox } from '@/components/buttons/CheckBox'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Header } from '@/components/headers/Header'
import { ForClassDropdown } from '@/components/menus/ForClassDropdown'
import { notOnOffer } from '@/components/menus/onOffer'
import { Text } from '@/components/Text'
import { Services } from '@/services'
import { Colors } from '@/shared/colors'
import { Space } from '@/shared/space'
import { strings } from '@/shared/strings'
import { type Choice, sameId } from '@/store/records'
import { type FeeSettings, isIncomplete, requestOf, valuesOf } from './feeSettings'
import { ReceiptPicture } from './ReceiptPicture'

/**
 * Each name is a key of the form's values, so one RadioField can read values[name] and write it
 * back. The literal types from "as const" are what let that lookup compile.
 */
const switches = [
  ['fee_structure', 'Fee Structure On App'],
  ['fee_receipt', 'Fee Receipt On App'],
  ['discount_fee_receipt', 'Show Discount Fee Receipt'],
] as const

/**
 * The first words must stay the "yes" and "no" that valuesOf produces, or no answer would match
 * the stored one.
 */
const answers = [
  ['yes', 'Yes'],
  ['no', 'No'],
] as const

/** A school that has set nothing yet gets an empty form. */
async function loadSettings() {
  const reply = await Services.showFeeSettingAdmin<FeeSettings>({})
  // With {} valuesOf still decides something: the first two switches become "no", discounts "yes",
  // the texts "" and signature_hide true.
  return { ...reply, data: valuesOf(recordIn(reply.data) ?? {}) }
}

export function EditFee({ navigation }: StaffScreen<'EditFee'>) {
  const stored = useRecord(loadSettings, { when: 'answer' })
  // While this list is empty no chosen id can match it, so isIncomplete is true and the form's
  // test fails. Later, at least one chosen id must be on offer.
  const feeTypes = useOptions<Choice>(Services.getFeeTypeDropdown)
  const form = useForm({
    start: valuesOf({}),
    stored,
    tests: [['Please fill all details', values => isIncomplete(values, feeTypes)]],
    // requestOf replaces feeTypeIds with the JSON text irt_fee_type. Stored ids "3", 77 and 1,
    // with 3 and 1 on offer, go out as [3,77,1].
    save: values => Services.addFeeSettingAdmin(requestOf(values, feeTypes)),
    ok: () => backSaying('Saved', navigation.goBack),
  })
  const { values, set } = form
  const chooseFeeTypes = (chosen: string) => {
    const ids = parseIds(chosen)
    // Chosen types take the order and the ids of the list, not the order of the taps. With 1, 2
    // and 3 on offer, a choice of 3 and 1 gives [1,3].
    const offered = feeTypes.map(({ id }) => id).filter(id => ids.some(other => sameId(id, other)))
    // Ids without a row in the list are put at the end. Without them, any change in the picker
    // would silently drop such a type from the settings.
    set({ feeTypeIds: [...offered, ...notOnOffer(ids, feeTypes)] })
  }

  return (
    <FormPage
      header={<Header isBack title="Setting Fees" onBack={navigation.goBack} />}
      form={form}
      beside={[feeTypes]}
    >
      {switches.map(([name, label]) => (
        <View key={name} style={styles.ruled}>
          <RadioField
            label={label}
            options={answers}
            value={values[name]}
            onChange={answer => set({ [name]: answer })}
          />
        </View>
      ))}
      <TextField
        required
        label="Fee Receipt Prefix"
        placeholder="Enter Fee Receipt Prefix"
        value={values.fee_receipt_prefix}
        onChangeText={fee_receipt_prefix => set({ fee_receipt_prefix })}
      />
      <TextField
        multiline
        required
        label="Fee Receipt Note"
        placeholder="Enter Fee Receipt Note"
        value={values.fee_receipt_note}
        onChangeText={fee_receipt_note => set({ fee_receipt_note })}
      />
      <View style={styles.picker}>
        <ForClassDropdown
          multipleWithCustom
          place="Select fee type"
          customData={feeTypes}
          defultCustomes={JSON.stringify(values.feeTypeIds)}
          onCustomValueChange={chooseFeeTypes}
        />
        {!!feeTypes.failure && <Retry reason={feeTypes.failure} onPress={() => feeTypes.retry?.()} />}
      </View>
      <TextField
        multiline
        required
        label="School Name"
        placeholder="Enter School Name"
        value={values.school_name}
        onChangeText={school_name => set({ school_name })}
      />
      <ReceiptPicture
        label="Receipt Signature"
        button="Select Signature"
        isHidden={values.signature_hide}
        value={values.fee_signature}
        onChange={fee_signature => set({ fee_signature })}
      >
        <Text kind="caption" tone="bad">
          Note : Signature dimension must be 200 x 80
        </Text>
        <CheckBox
          right
          justifyContent="flex-start"
          text="Hide Signature"
          isSelectedCheck={values.signature_hide}
          onPress={() => set({ signature_hide: !values.signature_hide })}
        />
      </ReceiptPicture>
      <ReceiptPicture
        label="Receipt Logo"
        button="Change Logo"
        value={values.receipt_logo}
        onChange={receipt_logo => set({ receipt_logo })}
      />
      <SubmitButton title={strings.save} isLoading={form.busy} onPr={form.submit} />
    </FormPage>
  )
}

const styles = StyleSheet.create({
  ruled: { borderBottomWidth: 1, borderBottomColor: Colors.lineColor },
  // The picker brings the gap above it along.
  picker: { marginTop: -Space.large },
})
