import { parseIds } from '@/components/base/options'
import { ParentModuleCatalogue } from '@/shared/modules'

/** The modules that an account has the right to, in the order of the catalogue. */
export function modulesOf(rights: unknown) {
  const ids = parseIds(rights).map(String)
  return ParentModuleCatalogue.filter(({ module_id }) => ids.includes(module_id))
}
