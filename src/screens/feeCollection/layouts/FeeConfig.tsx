/*
 * Shows one of two example forms, fee types or instalments, chosen by a single boolean. That flag
 * drives both the part above the form and the fields within it, so the search box always goes with
 * the fee types and the total with the instalments. The fields have no value or change handler,
 * and nothing typed is read when a button is pressed.
 */
import { useRef, useState } from 'react'
import type { StaffScreen } from '@/app/routes'
import { FieldRow } from '@/components/base/FieldRow'
import { SearchBox } from '@/components/base/SearchBox'
import { FormPage } from '@/components/blocks/FormPage'
import { TextField } from '@/components/blocks/TextField'
import { QuietButton } from '@/components/buttons/QuietButton'
import { StuSta } from '@/components/buttons/StuSta'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Header } from '@/components/headers/Header'
import { DropDown, type DropDownHandle } from '@/components/menus/DropDown'
import { TotalFeesComponent } from '@/components/payments/TotalFeesComponent'
import { strings } from '@/shared/strings'

/**
 * The numbers serve only as keys; each gives one more copy of the same field.
 */
const feeTypes = [1, 2, 3, 4, 5, 6]
/**
 * Used twice: for the captions and placeholders of the instalment fields, and as the data of the
 * due date's drop-down.
 */
const instalment = [
  { id: 1, caption: 'Installment No', example: '1' },
  { id: 2, caption: 'Installment Amount', example: '12500' },
]

/** The layout of customising a fee schedule, with examples. It keeps nothing, and its buttons lead to the first tab. */
export function FeeConfig({ navigation }: StaffScreen<'FeeConfig'>) {
  // The tab bar reports a number: 1 sets this to true, and another number shows the instalments.
  const [isTypes, setIsTypes] = useState(true)
  // Null while the fee types are shown, because the drop-down is rendered only with the
  // instalments; the press handler therefore calls it optionally.
  const dates = useRef<DropDownHandle>(null)
  const showTypes = () => setIsTypes(true)
  return (
    <FormPage
      header={<Header isBack title={strings.customise_schedule} onBack={navigation.goBack} />}
      above={
        <>
          <StuSta
            text1={strings.fee_type}
            text2={strings.installments}
            isTabSelect={isTypes}
            onSelectTab={to => setIsTypes(to === 1)}
          />
          {isTypes ? (
            <SearchBox placeholder="Search" />
          ) : (
            <TotalFeesComponent title="Total Fees" amount="50000" />
          )}
        </>
      }
    >
      {isTypes ? (
        feeTypes.map(row => (
          <TextField key={row} label="Tution Fee" placeholder="Enter Tution Fee" keyboardType="numeric" />
        ))
      ) : (
        <>
          {instalment.map(({ caption, example }) => (
            <TextField key={caption} label={caption} placeholder={example} keyboardType="numeric" />
          ))}
          <FieldRow
            faded
            head="Due Date "
            text="Select Date"
            onPress={() => dates.current?.showMenu()}
            right={<DropDown ref={dates} data={instalment} />}
          />
          <QuietButton title="Add new installment" onPr={showTypes} marginVertical={0} />
        </>
      )}
      <SubmitButton title={strings.save} onPr={showTypes} marginVertical={0} />
    </FormPage>
  )
}
