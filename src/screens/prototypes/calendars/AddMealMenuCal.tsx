/*
 * Shows a mock day of meals under the sample month. The calendar and its round button come first,
 * then one titled card for each meal; apart from the back arrow, the button's action is empty.
 */
import { StyleSheet, View } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { Press } from '@/components/base/Press'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { Radius, Space } from '@/shared/space'
import { Card } from '../parts/Card'
import { nothing, Sketch } from '../parts/Sketch'
import { MealMonth } from './MealMonth'

/**
 * The inner View makes the card and the button one child of the page. Without it the page's gap
 * would come between them and the button would no longer overlap the card.
 */
export const AddMealMenuCal = ({ navigation }: StaffScreen<'AddMealMenuCal'>) => (
  <Sketch header={<SimpleHeader isBack title="Meal Calender" onBack={navigation.goBack} />}>
    <View>
      <Card>
        <MealMonth />
      </Card>
      <Press
        name="Calendar"
        hitSlop={8}
        style={[styles.knob, { backgroundColor: Colors.themeColor }]}
        onPress={nothing}
      />
    </View>
    <Meal name="Brunch" subName="Poha" time="10:32AM" />
    <Meal name="Mid-day Meal" subName="roti-sabji" time="01:30PM" />
    <Meal name="Dinner" subName="Salad" time="07:30PM" />
  </Sketch>
)

/**
 * Returns a fragment, so the heading and the card are separate children of the page and get its
 * gap between them.
 */
const Meal = ({ name, subName, time }: { name: string; subName: string; time: string }) => (
  <>
    <Text kind="heading">{name}</Text>
    <Card>
      <View style={styles.dish}>
        <View style={styles.picture} />
        <View>
          <Text kind="name">{subName}</Text>
          <Text kind="detail">{time}</Text>
        </View>
      </View>
    </Card>
  </>
)

/**
 * The knob's negative margin is half its height, 28 / 2 = 14, so it sits half over the card's
 * lower edge. The hitSlop of 8 above widens the touch area to 28 + 8 + 8 = 44.
 */
const styles = StyleSheet.create({
  knob: {
    alignSelf: 'center',
    width: 28,
    height: 28,
    marginTop: -14,
    borderRadius: Radius.round,
    elevation: 10,
  },
  dish: { flexDirection: 'row', alignItems: 'center', gap: Space.medium },
  picture: {
    width: 56,
    height: 56,
    borderRadius: Radius.small,
    backgroundColor: Colors.BackGroundColorFirst,
  },
})
