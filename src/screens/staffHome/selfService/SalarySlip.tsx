/*
 * Shows two pickers with fixed lists, for month and year, and an outlined button with a download
 * icon. The pick and press handlers are all empty, and the component has no state, so the two
 * pickers don't influence each other.
 */
import { StyleSheet } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { Press } from '@/components/base/Press'
import { FormPage } from '@/components/blocks/FormPage'
import { PickerField } from '@/components/blocks/PickerField'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { Text } from '@/components/Text'
import { inkOf } from '@/shared/colors'
import { h, textH } from '@/shared/frame'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Radius, Space } from '@/shared/space'

/**
 * The name serves as the id too, so the names within one list must differ.
 */
const optionsOf = (...names: string[]) => names.map(name => ({ id: name, name }))

/** Chooses a month's salary slip. The service makes none yet: no choice is kept, and nothing is fetched. */
export const SalarySlip = ({ navigation }: StaffScreen<'SalarySlip'>) => (
  <FormPage header={<HeaderWithCart isBack title="Salary Slip" onBack={navigation.goBack} />}>
    <PickerField
      label="Month"
      placeholder="Select month"
      options={optionsOf('January', 'Febuary', 'March')}
      onPick={() => {}}
    />
    <PickerField
      label="Year"
      placeholder="Select year"
      options={optionsOf('2020', '2021', '2023')}
      onPick={() => {}}
    />
    <Press style={[styles.button, { borderColor: inkOf() }]} onPress={() => {}}>
      <AppSvgIcon name="DOWNLOAD" customsize size={textH(2.4)} fill={inkOf()} />
      <Text kind="name" tone="school">
        Generate & Download
      </Text>
    </Press>
  </FormPage>
)

/**
 * The button is never lower than 44, also where `h(6.5)` gives less on a small screen. Its border
 * colour is set in the component, since this sheet is built only once, when the module loads.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Space.medium,
    minHeight: Math.max(h(6.5), 44),
    borderWidth: 1,
    borderRadius: Radius.medium,
  },
})
