import { View, type ViewStyle } from 'react-native'
import { Press } from '@/components/base/Press'
import { Text } from '@/components/Text'
import { strings } from '@/shared/strings'
import { Styles } from '@/shared/theme'

interface Props {
  title: string
  onAll(): void
  style?: ViewStyle
}

/** The heading of a home's section, with the way to all of it. */
export const SectionHeading = ({ title, onAll, style }: Props) => (
  <View style={[Styles.Home.head, style]}>
    <Text accessibilityRole="header" style={Styles.Home.title}>
      {title}
    </Text>
    <Press name={`${strings.see_all}, ${title}`} hitSlop={12} onPress={onAll}>
      <Text style={Styles.Home.seeallText}>{strings.see_all}</Text>
    </Press>
  </View>
)
