import { greetEverybody, openEveryWindow } from './everyRoute'
import { phone } from './phone'

beforeAll(phone.start)
afterAll(phone.closeWindow)

greetEverybody()
openEveryWindow()
