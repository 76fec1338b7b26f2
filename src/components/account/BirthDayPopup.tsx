/*
 * Covers the app with a greeting drawn from the signed-in user and the school in the store. On
 * mount it starts a timer of eight seconds and turns the status bar white; when the time is up, it
 * stores that this user has been greeted and then asks its owner to close it. It never looks
 * whether the user was greeted before or has a birthday today, so whoever mounts it has to.
 */
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { Layer } from '@/components/base/Layer'
import { AppImage } from '@/components/lists/AppImage'
import { Text } from '@/components/Text'
import { Image } from '@/platform/image'
import { Colors } from '@/shared/colors'
import { UnixToDate } from '@/shared/dates'
import { _getFileName } from '@/shared/files'
import { h } from '@/shared/frame'
import { MyImages } from '@/shared/images'
import { Space } from '@/shared/space'
import { send, store } from '@/store'
import { AccountKeys, setDataInStorage } from '@/store/storageKeys'
import { Confetti } from './Confetti'

interface Props {
  /**
   * Shows the designation instead of class and section.
   */
  staff?: boolean
  /**
   * Called once the mark is stored. The owner has to unmount the greeting, which also gives the
   * status bar back.
   */
  closePopup(): void
}

/** Wishes the signed-in user a happy birthday, once, and leaves by itself. */
export function BirthDayPopup({ staff, closePopup }: Props) {
  // Read without subscribing: a change in the store alone doesn't redraw the greeting.
  const { UserReducer, AppDataReducer } = store.getState()
  const { userData: user } = UserReducer
  const { app_logo, app_name } = AppDataReducer.appData ?? {}
  // The service's own stand-in for a missing picture is no picture.
  const picture = _getFileName(user.image ?? '').trim() === 'user.png' ? undefined : user.image
  // A missing part takes its bar along: class "5" and section "A" give "5 | A", and without a
  // section just "5".
  const group = staff
    ? user.designation_name
    : [user.class_name, user.section_name].filter(Boolean).join(' | ')

  // biome-ignore lint/correctness/useExhaustiveDependencies: a greeting that has begun counts, whatever follows
  useEffect(() => {
    // The timer is not cleared on unmount, so a greeting that is closed early is still marked as
    // seen. The mark goes to the user of the first drawing, even if another account has come into
    // use since.
    setTimeout(() => setDataInStorage(AccountKeys.greeted(user.user_id), 'true').then(closePopup), 8000)
  }, [])

  // The strip above the screens belongs to the greeting until another one takes it.
  useEffect(() => {
    // A function, because the colour is needed twice: now, and as it stands when the greeting
    // goes.
    const ground = () => store.getState().CommonCMPTReducer.statusBarColor
    const before = ground()
    send({ type: 'SET_STATUSBAR_COLOR', payload: 'white' })
    return () => {
      // Any colour but white was set by someone else in the meantime and must stay. If the bar was
      // blue before and a screen has made it green, it stays green.
      if (ground() === 'white') send({ type: 'SET_STATUSBAR_COLOR', payload: before })
    }
  }, [])

  // Only the two fields of confetti take up room in the page, so they stand one below the other,
  // the upper falling twice as fast. Everything after them is placed absolutely and drawn over
  // them.
  return (
    <Layer>
      <View style={styles.page}>
        <Confetti height={h(50)} seconds={4} />
        <Confetti height={h(50)} seconds={8} />
        <Image source={MyImages.card} style={styles.banner} />
        <Image source={MyImages.Gift2} style={[styles.gift, styles.left]} />
        <Image source={MyImages.Gift1} style={[styles.gift, styles.right]} />
        <View style={styles.person}>
          <AppImage
            url={picture}
            source={MyImages.userImage}
            placeholderSource={MyImages.userImage}
            style={styles.picture}
          />
          <Text numberOfLines={2} kind="figure" align="center" style={styles.name}>
            {user.name?.trim()}
          </Text>
          <Text kind="name">{group}</Text>
          <Text kind="name">{UnixToDate(user.birthday, 'dat')}</Text>
        </View>
        <View style={styles.school}>
          <AppImage url={app_logo} resizeMode="contain" style={styles.logo} />
          <Text kind="heading">{app_name}</Text>
          <Text kind="title" align="center">
            {'Wishing you a very\nHappy Birthday'}
          </Text>
        </View>
      </View>
    </Layer>
  )
}

/**
 * Sides of the square pictures. The person's picture and the logo become circles through a radius
 * of half their side; the gifts hang over the edges of the page, which cuts them off.
 */
const [picture, logo, gift] = [h(15), h(6), h(20)]
const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: Colors.white },
  banner: { position: 'absolute', top: h(2), width: '100%', height: h(30) },
  gift: { position: 'absolute', bottom: -h(4), width: gift, height: gift },
  left: { left: -h(3), transform: [{ rotate: '20deg' }] },
  right: { right: -h(3), transform: [{ rotate: '-20deg' }] },
  person: {
    position: 'absolute',
    top: h(34),
    left: h(2),
    right: h(2),
    alignItems: 'center',
    gap: Space.tiny,
  },
  picture: {
    width: picture,
    height: picture,
    borderRadius: picture / 2,
    borderWidth: 4,
    borderColor: Colors.white,
  },
  name: { marginTop: Space.small },
  school: { position: 'absolute', bottom: 110, left: 0, right: 0, alignItems: 'center', gap: Space.small },
  logo: {
    width: logo,
    height: logo,
    borderRadius: logo / 2,
    borderWidth: 1,
    borderColor: Colors.BorderColorFirst,
    backgroundColor: Colors.white,
  },
})
