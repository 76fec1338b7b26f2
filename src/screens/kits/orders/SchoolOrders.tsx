/*
 * Shows the school's kit orders as a paged list under day headings, with a sheet that narrows them
 * by status. useFilter keeps a draft apart from what is applied: the picker writes to the draft,
 * and only applying it makes the list ask again from its first page. The loaded orders pass
 * through dayByDay for sorting and grouping, then renderOrder draws a row. A press on a row hands
 * the whole order to the details screen.
 */
import { useCallback } from 'react'
import type { StaffScreen } from '@/app/routes'
import { dayHeading } from '@/components/blocks/days'
import { FilterSheet } from '@/components/blocks/FilterSheet'
import { inRuns } from '@/components/blocks/groups'
import { isFilled } from '@/components/blocks/isFilled'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { PickerField } from '@/components/blocks/PickerField'
import { useFilter } from '@/components/blocks/useFilter'
import { usePagedList } from '@/components/blocks/usePagedList'
import { TypeLable } from '@/components/buttons/TypeLable'
import { TextBoxWithFilter } from '@/components/lists/TextBoxWithFilter'
import { Services } from '@/services'
import { Colors } from '@/shared/colors'
import { UnixToDate } from '@/shared/dates'
import { StatusColors } from '@/shared/status'
import type { KitOrderRow } from '../records'
import { SchoolShopHeader } from '../views/SchoolShopHeader'
import { OrderRow } from './OrderRow'
import { newestFirst } from './orderRows'

/**
 * Sent as order_status until a filter is applied. It is none of the ids offered below, so the
 * Status field starts without a matching option.
 */
const ALL = 4
const statuses = [
  { id: 0, name: 'Pending' },
  { id: 1, name: 'Accepted' },
  { id: 3, name: 'Delivered/Canceled' },
]
/**
 * Keyed by the status text of an order, not by the filter's ids. A text without an entry here gets
 * Colors.pendingColor in renderOrder.
 */
const colors: Record<string, string | undefined> = {
  Pending: StatusColors.waiting.fill,
  Accepted: StatusColors.good.fill,
  Canceled: StatusColors.bad.fill,
}

/**
 * Sorting comes first so that orders of one day stand together even when they arrived on different
 * pages. A date that is missing, 0 or no number goes under '--', after the dated orders.
 */
const dayByDay = (orders: KitOrderRow[]) =>
  inRuns(newestFirst(orders), ({ date }) => (Number(date) > 0 ? dayHeading(Number(date)) : '--'))

/** What the school has ordered. */
export function SchoolOrders({ navigation }: StaffScreen<'OrdersList'>) {
  const filter = useFilter({ order_status: ALL })
  const orders = usePagedList<KitOrderRow>(Services.orderProductKitTableDataAdmin, {
    id: order => order.order_id,
    when: 'focus',
    filter,
  })
  // An order with an empty status gets no label at all, rather than one in the fallback colour.
  const renderOrder = useCallback(
    (item: KitOrderRow) => (
      <OrderRow
        order={item}
        when={`Time : ${UnixToDate(item.date, 'time')}`}
        onPress={() => navigation.navigate('OrderDetails', { item })}
      >
        {isFilled(item.status) && (
          <TypeLable ctom text={item.status} color={colors[item.status] ?? Colors.pendingColor} />
        )}
      </OrderRow>
    ),
    [navigation],
  )
  return (
    <Page>
      <SchoolShopHeader title="Orders" navigation={navigation} />
      <PagedList
        joined
        list={orders}
        groups={dayByDay}
        header={<TextBoxWithFilter {...filter.button} />}
        renderRow={renderOrder}
      />
      <FilterSheet filter={filter} title="Filter By :" apply="Apply Filter">
        <PickerField
          label="Status"
          options={statuses}
          value={filter.draft.order_status}
          onPick={({ id }) => filter.set({ order_status: id })}
        />
      </FilterSheet>
    </Page>
  )
}
