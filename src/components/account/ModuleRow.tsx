import { memo } from 'react'
import { Couter } from '@/components/headers/Couter'
import { moderateScale } from '@/shared/frame'
import { getTransaltedModuleName } from '@/shared/text'
import { useStore } from '@/store'
import type { CommonState } from '@/store/common'
import { IconRow } from './IconRow'

/** Reads a count off the store's counters. */
export type UnreadOf = (counters: CommonState) => number

interface Props {
  id: string
  name: string
  icon?: string
  unread?: UnreadOf
  onPress(id: string): void
}

/** A module of the menu. */
export const ModuleRow = memo(({ id, name, unread, onPress, ...row }: Props) => (
  <IconRow
    {...row}
    label={getTransaltedModuleName(name)}
    badge={unread && <Unread of={unread} />}
    onPress={() => onPress(id)}
  />
))

function Unread({ of }: { of: UnreadOf }) {
  const count = useStore(state => of(state.CommonCMPTReducer))
  return count > 0 && <Couter cnt={count} top={-5} left={moderateScale(30)} />
}
