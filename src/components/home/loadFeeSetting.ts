import { failureText, Services } from '@/services'
import { senderOfAccount } from '@/store'

/** Whether fees and receipts show discounts is the school's choice. */
export async function loadFeeSetting() {
  const send = senderOfAccount()
  try {
    const { data } = await Services.showFeeSettingAdmin<{ discount_fee_receipt?: string }>({})
    send({ type: 'SET_DISC', status: data?.discount_fee_receipt !== 'no' })
  } catch (reason) {
    console.log('The fee setting could not be loaded:', failureText(reason))
  }
}
