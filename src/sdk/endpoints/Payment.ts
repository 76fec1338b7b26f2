import type { Endpoints } from '../endpoint'

export const Payment = {
  processFeePayment: 'post process-fee-payment API_URN_PROCESS_FEE_PAYMENT',
  processBillFeePayment: 'post process-bill-fee-payment API_URN_PROCESS_BILL_FEE_PAYMENT',
  paymentOrderStore: 'post payment-order-store API_URN_PAYMENT_ORDER_STORE',
  paymentGatewayList: 'get payment-gateway-list API_URN_PAYMENT_GATEWAY_LIST',
  paymentOrderShow: 'get payment-order-show API_URN_PAYMENT_ORDER_SHOW',
  processPaymentFail: 'post process-payment-fail API_URN_PROCESS_PAYMENT_FAIL',
  processDaycarePayment: 'post process-daycare-payment API_URN_PROCESS_DAYCARE_PAYMENT',
  feePaymentCheckPastInstallment:
    'get fee-payment-cheeck-past-installment API_URN_FEE_PAYMENT_CHECK_PAST_INSTALLMENT',
  feeProcessAdditionalFeePayment:
    'post process-additonal-fee-payment API_URN_FEE_PROCESS_ADDITIONAL_FEE_PAYMENT',
  paymentGatewayDetail: 'get payment-gateway-detail API_URN_PAYMENT_GATEWAY_DETAIL',
  schoolPaymentOrderStoreAdmin: 'post school-payment-order-store API_URN_SCHOOL_PAYMENT_ORDER_STORE_ADMIN',
  schoolPaymentOrderShowAdmin: 'get school-payment-order-show API_URN_SCHOOL_PAYMENT_ORDER_SHOW_ADMIN',
  schoolProcessKitOrderingPaymentAdmin:
    'post process-kit-ordering-payment API_URN_SCHOOL_PROCESS_KIT_ORDERING_PAYMENT_ADMIN',
  schoolProcessPaymentFailAdmin: 'post school-process-payment-fail API_URN_SCHOOL_PROCESS_PAYMENT_FAIL_ADMIN',
  schoolPaymentGatewayListAdmin: 'get school-payment-gateway-list API_URN_SCHOOL_PAYMENT_GATEWAY_LIST_ADMIN',
  schoolPaymentGatewayDetailAdmin:
    'get school-payment-gateway-detail API_URN_SCHOOL_PAYMENT_GATEWAY_DETAIL_ADMIN',
  schoolAdmissionProcessPayment: 'post process-admission-payment API_URN_SCHOOL_ADMISSION_PROCESS_PAYMENT',
  schoolProcessProductOrderPayment:
    'post process-product-payment API_URN_SCHOOL_PROCESS_PRODUCT_ORDER_PAYMENT',
  schoolOrderCreateProductOrder: 'post create-product-order API_URN_SCHOOL_ORDER_CREATE_PRODUCT_ORDER',
  schoolKitOrderCreateKitOrder: 'post create-kit-order API_URN_KIT_ORDER_CREATE_KIT_ORDER',
  schoolKitOrderKitPaymentFail: 'post kit-payment-fail API_URN_KIT_ORDER_KIT_PAYMENT_FAIL',
  schoolKitOrderProcessKitPayment: 'post process-kit-payment API_URN_KIT_ORDER_PROCESS_KIT_PAYMENT',
  parentCreateKitOrder: 'post parent/create-kit-order API_URN_PARENT_CREATE_KIT_ORDER',
  parentKitPayementFail: 'post parent/kit-payment-fail API_URN_PARENT_KIT_PAYEMENT_FAIL',
  parentProcessKitPayement: 'post parent/process-kit-payment API_URN_PARENT_PROCESS_KIT_PAYEMENT',
  parentCreateProductOrder: 'post parent/create-product-order API_URN_PARENT_CREATE_PRODUCT_ORDER',
  parentProductPayementFail: 'post parent/product-payment-fail API_URN_PARENT_PRODUCT_PAYEMENT_FAIL',
  parentProcessProductPayement: 'post parent/process-product-payment API_URN_PARENT_PROCESS_PRODUCT_PAYEMENT',
} satisfies Endpoints
