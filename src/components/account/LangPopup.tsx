import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Layer } from '@/components/base/Layer'
import { useWindowInsets } from '@/components/base/useInsets'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { HeaderBar } from '@/components/headers/HeaderBar'
import { restart, showSplash } from '@/platform/app'
import { alert } from '@/platform/dialogs'
import * as storage from '@/platform/storage'
import { Colors } from '@/shared/colors'
import { h } from '@/shared/frame'
import { Space } from '@/shared/space'
import { getDataFromStorage, StorageKeys } from '@/store/storageKeys'
import { LanguageCards } from './LanguageCards'

/** Changes the language of the app, which starts anew in it. */
export function LangPopup({ closeModal }: { closeModal(): void }) {
  const { bottom } = useWindowInsets()
  const [chosen, setChosen] = useState<string>()
  useEffect(() => {
    getDataFromStorage(StorageKeys.LANGUAGE).then(stored => setChosen(old => old ?? stored))
  }, [])

  const confirm = async () => {
    if (!chosen) return alert('Please select a language.')
    closeModal()
    try {
      await storage.set(StorageKeys.LANGUAGE, chosen)
    } catch (failure) {
      return console.error('Storage error:', failure)
    }
    showSplash()
    await restart()
  }
  return (
    <Layer onClose={closeModal}>
      <View style={[styles.page, { paddingBottom: bottom }]}>
        <HeaderBar isBack title="Select Language" onBack={closeModal} />
        <View style={styles.content}>
          <LanguageCards chosen={chosen} onChoose={setChosen} />
          <SubmitButton title="Confirm" height={Math.max(h(5.5), 44)} onPr={confirm} />
        </View>
      </View>
    </Layer>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { flex: 1, padding: Space.medium },
})
