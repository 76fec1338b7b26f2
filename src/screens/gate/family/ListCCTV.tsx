import type { ParentScreen } from '@/app/routes'
import { tell } from '@/components/blocks/notes'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { usePagedList } from '@/components/blocks/usePagedList'
import { useTab } from '@/components/blocks/useTab'
import { TopTabs } from '@/components/buttons/TopTabs'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { useCheckout } from '@/components/payments/useCheckout'
import { usePaid } from '@/components/payments/usePaid'
import { Text } from '@/components/Text'
import { mayOrder } from '@/payments/unsettled'
import { Services } from '@/services'
import { strings } from '@/shared/strings'
import { sameId } from '@/store/records'
import { Cameras } from './Cameras'
import { CurrentPlan, type FamilyPlan, PlanCard } from './PlanCards'

const PACKS = 2
const MODULE = '8'

const isActive = ({ status }: FamilyPlan) => sameId(status, 1)

/** A family's cameras, and the plans by which it pays for them. */
export function ListCCTV({ navigation }: ParentScreen<'ListCCTV'>) {
  const tab = useTab()
  const plans = usePagedList<FamilyPlan>(Services.getPackTableDataParent, {
    key: tab.key,
    skip: tab.shown !== PACKS,
  })
  const current = plans.rows.filter(isActive).at(-1)
  const showPacks = () => tab.show(PACKS)

  const isPaid = usePaid()
  const { pay } = useCheckout<FamilyPlan>({
    payment: ({ id, rate, name }) => ({
      module_id: MODULE,
      record_id: id,
      amount: rate,
      name,
      checkout: 'razorpay',
      confirm: 'cctvProcessPaymentParent',
    }),
    paid: () => tell({ title: 'Successful', text: 'Your subscription is activated.', after: showPacks }),
    failed: ({ description }) => tell({ title: 'Error', text: description }),
    reload: plans.reload,
  })
  const offerOf = (plan: FamilyPlan) => {
    if (isActive(plan)) return { action: 'Activated' }
    const fee = { moduleId: MODULE, recordId: plan.id }
    if (isPaid(fee)) return { action: 'Payment sent', onPress: () => mayOrder(fee) }
    return { action: current && sameId(plan.status, 0) ? 'Switch' : 'Buy', onPress: () => pay(plan) }
  }

  return (
    <Page>
      <SimpleHeader isBack title={strings.cctv} onBack={navigation.goBack} />
      <TopTabs text1={strings.cctv} text2="Packs" {...tab.bar} />
      {tab.shown === PACKS ? (
        <PagedList
          columns={2}
          list={plans}
          header={
            <>
              {current && <CurrentPlan plan={current} />}
              <Text kind="heading">Our plans</Text>
            </>
          }
          renderRow={plan => <PlanCard plan={plan} {...offerOf(plan)} />}
        />
      ) : (
        <Cameras key={tab.key} />
      )}
    </Page>
  )
}
