import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { FieldRow } from '@/components/base/FieldRow'
import { Glyph } from '@/components/base/Glyph'
import { type Option, optionText } from '@/components/base/options'
import { Sheet } from '@/components/base/Sheet'
import { Retry } from '@/components/blocks/Retry'
import type { Options } from '@/components/blocks/useOptions'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { h } from '@/shared/frame'
import { Space } from '@/shared/space'
import { type Id, sameId } from '@/store/records'
import { AllRow } from './AllRow'
import { Chips } from './Chips'
import { OptionSearch } from './OptionSearch'
import { notOnOffer, onOffer, toggled } from './onOffer'

interface Props {
  label?: string
  required?: boolean
  /** Shown while nothing is chosen. */
  hint?: string
  /** From `useOptions`, or a plain list. */
  options: Options<Option>
  single?: boolean
  loading?: boolean
  chosen: Id[]
  /** Of several choices, those that aren't on offer are handed back behind the others. */
  onChange: (chosen: Id[]) => void
}

/** Searched for, a long list still finds its entry in a moment; a short one is seen at a glance. */
const searchedFrom = 9

/** A field that opens its options in a sheet; several choices stand below it as chips. */
export function ChoiceField(props: Props) {
  const { label, required, hint = 'Select', options, single, loading, chosen } = props
  const [isOpen, setOpen] = useState(false)
  const counted = onOffer(chosen, options)
  const isChosen = ({ id }: Option) => counted.some(each => sameId(each, id))
  const entries = options.filter(isChosen)
  const hasAll = options.length > 0 && entries.length === options.length
  const isPartial = options.failure && options.length > 0
  const isLong = options.length >= searchedFrom
  const close = () => setOpen(false)
  const change = (ids: Id[]) => props.onChange(single ? ids : [...ids, ...notOnOffer(chosen, options)])
  return (
    <View>
      <FieldRow
        head={label}
        required={required}
        text={entries.length === 0 ? hint : single ? optionText(entries[0]) : `${entries.length} selected`}
        faded={entries.length === 0}
        busy={loading ?? options.loading}
        failure={isPartial ? undefined : options.failure}
        onPress={() => (options.failure && !isPartial ? options.retry?.() : setOpen(true))}
        right={<Glyph name="down" size={20} color={Colors.blackColor} />}
      />
      {isPartial && <Retry reason={options.failure} onPress={() => options.retry?.()} />}
      {!single && <Chips entries={entries} onRemove={entry => change(toggled(counted, entry.id))} />}
      <Sheet open={isOpen} onClose={close} height={isLong ? h(80) : 'content'}>
        <Text kind="heading" style={styles.title}>
          {label}
        </Text>
        {!single && options.length > 0 && (
          <AllRow
            hasAll={hasAll}
            onPress={() => change(hasAll ? [] : options.flatMap(option => option.id ?? []))}
          />
        )}
        <OptionSearch
          options={options}
          many={!single}
          searchable={isLong}
          inline={!isLong}
          isChosen={isChosen}
          onPress={option => {
            if (single) close()
            if (!single || !isChosen(option)) change(toggled(single ? [] : counted, option.id))
          }}
        />
        {!single && <SubmitButton title="Done" onPr={close} marginTop="auto" />}
      </Sheet>
    </View>
  )
}

const styles = StyleSheet.create({
  title: { paddingBottom: Space.small },
})
