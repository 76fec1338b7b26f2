import { Glyph } from '@/components/base/Glyph'
import { Corner, RoundButton } from '@/components/base/RoundButton'
import { Colors, inkOn } from '@/shared/colors'
import { textH } from '@/shared/frame'

/** The floating "+" of a list. */
export const AddButton = ({ go }: { go?: () => void }) => (
  <Corner>
    <RoundButton name="Add" onPress={go}>
      <Glyph name="plus" size={textH(4)} color={inkOn(Colors.themeColor)} />
    </RoundButton>
  </Corner>
)
