/*
 * Opens every route as four accounts, teacher and admin both on the staff side.
 */
import { openEveryRoute } from './everyRoute'

openEveryRoute({ guest: 'root', parent: 'parent', teacher: 'staff', admin: 'staff' })
