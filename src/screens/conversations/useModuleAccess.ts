import { useEffect } from 'react'
import { useAccess } from '@/components/blocks/useAccess'
import { hideSplash } from '@/platform/app'
import { type Right, rightIds } from '@/shared/modules'
import { rightsTo } from '@/shared/rights'
import { useStore } from '@/store'

/** The modules of an account are the keys of a JSON text, which may be missing, broken or "null". */
function holdsModule(rights: unknown, module: string) {
  try {
    return Object.keys(JSON.parse(`${rights}`) ?? {}).some(key => Number(key) === Number(module))
  } catch {
    return false
  }
}

/** The rights on a list of conversations, and `hasAccess`: whether the account has the module at all. */
export function useModuleAccess(right: Right) {
  const access = useAccess(right)
  const rights = useStore(state => state.UserReducer.userData.rights)
  // Such a list may be the first screen that a member of the staff sees.
  useEffect(() => void hideSplash(), [])
  const isGranted = rightsTo(right) !== undefined && holdsModule(rights, rightIds[right][0])
  return { access, hasAccess: access.isAdmin || isGranted }
}
