import type { Door, StaffReach } from '@/app/routes'
import { AdminModuleCatalogue, type ModuleCatalogueEntry } from '@/shared/modules'
import type { UserRecord } from '@/store/records'

/** A module of the staff's side, and what its screen is opened with. */
export interface AccessibleModule {
  module: ModuleCatalogueEntry<Door<StaffReach>>
  submodules: unknown
}

/** Staff may open what their rights name; administrators everything but what has a place beside the menu. */
export const accessibleModules = ({ userType, rights }: UserRecord): AccessibleModule[] =>
  userType === 'lv_staff'
    ? modulesIn(rights)
    : AdminModuleCatalogue.filter(({ module_id }) => module_id !== '7' && module_id !== '19').map(module => ({
        module,
        submodules: module.sub_module?.map(({ sub_module_id }) => sub_module_id),
      }))

/** The rights are JSON text: what is granted of each module, by the module's id. */
export function grantedIn(rights: unknown): Map<number, unknown> {
  try {
    return new Map(Object.entries(JSON.parse(String(rights)) ?? {}).map(([id, subs]) => [Number(id), subs]))
  } catch {
    return new Map()
  }
}

function modulesIn(rights: unknown) {
  const granted = grantedIn(rights)
  return AdminModuleCatalogue.flatMap(module => {
    const id = Number(module.module_id)
    return granted.has(id) ? [{ module, submodules: granted.get(id) }] : []
  })
}
