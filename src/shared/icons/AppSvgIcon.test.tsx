/*
 * Renders an icon under a known name, an unknown one and one that plain objects inherit, and
 * checks that all three take the same size.
 */
import { render } from '@testing-library/react-native'
import { StyleSheet } from 'react-native'
import { moderateScale } from '@/shared/frame'
import { AppSvgIcon } from './AppSvgIcon'

const usual = moderateScale(23.5)

test.each([
  ['its usual size', { height: 10, width: 10, size: 10 }, usual, usual],
  ['one side for both', { customsize: true, size: 30 }, 30, 30],
  ['a side of its own', { customsize: true, size: 30, width: 50 }, 30, 50],
])('an icon takes %s, also when its name is unknown', (_case, sizes, height, width) => {
  for (const name of ['bell', 'no such icon', 'toString']) {
    const icon = render(<AppSvgIcon name={name} {...sizes} />).toJSON()
    if (!icon || Array.isArray(icon)) throw new Error('An icon is one view.')
    // The size may sit in the props or in the style, so both are read.
    const drawn = { ...icon.props, ...StyleSheet.flatten(icon.props.style) }
    expect([drawn.height, drawn.width].map(Math.floor)).toEqual([height, width].map(Math.floor))
    // `toString` must draw nothing, although a bare lookup in the icon table would find something.
    expect(icon.children === null).toBe(name !== 'bell')
  }
})
