import { StyleSheet, View } from 'react-native'
import { Press } from '@/components/base/Press'
import { PickerField } from '@/components/blocks/PickerField'
import { useClasses } from '@/components/blocks/useClasses'
import { useOptions } from '@/components/blocks/useOptions'
import { TickBox } from '@/components/buttons/TickBox'
import { Text } from '@/components/Text'
import { Services } from '@/services'
import { Space } from '@/shared/space'
import type { Id } from '@/store/records'

interface Programme {
  name: string
  value: Id
}

const usual: Programme[] = [
  { name: 'School', value: 'school' },
  { name: 'Daycare', value: 'daycare' },
]

interface Props {
  /** The programmes' values, in the order of ticking. */
  ticked: string[]
  onTick(ticked: string[]): void
  classId?: Id
  onClass(id: Id): void
}

/** What the place is asked for, and for the school in which class. */
export function Programmes({ ticked, onTick, classId, onClass }: Props) {
  const loaded = useOptions<Programme>(Services.getProgramTypeDropdown)
  const classes = useClasses()
  if (loaded.loading) return <Text kind="detail">Loading program types...</Text>

  const offered = (loaded.failure ? usual : loaded).map(({ name, value }) => ({ name, value: `${value}` }))
  const onShow = ticked.filter(value => offered.some(programme => programme.value === value))
  const toggle = (value: string) =>
    onTick(onShow.includes(value) ? onShow.filter(other => other !== value) : [...onShow, value])
  return (
    <>
      <View style={styles.boxes}>
        {offered.map(({ name, value }) => (
          <Press
            key={value}
            accessibilityRole="checkbox"
            accessibilityState={{ checked: ticked.includes(value) }}
            style={styles.box}
            onPress={() => toggle(value)}
          >
            <TickBox checked={ticked.includes(value)} />
            <Text kind="name">{name}</Text>
          </Press>
        ))}
      </View>
      {ticked.includes('school') && (
        <PickerField
          label="Class"
          required
          placeholder="Select Class"
          options={classes}
          value={classId}
          onPick={({ id }) => onClass(id)}
        />
      )}
    </>
  )
}

const styles = StyleSheet.create({
  boxes: { flexDirection: 'row', flexWrap: 'wrap', columnGap: Space.huge },
  box: { flexDirection: 'row', alignItems: 'center', gap: Space.small, minHeight: 44 },
})
