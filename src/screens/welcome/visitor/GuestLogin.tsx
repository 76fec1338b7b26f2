/*
 * Lays out the school's public page from the data in the store: pictures and description scroll,
 * while a bar below them stays in place and leads to enquiry, centers, sign-in and contact.
 * Nothing is fetched here, and the school's data goes on to the next screens as route params where
 * they take it.
 */
import { useEffect } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import type { RootScreen } from '@/app/routes'
import { useInsets } from '@/components/base/useInsets'
import { Page } from '@/components/blocks/Page'
import { useStatusBarColor } from '@/components/headers/useStatusBarColor'
import { hideSplash } from '@/platform/app'
import { Colors } from '@/shared/colors'
import { Space } from '@/shared/space'
import { strings } from '@/shared/strings'
import { useStore } from '@/store'
import { AboutSchool } from './AboutSchool'
import { SchoolPictures } from './SchoolPictures'
import { WayOn } from './WayOn'

/** The school's front page, for whoever has not signed in. */
export function GuestLogin({ navigation }: RootScreen<'GuestLogin'>) {
  // Before there is any data the empty object stands in, so each field reads as undefined instead
  // of throwing.
  const AppData = useStore(state => state.AppDataReducer.appData) ?? {}
  const { latitude, longitude } = AppData
  const { bottom } = useInsets()
  useStatusBarColor()
  // Runs once, after the first render, so the splash screen stays until this page has something to
  // show.
  useEffect(hideSplash, [])

  // The way to the centers appears from two upwards. `Number` takes text as well: '2' passes,
  // while '1' does not, and a missing count becomes NaN, which is not above 1 either.
  return (
    <Page style={{ backgroundColor: Colors.themeColor }}>
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <SchoolPictures pictures={AppData.mobile_slider} />
        <AboutSchool
          name={AppData.app_name}
          title={AppData.app_title}
          phone={AppData.app_phone}
          about={AppData.about_us}
        />
      </ScrollView>
      <View style={[styles.bar, { paddingBottom: bottom + Space.tiny }]}>
        <WayOn
          icon="eLearn"
          label={strings.Enquiry_tab}
          onPress={() => navigation.navigate('AdmissionEnquiry')}
        />
        {Number(AppData.center_count) > 1 && (
          <WayOn
            icon="centers"
            label="Centers"
            onPress={() => navigation.navigate('SearchCenter', { AppData })}
          />
        )}
        <WayOn
          icon="ProfileX"
          label={strings.profile_tab}
          onPress={() => navigation.navigate('LoginScreen')}
        />
        <WayOn
          icon="Contact"
          label={strings.contact}
          onPress={() => navigation.navigate('ContactUs', { latitude, longitude, AppData })}
        />
      </View>
    </Page>
  )
}

/**
 * `flexGrow` stretches the content to the height of the scroll view, which gives the panel in
 * `AboutSchool` spare room to grow into and measure.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  bar: { flexDirection: 'row', paddingTop: Space.small, paddingHorizontal: Space.small },
})
