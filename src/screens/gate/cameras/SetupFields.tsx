/*
 * Renders one camera setup of the assignment form: the camera picker and the start and end of its
 * window. It holds no state; each edit goes up as a partial Setup, and the parent merges it by
 * key. The camera comes first, because the time fields open only once one is chosen.
 */
import { StyleSheet, View } from 'react-native'
import { FieldRow } from '@/components/base/FieldRow'
import { Glyph } from '@/components/base/Glyph'
import { DateField } from '@/components/blocks/DateField'
import { PickerField } from '@/components/blocks/PickerField'
import type { Options } from '@/components/blocks/useOptions'
import { RemoveButton } from '@/components/buttons/RemoveButton'
import { SmallButton } from '@/components/buttons/SmallButton'
import { Text } from '@/components/Text'
import { alert } from '@/platform/dialogs'
import { Colors } from '@/shared/colors'
import { UnixToDate } from '@/shared/dates'
import { Space } from '@/shared/space'
import type { Id } from '@/store/records'

export type CameraOption = { id: Id; label: string }

/** One camera with its daily window, in Unix seconds. */
export interface Setup {
  /**
   * Identifies the setup in the parent's list and as a React key. It stays the same when a
   * neighbour is removed, which a list position would not.
   */
  key: number
  /**
   * Undefined until a camera is picked, and also when the chosen section doesn't offer the picked
   * one.
   */
  cctv_id?: Id
  startTime?: number
  end_time?: number
}

interface Props {
  setup: Setup
  cameras: Options<CameraOption>
  onChange(part: Partial<Setup>): void
  /**
   * Given to the last setup only; without it the plus button is not drawn.
   */
  onAdd?: () => void
  /**
   * Missing when a single setup is left, so the list can't be emptied.
   */
  onRemove?: () => void
}

/**
 * The names are keys of Setup, so one loop can read setup[name] and report a change under the same
 * key.
 */
const times = [
  { name: 'startTime', label: 'Start Time', placeholder: 'From' },
  { name: 'end_time', label: 'End Time', placeholder: 'To' },
] as const

/**
 * Without a camera, each time is a faded row whose press only asks for one. A time set earlier
 * still shows there, since losing the camera doesn't clear the window; an unset one shows its
 * placeholder.
 */
export function SetupFields({ setup, cameras, onChange, onAdd, onRemove }: Props) {
  return (
    <>
      <View style={styles.line}>
        <Text kind="heading" style={styles.wide}>
          Setup Time
        </Text>
        {onAdd && (
          <SmallButton name="Another camera" glyph="plus" color={Colors.themeColor} onPress={onAdd} />
        )}
        {onRemove && <RemoveButton onPress={onRemove} />}
      </View>
      <PickerField
        required
        label="Select Camera"
        options={cameras}
        value={setup.cctv_id}
        onPick={({ id }) => onChange({ cctv_id: id })}
      />
      <View style={styles.line}>
        {times.map(({ name, label, placeholder }) => (
          <View key={name} style={styles.wide}>
            {setup.cctv_id ? (
              <DateField
                required
                mode="time"
                {...{ label, placeholder }}
                value={setup[name]}
                onChange={seconds => onChange({ [name]: seconds })}
              />
            ) : (
              <FieldRow
                required
                faded
                head={label}
                text={setup[name] ? UnixToDate(setup[name], 'time') : placeholder}
                right={<Glyph name="down" size={20} color={Colors.blackColor} />}
                onPress={() => alert('Please select camera!')}
              />
            )}
          </View>
        ))}
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: Space.medium },
  wide: { flex: 1 },
})
