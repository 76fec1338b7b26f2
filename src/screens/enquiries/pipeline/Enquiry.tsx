import { useState } from 'react'
import type { StaffScreen } from '@/app/routes'
import { notificationOf } from '@/components/blocks/notificationOf'
import { Page } from '@/components/blocks/Page'
import { useFilter } from '@/components/blocks/useFilter'
import { TopTabs } from '@/components/buttons/TopTabs'
import { Header } from '@/components/headers/Header'
import { strings } from '@/shared/strings'
import { EnquiriesTab } from './EnquiriesTab'
import { noFilter } from './EnquiryFilter'
import { NamesTab, reasons, sources } from './NamesTab'
import type { TabProps } from './tab'

const tabOfSubModule: Record<string, number> = { 35: 2, 36: 3 }

/** The school's admission enquiries, where they come from, and why some are dropped. */
export function Enquiry({ navigation, route }: StaffScreen<'Enquiry'>) {
  const { shown, key, choose } = useNotifiedTab(route)
  const filter = useFilter(noFilter)
  const head: TabProps['head'] = menu => (
    <>
      <Header isBack title={strings.Enquiry_tab} onBack={navigation.goBack} {...menu} />
      <TopTabs
        three
        text1={strings.Enquiry_tab}
        text2={strings.Sources}
        text3={strings.Drop_reason}
        chosen={shown}
        onSelectTab={choose}
      />
    </>
  )
  return (
    <Page>
      {shown === 1 ? (
        <EnquiriesTab key={key} filter={filter} head={head} navigation={navigation} />
      ) : (
        <NamesTab key={key} kind={shown === 2 ? sources : reasons} head={head} navigation={navigation} />
      )}
    </Page>
  )
}

/** A notification chooses its tab once; after that the choice is the user's. Each choice has a `key` of its own. */
function useNotifiedTab({ params }: { params?: object }) {
  const { sub_module_id } = notificationOf({ params })
  const notified = tabOfSubModule[String(sub_module_id)] ?? 1
  const [tab, setTab] = useState({ shown: notified, key: 0, params })
  const choose = (shown: number) => setTab(old => ({ shown, key: old.key + 1, params }))
  if (sub_module_id && params !== tab.params) choose(notified)
  return { ...tab, choose }
}
