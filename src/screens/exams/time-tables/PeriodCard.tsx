/*
 * Edits one row of a template without keeping state of its own. Name and times go up to the parent
 * as partial changes, and come back in the row. Both kinds of row share one numbering: a period, a
 * break and a period are titled 1, 1 and 3, since a break shows its position from 0 and a period
 * adds 1. The first row has no remove button, so a plan cannot be emptied.
 */
import { StyleSheet, View } from 'react-native'
import { Card } from '@/components/blocks/Card'
import { TextField } from '@/components/blocks/TextField'
import { RemoveButton } from '@/components/buttons/RemoveButton'
import { SmallButton } from '@/components/buttons/SmallButton'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { Space } from '@/shared/space'
import { AppTimepicker } from './AppTimepicker'
import { BreakButton } from './BreakButton'
import type { TemplateRow } from './templateRows'

interface Props {
  row: TemplateRow
  /** Counted from 0. */
  position: number
  /**
   * Gets only the changed fields, which the parent must merge into the row.
   */
  onChange(part: Partial<TemplateRow>): void
  /**
   * True asks for a break, false for a period. Only period cards offer either.
   */
  onAdd(isBreak: boolean): void
  onRemove(): void
}

/** A period or a break of the plan that is being laid out. */
export const PeriodCard = ({ row, position, onChange, onAdd, onRemove }: Props) => (
  <Card gap={Space.large}>
    <View style={styles.head}>
      <Text kind="heading" tone={row.isBreak ? 'bad' : undefined} style={styles.title}>
        {row.isBreak ? `Break - ${position}` : `Peroid - ${position + 1}`}
      </Text>
      {!row.isBreak && <BreakButton onPress={() => onAdd(true)} />}
      {!row.isBreak && (
        <SmallButton name="New period" glyph="plus" color={Colors.themeColor} onPress={() => onAdd(false)} />
      )}
      {position > 0 && <RemoveButton onPress={onRemove} />}
    </View>
    <TextField
      required
      label={row.isBreak ? 'Break Name' : 'Period Name'}
      placeholder={row.isBreak ? 'Enter Break name' : 'Enter period name'}
      value={row.name}
      onChangeText={name => onChange({ name })}
    />

    <AppTimepicker
      isRequired
      lable="Start time"
      placeholder="Select start time"
      time={row.time_start}
      setTime={time_start => onChange({ time_start })}
    />
    <AppTimepicker
      isRequired
      lable="End time"
      placeholder="Select end time"
      time={row.time_end}
      setTime={time_end => onChange({ time_end })}
    />
  </Card>
)

/**
 * The title takes the free width, which pushes the buttons to the far edge.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: Space.medium },
  title: { flex: 1 },
})
