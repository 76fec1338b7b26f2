import { View } from 'react-native'
import { OutlineButton } from '@/components/buttons/OutlineButton'
import { HeaderSecond } from '@/components/headers/HeaderSecond'
import { AppText } from '@/components/html/AppText'
import { Colors } from '@/shared/colors'
import { TextBoxWithLable } from './TextBoxWithLable'

const note = 'Fees are due, see https://school.example/fees for the plan.'

export const showcase = {
  title: 'Sign-in fields',
  states: {
    greeting: () => <HeaderSecond />,
    'on the colour': () => (
      <View style={{ padding: 20, borderRadius: 20, backgroundColor: Colors.themeColor }}>
        <TextBoxWithLable lable="User name" IconName="Profile" placeholder="Enter user name" />
        <TextBoxWithLable lable="Password" IconName="Profile" defultValue="secret" secureTextEntry />
        <OutlineButton title="Login" onPress={() => {}} />
      </View>
    ),
    'a text with links': () => (
      <AppText withLable title="Notes">
        {note}
      </AppText>
    ),
  },
}
