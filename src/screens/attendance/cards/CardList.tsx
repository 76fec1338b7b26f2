import { type ReactNode, useState } from 'react'
import { StyleSheet } from 'react-native'
import { FilterButton } from '@/components/blocks/FilterButton'
import { isFilled, type Value } from '@/components/blocks/isFilled'
import { banner } from '@/components/blocks/notes'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { PersonRow } from '@/components/blocks/PersonRow'
import { RowCard } from '@/components/blocks/RowCard'
import type { FilterDoor } from '@/components/blocks/useFilter'
import { useForm } from '@/components/blocks/useForm'
import { useOptions } from '@/components/blocks/useOptions'
import type { Paged } from '@/components/blocks/usePagedList'
import { QuietButton } from '@/components/buttons/QuietButton'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Header } from '@/components/headers/Header'
import { Text } from '@/components/Text'
import { Services } from '@/services'
import { Space } from '@/shared/space'
import type { Choice, Id } from '@/store/records'
import { type Card, CardSheet } from './CardSheet'

export interface Holder {
  id: Id
  name?: string
  avatar?: string
  card_number?: Id | null
}

export const hasCard = (holder: Holder) => isFilled(holder.card_number)

interface Props<Person> {
  people: Paged<Person>
  factsOf(person: Person): [caption: string, value: Value][]
  /** Of the sheet in which a person's number is typed. */
  titleOf(person: Person): string
  store(person: Person, card: Card): Promise<unknown>
  filter: FilterDoor
  goBack(): void
  /** The sheet of filters. */
  children: ReactNode
}

const updated = banner('success', 'Updated', 'Card number updated successfully')
const assigned = banner('success', 'Assigned', 'Card number assigned successfully')

/** People with their door cards. The device that was chosen once serves all later cards. */
export function CardList<Person extends Holder>(props: Props<Person>) {
  const { people, factsOf, titleOf, store, filter, goBack, children } = props
  const devices = useOptions<Choice>(Services.rfidDeviceDropdown)
  // The person stays while the sheet slides away.
  const [sheet, setSheet] = useState<{ person: Person; isOpen: boolean }>()
  const close = (person: Person) =>
    setSheet(old => (old?.person === person ? { person, isOpen: false } : old))
  const form = useForm({
    start: { card_number: '' } as Card,
    tests: [
      ['Please select device!', card => card.rfid_device_id == null],
      ['Enter Card Number', card => card.card_number === ''],
    ],
    save: async card => {
      if (!sheet) return
      const { person } = sheet
      await store(person, card)
      people.change(person.id, { card_number: card.card_number } as Partial<Person>)
      close(person)
      hasCard(person) ? updated() : assigned()
    },
  })
  const open = (person: Person) => {
    form.set({ card_number: hasCard(person) ? String(person.card_number) : '' })
    setSheet({ person, isOpen: true })
  }

  return (
    <Page>
      <Header isBack title="RFID" onBack={goBack} />
      <PagedList
        list={people}
        header={<FilterButton {...filter} />}
        renderRow={person => {
          const Button = hasCard(person) ? QuietButton : SubmitButton
          return (
            <RowCard style={styles.row}>
              <PersonRow name={person.name} picture={person.avatar}>
                {hasCard(person) && <Text kind="label">{`Card Number : ${person.card_number}`}</Text>}
                {factsOf(person).map(
                  ([caption, value]) =>
                    isFilled(value) && <Text key={caption} kind="detail">{`${caption}${value}`}</Text>,
                )}
              </PersonRow>
              <Button
                title={hasCard(person) ? 'Update card number' : 'Assign card number'}
                height={44}
                marginVertical={0}
                onPr={() => open(person)}
              />
            </RowCard>
          )
        }}
      />
      {children}
      {sheet && (
        <CardSheet
          open={sheet.isOpen}
          title={titleOf(sheet.person)}
          holder={sheet.person.name ?? ''}
          form={form}
          devices={devices}
          onClose={() => close(sheet.person)}
        />
      )}
    </Page>
  )
}

const styles = StyleSheet.create({ row: { gap: Space.medium } })
