import { type ReactNode, useRef } from 'react'
import { FieldRow } from '@/components/base/FieldRow'
import type { Option } from '@/components/base/options'
import { Retry } from '@/components/blocks/Retry'
import type { Options } from '@/components/blocks/useOptions'
import type { Id } from '@/store/records'
import { MultiMenu, type MultiMenuHandle } from './MultiMenu'
import { notOnOffer, onOffer } from './onOffer'

interface Props {
  head?: ReactNode
  /** Shown while nothing is chosen. */
  hint: string
  /** What is counted: "Items" reads "Items (2 selected)". */
  noun: string
  /** From `useOptions`, or a plain list. */
  data?: Options<Option> | null
  chosen: Id[]
  /** Those that aren't on offer are handed back behind the others. */
  onChange: (chosen: Id[]) => void
}

/** A field row that tells how many entries of its menu are ticked. */
export function TickRow({ head, hint, noun, data, chosen, onChange }: Props) {
  const menu = useRef<MultiMenuHandle>(null)
  const count = onOffer(chosen, data).length
  const isPartial = data?.failure && data.length > 0
  return (
    <>
      <FieldRow
        head={head}
        faded={count === 0}
        text={count ? `${noun} (${count} selected)` : hint}
        busy={data?.loading}
        failure={isPartial ? undefined : data?.failure}
        onPress={() => (data?.failure && !isPartial ? data.retry?.() : menu.current?.showMenu())}
        right={
          <MultiMenu
            ref={menu}
            data={data}
            chosen={chosen}
            onChange={ids => onChange([...ids, ...notOnOffer(chosen, data)])}
          />
        }
      />
      {isPartial && <Retry reason={data.failure} onPress={() => data.retry?.()} />}
    </>
  )
}
