/*
 * Lays out a scrolling page of slides, a heading card and titled sections, with a bar of shortcuts
 * below it that stays put while the page scrolls. The texts here are fixed, and the body of each
 * section comes from a component that is given no props. Nothing is loaded or kept in state here:
 * presses only lead to other screens through the navigation prop. Section and Way carry the layout
 * that repeats, and the colours of the bar and of what stands on it belong together.
 */
import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import type { ParentScreen } from '@/app/routes'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Glyph } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'
import { useInsets } from '@/components/base/useInsets'
import { Page } from '@/components/blocks/Page'
import { AppImage } from '@/components/lists/AppImage'
import { GuestGallery } from '@/components/lists/GuestGallery'
import { Pager } from '@/components/lists/Pager'
import { Reviews } from '@/components/lists/Reviews'
import { UpcomingEvents } from '@/components/lists/UpcomingEvents'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { h } from '@/shared/frame'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { MyImages } from '@/shared/images'
import { Radius, Space } from '@/shared/space'
import { inkFor } from '@/shared/textKinds'
import { AboutUs } from './AboutUs'
import { Faculty } from './Faculty'

/**
 * Only the number of entries counts: renderPage ignores its row, so four rows give four pages with
 * the same picture. The values merely tell the pages apart.
 */
const slides = [1, 2, 3, 4]

/** A sample of a school's own page. */
export function Portfolio({ navigation }: ParentScreen<'Portfolio'>) {
  // The two insets go to different places. The top one pads the scrolled content, so the first
  // slide starts below the status bar yet can move under it, and the bottom one pads the bar of
  // shortcuts, whose background then reaches the screen's edge.
  const { top, bottom } = useInsets()
  return (
    <Page>
      <ScrollView contentContainerStyle={[styles.content, { paddingTop: top }]}>
        <Pager
          dots
          rows={slides}
          renderPage={() => <AppImage source={MyImages.Rectangle} style={styles.slide} />}
        />
        <AppShadowView style={styles.school}>
          <View style={styles.names}>
            <Text kind="heading">{'Banyan Tree School\nPune'}</Text>
            <Text kind="detail">Affiliated to the State Board</Text>
          </View>
          <Glyph name="phone" size={28} />
        </AppShadowView>
        <Section title="About Us">
          <AboutUs />
        </Section>
        <Section title="Gallery" onSeeAll={() => navigation.navigate('Gallery')}>
          <GuestGallery />
        </Section>
        <Section title="Latest News">
          <UpcomingEvents />
        </Section>
        <Section title="Our Faculty">
          <Faculty />
        </Section>
        <Section title="Parents Reviews">
          <Reviews />
        </Section>
      </ScrollView>
      <View style={[styles.bar, { paddingBottom: bottom, backgroundColor: Colors.themeColor }]}>
        <Way name="Enquiries" icon="eLearn" onPress={() => navigation.navigate('AdmissionEnquiry')} />
        <Way
          name="Profile"
          icon="Profile"
          onPress={() => navigation.navigate('main', { screen: 'Profile' }, { pop: true })}
        />
        <Way name="Contact Us" icon="Contact" onPress={() => navigation.navigate('ContactUs')} />
      </View>
    </Page>
  )
}

/**
 * The side margin sits on the heading row and not on the section, so the children get the full
 * width and must bring their own margin if they want one.
 */
const Section = ({
  title,
  onSeeAll,
  children,
}: {
  title: string
  /**
   * Leaving this out also leaves out the link, so a section has no dead "See all". Of the sections
   * above, the gallery alone passes it.
   */
  onSeeAll?: () => void
  children: ReactNode
}) => (
  <View style={styles.section}>
    <View style={styles.head}>
      <Text kind="heading">{title}</Text>
      {onSeeAll && (
        <Press hitSlop={12} onPress={onSeeAll}>
          <Text kind="label" tone="school">
            See all
          </Text>
        </Press>
      )}
    </View>
    {children}
  </View>
)

/**
 * Each shortcut takes an equal share of the bar through flex, so another one narrows the rest
 * without further changes. The icon's fill is looked up under the same tone as the text, which
 * keeps the two in one colour.
 */
const Way = ({ name, icon, onPress }: { name: string; icon: string; onPress(): void }) => (
  <Press style={styles.way} onPress={onPress}>
    <AppSvgIcon name={icon} customsize size={24} fill={inkFor('onSchool')} />
    <Text kind="caption" tone="onSchool">
      {name}
    </Text>
  </Press>
)

/**
 * Spread into both the school card and the section headings, so their side margins stay in line.
 * The const assertion keeps 'row' and 'center' as literal types, which the style types ask for. It
 * has to stand above the styles, which read it as soon as the module loads.
 */
const row = { flexDirection: 'row', alignItems: 'center', marginHorizontal: Space.large } as const
const styles = StyleSheet.create({
  content: { gap: Space.large, paddingBottom: Space.huge },
  slide: { width: '100%', height: h(26) },
  school: { ...row, gap: Space.medium, padding: Space.large, borderRadius: Radius.card },
  names: { flex: 1, gap: Space.tiny },
  section: { gap: Space.small },
  head: { ...row, justifyContent: 'space-between' },
  bar: { flexDirection: 'row' },
  way: { flex: 1, alignItems: 'center', gap: Space.tiny, paddingVertical: Space.small },
})
