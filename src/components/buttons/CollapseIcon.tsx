import { StyleSheet } from 'react-native'
import { Glyph } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'
import { shadow } from '@/components/base/shadow'
import { Colors } from '@/shared/colors'
import { textH } from '@/shared/frame'
import { Radius } from '@/shared/space'

interface Props {
  isExpanded?: boolean
  onPress?: () => void
}

/** The round control that opens and folds what it stands on. */
export const CollapseIcon = ({ isExpanded, onPress }: Props) => (
  <Press
    name={isExpanded ? 'Show less' : 'Show more'}
    accessibilityState={{ expanded: isExpanded }}
    onPress={onPress}
    style={styles.round}
  >
    <Glyph name={isExpanded ? 'up' : 'down'} size={textH(3.3)} />
  </Press>
)

const styles = StyleSheet.create({
  round: {
    position: 'absolute',
    zIndex: 3,
    width: textH(6.5),
    height: textH(6.5),
    borderRadius: Radius.round,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
    ...shadow,
    elevation: 2,
  },
})
