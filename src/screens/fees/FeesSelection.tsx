import { StyleSheet } from 'react-native'
import type { ParentScreen } from '@/app/routes'
import { Press } from '@/components/base/Press'
import { Column } from '@/components/blocks/Column'
import { Page } from '@/components/blocks/Page'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { Text } from '@/components/Text'
import { inkOf } from '@/shared/colors'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Space } from '@/shared/space'
import { strings } from '@/shared/strings'
import { RuledCard } from './RuledCard'

const kinds = [
  { icon: 'PayCheque', label: 'Fees', to: 'Fees' },
  { icon: 'additionalFee', label: 'Additional Fees', to: 'AdditionalFeesParent' },
] as const

export function FeesSelection({ navigation }: ParentScreen<'FeesSelection'>) {
  return (
    <Page>
      <HeaderWithCart
        isBack
        title={strings.fee}
        onBack={() => navigation.navigate('main', { screen: 'Search' }, { pop: true })}
      />
      <Column>
        <RuledCard>
          {kinds.map(({ icon, label, to }) => (
            <Press key={to} style={styles.row} onPress={() => navigation.navigate(to)}>
              <AppSvgIcon name={icon} fill={inkOf()} />
              <Text kind="name" tone="school" style={styles.label}>
                {label}
              </Text>
              <AppSvgIcon name="rightArrow" fill={inkOf()} />
            </Press>
          ))}
        </RuledCard>
      </Column>
    </Page>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Space.medium, minHeight: 44 },
  label: { flex: 1 },
})
