import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { Facts } from '@/components/blocks/Facts'
import { FormPage } from '@/components/blocks/FormPage'
import { isFilled } from '@/components/blocks/isFilled'
import { useStored } from '@/components/blocks/useRecord'
import { TickBox } from '@/components/buttons/TickBox'
import { Header } from '@/components/headers/Header'
import { EmptyComponent } from '@/components/lists/EmptyComponent'
import { Text } from '@/components/Text'
import { Services } from '@/services'
import { Space } from '@/shared/space'
import { strings } from '@/shared/strings'

const switches = [
  ['fee_structure', 'Fee Structure on App : '],
  ['fee_receipt', 'Fee Receipt on App : '],
  ['discount_fee_receipt', 'Show Discount Fee Receipt : '],
] as const

const figures = [
  ['class_name', 'Class : '],
  ['parent_name', 'Parent Name : '],
  ['email', 'Email : '],
  ['pending_fee', 'Pending Fee : '],
  ['paid_fee', 'Collected Fee : '],
  ['total_fee', 'Total Fee : '],
] as const

type Settings = Record<string, string | number | null | undefined>

/** The school's fee settings, to be looked at: a mark can be flipped, but nothing is saved. */
export function Setting({ navigation }: StaffScreen<'FeeSetting'>) {
  const { data, failure, reload } = useStored<Settings>(Services.showFeeSettingAdmin)
  const [flipped, setFlipped] = useState<Record<string, boolean>>({})
  const hasSwitches = isFilled(data?.fee_structure)
  return (
    <FormPage
      header={<Header isBack title={strings.setting} onBack={navigation.goBack} />}
      form={{ missing: data ? undefined : { failure, reload } }}
    >
      {hasSwitches &&
        switches.map(([field, caption]) => {
          const checked = flipped[field] ?? data?.[field] === 'yes'
          return (
            <View key={field} style={styles.row}>
              <Text kind="name" style={styles.caption}>
                {caption}
              </Text>
              <TickBox
                radio
                name={caption}
                checked={checked}
                onPress={() => setFlipped({ ...flipped, [field]: !checked })}
              />
            </View>
          )
        })}
      <Facts lines={figures.map(([field, caption]) => [caption, data?.[field]])} />
      {!hasSwitches && !figures.some(([field]) => isFilled(data?.[field])) && <EmptyComponent />}
    </FormPage>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Space.medium, minHeight: 32 },
  caption: { flex: 1 },
})
