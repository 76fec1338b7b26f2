import { ScrollView } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { Page } from '@/components/blocks/Page'
import { Header } from '@/components/headers/Header'
import { Enquiry } from '@/components/home/Enquiry'
import { Space } from '@/shared/space'

/** A sample of a page of statistics: the service counts no alerts, and nothing leads here. */
export const InstaStats = ({ navigation }: StaffScreen<'InstaStats'>) => (
  <Page>
    <Header isBack title="Stats" onBack={navigation.goBack} />
    <ScrollView contentContainerStyle={{ padding: Space.large }}>
      <Enquiry text1="Total Alert" text2="1020" elevation />
    </ScrollView>
  </Page>
)
