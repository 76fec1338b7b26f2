import type { StaffScreen } from '@/app/routes'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { RowCard } from '@/components/blocks/RowCard'
import { StatusBadge } from '@/components/blocks/StatusBadge'
import { useAccess } from '@/components/blocks/useAccess'
import { useAction } from '@/components/blocks/useAction'
import { usePagedList } from '@/components/blocks/usePagedList'
import { editRight, useRowMenu } from '@/components/blocks/useRowMenu'
import { AddIfAllowed } from '@/components/buttons/AddIfAllowed'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { Text } from '@/components/Text'
import { Services } from '@/services'
import { UnixToDate } from '@/shared/dates'
import { type Id, sameId } from '@/store/records'

export interface AdditionalFeeCategory {
  id: Id
  name: string
  /** In seconds. */
  created_at?: number | string
  /** "1" while it is active, else "0". */
  status?: string | number
}

/** The categories of the additional fees. */
export function AdditionalFees({ navigation }: StaffScreen<'AdditionalFees'>) {
  const access = useAccess('additionalFeeCategories')
  const categories = usePagedList<AdditionalFeeCategory>(Services.additionalFeeCategoryTableDataAdmin, {
    when: 'focus',
    access,
  })
  const { run } = useAction()
  const menu = useRowMenu(categories, [
    {
      name: 'Edit',
      offered: access.may('hasUpdateAccess'),
      run: category => navigation.navigate('AddCategory', { ...category }),
    },
    { name: 'Delete', offered: access.may('hasDeleteAccess'), run: category => remove(category) },
  ])
  const remove = ({ id }: AdditionalFeeCategory) =>
    run(() => Services.additionalFeeCategoryDestroyAdmin({ id }), {
      ask: { title: 'Delete', text: 'Are you sure want to delete this category?' },
      ok: { title: 'Success', text: 'Category deleted successfully', after: categories.reload },
    })
  const flip = ({ id, status }: AdditionalFeeCategory) =>
    access.guard(
      editRight.needs,
      async () => {
        const isFlipped = await run(() => Services.additionalFeeCategoryChangeStatusAdmin({ id }), {
          ok: () => categories.change(id, { status: sameId(status, 0) ? '1' : '0' }),
        })
        // The school may have flipped it though its answer was lost, and the next press would flip it back.
        if (!isFlipped) categories.pull()
      },
      editRight.refusal,
    )

  return (
    <Page>
      <HeaderWithCart isBack title="Categories" onBack={navigation.goBack} {...menu.header} />
      <PagedList
        list={categories}
        hint={menu.hint}
        renderRow={category => (
          <RowCard
            {...menu.row(category)}
            end={
              <StatusBadge
                text={sameId(category.status, 1) ? 'Active' : 'In-Active'}
                status={sameId(category.status, 0) ? 'bad' : 'good'}
                onPress={() => flip(category)}
              />
            }
          >
            <Text kind="name">{category.name}</Text>
            <Text kind="detail">{UnixToDate(category.created_at, 'dat')}</Text>
          </RowCard>
        )}
      />
      <AddIfAllowed access={access} go={() => navigation.navigate('AddCategory')} />
    </Page>
  )
}
