// biome-ignore-all lint/suspicious/noReactNativeDeepImports: only the native side knows its styles
import { Platform, processColor, StyleSheet } from 'react-native'
import { around, type Drawn, placeOf } from './rig/tree'

const known: object = require('react-native/Libraries/Components/View/ReactNativeStyleAttributes').default

/** The stack of screens sets it for browsers, on every system. */
const isStacksOwn = (key: string, view: Drawn) => key === 'visibility' && /\bCard/.test(placeOf(view))

const choices: Record<string, unknown[]> = {
  position: ['absolute', 'relative', 'static'],
  display: ['none', 'flex', 'contents'],
  overflow: ['visible', 'hidden', 'scroll'],
}
const length =
  /^(margin|padding|inset)|^(top|left|right|bottom|flexBasis|fontSize)$|(width|height|radius|gap)$/i

function isKnownValue(key: string, value: unknown) {
  if (key in choices) return choices[key].includes(value)
  if (typeof value !== 'string') return true
  if (/color$/i.test(key)) return processColor(value) !== undefined
  return !length.test(key) || /^(auto|-?[\d.]+%)$/.test(value)
}

const foreignStyles = (view: Drawn) =>
  Object.entries(StyleSheet.flatten(view.fiber.memoizedProps.style) ?? {})
    .filter(([, value]) => value !== undefined && value !== null)
    .filter(([key, value]) => (key in known ? !isKnownValue(key, value) : !isStacksOwn(key, view)))
    .map(
      ([key, value]) => `only a browser knows the style ${key}: ${JSON.stringify(value)} (${placeOf(view)})`,
    )

const holdsText = /^(RCTText|RCTVirtualText|RCTSelectableText|TextInput)$/

/** What each view or text was like when it was judged: most stay so, and nothing is told twice. */
const judged = new WeakMap<object, unknown>()

/** What is wrong with a view even if it is there for a moment only. */
export function faultsOf(drawn: Drawn): string[] {
  const { name, text, parent, fiber } = drawn
  if (judged.get(fiber.stateNode) === fiber.memoizedProps) return []
  judged.set(fiber.stateNode, fiber.memoizedProps)
  if (text === 'This page could not be shown.') return ['the screen fails']
  if (name === undefined)
    return !parent || holdsText.test(parent.name ?? '')
      ? []
      : [`"${text}" stands outside a Text (${placeOf(parent)})`]

  if (/^[a-z]/.test(name)) return [`only a browser knows <${name}> (${placeOf(drawn)})`]
  return foreignStyles(drawn)
}

export const modal = 'RCTModalHostView'

/** iOS presents one modal from each window: a second one shows only from within the first. */
export function modalsSideBySide(all: Drawn[]): string[] {
  if (Platform.OS !== 'ios') return []
  const modals = all.filter(({ name, fiber }) => name === modal && fiber.memoizedProps.visible)
  return modals.flatMap(second => {
    const first = modals.find(other => around(other, modal) === around(second, modal))
    return first && first !== second
      ? [`two modals stand side by side (${placeOf(first)}; ${placeOf(second)})`]
      : []
  })
}
