import type { ViewStyle } from 'react-native'
import { Glyph } from '@/components/base/Glyph'
import { ownStyle } from '@/components/base/options'
import { Corner, RoundButton } from '@/components/base/RoundButton'
import { Colors } from '@/shared/colors'
import { textH } from '@/shared/frame'
import { accessMessage } from '@/shared/rights'

interface Props extends ViewStyle {
  /** The refusal, where the screen has its own. */
  text?: string
}

/** Stands in the add button's place where the user may not add; a press says so. */
export function DisabledButton({ text = "Sorry! You don't have the permission to add.", ...props }: Props) {
  const { backgroundColor, ...place } = ownStyle(props)
  return (
    <Corner style={place}>
      <RoundButton
        name="Add"
        color={typeof backgroundColor === 'string' ? backgroundColor : Colors.offColor}
        onPress={() => accessMessage(text)}
      >
        <Glyph name="plus" size={textH(4)} color={Colors.white} />
      </RoundButton>
    </Corner>
  )
}
