/*
 * Draws three multiple-choice fields that build on each other: classes, sections and subjects. The
 * form keeps each choice as a JSON list in text, which `parseIds` opens for the field and
 * `JSON.stringify` closes again. Sections are loaded here from the chosen classes, while the
 * subjects come from the parent. A change of class empties both other choices, because they were
 * made for the former classes.
 */
import { useEffect } from 'react'
import { parseIds } from '@/components/base/options'
import { useClasses } from '@/components/blocks/useClasses'
import type { Form } from '@/components/blocks/useForm'
import type { Options } from '@/components/blocks/useOptions'
import { ChoiceField } from '@/components/menus/ChoiceField'
import { useSections } from '@/components/menus/useSections'
import { strings } from '@/shared/strings'
import type { Choice } from '@/store/records'
import { type HomeworkValues, isNone } from './homeworkForm'

interface Props extends Pick<Form<HomeworkValues>, 'values' | 'set'> {
  subjects: Options<Choice>
}

/** For whom a homework is, and in which subjects. */
export function AudienceFields({ values: { class_id, section_id, subject_id }, set, subjects }: Props) {
  const classes = useClasses()
  const { sections, loading, load, clear } = useSections(classes)
  // Follows the value and not the press, so sections are also loaded when a stored homework fills
  // in its classes. `void` keeps the effect from returning anything, as React would take a
  // returned value for a cleanup function.
  useEffect(() => void (isNone(class_id) ? clear() : load(class_id)), [class_id, load, clear])
  return (
    <>
      <ChoiceField
        required
        label="Class"
        hint={strings.select_class}
        options={classes}
        chosen={parseIds(class_id)}
        onChange={ids => set({ class_id: JSON.stringify(ids), section_id: '', subject_id: '' })}
      />
      <ChoiceField
        required
        label="Section"
        hint={strings.select_section}
        options={sections}
        loading={loading}
        chosen={parseIds(section_id)}
        onChange={ids => set({ section_id: JSON.stringify(ids) })}
      />
      <ChoiceField
        required
        label="Select Subject"
        options={subjects}
        chosen={parseIds(subject_id)}
        onChange={ids => set({ subject_id: JSON.stringify(ids) })}
      />
    </>
  )
}
