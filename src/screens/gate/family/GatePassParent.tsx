import { useState } from 'react'
import { StyleSheet } from 'react-native'
import type { ParentScreen } from '@/app/routes'
import { Facts } from '@/components/blocks/Facts'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { RowCard } from '@/components/blocks/RowCard'
import { StatusBadge } from '@/components/blocks/StatusBadge'
import { useAction } from '@/components/blocks/useAction'
import { usePagedList } from '@/components/blocks/usePagedList'
import { useRowMenu } from '@/components/blocks/useRowMenu'
import { useTab } from '@/components/blocks/useTab'
import { AddButton } from '@/components/buttons/AddButton'
import { TopTabs } from '@/components/buttons/TopTabs'
import { Header } from '@/components/headers/Header'
import { IndexNumberComponent } from '@/components/lists/IndexNumberComponent'
import { Services } from '@/services'
import { UnixToDate } from '@/shared/dates'
import { Space } from '@/shared/space'
import { GatepassModalView } from '../passes/GatepassModalView'
import { badgeOf } from '../passes/PassRow'
import type { GatePassRecord } from '../passes/records'

/** The child's gate passes: those that are open, and those of the past. */
export function GatePassParent({ navigation }: ParentScreen<'GatePassStudent'>) {
  const tab = useTab()
  const { isTabSelect } = tab.bar
  const passes = usePagedList<GatePassRecord>(Services.gatePassParentSideList, {
    query: { type: tab.shown },
    key: tab.key,
    when: 'focus',
  })
  const { run } = useAction()
  const menu = useRowMenu(passes, [
    {
      name: 'Delete',
      run: ({ id }) => run(() => Services.gatePassParentSideDelete({ id }), { ok: passes.reload }),
    },
  ])
  const [tapped, setTapped] = useState<GatePassRecord>()
  const [modalView, showDetail] = useState(false)

  const open = (pass: GatePassRecord) => {
    menu.unmark()
    setTapped(pass)
    showDetail(true)
  }
  const setModalView = (isShown: boolean) => {
    showDetail(isShown)
    if (!isShown) passes.pull()
  }

  return (
    <Page>
      <Header isBack title="Gate Pass" onBack={navigation.goBack} {...menu.header} />
      <TopTabs text1="Issued Gate Pass" text2="History" {...tab.bar} />
      <PagedList
        list={passes}
        hint={menu.hint}
        renderRow={(pass, position) => (
          <RowCard {...menu.row(pass)} style={styles.row} onPress={() => open(pass)}>
            <IndexNumberComponent index={position + 1} />
            <Facts
              layout="end"
              style={styles.facts}
              lines={[
                ['Gatepass Number : ', pass.pass_no],
                ['Issued on : ', UnixToDate(pass.issued_on)],
                ['Issued By : ', pass.issued_by],
                [
                  isTabSelect ? 'Gatepass Status: ' : 'Gatepass Status : ',
                  <StatusBadge key="status" {...badgeOf(pass.status)} />,
                ],
              ]}
            />
          </RowCard>
        )}
      />
      {passes.busy !== 'first' && <AddButton go={() => navigation.navigate('RequestGatePass')} />}
      <GatepassModalView
        parentSide
        {...{ modalView, setModalView, isTabSelect }}
        itemToBeSentInTheModal={tapped}
      />
    </Page>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: Space.medium },
  facts: { flex: 1 },
})
