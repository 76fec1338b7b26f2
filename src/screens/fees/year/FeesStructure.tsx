import { StyleSheet, View } from 'react-native'
import type { ParentScreen } from '@/app/routes'
import { useInsets } from '@/components/base/useInsets'
import { Page } from '@/components/blocks/Page'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { Space } from '@/shared/space'
import { strings } from '@/shared/strings'
import { InstalmentBreakdown } from './InstalmentBreakdown'

export function FeesStructure({ navigation, route }: ParentScreen<'FeesStructure'>) {
  const { data, discount, total } = route.params
  const { bottom } = useInsets()
  return (
    <Page>
      <HeaderWithCart isBack title={strings.fee_structure} onBack={navigation.goBack} />
      <View style={[styles.body, { marginBottom: bottom }]}>
        <InstalmentBreakdown
          schedule={data.fee_schedule}
          data={data.fee_structure_web}
          discount={discount}
          total={total}
        />
      </View>
    </Page>
  )
}

const styles = StyleSheet.create({ body: { flex: 1, padding: Space.large } })
