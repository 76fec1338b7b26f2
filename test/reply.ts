import type { Reply } from '@/services'

/** A good answer, for a test that stands in for an operation itself and needs no sample school. */
export const reply = (data?: unknown, more?: object) => ({ status: 'success', data, ...more }) as Reply<never>
