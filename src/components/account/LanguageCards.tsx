import { ScrollView, StyleSheet, View } from 'react-native'
import { Press } from '@/components/base/Press'
import { Text } from '@/components/Text'
import { Colors, inkOf, tintOf } from '@/shared/colors'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Radius, Space } from '@/shared/space'
import { StatusColors } from '@/shared/status'
import { languages } from '@/shared/strings'

interface Props {
  chosen?: string
  onChoose(code: string): void
}

/** Every language of the app under its own name. */
export const LanguageCards = ({ chosen, onChoose }: Props) => (
  <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.cards}>
    {languages.map(({ code, label }) => {
      const isChosen = code === chosen
      return (
        <Press
          key={code}
          name={label}
          fade={0.8}
          accessibilityRole="radio"
          accessibilityState={{ selected: isChosen }}
          style={[styles.card, isChosen && { backgroundColor: tintOf() }]}
          onPress={() => onChoose(code)}
        >
          <View style={styles.sign}>
            <AppSvgIcon
              name={code}
              customsize
              size={35}
              fill={isChosen ? inkOf() : StatusColors.neutral.fill}
            />
          </View>
          <Text numberOfLines={1} adjustsFontSizeToFit kind="name">
            {label}
          </Text>
        </Press>
      )
    })}
  </ScrollView>
)

const styles = StyleSheet.create({
  cards: { flexDirection: 'row', flexWrap: 'wrap', gap: Space.medium, paddingBottom: Space.small },
  card: {
    flexBasis: '30%',
    flexGrow: 1,
    height: 125,
    padding: Space.small,
    borderRadius: Radius.medium,
    justifyContent: 'space-between',
    backgroundColor: Colors.BackGroundColorFirst,
  },
  sign: { alignSelf: 'flex-end' },
})
