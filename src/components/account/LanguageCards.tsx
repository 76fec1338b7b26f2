import { ScrollView, StyleSheet, View } from 'react-native'
import { Press } from '@/components/base/Press'
import { Text } from '@/components/Text'
import { Colors, inkOf, pSBC } from '@/shared/colors'
import { Fonts } from '@/shared/fonts'
import { textH } from '@/shared/frame'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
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
          style={[styles.card, isChosen && { backgroundColor: pSBC(0.7, Colors.themeColor) }]}
          onPress={() => onChoose(code)}
        >
          <View style={styles.sign}>
            <AppSvgIcon name={code} customsize size={35} fill={isChosen ? inkOf() : '#B4B4B4'} />
          </View>
          <Text numberOfLines={1} adjustsFontSizeToFit style={styles.label}>
            {label}
          </Text>
        </Press>
      )
    })}
  </ScrollView>
)

const styles = StyleSheet.create({
  cards: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, paddingBottom: 10 },
  card: {
    flexBasis: '30%',
    flexGrow: 1,
    height: 125,
    padding: 10,
    borderRadius: 10,
    justifyContent: 'space-between',
    backgroundColor: '#F3F4F8',
  },
  sign: { alignSelf: 'flex-end' },
  label: { fontFamily: Fonts.Medium, fontSize: textH(2), letterSpacing: 0.5 },
})
