/*
 * Shows a class as an accordion of one entry, whose sections open to a table of results. The state
 * is split: whether the class is open is kept here, while a press on a section is handed to the
 * parent, which answers with changed `section` props. The table takes its heading and its rows
 * from one list of columns, so the two can't fall out of step.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { Accordion, type RecipientSection } from '@/components/lists/Accordion'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { listOf } from '@/shared/replies'
import { Space } from '@/shared/space'
import { FullCard } from '../Details'
import type { Result } from './useAssessment'

interface Props {
  className: string
  /** Which of them are open is the screen's to say, by their `isExpand`. */
  section?: RecipientSection<Result>[] | null
  /**
   * The parent has to change the section's `isExpand` itself; nothing here does so.
   */
  onPessOfSection(section: RecipientSection<Result>, position: number): void
}

/** The results of one class, section by section. */
export function AssesmentViewAccordion({ className, section, onPessOfSection }: Props) {
  // Lives as long as the component, so each class opens and closes without touching the others.
  const [isExpanded, setExpanded] = useState(false)
  return (
    <FullCard>
      <Accordion<Result>
        withStudents
        List={[{ class_name: className, isExpanded, section }]}
        onPressOfClass={() => setExpanded(!isExpanded)}
        onPessOfSection={({ item, index }) => onPessOfSection(item, index)}
        renderStudents={results => <Table results={listOf(results)} />}
      />
    </FullCard>
  )
}

/**
 * The order here is the order on screen. The type ties each entry to a field of `Result`, so a
 * misspelt field doesn't compile.
 */
const columns: [keyof Result, string][] = [
  ['name', 'Students Name'],
  ['view_status', 'Status'],
  ['assessment_status', 'Assessment Status'],
  ['total_mark', 'Total Marks'],
  ['obtain_mark', 'Obtain Marks'],
  ['grade', 'Grade '],
]

/**
 * Heading and body cells share this style, which keeps the columns in line; only the name gets the
 * wider one.
 */
const cellOf = (field: keyof Result) => [styles.cell, field === 'name' && styles.name]

/**
 * The columns have fixed widths, 136 + 5 × 104 = 656 together, which is more than an upright phone
 * offers, hence the sideways scrolling. `nestedScrollEnabled` lets the table scroll on Android
 * inside another scrolling view.
 */
const Table = ({ results }: { results: Result[] }) => (
  <ScrollView horizontal nestedScrollEnabled>
    <View>
      <View style={[styles.row, styles.head]}>
        {columns.map(([field, heading]) => (
          <Text key={field} kind="detail" align="center" style={cellOf(field)}>
            {heading}
          </Text>
        ))}
      </View>
      {results.map((result, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two students may share a name
        <View key={position} style={styles.row}>
          {columns.map(([field]) => (
            <Text key={field} kind={field === 'name' ? 'label' : 'body'} align="center" style={cellOf(field)}>
              {result[field]}
            </Text>
          ))}
        </View>
      ))}
    </View>
  </ScrollView>
)

/**
 * `name` is put after `cell` in the style list, so its width and left padding win over the common
 * ones.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 41,
    borderTopWidth: 1,
    borderTopColor: Colors.lineColor,
  },
  head: { backgroundColor: Colors.BackGroundColorFirst },
  // Narrow enough for the next column to show at the edge: that tells that the table scrolls.
  cell: { width: 104, padding: Space.tiny },
  name: { width: 136, paddingLeft: Space.large, textAlign: 'left' },
})
