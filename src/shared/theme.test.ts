/*
 * Checks that styles follow a changed school colour, and that text on a light one turns black.
 */
import { Colors } from './colors'
import { Styles } from './theme'

test("styles in the school's colour follow it", () => {
  const before = Colors.themeColor
  Colors.themeColor = '#0B3D91'
  expect([Styles.Login.loginButton.backgroundColor, Styles.Profile.classText2.color]).toEqual([
    '#0B3D91',
    '#0B3D91',
  ])
  Colors.themeColor = '#FFD600'
  expect([Styles.Login.loginButton.backgroundColor, Styles.Login.loginButtonText.color]).toEqual([
    '#FFD600',
    Colors.blackColor,
  ])
  // Colors is shared, so the earlier value is put back.
  Colors.themeColor = before
})
