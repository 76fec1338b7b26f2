/*
 * Shows both parts in one box. They are positioned absolutely and take up no room, so the box
 * needs a height of its own.
 */
import { View } from 'react-native'
import { TransparentHeader } from './TransparentHeader'
import { TravelDistance } from './TravelDistance'

const nothing = () => {}

export const showcase = {
  title: 'Spare parts, which no screen draws yet',
  states: {
    'a header and the facts of a journey': () => (
      <View style={{ height: 400 }}>
        <TransparentHeader isBack isRight onBack={nothing} />
        <TravelDistance onHistory={nothing} onQrcodePressed={nothing} />
      </View>
    ),
  },
}
