/*
 * Shows rows of media as cards in two columns and leaves to the caller which services to ask, what
 * cover a row has and where a tap leads. The paged list owns the rows, and the row menu marks them
 * and offers edit and delete. Editing fetches the stored record before the form opens, while
 * deleting drops the row from the loaded list. The only state kept here is the row whose details
 * are open.
 */
import { type ReactNode, useState } from 'react'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import type { Access } from '@/components/blocks/useAccess'
import { useAction } from '@/components/blocks/useAction'
import { usePagedList } from '@/components/blocks/usePagedList'
import { noRecord, recordIn } from '@/components/blocks/useRecord'
import { editRight, useRowMenu } from '@/components/blocks/useRowMenu'
import { AddIfAllowed } from '@/components/buttons/AddIfAllowed'
import { Header } from '@/components/headers/Header'
import { CoverCard } from '@/components/media/CoverCard'
import type { Operation } from '@/services'
import { strings } from '@/shared/strings'
import { nameFormater } from '@/shared/text'
import type { Id } from '@/store/records'
import { type Info, InfoModal } from './InfoModal'

export interface ShelfRow extends Info {
  id: Id
}

/**
 * Row is what the list shows and Stored what the edit call answers. They are separate shapes, so a
 * row can't be passed to the form in place of its record.
 */
interface Props<Row, Stored> {
  access: Access
  tabs: ReactNode
  calls: Record<'list' | 'edit' | 'remove', Operation>
  /** Asked before a delete. */
  question: string
  coverOf(row: Row): { picture?: string; isVideo?: boolean }
  /** A tap has ended the mark, if there was one. */
  onOpen(row: Row, wasMarking: boolean): void
  /** With the stored record to edit it, without to add one. */
  onForm(params?: { data: Stored[] }): void
  onBack(): void
}

/** One tab of the gallery: cards in two columns, to open, edit, delete and add to. */
export function Shelf<Row extends ShelfRow, Stored>(props: Props<Row, Stored>) {
  const { access, tabs, calls, question, coverOf, onOpen, onForm, onBack } = props
  // Typed by ShelfRow and not by Row, hence the casts before coverOf and onOpen. Nothing checks
  // them at run time: calls.list has to answer rows of the caller's type.
  const list = usePagedList<ShelfRow>(calls.list, { access, when: 'focus' })
  const [info, setInfo] = useState<Info>()
  const { run } = useAction()

  // The throw turns an answer without a record into a failed action, so the form doesn't open
  // empty as if to add. The record goes back into an array because onForm takes a list.
  const storedOf = async (id: Id) => {
    const { data } = await calls.edit<Stored[]>({ id })
    const record = recordIn(data)
    if (!record) throw new Error(noRecord)
    return [record]
  }
  const menu = useRowMenu(
    list,
    [
      {
        name: 'Edit',
        ...editRight,
        run: ({ id }) => run(() => storedOf(id), { ok: data => onForm({ data }) }),
      },
      {
        name: 'Delete',
        needs: 'hasDeleteAccess',
        // The row leaves the list only after the service has agreed; a refusal leaves it in place.
        run: ({ id }) =>
          run(() => calls.remove({ id }), {
            ask: { title: 'Delete', text: question, no: 'NO' },
            ok: () => list.drop(id),
          }),
      },
    ],
    { access },
  )

  return (
    <Page>
      <Header isBack title={strings.gallery} onBack={onBack} {...menu.header} />
      {tabs}
      <PagedList
        list={list}
        hint={menu.hint}
        columns={2}
        pull
        renderRow={row => (
          <CoverCard
            {...coverOf(row as Row)}
            {...menu.row(row)}
            title={nameFormater(row.title, undefined, undefined, 15)}
            onInfo={() => setInfo(row)}
            onPress={() => {
              // Ends the mark first, but menu.marked is still that of the render the tap was made
              // on. With two rows marked, onOpen therefore gets true.
              menu.unmark()
              onOpen(row as Row, menu.marked.length > 0)
            }}
          />
        )}
      />
      <AddIfAllowed access={access} go={() => onForm()} />
      {info && <InfoModal info={info} closeModal={() => setInfo(undefined)} />}
    </Page>
  )
}
