import { device } from './rig/device'

// The app reads the window's size once, with its code: the smallest phone needs a start of its own.
device.size = { width: 320, height: 568 }
const { greetEverybody, openEveryRoute, pressOn } = require('./everyRoute') as typeof import('./everyRoute')

openEveryRoute({ guest: 'root', parent: 'parent', admin: 'staff' })
if (!process.env.WALK_ROUTES) {
  greetEverybody()
  pressOn()
}
