import { lazy } from 'react'

/** Zooming takes the largest packages of the app: their code comes when a picture is first opened. */
const fetchCode = () => import('./ZoomPager')

export const ZoomPager = lazy(async () => ({ default: (await fetchCode()).ZoomPager }))
export const ZoomFrame = lazy(async () => ({ default: (await fetchCode()).ZoomFrame }))
