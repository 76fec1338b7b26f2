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
        // The way back comes with the press or the phone's key, which is no choice.
        closeModal={() => end()}
        createOrder={(gateway, hide, method) => end({ gateway, hide, method })}
      />,
    )
  })
