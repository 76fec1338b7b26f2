/*
 * What the tabs share: the page around a list and the menu for a marked row. useTabMenu joins a
 * list to its edit and delete actions; the header it returns must be passed on to TabPage, and its
 * hint and row props to the list.
 */
import type { ReactNode } from 'react'
import type { StaffScreen } from '@/app/routes'
import { Page } from '@/components/blocks/Page'
import type { Access } from '@/components/blocks/useAccess'
import { useAction } from '@/components/blocks/useAction'
import type { Paged } from '@/components/blocks/usePagedList'
import { useRowMenu } from '@/components/blocks/useRowMenu'
import { AddIfAllowed } from '@/components/buttons/AddIfAllowed'
import { Header } from '@/components/headers/Header'
import type { Operation } from '@/services'
import { strings } from '@/shared/strings'
import type { Id } from '@/store/records'

export interface TabProps {
  navigation: StaffScreen<'InstaAlert'>['navigation']
  tabs: ReactNode
  /** Rises with each press of a tab, which loads its list anew. */
  round: number
}

interface Actions<Row> {
  edit(row: Row): void
  remove: Operation
  /** Asked before the delete. */
  question: string
}

/** "Edit" and "Delete", as both tabs offer them. */
export function useTabMenu<Row extends { id: Id }>(list: Paged<Row>, access: Access, actions: Actions<Row>) {
  const { run } = useAction()
  const remove = ({ id }: Row) =>
    run(() => actions.remove({ id }), {
      ask: { title: 'Delete', text: actions.question, no: 'NO' },
      // Takes out this one row by its id once the delete has succeeded, instead of loading the
      // list again.
      ok: () => list.drop(id),
    })
  // Both entries are offered whatever the rights are; choosing one without its right shows the
  // refusal.
  return useRowMenu(
    list,
    [
      {
        name: 'Edit',
        needs: 'hasUpdateAccess',
        refusal: "Sorry you don't have permission to update",
        run: actions.edit,
      },
      {
        name: 'Delete',
        needs: 'hasDeleteAccess',
        refusal: "Sorry you don't have permission to delete",
        run: remove,
      },
    ],
    { access },
  )
}

/**
 * The round is left out because only the lists need it, as their key.
 */
interface Props extends Omit<TabProps, 'round'> {
  access: Access
  header: ReturnType<typeof useRowMenu>['header']
  onAdd(): void
  children: ReactNode
}

/**
 * The menu's header props are spread last, so they win over the title and the back action where
 * they name the same.
 */
export const TabPage = ({ navigation, tabs, access, header, onAdd, children }: Props) => (
  <Page>
    <Header isBack title={strings.insta_alert} onBack={navigation.goBack} {...header} />
    {tabs}
    {children}
    <AddIfAllowed access={access} go={() => onAdd()} />
  </Page>
)
