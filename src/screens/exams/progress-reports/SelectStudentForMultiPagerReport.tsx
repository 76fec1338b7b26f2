/*
 * Draws a page with a back header and, below it, the empty view of a list inside a shadowed panel.
 * It takes no params, asks no service and holds no state.
 */
import type { StaffScreen } from '@/app/routes'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Page } from '@/components/blocks/Page'
import { Header } from '@/components/headers/Header'
import { EmptyComponent } from '@/components/lists/EmptyComponent'
import { Radius, Space } from '@/shared/space'

export const SelectStudentForMultiPagerReport = ({
  navigation,
}: StaffScreen<'SelectStudentForMultiPagerReport'>) => (
  <Page>
    <Header isBack title="Student List" onBack={navigation.goBack} />
    <AppShadowView flex={1} margin={Space.large} borderRadius={Radius.card}>
      <EmptyComponent />
    </AppShadowView>
  </Page>
)
