import { ScrollView } from 'react-native'
import type { ParentScreen } from '@/app/routes'
import { Page } from '@/components/blocks/Page'
import { Header } from '@/components/headers/Header'
import { Dashboard } from './Dashboard'

/** The dashboard on a page of its own, without the fees' figures. */
export const DashboardPage = ({ navigation }: ParentScreen<'Dashboard'>) => (
  <Page>
    <Header isBack title="Dashboard" onBack={navigation.goBack} />
    <ScrollView showsVerticalScrollIndicator={false}>
      <Dashboard navigation={navigation} />
    </ScrollView>
  </Page>
)
