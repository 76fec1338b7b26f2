import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { DateField } from '@/components/blocks/DateField'
import { FilterSheet } from '@/components/blocks/FilterSheet'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { useAccess } from '@/components/blocks/useAccess'
import { useAction } from '@/components/blocks/useAction'
import { useFilter } from '@/components/blocks/useFilter'
import { usePagedList } from '@/components/blocks/usePagedList'
import { useRowMenu } from '@/components/blocks/useRowMenu'
import { AddButton } from '@/components/buttons/AddButton'
import { DisabledButton } from '@/components/buttons/DisabledButton'
import { TopTabs } from '@/components/buttons/TopTabs'
import { Header } from '@/components/headers/Header'
import { TextBoxWithFilter } from '@/components/lists/TextBoxWithFilter'
import { alert } from '@/platform/dialogs'
import { Services } from '@/services'
import { Space } from '@/shared/space'
import type { Id } from '@/store/records'
import { GatepassModalView } from './GatepassModalView'
import { PassRow } from './PassRow'
import type { GatePassRecord } from './records'

const [ISSUED, PENDING, HISTORY] = [1, 2, 3]
const rightOf = {
  [ISSUED]: 'issuedGatePasses',
  [PENDING]: 'pendingGatePasses',
  [HISTORY]: 'gatePassHistory',
} as const

export function GatePassSchool({ navigation }: StaffScreen<'GatePassSchool'>) {
  const [type, setType] = useState(ISSUED)
  const [search, setSearch] = useState('')
  const filter = useFilter<{ start_date: Id; end_date: Id }>({ start_date: '', end_date: '' })
  const access = useAccess(rightOf[type])
  const mayIssue = useAccess('issuedGatePasses').may('hasAddAccess')
  const passes = usePagedList<GatePassRecord>(Services.gatePassIssuedGatePassList, {
    query: { type, search },
    filter,
    access,
    when: 'focus',
  })
  const { run } = useAction()
  const menu = useRowMenu(passes, [
    {
      name: 'Delete',
      run: ({ id }) => run(() => Services.gatePassIssuedGatePassDelete({ id }), { ok: passes.reload }),
    },
  ])
  const [tapped, setTapped] = useState<GatePassRecord>()
  const [modalView, showDetail] = useState(false)

  const selectTab = (tab: number) => {
    setType(tab)
    filter.clear()
  }
  const open = (pass: GatePassRecord) => {
    if (access.may('hasViewAccess')) {
      menu.unmark()
      setTapped(pass)
      showDetail(true)
    } else if (type === ISSUED) alert("You don't have permission to view this gatepass.")
  }
  const setModalView = (isShown: boolean) => {
    showDetail(isShown)
    if (!isShown) passes.pull()
  }

  return (
    <Page>
      <Header isBack title="Gate Pass" onBack={navigation.goBack} {...menu.header} />
      <TopTabs three text1="Issued" text2="Pending" text3="History" onSelectTab={selectTab} />
      {!passes.isClosed && (
        <View style={styles.search}>
          <TextBoxWithFilter value={search} onTextChange={setSearch} {...filter.button} />
        </View>
      )}
      <PagedList
        list={passes}
        hint={access.may('hasUpdateAccess') ? menu.hint : undefined}
        renderRow={pass => (
          <PassRow
            {...(access.may('hasUpdateAccess') && menu.row(pass))}
            pass={pass}
            showsStatus={type !== ISSUED}
            onPress={() => open(pass)}
          />
        )}
      />
      {mayIssue ? <AddButton go={() => navigation.navigate('GenerateGatePassSchool')} /> : <DisabledButton />}
      <FilterSheet filter={filter} apply="Search" onReset={filter.clear}>
        <DateField
          startOfDay
          label="From Start Date"
          placeholder="Select Start Date"
          value={filter.draft.start_date}
          onChange={start_date => filter.set({ start_date })}
        />
        <DateField
          endOfDay
          label="From End Date"
          placeholder="Select End Date"
          value={filter.draft.end_date}
          onChange={end_date => filter.draft.start_date && filter.set({ end_date })}
        />
      </FilterSheet>
      <GatepassModalView
        {...{ modalView, setModalView }}
        itemToBeSentInTheModal={tapped}
        isTabSelect={type === ISSUED}
        isTabSecond={type === PENDING}
        isTabthird={type === HISTORY}
      />
    </Page>
  )
}

const styles = StyleSheet.create({
  search: { marginHorizontal: Space.large, marginTop: Space.small, marginBottom: Space.tiny },
})
