/*
 * Shows a student's fees for one academic year on two tabs, the year's own fees and the additional
 * ones. The chosen year is the state that the rest hangs on: it selects the fee record, is passed
 * to the additional fees and names the year of a payment. The record feeds the chart, the
 * instalments and the receipts, and reload, which fetches it anew, is shared by the retry button,
 * the payment hook and the tab switch.
 */
import { useState } from 'react'
import type { ParentScreen } from '@/app/routes'
import { Column } from '@/components/blocks/Column'
import { Page } from '@/components/blocks/Page'
import { Retry } from '@/components/blocks/Retry'
import { useOptions } from '@/components/blocks/useOptions'
import { FileButton } from '@/components/buttons/FileButton'
import { StuSta } from '@/components/buttons/StuSta'
import { TopTabs } from '@/components/buttons/TopTabs'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { BottomLoader } from '@/components/lists/BottomLoader'
import { EmptyComponent } from '@/components/lists/EmptyComponent'
import { DropdownWithLable } from '@/components/menus/DropdownWithLable'
import { useConsolidatedReceipt } from '@/components/payments/useConsolidatedReceipt'
import { Services } from '@/services'
import { listOf } from '@/shared/replies'
import { strings } from '@/shared/strings'
import { useStore } from '@/store'
import { type Choice, type Id, sameId } from '@/store/records'
import { AdditionalExpense } from '../additional/AdditionalExpense'
import { FeeReceiptList } from './FeeReceiptList'
import { FeesPieChart } from './FeesPieChart'
import { InstalmentList } from './InstalmentList'
import { useFeeRecord } from './useFeeRecord'
import { useInstalmentPayment } from './useInstalmentPayment'

/**
 * The dropdown reads label, while the service's years have a name. It stands outside the
 * component, so useOptions gets the same function on each render.
 */
const labelled = (years: Choice[]) => years.map(year => ({ ...year, label: year.name }))

export function Fees({ navigation, route }: ParentScreen<'Fees'>) {
  const { tab, item, goToPaid } = route.params ?? {}
  const student = useStore(state => state.UserReducer.userData.student_id)
  const ownYear = useStore(state => state.UserReducer.userData.year as Id | undefined)
  const feeCounter = useStore(state => state.CommonCMPTReducer.feeCounter)
  // Route params only set where the screen starts; after that the tabs belong to the user. Without
  // params the year's fees and their instalments come first.
  const [isFees, setIsFees] = useState(tab !== 'additional')
  const [isInstalments, setIsInstalments] = useState(!goToPaid)
  const [year, setYear] = useState(ownYear)

  const years = useOptions<Choice, Choice>(Services.academicYearDropdownAdmin, {}, labelled)
  // sameId does the comparing, as an id may come as a number in one place and as a string in
  // another. Nothing is found until the years have loaded, or if the student's year isn't among
  // them; the dropdown then falls back to its placeholder.
  const chosen = years.find(({ id }) => sameId(id, year))
  // Takes the id as it is kept in state, so the record needn't wait for the list of years. The
  // payment below uses the id found in that list and so gets undefined until it has loaded.
  const { record, isLoading, failure, gateways, reload } = useFeeRecord(year)
  const { pay, canPay } = useInstalmentPayment({ year: chosen?.id, gateways, reload })
  const consolidated = useConsolidatedReceipt(student, {
    begun: 'You Receipt Will be Generated in some time',
    refusal: 'Pay your dues first',
  })
  // Without a record, or with one that has no receipts, the receipt part falls back to its empty
  // note.
  const receipts = listOf(record?.fee_receipt)

  // Built once and placed on both tabs, so a year chosen on one also holds on the other.
  const yearBox = (
    <DropdownWithLable
      showAlert
      Placeholder="Academic Year"
      label={chosen?.name}
      dropDownData={years}
      onValueChange={({ id }) => setYear(id)}
    />
  )
  // An empty schedule has length 0 and is treated like a missing record, so the receipts are
  // hidden with it. After a failure the empty note is held back, since the retry button already
  // tells why nothing is there. The button for the consolidated receipt needs at least one
  // receipt.
  const lists = record?.fee_schedule.length ? (
    <>
      <StuSta
        text1={strings.installments}
        text2={strings.payement}
        isTabSelect={isInstalments}
        onSelectTab={to => setIsInstalments(to === 1)}
      />
      {isInstalments ? (
        <InstalmentList data={record.fee_schedule} canPay={canPay} onPay={pay} />
      ) : (
        <>
          {receipts.length > 0 && <FileButton {...consolidated} />}
          <FeeReceiptList data={receipts} />
        </>
      )}
    </>
  ) : (
    !failure && <EmptyComponent />
  )

  // While the record loads, the chart and the lists give way to the loader, so figures of the
  // previous year don't stand under the new year's name. The year box stays, and another year can
  // be chosen meanwhile.
  return (
    <Page>
      <HeaderWithCart isBack title={strings.fee} onBack={navigation.goBack} />
      <TopTabs
        text1="Fees"
        text2="Additional Fees"
        isTabSelect={isFees}
        showCnt
        counter={feeCounter}
        onSelectTab={to => {
          // Tabs are reported by number: 1 is the left one, anything else the right.
          setIsFees(to === 1)
          // The additional fees are unmounted on the way back, and the year's record is fetched
          // anew, so it isn't left as it was before the visit to the other tab.
          if (to === 1) reload()
        }}
      />
      {isFees ? (
        <Column>
          {yearBox}
          {!!failure && <Retry reason={failure} onPress={reload} />}
          {isLoading && <BottomLoader />}
          {!isLoading && record && (
            <FeesPieChart
              fees={record}
              onStructure={() =>
                navigation.navigate('FeesStructure', {
                  total: record.total,
                  discount: record.discount,
                  data: record,
                })
              }
            />
          )}
          {!isLoading && lists}
        </Column>
      ) : (
        // On the other tab the item is an instalment, whose id may be that of somebody's receipt here.
        <AdditionalExpense
          above={yearBox}
          year={year}
          id={tab === 'additional' ? item?.id : undefined}
          goToPaid={goToPaid}
        />
      )}
    </Page>
  )
}
