/*
 * Draws the bar above a conversation, with the way back, the contact and a ring for the time left.
 * It keeps no state: the values come in as props, and timeLeftOf turns the raw time into the
 * ring's filling and its text.
 */
import { StyleSheet, View } from 'react-native'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Glyph } from '@/components/base/Glyph'
import { useInsets } from '@/components/base/useInsets'
import { IconPress } from '@/components/headers/IconPress'
import { Ring } from '@/components/home/Ring'
import { Text } from '@/components/Text'
import { Colors, inkOf } from '@/shared/colors'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Space } from '@/shared/space'
import { ContactPicture, inactive } from './parts'
import { timeLeftOf } from './wording'

interface Props {
  navigation: { goBack(): void }
  name?: string | null
  picture?: string | null
  /**
   * This alone decides whether the ring is drawn; the time only fills it.
   */
  timeLeft: boolean
  time?: unknown
}

/** Who the conversation is with, and for how long the school may still write freely. */
export function Chatheader({ navigation, name, picture, timeLeft, time }: Props) {
  // The inset goes into the height and the padding alike, so the content keeps 80 whatever the
  // device: an inset of 47 gives a height of 127, of which 47 are padding.
  const { top } = useInsets()
  // A time of ['12', '30'] gives 52 percent and "12:30". This also runs before the reply has come,
  // when the time is undefined.
  const { percent, text } = timeLeftOf(time)
  return (
    <AppShadowView style={[styles.bar, { height: top + 80, paddingTop: top }]}>
      <IconPress name="Back" onPress={navigation.goBack}>
        <AppSvgIcon name="leftArrow" customsize size={28} fill={inkOf()} />
      </IconPress>
      <ContactPicture picture={picture} size={45} />
      <Text kind="heading" numberOfLines={2} style={styles.name}>
        {name}
      </Text>
      {timeLeft && (
        <Ring percent={percent} size={58} line={5} color={Colors.timeLeft} track={Colors.timeGone}>
          <Text kind="caption" tone="plain">
            {text}
          </Text>
        </Ring>
      )}
      <View style={inactive}>
        <Glyph name="more" />
      </View>
    </AppShadowView>
  )
}

const styles = StyleSheet.create({
  bar: {
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.small,
    paddingHorizontal: Space.small,
    borderRadius: 0,
  },
  name: { flex: 1 },
})
