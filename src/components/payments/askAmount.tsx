import { present } from '@/platform/overlays'
import { type InstalmentInfo, type PaymentData, PayPopup } from './PayPopup'

/** Lets the parent set how much of an instalment to pay; gives nothing when they turn back. */
export const askAmount = (info: InstalmentInfo, showPaynow = true) =>
  new Promise<PaymentData | undefined>(resolve => {
    const closeModal = () => {
      close()
      resolve(undefined)
    }
    const close = present(
      <PayPopup info={info} showPaynow={showPaynow} closeModal={closeModal} payNow={resolve} />,
    )
  })
