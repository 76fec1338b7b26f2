import { ScrollView } from 'react-native'
import type { ParentScreen } from '@/app/routes'
import { Page } from '@/components/blocks/Page'
import { CommonHeader } from '@/components/home/CommonHeader'
import { useStore } from '@/store'

export function Home({ navigation }: ParentScreen<'Home'>) {
  const unread = useStore(state => state.CommonCMPTReducer.instaCounters)
  return (
    <Page>
      <ScrollView showsVerticalScrollIndicator={false} bounces={false}>
        <CommonHeader instaCounters={unread} navigation={navigation} />
      </ScrollView>
    </Page>
  )
}
