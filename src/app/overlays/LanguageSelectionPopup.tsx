/*
 * Lets the user pick a language card and confirm it. The choice stays in the component until then;
 * confirming writes it to the storage and afterwards hands it to `setLang`.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { LanguageCards } from '@/components/account/LanguageCards'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Text } from '@/components/Text'
import { alert } from '@/platform/dialogs'
import { Colors } from '@/shared/colors'
import { h } from '@/shared/frame'
import { Space } from '@/shared/space'
import { StorageKeys, setDataInStorage } from '@/store/storageKeys'

/** The first thing that a new user is asked. */
export function LanguageSelectionPopup({ setLang }: { setLang: (code: string) => unknown }) {
  // Undefined until a card is pressed, and `confirm` then only warns.
  const [chosen, setChosen] = useState<string>()
  const confirm = async () => {
    if (!chosen) return alert('Please select a language.')
    // The write comes first: if it fails, `setLang` is not called, so the app does not go on in a
    // language that was not stored.
    await setDataInStorage(StorageKeys.LANGUAGE, chosen)
    await setLang(chosen)
  }
  return (
    <View style={styles.page}>
      <Text kind="name" align="center" style={styles.title}>
        Choose language
      </Text>
      <LanguageCards chosen={chosen} onChoose={setChosen} />
      <SubmitButton title="Confirm" height={Math.max(h(6), 44)} onPr={confirm} />
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, padding: Space.small, paddingBottom: Space.large, backgroundColor: Colors.white },
  title: { marginVertical: Space.large },
})
