/*
 * Shows the diary to a parent whose rights hold the id 18, and a refusal to others. DiaryScreen
 * settles the header and the right; Entries holds the filter, the loading and the list. One filter
 * object links the bar, the sheet and useDiary, while the route's params tell both useDiary and
 * the list which entry is wanted.
 */
import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs'
import { useNavigation } from '@react-navigation/native'
import { useCallback, useEffect, useState } from 'react'
import { View } from 'react-native'
import type { ParentReach, ParentScreen } from '@/app/routes'
import { parseIds } from '@/components/base/options'
import { useInsets } from '@/components/base/useInsets'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { useFilter } from '@/components/blocks/useFilter'
import { useNewDay } from '@/components/blocks/useToday'
import { useDownload } from '@/components/files/useDownload'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { EmptyComponent } from '@/components/lists/EmptyComponent'
import { strings } from '@/shared/strings'
import { useStore } from '@/store'
import { sameId } from '@/store/records'
import { type DiaryChoice, DiaryFilter, FilterBar } from './DiaryFilter'
import { EntryRow } from './EntryRow'
import type { DiaryEntry } from './entry'
import { byGroup, useDiary } from './useDiary'

type Props = ParentScreen<'DiaryScreen'>

/** What the school and the daycare have noted about the child's days: a tab, and the page that a notification opens. */
export function DiaryScreen(props: Props) {
  const { navigation, route } = props
  const rights = useStore(state => state.UserReducer.userData.rights)
  // Worked out once, when the screen mounts: rights that change later count only after it mounts
  // again. Rights that cannot be parsed give no match, and so no access.
  const [mayRead] = useState(() => parseIds(rights).some(id => sameId(id, '18')))
  const { top } = useInsets()
  return (
    <Page>
      {route.params?.fromNoti ? (
        <HeaderWithCart isBack title={strings.diary_tab} onBack={navigation.goBack} />
      ) : (
        <View style={{ height: top }} />
      )}
      {mayRead ? (
        <Entries {...props} />
      ) : (
        <EmptyComponent message="Sorry You don't have access to use this feature" />
      )}
    </Page>
  )
}

/**
 * A component of its own because its hooks start loading as soon as they run. Mounted only behind
 * the check of rights, it sends no request for a parent who may not read.
 */
function Entries({ navigation, route }: Props) {
  const filter = useFilter<DiaryChoice>({ kinds: [] })
  const { entries, toggle } = useDiary(filter, route.params)
  useNewDay(entries.refresh)
  const tabs = useNavigation<BottomTabNavigationProp<ParentReach>>()
  // Pressing the tab loads the list anew. addListener returns its own unsubscribe function, which
  // the effect hands back as cleanup, so listeners do not pile up.
  useEffect(() => tabs.addListener('tabPress', entries.reload), [tabs, entries.reload])

  const download = useDownload('File Downloaded Successfully')
  // While it stays the same, opening an entry draws no other anew.
  const renderRow = useCallback(
    (entry: DiaryEntry) => (
      <EntryRow
        entry={entry}
        onPress={toggle}
        onDownload={download}
        onPreview={url => navigation.navigate('PreviewImage', { arr: [{ url }], init: 0 })}
      />
    ),
    [toggle, download, navigation],
  )
  return (
    <>
      <PagedList
        pull
        joined
        list={entries}
        groups={byGroup}
        goTo={route.params}
        header={<FilterBar filter={filter} />}
        renderRow={renderRow}
      />
      <DiaryFilter filter={filter} />
    </>
  )
}
