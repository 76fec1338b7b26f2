import { useMemo } from 'react'
import {
  type AccessFlags,
  accessMessage,
  defaultPermissions,
  retriveCrudRightOfSingleModules,
} from '@/shared/rights'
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

/** The rights of the signed-in user on one module, as they are when the screen opens. */
export function useAccess(module: string, sub: string, third?: string): Access {
  const isAdmin = useStore(state => state.UserReducer.isAdmin)
  return useMemo(() => {
    const flags = retriveCrudRightOfSingleModules(module, sub, third) ?? defaultPermissions
    const may = (flag: Flag) => isAdmin || flags[flag]
    return {
      flags,
      isAdmin,
      may,
      guard: (flag, act, refusal = refusals[flag] ?? "you don't have access to this") =>
        may(flag) ? act() : accessMessage(refusal),
    }
  }, [isAdmin, module, sub, third])
}
