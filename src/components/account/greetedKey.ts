import type { UserRecord } from '@/store/records'

/** Under this key the phone keeps that it has greeted an account on its birthday. */
export const greetedKey = ({ user_id }: UserRecord) => `isBirthdayWished${user_id}`
