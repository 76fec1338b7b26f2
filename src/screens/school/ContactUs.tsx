/*
 * Shows how a school can be reached: by mail, phone, social links and a map. The record comes from
 * the service for a user who has signed in, else from the route, else from the app's own data. Its
 * fields are settled first, with the app_ fields ahead of the plain ones, and waysTo turns mail
 * and phones into rows. Parts without data are left out, though the address heading and the map
 * box stay.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import type { RootScreen } from '@/app/routes'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Heading } from '@/components/base/Heading'
import { useInsets } from '@/components/base/useInsets'
import { Page } from '@/components/blocks/Page'
import { useRecord } from '@/components/blocks/useRecord'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { Text } from '@/components/Text'
import { openUrl } from '@/platform/app'
import { mapAddress } from '@/platform/maps'
import { WebPage } from '@/platform/webPage'
import { Services } from '@/services'
import { Colors, inkOf } from '@/shared/colors'
import { dial, localNumber } from '@/shared/dial'
import { h } from '@/shared/frame'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Radius, Space } from '@/shared/space'
import { useStore } from '@/store'
import type { SchoolRecord } from '@/store/records'
import { ContactWay, type Way } from './ContactWay'
import { hasLinks, type Links, SocialLinks } from './SocialLinks'

/** How to reach a school or one of its centres. */
export function ContactUs({ navigation, route }: RootScreen<'ContactUs'>) {
  const ownSchool = useStore(state => state.AppDataReducer.appData)
  const user = useStore(state => state.UserReducer.userData)
  // A visitor has no user, so both ids are undefined here. The request below is then skipped,
  // because the user object has no keys.
  const { franchiser_id, school_id } = user ?? {}
  // Families and staff see their own school, whichever the app belongs to.
  const fetched = useRecord(
    () => Services.ourCentersSchoolDetails<SchoolRecord[]>({ franchiser_id, school_id }),
    { skip: Object.keys(user ?? {}).length === 0 },
  )
  // The first record that exists wins. An empty reply has no element 0 and falls through to the
  // route's AppData, which also fills the page while the reply is still under way. The sources are
  // not merged: a field absent from the chosen record isn't looked up in the next one.
  const school = (fetched.data?.[0] ?? route.params?.AppData ?? ownSchool ?? {}) as SchoolRecord & {
    email?: string
    phone?: string
    address?: string
    name?: string
    socialLink?: Links[]
  }
  const email = school.app_email || school.email
  const phone = school.app_phone || school.phone
  const address = school.app_address || school.address
  // Only the first entry of the list is used. Any other form than a list gives undefined, for
  // which hasLinks is false, and the heading goes too.
  const links = Array.isArray(school.socialLink) ? school.socialLink[0] : undefined
  const { latitude, longitude, whatsapp_no } = school
  // The same fallback holds for the name. When no map address comes back, the direction button is
  // left out.
  const map = mapAddress({ name: school.app_name || school.name, latitude, longitude, address })
  // The order of these rows is the order on the page, and their captions serve as React keys, so
  // they must differ from each other.
  const ways = waysTo(email, phone, whatsapp_no)
  const { bottom } = useInsets()

  return (
    <Page>
      <SimpleHeader isBack title="Contact Us" onBack={navigation.goBack} />
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom + h(4) }]}>
        {ways.length > 0 && (
          <AppShadowView style={styles.card}>
            {ways.map((way, position) => (
              <ContactWay key={way.caption} {...way} isFirst={position === 0} />
            ))}
          </AppShadowView>
        )}
        {hasLinks(links) && (
          <>
            <Heading text="Social Links" />
            <SocialLinks links={links} />
          </>
        )}
        <Heading text="Address" />
        <AppShadowView style={styles.address}>
          <View style={styles.map}>
            {school.map_embeded_link ? (
              <WebPage source={{ frame: school.map_embeded_link }} />
            ) : (
              <AppSvgIcon name="Stops" customsize size={h(5)} fill={Colors.borderColorFifth} />
            )}
          </View>
          {map && <SubmitButton title="Get Direction" onPr={() => openUrl(map)} />}
          {!!address && (
            <View style={styles.line}>
              <AppSvgIcon name="Stops" fill={inkOf()} />
              <Text kind="body" style={styles.addressText}>
                {address}
              </Text>
            </View>
          )}
        </AppShadowView>
      </ScrollView>
    </Page>
  )
}

/**
 * Builds all three ways first and then drops those without a text. dial gets the number as it was
 * stored, not the shown form, so that a leading 0 or a country code isn't lost: '0832 2345678' is
 * shown as +91-8322345678 and dialled as 08322345678.
 */
function waysTo(email?: string, phone?: string, other?: string) {
  const ways: Way[] = [
    { icon: 'Cover', caption: 'Email', text: email, onPress: () => openUrl(`mailto:${email}`) },
    { icon: 'Call', caption: 'Mobile Number', text: shown(phone), onPress: () => dial(phone) },
    { icon: 'Call', caption: 'Alternative Mobile Number', text: shown(other), onPress: () => dial(other) },
  ]
  // This also removes the mail row whose address would read "mailto:undefined".
  return ways.filter(({ text }) => text)
}

/**
 * An empty result of localNumber is returned as it is. With the prefix it would be a filled text,
 * and waysTo would keep a row that has no number.
 */
function shown(phone: unknown) {
  const number = localNumber(phone)
  return number && `+91-${number}`
}

const styles = StyleSheet.create({
  content: { padding: Space.large },
  card: { paddingHorizontal: Space.large },
  address: { padding: Space.medium },
  map: {
    height: h(25),
    overflow: 'hidden',
    marginBottom: Space.small,
    borderRadius: Radius.medium,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.lineColor,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: Space.medium, padding: Space.small },
  addressText: { flex: 1 },
})
