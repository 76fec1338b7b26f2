import type { Ask, Rows, Visit } from '../ask'
import { account } from './account'
import { visitors } from './visitors'

type Row<Given> = ((ask: Given) => unknown) | undefined

/** What anybody may ask, signed in or not; a dead token does no harm here. */
export const openRows: Record<string, Row<Visit>> = { ...visitors } satisfies Rows<Visit>

export const signedRows: Record<string, Row<Ask>> = { ...account } satisfies Rows
