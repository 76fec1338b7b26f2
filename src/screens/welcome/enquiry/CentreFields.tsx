import { PickerField } from '@/components/blocks/PickerField'
import { useOptions } from '@/components/blocks/useOptions'
import { Services } from '@/services'
import type { Choice, Id } from '@/store/records'

/** A centre is found by its state and its city. */
export interface Place {
  state?: Choice
  city?: Choice
  centre?: Choice
}

interface Props {
  franchise?: Id
  /** The headings of the three fields. */
  labels: [state: string, city: string, centre: string]
  /** What the school calls its centres. */
  noun: string
  place: Place
  onChange(place: Place): void
}

/** Leads to one of the centres. Another state empties the city and the centre, another city the centre. */
export function CentreFields({ franchise, labels, noun, place, onChange }: Props) {
  const { state, city, centre } = place
  const ask = (more: object) => ({ franchiser_id: franchise, ...more })
  const states = useOptions<Choice>(Services.ourCentersStateDropdown, ask({}))
  const cities = useOptions<Choice>(
    Services.ourCentersCityDropdown,
    state ? ask({ state: state.name }) : null,
  )
  const centres = useOptions<Choice>(
    Services.ourCentersSchoolDropdown,
    city ? ask({ city: city.name }) : null,
  )
  return (
    <>
      <PickerField
        required
        label={labels[0]}
        placeholder="Select State"
        options={states}
        value={state?.id}
        onPick={picked => onChange({ state: picked })}
      />
      <PickerField
        required
        label={labels[1]}
        placeholder="Select City"
        options={cities}
        value={city?.id}
        onPick={picked => onChange({ state, city: picked })}
      />
      <PickerField
        required
        label={labels[2]}
        placeholder={`Select ${noun}`}
        options={centres}
        value={centre?.id}
        onPick={picked => onChange({ state, city, centre: picked })}
      />
    </>
  )
}
