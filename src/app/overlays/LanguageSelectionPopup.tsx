import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { Press } from '@/components/base/Press'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Text } from '@/components/Text'
import { alert } from '@/platform/dialogs'
import { Colors, inkOf, pSBC } from '@/shared/colors'
import { Fonts } from '@/shared/fonts'
import { h, textH } from '@/shared/frame'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { languages } from '@/shared/strings'
import { StorageKeys, setDataInStorage } from '@/store/storageKeys'

/** The first thing that a new user is asked. */
export function LanguageSelectionPopup({ setLang }: { setLang: (code: string) => unknown }) {
  const [chosen, setChosen] = useState<string>()
  const confirm = async () => {
    if (!chosen) return alert('Please select a language.')
    await setDataInStorage(StorageKeys.LANGUAGE, chosen)
    await setLang(chosen)
  }
  return (
    <View style={styles.page}>
      <Text style={styles.title}>Choose language</Text>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.cards}>
        {languages.map(({ code, label }) => (
          <LanguageCard
            key={code}
            {...{ code, label }}
            isChosen={code === chosen}
            onPress={() => setChosen(code)}
          />
        ))}
      </ScrollView>
      <SubmitButton title="Confirm" height={Math.max(h(6), 44)} onPr={confirm} />
    </View>
  )
}

interface CardProps {
  code: string
  label: string
  isChosen: boolean
  onPress: () => void
}

function LanguageCard({ code, label, isChosen, onPress }: CardProps) {
  return (
    <Press
      name={label}
      fade={0.8}
      accessibilityRole="radio"
      accessibilityState={{ selected: isChosen }}
      style={[styles.card, isChosen && { backgroundColor: pSBC(0.7, Colors.themeColor) }]}
      onPress={onPress}
    >
      <View style={styles.sign}>
        <AppSvgIcon name={code} customsize size={35} fill={isChosen ? inkOf() : '#B4B4B4'} />
      </View>
      <Text numberOfLines={1} adjustsFontSizeToFit style={styles.label}>
        {label}
      </Text>
    </Press>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, padding: h(1), paddingBottom: 15, backgroundColor: Colors.white },
  title: { marginVertical: 20, fontFamily: Fonts.Medium, fontSize: textH(2), textAlign: 'center' },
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
