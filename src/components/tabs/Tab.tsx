import { useEffect, useRef } from 'react'
import { Animated, Pressable, StyleSheet, View } from 'react-native'
import { useNativeDriver } from '@/components/base/motion'
import { parseIds } from '@/components/base/options'
import { Couter } from '@/components/headers/Couter'
import { AppImage } from '@/components/lists/AppImage'
import { Text } from '@/components/Text'
import { Colors, inkOn } from '@/shared/colors'
import { Fonts } from '@/shared/fonts'
import { h, moderateScale } from '@/shared/frame'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { MyImages } from '@/shared/images'
import { Space } from '@/shared/space'
import { strings } from '@/shared/strings'
import { inkFor } from '@/shared/textKinds'
import { type RootState, useStore } from '@/store'
import type { UserRecord } from '@/store/records'

interface Look {
  icon: string
  size: number
  label: keyof typeof strings
  unread?: (state: RootState) => number
}

const looks: Record<string, Look> = {
  Home: { icon: 'stats', size: 18, label: 'home_tab' },
  Feeds: { icon: 'feeds', size: 22, label: 'feed_tab' },
  Chat: { icon: 'Chat', size: 18, label: 'chat', unread: state => state.CommonCMPTReducer.chatCounters },
  Diary: {
    icon: 'Diary',
    size: 20,
    label: 'diary_tab',
    unread: ({ UserReducer: { userData }, CommonCMPTReducer }) =>
      readsDiary(userData) ? CommonCMPTReducer.diaryCounters : 0,
  },
  Search: {
    icon: 'searchX',
    size: 18,
    label: 'search_tab',
    unread: ({ CommonCMPTReducer: counters }) =>
      counters.homeWorkCounters +
      counters.plannerResourcesCounters +
      counters.videoCounters +
      counters.eLearningCounters +
      counters.chatCountersParent +
      counters.staffCounters +
      counters.studentCounters,
  },
}

const readsDiary = ({ userType, rights }: UserRecord) =>
  userType === 'lv_student' && parseIds(rights).some(id => String(id) === '18')

interface Props {
  /** The route that it opens; icon, label and badge go by it. */
  name: string
  isFocused: boolean
  onPress(): void
}

export function Tab({ name, isFocused, onPress }: Props) {
  const look = looks[name]
  const label = look && String(strings[look.label])
  const unread = useStore(state => look?.unread?.(state) ?? 0)
  const color = inkFor(isFocused ? 'school' : 'quiet')
  return (
    <Pressable
      accessibilityRole="tab"
      accessibilityLabel={label ?? (name === 'NewTab' ? 'Quick add' : name)}
      accessibilityState={{ selected: isFocused }}
      android_ripple={{ color: Colors.lineColor, borderless: true }}
      onPress={onPress}
      style={[styles.tab, look && styles.labelled]}
    >
      <View style={look && styles.icon}>
        <Bounce isFocused={isFocused}>
          {look && <AppSvgIcon name={look.icon} customsize size={moderateScale(look.size)} fill={color} />}
          {name === 'Profile' && <Portrait />}
          {name === 'NewTab' && <RoundPlus />}
        </Bounce>
        {unread > 0 && <Couter cnt={unread} />}
      </View>
      {label && (
        <Text numberOfLines={1} kind="caption" style={[styles.label, { color }]}>
          {label}
        </Text>
      )}
    </Pressable>
  )
}

function Portrait() {
  const image = useStore(state => state.UserReducer.userData.image)
  return (
    <AppImage
      url={image}
      source={MyImages.userImage}
      placeholderSource={MyImages.userImage}
      style={[styles.portrait, { borderColor: Colors.themeColor }]}
    />
  )
}

function RoundPlus() {
  return (
    <View style={[styles.plus, { backgroundColor: Colors.themeColor }]}>
      <AppSvgIcon name="Add" customsize size={moderateScale(24)} fill={inkOn(Colors.themeColor)} />
    </View>
  )
}

/** The icon of a tab jumps in when the tab comes to the front. */
function Bounce({ isFocused, children }: { isFocused: boolean; children: React.ReactNode }) {
  const shown = useRef(new Animated.Value(1)).current
  useEffect(() => {
    if (!isFocused) return
    shown.setValue(0)
    Animated.timing(shown, { toValue: 1, duration: 1000, useNativeDriver, isInteraction: false }).start()
  }, [isFocused, shown])
  const scale = shown.interpolate({
    inputRange: [0, 0.2, 0.4, 0.6, 0.8, 1],
    outputRange: [0.3, 1.1, 0.9, 1.03, 0.97, 1],
  })
  return <Animated.View style={{ transform: [{ scale }] }}>{children}</Animated.View>
}

const side = moderateScale(40)
const styles = StyleSheet.create({
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: Space.tiny },
  // Some scripts take more room below the icon, which stays where the others are.
  labelled: { justifyContent: 'flex-start', paddingTop: Math.max(h(1.3), Space.small) },
  // Icons of different sizes stand on one line.
  icon: { height: moderateScale(24), justifyContent: 'center' },
  label: { fontFamily: Fonts.Medium },
  plus: { width: side, height: side, borderRadius: side / 2, alignItems: 'center', justifyContent: 'center' },
  portrait: { width: side, height: side, borderRadius: side / 2, borderWidth: 2 },
})
