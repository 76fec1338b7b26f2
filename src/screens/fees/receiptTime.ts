/** The service needs this long, in ms, to make the receipt of a payment; the lists are loaded anew only then. */
export const receiptTime = 5000
