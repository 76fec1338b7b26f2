import type { SchoolClass, Student } from './people'

/** Whom something is for. */
export interface Audience {
  classIds: number[]
  sectionIds: number[]
}

/** All sections of the named classes; without names the whole school. */
export function audienceOf(classes: SchoolClass[], ...names: string[]): Audience {
  const named = classes.filter(({ name, sections }) =>
    names.length ? names.includes(name) : sections.length,
  )
  return {
    classIds: named.map(({ id }) => id),
    sectionIds: named.flatMap(({ sections }) => sections.map(({ id }) => id)),
  }
}

export const isFor =
  (child: Student) =>
  ({ audience }: { audience: Audience }) =>
    audience.sectionIds.includes(child.section.id)

/** As an edit form gets it. */
export const idTexts = ({ classIds, sectionIds }: Audience) => ({
  class_id: JSON.stringify(classIds),
  section_id: JSON.stringify(sectionIds),
})

/** As lists and details show it; `more` adds to each section, its students say. */
export const classDataOf = (
  classes: SchoolClass[],
  { classIds, sectionIds }: Audience,
  more: (sectionId: number) => object = () => ({}),
) =>
  classes
    .filter(({ id }) => classIds.includes(id))
    .map(({ id, name, sections }) => ({
      class_id: id,
      class_name: name,
      section: sections
        .filter(section => sectionIds.includes(section.id))
        .map(section => ({ section_id: section.id, section_name: section.name, ...more(section.id) })),
    }))
