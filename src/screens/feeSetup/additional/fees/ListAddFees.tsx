/*
 * Shows the school's additional fees as a paged list and leads from it to viewing, editing,
 * deleting and adding one. A single `access` object runs through all of this: it goes to the list
 * loader, offers or withholds the menu entries, guards the tap on a row and is handed to the add
 * button. `menu` ties the screen together, since it is built over the list and gives out the
 * header's props, the hint and the marks of each row. A deletion ends in `fees.reload`, while
 * edits and additions happen on another screen.
 */
import { StyleSheet, View } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { isFilled } from '@/components/blocks/isFilled'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { RowCard } from '@/components/blocks/RowCard'
import { StatusBadge } from '@/components/blocks/StatusBadge'
import { useAccess } from '@/components/blocks/useAccess'
import { useAction } from '@/components/blocks/useAction'
import { usePagedList } from '@/components/blocks/usePagedList'
import { type RowMarks, useRowMenu } from '@/components/blocks/useRowMenu'
import { AddIfAllowed } from '@/components/buttons/AddIfAllowed'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { Text } from '@/components/Text'
import { Services } from '@/services'
import { UnixToDate } from '@/shared/dates'
import { price } from '@/shared/money'
import { Space } from '@/shared/space'
import { sameId } from '@/store/records'
import { type AdditionalFee, RECURRING } from './additionalFee'

/** The additional fees that the school has defined. */
export function ListAddFees({ navigation }: StaffScreen<'ListAddFees'>) {
  const access = useAccess('additionalFeeList')
  const fees = usePagedList<AdditionalFee>(Services.additionalFeeTableDataAdmin, { when: 'focus', access })
  const { run } = useAction()
  // `remove` is declared further down, so the Delete entry wraps it in an arrow. Passing `remove`
  // itself would read the constant before it is set and throw on render.
  const menu = useRowMenu(fees, [
    {
      name: 'Edit',
      offered: access.may('hasUpdateAccess'),
      // The form takes the fee's fields as the params themselves, whereas `ViewAddFees` expects
      // the whole fee under `item`.
      run: fee => navigation.navigate('AddAdditionalFees', { ...fee }),
    },
    { name: 'Delete', offered: access.may('hasDeleteAccess'), run: fee => remove(fee) },
  ])
  // Only the id goes to the service. The reload is tied to the success message, not to the request
  // itself.
  const remove = ({ id }: AdditionalFee) =>
    run(() => Services.additionalFeeDestroyAdmin({ id }), {
      ask: { title: 'Delete', text: 'Are you sure want to delete this fee?' },
      ok: { title: 'Success', text: 'Fee deleted successfully', after: fees.reload },
    })
  const view = (item: AdditionalFee) =>
    access.guard('hasViewAccess', () => navigation.navigate('ViewAddFees', { item }))

  return (
    <Page>
      <HeaderWithCart isBack title="Add Fees" onBack={navigation.goBack} {...menu.header} />
      <PagedList
        list={fees}
        hint={menu.hint}
        renderRow={fee => <DefinitionRow fee={fee} onPress={() => view(fee)} {...menu.row(fee)} />}
      />
      <AddIfAllowed access={access} go={() => navigation.navigate('AddAdditionalFees')} />
    </Page>
  )
}

/**
 * Everything but `fee` passes through to the card, so the menu's marks and the tap reach it
 * untouched. A `fee_type_id` of 2 reads "Recurring"; any other value, a missing one too, reads
 * "One Time".
 */
const DefinitionRow = ({ fee, ...card }: RowMarks & { fee: AdditionalFee; onPress(): void }) => (
  <RowCard {...card}>
    <View style={styles.first}>
      <Text kind="name" style={styles.name}>
        {fee.fee_name}
      </Text>
      <StatusBadge
        text={sameId(fee.status, 1) ? 'Published' : 'Un-Published'}
        status={sameId(fee.status, 2) ? 'bad' : 'good'}
      />
    </View>
    {isFilled(fee.category_name) && <Text kind="detail">{fee.category_name}</Text>}
    <Text kind="detail">{`Fee type : ${sameId(fee.fee_type_id, RECURRING) ? 'Recurring' : 'One Time'}`}</Text>
    <Text kind="detail">{`Amount : ${price(fee.amount)}`}</Text>
    <Text kind="detail">{`Due date : ${UnixToDate(fee.created_at, 'dat')}`}</Text>
  </RowCard>
)

const styles = StyleSheet.create({
  first: { flexDirection: 'row', alignItems: 'center', gap: Space.small },
  name: { flex: 1 },
})
