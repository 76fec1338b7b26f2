import { useState } from 'react'
import type { RecipientClass } from './Accordion'

interface Options {
  /** Several classes, and several sections of a class, may be open at once. */
  many?: boolean
}

/**
 * Keeps what is open of a tree of classes: `<Accordion withStudents {...useClassTree(classData)} />`. Opening a
 * class closes the other, and so does a section within its class; a closed class remembers its open section.
 */
export function useClassTree<Class extends RecipientClass<unknown>>(
  classes: Class[] | null | undefined,
  { many }: Options = {},
) {
  // The open positions under the tree's top, and under each class.
  const [open, setOpen] = useState<Partial<Record<'top' | number, number[]>>>({})
  const flip = (under: 'top' | number, at: number) =>
    setOpen(old => {
      const { [under]: before = [] } = old
      const others = many ? before.filter(each => each !== at) : []
      return { ...old, [under]: before.includes(at) ? others : [...others, at] }
    })
  return {
    List: (classes ?? []).map((each, at) => ({
      ...each,
      isExpanded: open.top?.includes(at),
      section: each.section?.map((section, index) => ({ ...section, isExpand: open[at]?.includes(index) })),
    })) as Class[],
    onPressOfClass: (_class: unknown, at: number) => flip('top', at),
    onPessOfSection: (_section: unknown, at: number, index: number) => flip(at, index),
  }
}
