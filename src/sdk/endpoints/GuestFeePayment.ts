import type { Endpoints } from '../endpoint'

export const GuestFeePayment = {
  guestFeePaymentUserData: 'get guest-fee-payment-user-data API_URN_GUEST_FEE_PAYMENT_USER_DATA',
  guestFeePaymentVerifyPhone: 'post guest-fee-payment-verify-phone API_URN_GUEST_FEE_PAYMENT_VERIFY_PHONE',
  guestFeePaymentGateway: 'post guest-fee-payment-gateway API_URN_GUEST_FEE_PAYMENT_GATEWAY',
  guestFeePaymentOrder: 'post guest-fee-payment-order API_URN_GUEST_FEE_PAYMENT_ORDER',
  guestFeePaymentProcess: 'post guest-process-fee-payment API_URN_GUEST_FEE_PAYMENT_PROCESS',
  guestFeePaymentFail: 'post guest-payment-fail API_URN_GUEST_FEE_PAYMENT_FAIL',
} satisfies Endpoints
