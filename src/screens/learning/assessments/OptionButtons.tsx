/*
 * Draws a lettered button for each option and colours it by choice or, in a review, by whether it
 * is right. It keeps no state: the chosen positions come in, and a press only reports the position
 * pressed, leaving the caller to work out the new answer.
 */
import { StyleSheet, View } from 'react-native'
import { Press } from '@/components/base/Press'
import { shadow } from '@/components/base/shadow'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { Radius, Space } from '@/shared/space'
import { StatusColors } from '@/shared/status'
import type { Answer } from './answerQueue'
import { letterOf } from './questions'

interface Props {
  count: number
  /**
   * Positions count from 1, as they do in the list of right ones.
   */
  chosen: Answer
  isMultiple?: boolean
  /** In a review: these are green, and other chosen ones red. */
  right?: Answer
  /**
   * Left out in a review, where the buttons then get neither a press nor a role.
   */
  onPress?: (position: number) => void
}

/** The lettered options of a question. */
export const OptionButtons = ({ count, chosen, isMultiple, right = [], onPress }: Props) => (
  <View style={styles.options}>
    {Array.from({ length: count }, (_, at) => at + 1).map(position => {
      const isChosen = chosen.includes(position)
      // With 2 right and 2 and 3 chosen, 2 is good, 3 is bad and 1 has no verdict. The check on
      // the length keeps chosen options from turning bad during a sitting, where no right ones are
      // given.
      const verdict = right.includes(position) ? 'good' : isChosen && right.length > 0 ? 'bad' : undefined
      // A verdict goes before the choice. The border takes this same colour unless the option has
      // a verdict and was chosen, so in a review the outline marks the student's own choices, and
      // a right option that was missed has only the tint.
      const ground = verdict ? StatusColors[verdict].tint : isChosen ? Colors.themeColor : Colors.white
      return (
        <Press
          key={position}
          name={`Option ${letterOf(position)}`}
          accessibilityRole={onPress && (isMultiple ? 'checkbox' : 'radio')}
          aria-checked={isChosen}
          fade={0.8}
          style={[
            styles.option,
            {
              backgroundColor: ground,
              borderColor: verdict && isChosen ? StatusColors[verdict].ink : ground,
            },
          ]}
          onPress={onPress && (() => onPress(position))}
        >
          <Text kind="title" tone={verdict ?? (isChosen ? 'onSchool' : 'plain')}>
            {letterOf(position)}
          </Text>
        </Press>
      )
    })}
  </View>
)

const styles = StyleSheet.create({
  options: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: Space.large },
  option: {
    width: 52,
    height: 52,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: Radius.medium,
    ...shadow,
  },
})
