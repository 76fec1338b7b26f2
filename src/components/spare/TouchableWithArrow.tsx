import { FieldRow } from '@/components/base/FieldRow'
import { Glyph } from '@/components/base/Glyph'
import { Colors } from '@/shared/colors'

interface Props {
  lable?: string
  /** The value as the screen writes it. */
  date?: string
  onPressDate?: () => void
}

/** A caption over a date that opens a picker of the screen's own. */
export const TouchableWithArrow = ({ lable, date, onPressDate }: Props) => (
  <FieldRow
    head={lable}
    text={date}
    onPress={() => onPressDate?.()}
    right={<Glyph name="down" size={20} color={Colors.blackColor} />}
  />
)
