import { useState } from 'react'
import { View } from 'react-native'
import { type Id, type Option, optionText } from '@/components/base/options'
import { Chips } from '@/components/menus/Chips'
import { PickRow } from '@/components/menus/PickRow'
import { alert } from '@/platform/dialogs'
import { Space } from '@/shared/space'
import { sameId } from '@/store/records'

interface Props {
  Title?: string
  DropDownData?: Option[] | null
  placeholder?: string
  /** Its presence makes this a field of one value. */
  SelectedValue?: string
  /** The values that the field starts with. */
  MultipleValues?: Option[]
  /** Receives the JSON text of the ids; a field of one value hands over the id itself. */
  // biome-ignore lint/suspicious/noExplicitAny: an id or a text, as `SelectedValue` says
  onChangeValue?: (value: any) => void
}

/** Collects values one at a time from a menu. */
export function MultipleValDropDown(props: Props) {
  const { DropDownData, placeholder, SelectedValue, MultipleValues = [], onChangeValue } = props
  const isSingle = SelectedValue !== undefined
  const [entries, setEntries] = useState(MultipleValues)
  const [text, setText] = useState(SelectedValue)
  const change = (next: Option[]) => {
    setEntries(next)
    onChangeValue?.(JSON.stringify(next.map(entry => entry.id ?? null)))
  }
  const pick = (entry: Option) => {
    if (!onChangeValue) return alert('No function found')
    const isNew = !entries.some(({ id }) => sameId(id, entry.id))
    if (!isSingle) return change(isNew ? [...entries, entry] : entries)
    setText(optionText(entry))
    onChangeValue((entry.id ?? null) as Id)
  }
  return (
    <View style={{ marginTop: Space.large }}>
      <PickRow
        head={props.Title}
        text={text || placeholder}
        faded={!text}
        data={DropDownData ?? [{ id: null, name: placeholder }]}
        onPress={DropDownData?.length ? undefined : () => alert('No data found')}
        onPick={pick}
      />
      {!isSingle && (
        <Chips entries={entries} onRemove={gone => change(entries.filter(entry => entry !== gone))} />
      )}
    </View>
  )
}
