import { useState } from 'react'
import { View } from 'react-native'
import type { Option } from '@/components/base/options'
import { onOffer } from '@/components/menus/onOffer'
import { TickRow } from '@/components/menus/TickRow'
import { Space } from '@/shared/space'
import type { Id } from '@/store/records'

interface Props {
  data?: Option[] | null
  /** Receives JSON text, "[]" for no section. */
  onSelectSection: (ids: string) => void
}

/** Several of the sections that the screen offers. */
export function MultipleSection({ data, onSelectSection }: Props) {
  const [chosen, setChosen] = useState<Id[]>([])
  return (
    <View style={{ marginTop: Space.large }}>
      <TickRow
        head="Select Section*"
        hint="Select Section"
        noun="Sections"
        data={data}
        // The sections of another class take the old ticks with them.
        chosen={onOffer(chosen, data)}
        onChange={ids => {
          onSelectSection(JSON.stringify(ids))
          setChosen(ids)
        }}
      />
    </View>
  )
}
