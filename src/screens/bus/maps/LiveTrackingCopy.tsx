/*
 * Shows the demo bus on a full map with a way back; it loads nothing and reads no route
 * parameters.
 */
import type { ParentScreen } from '@/app/routes'
import { Page } from '@/components/blocks/Page'
import { DemoMap } from './DemoMap'
import { MapBack } from './MapButton'
import { placeholder, streetView } from './places'

export const LiveTrackingCopy = ({ navigation }: ParentScreen<'LiveTrackingCopy'>) => (
  <Page>
    <DemoMap initialRegion={streetView(placeholder)} />
    <MapBack onPress={navigation.goBack} />
  </Page>
)
