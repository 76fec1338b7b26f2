import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useAccounts } from '@/components/account/useAccounts'
import { Card } from '@/components/blocks/Card'
import { Column } from '@/components/blocks/Column'
import { Facts } from '@/components/blocks/Facts'
import { Footer } from '@/components/blocks/Footer'
import { isFilled } from '@/components/blocks/isFilled'
import { Page } from '@/components/blocks/Page'
import { IconPress } from '@/components/headers/IconPress'
import { AppImage } from '@/components/lists/AppImage'
import { Text } from '@/components/Text'
import { Colors, inkOf } from '@/shared/colors'
import { h, w } from '@/shared/frame'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Radius, Space } from '@/shared/space'
import { useStore } from '@/store'

interface Props {
  navigation: Parameters<typeof useAccounts>[0]
  picture: 'addmisionConfirmUI' | 'admissionRejected'
  title: string
  text: string
  /** The buttons. */
  children: ReactNode
}

export const useAppName = () => useStore(state => state.AppDataReducer.appData?.app_name) || 'App Name'

/** What an applicant sees in place of the home. */
export function ApplicantPage({ navigation, picture, title, text, children }: Props) {
  const { user, signOutAtOnce } = useAccounts(navigation)
  const logo = useStore(({ AppDataReducer: { appData } }) => appData?.app_logo || appData?.app_icon)
  const appName = useAppName()
  const facts = [
    { icon: 'USER', caption: 'Name:', value: user.name },
    { icon: 'book', caption: 'Class:', value: user.class_name },
    { icon: 'Student', caption: 'Section:', value: user.section_name },
    { icon: 'Naps', caption: 'Daycare:', value: user.daycare_category },
  ].filter(({ value }) => isFilled(value))
  return (
    <Page style={styles.page}>
      <IconPress name="Logout" onPress={signOutAtOnce} style={styles.logout}>
        <AppSvgIcon name="logout" fill={inkOf()} />
      </IconPress>
      <Column>
        <View style={styles.middle}>
          {!!logo && <AppImage url={logo} resizeMode="contain" style={styles.logo} />}
          <Text kind="heading" tone="school" align="center">
            {appName}
          </Text>
          <View style={styles.picture}>
            <AppSvgIcon name={picture} customsize size={disc / 2} fill={inkOf()} />
          </View>
          <Text kind="title" align="center" accessibilityRole="header">
            {title}
          </Text>
          <Text kind="body" tone="quiet" align="center">
            {text}
          </Text>
        </View>
        <Card>
          <Text kind="heading" tone="school">
            Student Information
          </Text>
          {facts.map(({ icon, caption, value }) => (
            <View key={caption} style={styles.fact}>
              <AppSvgIcon name={icon} customsize size={20} fill={inkOf()} />
              <Facts style={styles.words} lines={[[caption, value]]} />
            </View>
          ))}
        </Card>
      </Column>
      <Footer>{children}</Footer>
    </Page>
  )
}

// On a low phone the picture gives way to the student's facts.
const disc = Math.min(w(45), h(18))
const styles = StyleSheet.create({
  page: { backgroundColor: Colors.white },
  logout: { position: 'absolute', top: Space.small, right: Space.medium, zIndex: 1 },
  middle: { alignItems: 'center', gap: Space.small },
  logo: { width: w(15), height: w(15) },
  picture: {
    width: disc,
    height: disc,
    alignItems: 'center',
    justifyContent: 'center',
    marginVertical: Space.small,
    borderRadius: Radius.round,
    backgroundColor: Colors.BackGroundColorFirst,
  },
  fact: { flexDirection: 'row', alignItems: 'center', gap: Space.small },
  words: { flex: 1 },
})
