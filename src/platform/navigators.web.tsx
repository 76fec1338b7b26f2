import {
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  type EventMapBase,
  type NavigationState,
  type ParamListBase,
  StackRouter,
  TabRouter,
  useNavigationBuilder,
} from '@react-navigation/native'
import { type ReactNode, useLayoutEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { TabsProps } from './navigators'
import { useOwnPages } from './ownPages'

// The phones' navigators bring gestures and native views along, of which a browser has neither: they would only
// hold up its first screen.

type Props = Pick<
  DefaultNavigatorOptions<ParamListBase, string | undefined, NavigationState, object, EventMapBase, unknown>,
  'children' | 'screenLayout'
>

interface CardProps {
  children: ReactNode
  isFirst: boolean
  isInFront: boolean
  /** Given to a screen that has been left; called once it is out of sight. */
  onGone?: () => void
}

const slide = { duration: 250, easing: 'cubic-bezier(0.2, 0.8, 0.2, 1)' }
const aside = { transform: 'translateX(100%)' }

/** Comes in from the right edge and leaves that way; the screen underneath stays where it is. */
function Card({ children, isFirst, isInFront, onGone }: CardProps) {
  const place = useRef<View>(null)
  const isGone = onGone !== undefined
  // biome-ignore lint/correctness/useExhaustiveDependencies: each way is gone once
  useLayoutEffect(() => {
    if (isFirst) return
    const element = place.current as unknown as HTMLElement
    if (!isGone) element.animate([aside, { transform: 'none' }], slide)
    else element.animate([{ transform: 'none' }, aside], { ...slide, fill: 'forwards' }).onfinish = onGone
  }, [isGone])
  return (
    <View
      ref={place}
      aria-hidden={!isInFront}
      style={[styles.card, isGone && styles.gone, !isInFront && !isGone && styles.covered]}
    >
      {children}
    </View>
  )
}

function StackNavigator(options: Props) {
  const { state, descriptors, render } = useNavigationBuilder(StackRouter, {
    ...options,
    UNSTABLE_router: useOwnPages(),
  })
  const cards = state.routes.map(({ key }) => ({ key, screen: descriptors[key].render() }))
  const top = cards[cards.length - 1]

  const before = useRef(cards)
  const [gone, setGone] = useState<typeof top>()
  const last = before.current[before.current.length - 1]
  const isBack = last.key !== top.key && before.current.some(({ key }) => key === top.key)
  before.current = cards
  if (isBack) setGone(last)
  const leaving = gone && gone.key !== top.key ? [gone] : []

  return render(
    // A second tap on the way back must not meet that of the screen underneath.
    <View style={[styles.cards, leaving.length > 0 && styles.gone]}>
      {[...cards, ...leaving].map(({ key, screen }, position) => (
        <Card
          key={key}
          isFirst={position === 0}
          isInFront={key === top.key}
          onGone={position === cards.length ? () => setGone(undefined) : undefined}
        >
          {screen}
        </Card>
      ))}
    </View>,
  )
}

/** A tab's screen is made when the tab is first chosen, and then kept. */
function TabNavigator({ tabBar, ...options }: Props & TabsProps) {
  const { state, descriptors, navigation, render } = useNavigationBuilder(TabRouter, options)
  const front = state.routes[state.index].key
  const chosen = useRef(new Set<string>()).current.add(front)
  return render(
    <>
      <View style={styles.cards}>
        {state.routes.map(
          ({ key }) =>
            chosen.has(key) && (
              <View
                key={key}
                aria-hidden={key !== front}
                style={[styles.card, key !== front && styles.hidden]}
              >
                {descriptors[key].render()}
              </View>
            ),
        )}
      </View>
      {tabBar?.({ state, descriptors, navigation } as unknown as Parameters<typeof tabBar>[0])}
    </>,
  )
}

export const stack = createNavigatorFactory(StackNavigator)()
export const tabs = createNavigatorFactory(TabNavigator)()

const styles = StyleSheet.create({
  cards: { flex: 1, overflow: 'hidden' },
  card: { ...StyleSheet.absoluteFill, backgroundColor: '#f2f2f2' },
  gone: { pointerEvents: 'none' },
  hidden: { pointerEvents: 'none', visibility: 'hidden' } as object,
  // It is still seen while the next screen slides over it.
  covered: {
    pointerEvents: 'none',
    visibility: 'hidden',
    transitionProperty: 'visibility',
    transitionDelay: `${slide.duration}ms`,
  } as object,
})
