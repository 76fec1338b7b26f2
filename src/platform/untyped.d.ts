/**
 * Tells the compiler the shapes of imported modules, cut down to the parts named here.
 */
declare module 'react-dom' {
  export function createPortal(children: React.ReactNode, container: Element): React.ReactPortal
}

declare module 'react-native-razorpay' {
  const RazorpayCheckout: { open(options: object): Promise<{ razorpay_payment_id: string }> }
  export default RazorpayCheckout
}

/**
 * Without a body, whatever such an import gives has the type `any`.
 */
declare module '*.wasm'
