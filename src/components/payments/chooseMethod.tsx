import type { Choice, Gateway } from '@/payments/payment'
import { present } from '@/platform/overlays'
import { Gatewaylist } from './Gatewaylist'

/** Lets the payer pick a method over whatever is shown; gives nothing when they turn back. */
export const chooseMethod = (gateWayList: Gateway[]) =>
  new Promise<Choice | undefined>(resolve => {
    const end = (choice?: Choice) => {
      close()
      resolve(choice)
    }
    const close = present(
      <Gatewaylist
        gateWayList={gateWayList}
        closeModal={end}
        createOrder={(gateway, hide, method) => end({ gateway, hide, method })}
      />,
    )
  })
