/*
 * Draws the photo fields of a form in a row, for the names the caller gives. Values come from the
 * form, and a new photo is written back through set under its own name. Optional rules decide
 * which photos are shown and required.
 */
import { memo } from 'react'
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
  // Without rules, as in Edit_Student, each named photo is shown and none is marked as required.
  const shown = names.filter(name => rules?.isShown(name) ?? true)
  if (shown.length === 0) return null
  return (
    <View style={styles.row}>
      {shown.map(name => (
        <NamedPhoto
          key={name}
          {...{ name, unlimited, set }}
          required={rules?.isRequired(name)}
          value={values[name]}
        />
      ))}
    </View>
  )
}

interface PhotoProps {
  name: PhotoName
  value: StudentValues[PhotoName]
  required?: boolean
  unlimited?: boolean
  set(part: Partial<StudentValues>): void
}

/**
 * Gets its own value instead of the whole form, so typing in another field does not draw the photo
 * again as long as set stays the same function.
 */
const NamedPhoto = memo(({ name, set, ...field }: PhotoProps) => (
  <PhotoField {...field} label={photos[name].label} onChange={photo => set({ [name]: photo })} />
))

const styles = StyleSheet.create({ row: { flexDirection: 'row', justifyContent: 'space-around' } })
