/*
 * Shows a page with just the title Map and a way back; it draws no map.
 */
import type { StaffScreen } from '@/app/routes'
import { Page } from '@/components/blocks/Page'
import { SimpleHeader } from '@/components/headers/SimpleHeader'

export const MapScreen = ({ navigation }: StaffScreen<'MapScreen'>) => (
  <Page>
    <SimpleHeader isBack title="Map" onBack={navigation.goBack} />
  </Page>
)
