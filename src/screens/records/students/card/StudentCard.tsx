import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Dialog } from '@/components/base/Dialog'
import { QuietButton } from '@/components/buttons/QuietButton'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { useSaveFile } from '@/components/files/useSaveFile'
import { compressImage, inAddress } from '@/platform/files'
import { WebPage } from '@/platform/webPage'
import { h } from '@/shared/frame'
import { pause } from '@/shared/pause'
import { strings } from '@/shared/strings'
import { ButtonPair } from '../../ButtonPair'
import { type CardHolder, cardPage } from './cardPage'

/** How long the card waits for the photo, in ms. */
const patience = 5000

/** None where there is no photo, or it can't be loaded: the card shows it. */
async function photoOf({ picture }: CardHolder) {
  const photo = picture && (await compressImage(picture))
  return photo ? inAddress(photo) : undefined
}

const bytesOf = (address: string) =>
  Uint8Array.from(atob(address.split(',')[1]), letter => letter.charCodeAt(0))

/** The student's card as it will be saved. */
export function StudentCard({ holder, onClose }: { holder: CardHolder; onClose(): void }) {
  const [html, setHtml] = useState('')
  const [card, setCard] = useState<string>()
  const save = useSaveFile()
  // biome-ignore lint/correctness/useExhaustiveDependencies: the card stays as it was when it was asked for
  useEffect(() => {
    Promise.race([photoOf(holder).catch(() => undefined), pause(patience)]).then(photo =>
      setHtml(cardPage(holder, photo || undefined)),
    )
  }, [])
  return (
    <Dialog onClose={onClose}>
      <View style={styles.card}>{!!html && <WebPage source={{ html }} onMessage={setCard} />}</View>
      <ButtonPair>
        <QuietButton title="Close" onPr={onClose} />
        <SubmitButton
          title={strings.save}
          isLoading={!card}
          onPr={() => card && save(`Card_${holder.name}_${Date.now()}.jpg`, () => bytesOf(card))}
        />
      </ButtonPair>
    </Dialog>
  )
}

const styles = StyleSheet.create({ card: { height: h(55) } })
