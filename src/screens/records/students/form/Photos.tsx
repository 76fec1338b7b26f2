import { StyleSheet, View } from 'react-native'
import type { Form } from '@/components/blocks/useForm'
import { PhotoField } from '../../PhotoField'
import { type PhotoName, photos } from './fields'
import type { Rules } from './settings'
import type { StudentValues } from './studentValues'

interface Props {
  names: PhotoName[]
  form: Pick<Form<StudentValues>, 'values' | 'set'>
  rules?: Rules
  unlimited?: boolean
}

/** Photos of a student's record, side by side. */
export function Photos({ names, form: { values, set }, rules, unlimited }: Props) {
  const shown = names.filter(name => rules?.isShown(name) ?? true)
  if (shown.length === 0) return null
  return (
    <View style={styles.row}>
      {shown.map(name => (
        <PhotoField
          key={name}
          label={photos[name].label}
          required={rules?.isRequired(name)}
          unlimited={unlimited}
          value={values[name]}
          onChange={photo => set({ [name]: photo })}
        />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', justifyContent: 'space-around' } })
