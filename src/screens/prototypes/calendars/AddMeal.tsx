/*
 * Shows a mock meal calendar with a switch for flexible dates and a list of sample classes under
 * it. The switch is the one piece of state this screen keeps, and it changes nothing but its own
 * look.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { Glyph } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { Radius, Space } from '@/shared/space'
import { inkFor } from '@/shared/textKinds'
import { Card, SameRows } from '../parts/Card'
import { SampleRow } from '../parts/rows'
import { nothing, Sketch } from '../parts/Sketch'
import { MealMonth } from './MealMonth'

export function AddMeal({ navigation }: StaffScreen<'AddMeal'>) {
  // Starts on. Each press stores the opposite, so a second press turns it off again, unlike a
  // usual radio button, which stays chosen.
  const [isFlexible, setFlexible] = useState(true)
  // The glyph and the accessibility state both come from isFlexible, so what is drawn and what a
  // screen reader announces stay in step.
  return (
    <Sketch header={<SimpleHeader isBack title="Meal Calender" onBack={navigation.goBack} />}>
      <Card>
        <MealMonth />
        <Press
          accessibilityRole="radio"
          accessibilityState={{ checked: isFlexible }}
          style={[styles.pill, { backgroundColor: Colors.themeColor }]}
          onPress={() => setFlexible(!isFlexible)}
        >
          <Glyph name={isFlexible ? 'dot' : 'ring'} color={inkFor('onSchool')} />
          <Text kind="label" tone="onSchool">
            Flexible with dates
          </Text>
        </Press>
      </Card>
      <SameRows times={4}>
        <SampleRow number={1} name="Class 1" lines={['17 Nov']} onPress={nothing} />
      </SameRows>
    </Sketch>
  )
}

/**
 * The background colour is not set here but beside the style, where it is read on each render.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: Space.small,
    minHeight: 44,
    paddingHorizontal: Space.large,
    borderRadius: Radius.round,
  },
})
