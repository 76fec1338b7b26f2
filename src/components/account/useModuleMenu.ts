import { startTransition, useCallback, useMemo, useState } from 'react'
import type { ModuleCatalogueEntry } from '@/shared/modules'
import { sameId, type UserRecord } from '@/store/records'

export interface SearchedModules<Module> {
  /** The whole menu, in its order. */
  modules: Module[]
  /** What the search leaves of it. */
  found: Set<Module>
  search(text: string): void
  /** Shows the whole menu again, whatever stands in the field. */
  showAll(): void
}

// The order is that of the service's own names, so it is the same in every language.
const inOrder = (one: ModuleCatalogueEntry, other: ModuleCatalogueEntry) =>
  one.module_name < other.module_name ? -1 : 1

/** The modules of an account, with those that come on top of its rights, in their order and searched by name. */
export function useModuleMenu<Module extends ModuleCatalogueEntry>(
  granted: Module[],
  extras: Module[],
): SearchedModules<Module> {
  const [text, setText] = useState('')
  // The field takes the next key before the rows follow the last one.
  const search = useCallback((text: string) => startTransition(() => setText(text)), [])
  const modules = useMemo(() => {
    const isNew = ({ module_id }: Module) => !granted.some(each => sameId(each.module_id, module_id))
    return [...granted, ...extras.filter(isNew)].sort(inOrder)
  }, [granted, extras])
  const wanted = text.toLowerCase()
  return {
    modules,
    found: new Set(modules.filter(({ module_name }) => module_name.toLowerCase().includes(wanted))),
    search,
    showAll: () => setText(''),
  }
}

/** Planners come with a setting of the school, not with the account's rights. Some schools keep them in groups. */
export const plannersOf = (
  user: UserRecord,
  module_id: string,
): ModuleCatalogueEntry<'ListCats' | 'ListRecords'>[] =>
  user.communication_status === 'yes'
    ? [
        {
          module_id,
          module_name: 'Planners & Resources',
          screen_name: user.communication_group_status === 'yes' ? 'ListCats' : 'ListRecords',
          iconName: 'Comm',
        },
      ]
    : []
