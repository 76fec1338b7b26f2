/*
 * Draws the part of the student form that says where a student belongs, and reports each change
 * through `set` as just the values that differ. It keeps no values of its own: ticks, year, class
 * and category come in as props, while the years and daycare categories are loaded here. The
 * ticked types steer the rest: daycare brings in its category field, and school makes class and
 * section required. The rules can hide the pickers but not the type ticks.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { Star } from '@/components/base/FieldLabel'
import { PickerField } from '@/components/blocks/PickerField'
import { type Options, useOptions } from '@/components/blocks/useOptions'
import { Text } from '@/components/Text'
import { Services } from '@/services'
import { Space } from '@/shared/space'
import type { Choice } from '@/store/records'
import { TickLine } from '../../TickLine'
import { ClassFields } from '../ClassFields'
import type { Rules } from './settings'
import type { StudentValues } from './studentValues'

interface Props
  extends Pick<StudentValues, 'selectedType' | 'year' | 'class_id' | 'section_id' | 'category_id'> {
  classes: Options<Choice>
  rules: Rules
  /** An admitted student neither joins nor leaves the school by this form. */
  isSchoolFixed: boolean
  set(part: Partial<StudentValues>): void
}

/** Where a student belongs: school or daycare, the year, the class. */
export const Placement = memo(({ selectedType, classes, rules, isSchoolFixed, set, ...ids }: Props) => {
  const inDaycare = selectedType.includes('daycare')
  const inSchool = selectedType.includes('school')
  const years = useOptions<Choice>(Services.academicYearDropdownAdmin)
  // Categories are asked for only while daycare is ticked, the same condition under which their
  // field is drawn.
  const categories = useOptions<Choice>(Services.daycareDropdownCategoryAdmin, inDaycare ? {} : null)
  const toggle = (type: string) => {
    const others = selectedType.filter(each => each !== type)
    // A shorter list means that the type was ticked and has just been taken out. From ['school'],
    // 'daycare' leaves one of one, so it is added; pressing 'school' next leaves one of two, so
    // ['daycare'] stands.
    const types = others.length < selectedType.length ? others : [...others, type]
    // Class and section are emptied only when no entry is left. A stored student without a type
    // starts as [''], so ticking and unticking daycare ends at [''] again, and the class is kept.
    set({ selectedType: types, ...(types.length === 0 && { class_id: '', section_id: '' }) })
  }
  return (
    <>
      <View>
        <Text kind="detail">
          Student Type
          <Star />
        </Text>
        <View style={styles.types}>
          <TickLine
            kind="name"
            text="School"
            checked={inSchool}
            disabled={isSchoolFixed}
            onPress={() => toggle('school')}
          />
          <TickLine kind="name" text="Daycare" checked={inDaycare} onPress={() => toggle('daycare')} />
        </View>
      </View>
      {rules.isShown('year') && (
        <PickerField
          required
          label="Academic Year"
          placeholder="Select Academic Year"
          options={years}
          value={ids.year}
          onPick={({ id }) => set({ year: id })}
        />
      )}
      <ClassFields
        classes={classes}
        classId={ids.class_id}
        sectionId={ids.section_id}
        onChange={set}
        isShown={rules.isShown}
        isRequired={() => inSchool}
      />
      {inDaycare && rules.isShown('category_id') && (
        <PickerField
          required
          label="Daycare Category"
          placeholder="Select Daycare Category"
          options={categories}
          value={ids.category_id}
          onPick={({ id }) => set({ category_id: id })}
        />
      )}
    </>
  )
})

const styles = StyleSheet.create({
  types: { flexDirection: 'row', gap: Space.huge },
})
