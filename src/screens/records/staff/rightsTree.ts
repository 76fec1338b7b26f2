/*
 * Builds the tree of modules, sub-modules and action codes with the ticks of a designation, and
 * turns single ticks over. `treeOf` joins the sections with the holdings. `ticked` then returns a
 * changed copy of a module; the sub-module and code passed to it must be objects out of that same
 * module, as they are found by identity.
 */
import { parseIds } from '@/components/base/options'
import { listOf } from '@/shared/replies'
import { type Id, sameId } from '@/store/records'

interface Branch {
  id: Id
  name: string
  isSelected: boolean
}
interface SubModule extends Branch {
  actions: Branch[]
}
export interface Module extends Branch {
  /** The heading of its section. */
  type: string
  sub_module: SubModule[]
}

export interface Section {
  type: string
  module?: { id: Id; name: string; sub_module?: { id: Id; name: string; action_type?: unknown }[] }[]
}
export interface Holdings {
  rights?: Record<string, unknown> | null
  crud_rights?: Record<string, Record<string, unknown> | null> | null
}

/**
 * A code is the position of its label: 0 is LIST, 5 is DELETE. Reordering would rename rights, and
 * a code above 10 gets an empty name.
 */
const labels = [
  'LIST',
  'VIEW',
  'ADD',
  'EDIT',
  'UPDATE',
  'DELETE',
  'DOWNLOAD',
  'EXPORT',
  'IMPORT',
  'REPLY',
  'PRINT',
]

const holds = (list: unknown, id: Id) => parseIds(list).some(each => sameId(each, id))

/** The modules of all sections, ticked as far as a designation holds them. */
export const treeOf = (sections: Section[], holdings?: Holdings | null): Module[] =>
  sections.flatMap(({ type, module }) =>
    listOf<NonNullable<Section['module']>[number]>(module).map(({ id, name, sub_module }) => {
      const held = holdings?.rights?.[id]
      return {
        id,
        name,
        type,
        isSelected: parseIds(held).length > 0,
        sub_module: (sub_module ?? []).filter(Boolean).map(sub => {
          // Codes count only under a held sub-module. With rights { 3: ['7'] }, sub-module 8 is
          // unticked, and so are its codes even if `crud_rights` lists them.
          const isSelected = holds(held, sub.id)
          const actions = parseIds(sub.action_type).map(code => ({
            id: code,
            name: labels[Number(code)] ?? '',
            isSelected: isSelected && holds(holdings?.crud_rights?.[id]?.[sub.id], code),
          }))
          return { id: sub.id, name: sub.name, isSelected, actions }
        }),
      }
    }),
  )

const whole = (sub: SubModule, isSelected: boolean): SubModule => ({
  ...sub,
  isSelected,
  actions: sub.actions.map(action => ({ ...action, isSelected })),
})

/** Turns over the tick of a module, of one of its sub-modules or of one code. All below it follows. */
export function ticked(module: Module, sub?: SubModule, code?: Branch): Module {
  if (!sub) {
    const isSelected = !module.isSelected
    return { ...module, isSelected, sub_module: module.sub_module.map(each => whole(each, isSelected)) }
  }
  const actions = sub.actions.map(each => (each === code ? { ...each, isSelected: !each.isSelected } : each))
  // With a code, the sub-module stays ticked as long as one of its codes is. Without one, its new
  // tick is passed down to all codes.
  const changed = code
    ? { ...sub, actions, isSelected: actions.some(each => each.isSelected) }
    : whole(sub, !sub.isSelected)
  // The module keeps its own tick here, even when its last sub-module goes off.
  return { ...module, sub_module: module.sub_module.map(each => (each === sub ? changed : each)) }
}
