/*
 * Answers each call of the phone's push module without reaching any service: permission is
 * refused, there is no token and no message that started the app, and listeners are dropped
 * uncalled.
 */
import type { PushMessage } from './push'

export type { PushMessage }

type Listener = (message: PushMessage) => void
/**
 * Given out as the unsubscribe function, so a caller cleans up here just as on a phone.
 */
const nothingComes = () => {}

/** Nothing pushes messages to a browser. */
export const requestPermission = async () => false
export const getToken = async (): Promise<string | null> => null
export const deleteToken = async () => {}
export const onTokenRefresh = (_listener: (token: string) => void) => nothingComes
export const onMessage = (_listener: Listener) => nothingComes
export const acceptInBackground = () => {}
export const onOpened = (_listener: Listener) => nothingComes
export const initialMessage = async (): Promise<PushMessage | null> => null
