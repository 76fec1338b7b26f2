import { useMemo } from 'react'
import type { Right } from '@/shared/modules'
import { type AccessFlags, accessMessage, defaultPermissions, rightsTo } from '@/shared/rights'
import { useStore } from '@/store'

type Flag = keyof AccessFlags

const refusals: Partial<Record<Flag, string>> = {
  hasListAccess: "Sorry! You don't have the permission to access the list.",
  hasViewAccess: "Sorry! You don't have the permission to view.",
  hasAddAccess: "Sorry! You don't have the permission to add.",
  hasEditAccess: "Sorry! You don't have the permission to edit.",
  hasUpdateAccess: "Sorry! You don't have the permission to update.",
  hasDeleteAccess: "Sorry! You don't have the permission to delete.",
}

export interface Access {
  flags: AccessFlags
  isAdmin: boolean
  may(flag: Flag): boolean
  /** Does what the user may do, and says so where the user may not. */
  guard(flag: Flag, act: () => void, refusal?: string): void
}

/** What the signed-in user may do with `students`, or whatever else `rightIds` names, when the screen opens. */
export function useAccess(right: Right): Access {
  const isAdmin = useStore(state => state.UserReducer.isAdmin)
  return useMemo(() => {
    const flags = rightsTo(right) ?? defaultPermissions
    const may = (flag: Flag) => isAdmin || flags[flag]
    return {
      flags,
      isAdmin,
      may,
      guard: (flag, act, refusal = refusals[flag] ?? "you don't have access to this") =>
        may(flag) ? act() : accessMessage(refusal),
    }
  }, [isAdmin, right])
}
