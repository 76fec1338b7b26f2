import type { StaffScreen } from '@/app/routes'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'

interface Props {
  title?: string
  navigation: StaffScreen<'KitOrderList'>['navigation']
  /** Adds "My Orders". */
  isOrder?: boolean
}

/** The bar of the school's shop. Its cart and its orders are returned to where they are open already. */
export function SchoolShopHeader({ title, navigation, isOrder }: Props) {
  const navigate = (name: 'CheckOutPage' | 'OrdersList') =>
    navigation.navigate(name, undefined, { pop: true })
  return (
    <HeaderWithCart
      isBack
      isRightKit
      {...{ title, isOrder }}
      navigation={{ navigate }}
      onBack={navigation.goBack}
      onRightPress={() => navigate('CheckOutPage')}
    />
  )
}
