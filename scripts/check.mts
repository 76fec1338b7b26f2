/*
 * Waits for all quick steps, then hands close their results in order.
 */
import { close, quickSteps } from './steps'

close(await Promise.all(quickSteps()))
