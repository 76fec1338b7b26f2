/*
 * Hands close the results of all quick steps, in their order.
 */
import { close, quickSteps } from './steps'

Promise.all(quickSteps()).then(close)
