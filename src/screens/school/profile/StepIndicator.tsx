import { Fragment } from 'react'
import { StyleSheet, View } from 'react-native'
import { Press } from '@/components/base/Press'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { Radius, Space } from '@/shared/space'
import { StatusColors } from '@/shared/status'

interface Props {
  labels: readonly string[]
  /** Counted from 0. */
  current: number
  onStep(step: number): void
}

/** The numbered steps of a long form, over the name of the one on show. Each can be reached by a press. */
export function StepIndicator({ labels, current, onStep }: Props) {
  const fillOf = (step: number) => ({
    backgroundColor: step <= current ? Colors.themeColor : StatusColors.neutral.tint,
  })
  return (
    <View style={styles.block}>
      <View accessibilityRole="tablist" style={styles.steps}>
        {labels.map((label, step) => (
          <Fragment key={label}>
            {step > 0 && <View style={[styles.line, fillOf(step)]} />}
            <Press
              name={label}
              accessibilityRole="tab"
              accessibilityState={{ selected: step === current }}
              hitSlop={6}
              style={[styles.disc, fillOf(step)]}
              onPress={() => onStep(step)}
            >
              <Text kind="label" tone={step <= current ? 'onSchool' : 'neutral'}>
                {step + 1}
              </Text>
            </Press>
          </Fragment>
        ))}
      </View>
      <Text kind="heading" accessibilityRole="header">
        {labels[current]}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  block: { gap: Space.large },
  steps: { flexDirection: 'row', alignItems: 'center' },
  line: { flex: 1, height: 3 },
  disc: { width: 36, height: 36, alignItems: 'center', justifyContent: 'center', borderRadius: Radius.round },
})
