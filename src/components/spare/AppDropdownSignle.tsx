import { useState } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import type { Id, Option } from '@/components/base/options'
import { PickRow } from '@/components/menus/PickRow'
import { sameId } from '@/store/records'

interface Props {
  label?: string
  placeholder?: string
  data?: Option[] | null
  onItemPress: (id: Id) => void
  containerStyle?: StyleProp<ViewStyle>
}

/** Schools, students and plain options keep their key in different fields; a key of 0 is none. */
const keyOf = (entry: Option) => (entry.id || entry.school_id || entry.student_id || entry.value) as Id

/** A form's field that keeps the text of its pick, as long as the picked entry is on offer. */
export function AppDropdownSignle({ label, placeholder, data, onItemPress, containerStyle }: Props) {
  const [picked, setPicked] = useState<{ id: Id; text: string }>()
  const isGone = data?.length && !data.some(entry => sameId(keyOf(entry), picked?.id))
  const text = isGone ? undefined : picked?.text
  return (
    <View style={containerStyle}>
      <PickRow
        head={label}
        text={text || placeholder}
        faded={!text}
        data={data}
        onPick={entry => {
          onItemPress(keyOf(entry))
          setPicked({ id: keyOf(entry), text: entry.extraFeild })
        }}
      />
    </View>
  )
}
