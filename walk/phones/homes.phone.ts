/*
 * Signs in every sample account, then presses through the windows, in one started app.
 */
import { greetEverybody, pressOn } from './everyRoute'
import { phone } from './phone'

beforeAll(phone.start)
afterAll(phone.closeWindow)

greetEverybody()
pressOn()
