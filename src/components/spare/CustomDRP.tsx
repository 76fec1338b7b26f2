import type { Option } from '@/components/base/options'
import { CustomMultipleFunctional } from './CustomMultipleFunctional'

interface Props {
  data?: Option[] | null
  place: string
  defultCustomes?: string | null
  onCustomValueChange?: (ids: string) => void
}

/** `CustomMultipleFunctional` under the names that forms use. */
export const CustomDRP = ({ data, onCustomValueChange, ...rest }: Props) => (
  <CustomMultipleFunctional customData={data} _onItemPress={onCustomValueChange} {...rest} />
)
