/*
 * Loads one change request and lets the user accept or reject its entries, singly or all at once.
 * Decisions gather in local state, over the entries that were loaded, and reach the service only
 * with "Update". That sends the whole list back, lowers the side's counter and returns to the
 * screen before. With `viewOnly` the same cards appear without answers, menu or buttons.
 */
import { useState } from 'react'
import type { StaffScreen } from '@/app/routes'
import { useAction } from '@/components/blocks/useAction'
import { useRecord } from '@/components/blocks/useRecord'
import { ResetButton } from '@/components/buttons/ResetButton'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Header } from '@/components/headers/Header'
import { EmptyComponent } from '@/components/lists/EmptyComponent'
import { Services } from '@/services'
import { listOf } from '@/shared/replies'
import { senderOfAccount } from '@/store'
import { ButtonPair } from '../ButtonPair'
import { DetailsPage } from '../details/DetailsPage'
import { ChangeCard } from './ChangeCard'
import { type ChangeRequestEntry, type Decision, decidedAll, differs, hasCard, statusOf } from './changes'
import { sideOf } from './sides'

/**
 * The ids are the decisions themselves, so a choice goes straight into `decidedAll`.
 */
const forAll: { id: Decision; name: string }[] = [
  { id: '1', name: 'Accept All' },
  { id: '2', name: 'Reject All' },
]

/** One request, field by field. The decisions count once they are sent. */
export function ViewChangeRequest({ navigation, route }: StaffScreen<'ViewChangeRequest'>) {
  const { id, from, viewOnly = false } = route.params
  const side = sideOf(from)
  const request = useRecord(
    async () => {
      // Only `data` is replaced, by a list of entries. The rest of the reply is passed on to
      // `useRecord`.
      const reply = await Services[side.fetch]({ id })
      return { ...reply, data: listOf<ChangeRequestEntry>(reply.data) }
    },
    { when: 'answer' },
  )
  // Undefined until the first decision. From then on this copy, not the loaded data, is what is
  // shown and sent.
  const [decided, setDecided] = useState<ChangeRequestEntry[]>()
  const entries = decided ?? request.data ?? []
  // Wider than `hasCard`: an entry that asks for 'null' in place of '98220' differs, so the
  // request can be answered although that entry has no card.
  const canDecide = !viewOnly && entries.some(differs)
  // Goes by position because a `meta_key` may occur twice, as with two documents in one request.
  const decide = (position: number, status: Decision) =>
    setDecided(entries.map((entry, at) => (at === position ? { ...entry, status } : entry)))

  const { run } = useAction()
  const updateRequest = () =>
    run(
      async () => {
        const send = senderOfAccount()
        // All entries go, also those without a card. A refused call throws here, so the counter
        // below stays as it was and `decided` keeps the choices for another try.
        await Services[side.decide]({ id, request_data: JSON.stringify(entries) })
        send({ type: 'REMOVE_COUNTERS', payload: { type: side.counter, counter: 1 } })
      },
      {
        ask: { title: 'Confirmation', text: 'Are you sure with changes?' },
        leave: true,
        ok: { title: 'Success', text: 'Profile udpate successfull', after: navigation.goBack },
      },
    )

  // Keeps each entry's place in the full list, which `decide` needs. If only the entries at 3, 4
  // and 5 have cards, the first card still decides entry 3. An empty array makes `flatMap` leave
  // the entry out.
  const cards = entries.flatMap((entry, position) => (hasCard(entry, viewOnly) ? { entry, position } : []))
  return (
    <DetailsPage
      record={request}
      header={
        <Header
          isBack
          title="Change Request"
          onBack={navigation.goBack}
          isMenu={canDecide}
          menuData={forAll}
          onMenu={choice => setDecided(decidedAll(entries, choice.id))}
        />
      }
      foot={
        canDecide && (
          <ButtonPair>
            <ResetButton
              isEmpty={entries.every(entry => statusOf(entry) === '0')}
              warning="This takes back all that you have accepted or rejected here."
              onPr={() => setDecided(decidedAll(entries, '0'))}
            />
            <SubmitButton title="Update" onPr={updateRequest} />
          </ButtonPair>
        )
      }
    >
      {() =>
        cards.length === 0 ? (
          <EmptyComponent />
        ) : (
          cards.map(({ entry, position }) => (
            <ChangeCard
              key={position}
              entry={entry}
              onDecide={viewOnly ? undefined : status => decide(position, status)}
            />
          ))
        )
      }
    </DetailsPage>
  )
}
