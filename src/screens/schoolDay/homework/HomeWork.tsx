import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { ParentScreen } from '@/app/routes'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { RadioField } from '@/components/blocks/RadioField'
import { usePagedList } from '@/components/blocks/usePagedList'
import { useReading } from '@/components/blocks/useReading'
import { useTab } from '@/components/blocks/useTab'
import { TopTabs } from '@/components/buttons/TopTabs'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { Services } from '@/services'
import { Space } from '@/shared/space'
import { strings } from '@/shared/strings'
import { HomeworkRow } from './HomeworkRow'
import { archive, current, type HomeworkItem, sectionOf } from './sections'

/** The child's homework or assignments, by how they stand. It always starts at the current homework. */
export function HomeWork({ navigation }: ParentScreen<'WorkDetails'>) {
  const [homework_type, setType] = useState('1')
  const tab = useTab()
  const isArchive = tab.shown === 2
  const items = usePagedList<HomeworkItem>(Services.getHomeworkListParent, {
    query: { homework_type, status: isArchive ? 1 : 0 },
    key: tab.key,
    when: 'focus',
    id: item => item.homework_id,
  })
  const reading = useReading(items, 'homework', 'homework')

  const open = (item: HomeworkItem) => {
    if (sectionOf(item) !== 'completed') reading.show(item, false)
    navigation.navigate('SubjectWorkDetails', { id: item.homework_id, name: item.subject_name ?? undefined })
  }
  return (
    <Page>
      <HeaderWithCart isBack title={strings.homw_assign} onBack={navigation.goBack} />
      <View style={styles.types}>
        <RadioField
          options={[
            ['1', strings.homework],
            ['2', strings.assignment],
          ]}
          value={homework_type}
          onChange={type => {
            setType(type)
            tab.bar.onSelectTab(1)
          }}
        />
      </View>
      <TopTabs text1={strings.active} text2={strings.archieved} {...tab.bar} />
      <PagedList
        pull
        joined
        list={items}
        groups={isArchive ? archive : current}
        renderRow={item => <HomeworkRow item={item} onOpen={open} />}
      />
    </Page>
  )
}

const styles = StyleSheet.create({ types: { marginTop: Space.small, marginHorizontal: Space.huge } })
