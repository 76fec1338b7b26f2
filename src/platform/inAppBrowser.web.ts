/*
 * Hands the address on to `openUrl`; the color has no use here.
 */
import { openUrl } from './app'

export const openPage = (url: string, _color: string) => openUrl(url)
