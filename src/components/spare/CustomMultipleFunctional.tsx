import type { Option } from '@/components/base/options'
import { ForClassDropdown } from '@/components/menus/ForClassDropdown'

interface Props {
  customData?: Option[] | null
  place: string
  _onItemPress?: (ids: string) => void
  defultCustomes?: string | null
}

/** A whole field over a list of the screen's own, of which several entries are ticked. */
export const CustomMultipleFunctional = ({ _onItemPress, ...rest }: Props) => (
  <ForClassDropdown multipleWithCustom onCustomValueChange={_onItemPress} {...rest} />
)
