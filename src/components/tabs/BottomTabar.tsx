import type { BottomTabBarProps } from '@react-navigation/bottom-tabs'
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { useInsets } from '@/components/base/useInsets'
import { useKeyboardShown } from '@/components/base/useKeyboardShown'
import { useWhileShown } from '@/components/blocks/useWhileShown'
import { failureText, Services } from '@/services'
import { Colors } from '@/shared/colors'
import { h } from '@/shared/frame'
import { Space } from '@/shared/space'
import { send } from '@/store'
import { Tab } from './Tab'

/** The bar at the bottom of both sides of the app. */
export function BottomTabar({ state, navigation }: BottomTabBarProps) {
  const { bottom } = useInsets()
  const isTyping = useKeyboardShown()
  useUnreadComments()
  if (isTyping) return null
  return (
    <View accessibilityRole="tablist" style={[styles.bar, { paddingBottom: bottom }]}>
      {state.routes.map(({ key, name }, position) => {
        const isFocused = position === state.index
        return (
          <Tab
            key={key}
            name={name}
            isFocused={isFocused}
            onPress={() => {
              // Listeners hear of every press; none of them holds it up.
              navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true })
              if (!isFocused) navigation.navigate(name)
            }}
          />
        )
      })}
    </View>
  )
}

function useUnreadComments() {
  const whileShown = useWhileShown()
  useEffect(() => {
    Services.getTeacherCommentListAdmin<unknown, { total_unread?: number }>({ perPage: 10, page: 0 }).then(
      whileShown(({ total_unread }) =>
        send({ type: 'ADD_COUNTERS', payload: { type: 'chat', counter: total_unread } }),
      ),
      reason => console.log('The unread comments could not be counted:', failureText(reason)),
    )
  }, [whileShown])
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    minHeight: Math.max(h(8), 56),
    paddingHorizontal: Space.tiny,
    borderTopWidth: 0.5,
    borderTopColor: Colors.borderLineColor,
    backgroundColor: Colors.white,
  },
})
