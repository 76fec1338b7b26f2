/*
 * Loads one report page by page and shows its entries as cards that unfold. The report object
 * supplies both the loader and the right; the access drawn from that right is given to the list
 * and, separately, guards the press that opens a row. Which rows are open is kept in the list and
 * passed down, so a row holds no state of its own.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { Glyph } from '@/components/base/Glyph'
import { Facts } from '@/components/blocks/Facts'
import { isFilled } from '@/components/blocks/isFilled'
import { PagedList } from '@/components/blocks/PagedList'
import { PersonRow } from '@/components/blocks/PersonRow'
import { RowCard } from '@/components/blocks/RowCard'
import { useAccess } from '@/components/blocks/useAccess'
import { usePagedList } from '@/components/blocks/usePagedList'
import { Text } from '@/components/Text'
import { Space } from '@/shared/space'
import type { Id } from '@/store/records'
import type { Entry, Report } from './reports'

/** One report of one year. Any number of its rows may be open. */
export function ReportList({ report, year }: { report: Report; year: Id }) {
  const access = useAccess(report.right)
  const entries = usePagedList<Entry>(report.load, { query: { year }, access })
  // Entries are told apart by object identity, since pending ones have no id. A load that builds
  // new objects therefore finds none of them open.
  const [opened, setOpened] = useState<Entry[]>([])
  const toggle = (entry: Entry) =>
    setOpened(old => (old.includes(entry) ? old.filter(other => other !== entry) : [...old, entry]))
  return (
    <PagedList
      joined
      list={entries}
      renderRow={entry => (
        <ReportRow
          entry={entry}
          isOpen={opened.includes(entry)}
          onPress={() => access.guard('hasViewAccess', () => toggle(entry))}
        />
      )}
    />
  )
}

/**
 * An amount that is not filled is left out together with its Rs prefix, so no bare prefix stands
 * beside the name.
 */
const ReportRow = ({ entry, isOpen, onPress }: { entry: Entry; isOpen: boolean; onPress(): void }) => (
  <RowCard onPress={onPress} style={styles.row}>
    <PersonRow
      name={entry.name}
      picture={entry.picture}
      lines={entry.lines}
      besideName={isFilled(entry.amount) && <Text kind="amount" tone="school">{`Rs ${entry.amount}`}</Text>}
      end={<Glyph name={isOpen ? 'down' : 'forward'} size={18} />}
    />
    {isOpen && <Facts lines={entry.details} />}
  </RowCard>
)

const styles = StyleSheet.create({ row: { gap: Space.medium } })
