/*
 * Greets the signed-in user by name, with a way to the profile and to the alerts, in a plain row
 * for staff and a coloured banner for parents. CommonHeader reads the name, chooses the form and
 * supplies the navigation; the two forms only draw and call back. The picture comes from the store
 * separately, wherever it is drawn. Both forms keep clear of the top inset themselves, as neither
 * uses HeaderBar.
 */
import { StyleSheet, View } from 'react-native'
import type { ParentScreen, StaffScreen } from '@/app/routes'
import { Press } from '@/components/base/Press'
import { useInsets } from '@/components/base/useInsets'
import { Couter } from '@/components/headers/Couter'
import { IconPress } from '@/components/headers/IconPress'
import { AppImage } from '@/components/lists/AppImage'
import { Text } from '@/components/Text'
import { Image } from '@/platform/image'
import { Colors, inkOn } from '@/shared/colors'
import { Fonts } from '@/shared/fonts'
import { moderateScale, textH } from '@/shared/frame'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { MyImages } from '@/shared/images'
import { Space } from '@/shared/space'
import { strings } from '@/shared/strings'
import { getFirstName } from '@/shared/text'
import { useStore } from '@/store'
import { Swing } from './Swing'

/**
 * The admin flag decides the type of navigation, so each home can only be sent to routes of its
 * own. Staff can't pass a count at all.
 */
type Props =
  | { admin?: false; instaCounters?: number; navigation: ParentScreen<'Home'>['navigation'] }
  /** The staff's quieter form. */
  | { admin: true; instaCounters?: never; navigation: StaffScreen<'Home'>['navigation'] }

/** The greeting at the top of both homes. */
export function CommonHeader({ admin, instaCounters, navigation }: Props) {
  const name = useStore(state => state.UserReducer.userData.name)
  // The trim is for a user without a name: if getFirstName gives an empty text, "Hello " becomes
  // "Hello" and the result is "Hello!" with no gap.
  const greeting = `${`Hello ${getFirstName(name?.toUpperCase())}`.trim()}!`
  // The test on admin also narrows navigation, which is why the two branches repeat their
  // callbacks: the alerts route is "InstaAlert" for staff and "InstaAlertX" for parents. Merging
  // them would lose that check.
  return admin ? (
    <StaffGreeting
      greeting={greeting}
      onProfile={() => navigation.navigate('Profile')}
      onAlerts={() => navigation.navigate('InstaAlert')}
    />
  ) : (
    <ParentGreeting
      greeting={greeting}
      unread={instaCounters}
      onProfile={() => navigation.navigate('Profile')}
      onAlerts={() => navigation.navigate('InstaAlertX')}
    />
  )
}

interface GreetingProps {
  greeting: string
  /**
   * Read by the parents' form only; the staff's bell has no badge.
   */
  unread?: number
  onProfile(): void
  onAlerts(): void
}

function StaffGreeting({ greeting, onProfile, onAlerts }: GreetingProps) {
  // The inset is a margin here, since the row has no ground of its own to carry up behind the
  // status bar.
  const insets = useInsets()
  return (
    <View style={[styles.bar, { marginTop: insets.top }]}>
      <Picture onPress={onProfile} />
      <View style={styles.texts}>
        <Text numberOfLines={1} kind="title" style={styles.staffGreeting}>
          {greeting}
        </Text>
        <Text kind="detail" tone="plain">
          {strings["let's_get_started"]}
        </Text>
      </View>
      <IconPress name="Alerts" onPress={onAlerts}>
        <AppSvgIcon name="bellX" customsize size={bell} fill={Colors.blackColor} />
      </IconPress>
    </View>
  )
}

/**
 * The coloured arc is positioned absolutely and comes first, so the controls and words are drawn
 * over it and alone decide the banner's height beyond its minimum. The inset is padding, which
 * lets the colour reach the top edge. Without a count, unread is 0 and the badge is left out; it
 * also stands outside Swing, apart from the bell.
 */
function ParentGreeting({ greeting, unread = 0, onProfile, onAlerts }: GreetingProps) {
  // Used here for the blurred backdrop, while Picture reads it again for the portrait. A missing
  // or empty image leaves just the theme colour behind the ornament.
  const image = useStore(state => state.UserReducer.userData.image)
  const insets = useInsets()
  const color = inkOn(Colors.themeColor)
  // Used twice: solid on the arc, and as a veil over the photo. Photo and veil each have an
  // opacity of 0.6, so an opaque photo keeps 0.6 × 0.4 = 0.24 of its strength, and the words stay
  // readable over it.
  const ground = { backgroundColor: Colors.themeColor }
  return (
    <View style={[styles.banner, { paddingTop: insets.top }]}>
      <View style={[styles.arc, ground]}>
        <View style={styles.backdrop}>
          {!!image && <Image source={image} blurRadius={12} contentFit="cover" style={styles.portrait} />}
          <View style={[StyleSheet.absoluteFill, styles.veil, ground]} />
          <Image source={MyImages.liti} contentFit="contain" style={styles.ornament} />
        </View>
      </View>
      <View style={styles.controls}>
        <Picture ring onPress={onProfile} />
        <IconPress name="Alerts" onPress={onAlerts}>
          <Swing>
            <AppSvgIcon name="bellX" customsize size={bell} fill={color} />
          </Swing>
          {unread > 0 && <Couter cnt={unread} top={0} left={moderateScale(25)} />}
        </IconPress>
      </View>
      <View style={styles.words}>
        <Text numberOfLines={1} accessibilityRole="header" kind="figure" style={[styles.greeting, { color }]}>
          {greeting}
        </Text>
        <Text kind="detail" style={{ color }}>
          Here you will find all the updates of your child!
        </Text>
      </View>
    </View>
  )
}

/** The signed-in user; a press opens the profile. */
function Picture({ ring, onPress }: { ring?: boolean; onPress(): void }) {
  // The stock user picture is given both as the source and as the placeholder, next to the user's
  // own address.
  const image = useStore(state => state.UserReducer.userData.image)
  return (
    <Press
      name="Profile"
      style={ring && [styles.ring, { borderColor: Colors.themeColor, backgroundColor: Colors.themeColor }]}
      onPress={onPress}
    >
      <AppImage
        url={image}
        source={MyImages.userImage}
        placeholderSource={MyImages.userImage}
        style={styles.picture}
      />
    </Press>
  )
}

const bell = textH(3.3)
/**
 * Must stand before the style sheet, which uses it at once. The picture's radius is half of it,
 * and the ring adds its 4 wide border: for a side of 40 the ring measures 48 across with a radius
 * of 24, so both stay round.
 */
const side = moderateScale(40)
const height = moderateScale(200)
/**
 * The arc reaches 25% past both edges and is thus 150% of the banner's width; the backdrop takes
 * 67% of that, about the banner's width again. On a 400 wide screen that is 600 and 402. Change
 * these percentages together, or the photo no longer fits the visible part.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.medium,
    marginBottom: Space.small,
    paddingTop: Space.small,
    paddingLeft: Space.large,
    paddingRight: Space.large,
  },
  texts: { flex: 1, alignItems: 'flex-start' },
  staffGreeting: { fontFamily: Fonts.Medium },

  banner: { minHeight: height, overflow: 'hidden' },
  // Wider than the screen, so that its round corners make one flat arc.
  arc: {
    ...StyleSheet.absoluteFill,
    left: '-25%',
    right: '-25%',
    alignItems: 'center',
    overflow: 'hidden',
    borderBottomLeftRadius: moderateScale(500),
    borderBottomRightRadius: moderateScale(500),
  },
  backdrop: { width: '67%', height: '100%' },
  portrait: { ...StyleSheet.absoluteFill, opacity: 0.6 },
  veil: { opacity: 0.6 },
  ornament: {
    position: 'absolute',
    left: -50,
    bottom: 0,
    width: '140%',
    height: '140%',
    transform: [{ rotate: '-2deg' }],
  },
  controls: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: Space.large,
    marginHorizontal: Space.huge,
  },
  words: { gap: Space.tiny, marginTop: Space.small, marginHorizontal: Space.huge },
  greeting: { fontFamily: Fonts.Medium },
  picture: { width: side, height: side, borderRadius: side / 2, backgroundColor: Colors.lineColor },
  ring: { borderWidth: 4, borderRadius: side / 2 + 4 },
})
