import { registerRootComponent } from 'expo'
import { Text } from 'react-native'

/** What any app of this toolkit costs: ours is measured against it. */
registerRootComponent(() => <Text>Ready</Text>)
