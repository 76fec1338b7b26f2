/*
 * Loads one event by the id in the route and shows a banner with its title above a card of dates,
 * participants and description. The screen passes the loaded event down to small components that
 * only draw, and it alone deals with loading and failure. Parts without content, such as an empty
 * description or no participants, are left out rather than shown blank.
 */
import { StyleSheet, View } from 'react-native'
import type { ParentScreen } from '@/app/routes'
import { Glyph, type GlyphName } from '@/components/base/Glyph'
import { Card } from '@/components/blocks/Card'
import { Column } from '@/components/blocks/Column'
import { isFilled } from '@/components/blocks/isFilled'
import { Page } from '@/components/blocks/Page'
import { Retry } from '@/components/blocks/Retry'
import { useStored } from '@/components/blocks/useRecord'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { AppImage } from '@/components/lists/AppImage'
import { CenterLoader } from '@/components/lists/CenterLoader'
import { ReadMoreComponent } from '@/components/lists/ReadMoreComponent'
import { Text } from '@/components/Text'
import { Services } from '@/services'
import { Colors } from '@/shared/colors'
import { UnixToDate } from '@/shared/dates'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { MyImages } from '@/shared/images'
import { Radius, Space } from '@/shared/space'
import { inkFor } from '@/shared/textKinds'
import { type EventSummary, lastDayOf, timeOf } from './event'

/**
 * What the detail request adds to the summary of an event. These fields may be absent or null, so
 * each is checked or given a fallback where it is drawn.
 */
interface Detail extends EventSummary {
  category_name?: string | null
  description?: string | null
  /**
   * Single members may be null as well. Such a member still takes a place in the row of faces,
   * without a picture address.
   */
  participants?: ({ student_image?: string | null } | null)[] | null
}

/** One event: when it is, who takes part, and what it is about. */
export function Calebration({ navigation, route }: ParentScreen<'Calebration'>) {
  // An item may carry its event's id under either name. event_id goes first, and the `||` moves on
  // to id when it is missing, null, 0 or empty.
  const { event_id, id } = route.params.item
  const {
    data: event,
    failure,
    reload,
  } = useStored<Detail>(Services.getEventDetailParent, { id: event_id || id })
  // The order of the branches matters: an event in hand is shown even if a failure is reported
  // too. The retry appears only when there is nothing to show, and the loader only while there is
  // neither event nor failure.
  return (
    <Page>
      <HeaderWithCart isBack title={event?.category_name ?? ''} onBack={navigation.goBack} />
      {event ? (
        <Column>
          <View style={[styles.banner, { backgroundColor: Colors.themeColor }]}>
            <View style={styles.emblem}>
              <AppSvgIcon name="celebSvg" customsize size={60} fill={inkFor('school')} />
            </View>
            <Text kind="title" tone="onSchool" align="center">
              {event.title}
            </Text>
          </View>
          <Card gap={Space.large}>
            <Dates event={event} />
            <Participants all={event.participants ?? []} />
            {isFilled(event.description) && (
              <ReadMoreComponent msg="Description">{event.description}</ReadMoreComponent>
            )}
          </Card>
        </Column>
      ) : failure ? (
        <Retry reason={failure} onPress={reload} />
      ) : (
        <CenterLoader />
      )}
    </Page>
  )
}

/**
 * The time stands under the start date alone; the end column gives just the last day.
 */
const Dates = ({ event }: { event: Detail }) => (
  <View style={styles.dates}>
    <View style={styles.column}>
      <Text kind="detail">Start Date</Text>
      <Marked glyph="calendar" text={UnixToDate(event.start_date, 'dat')} />
      <Marked glyph="clock" text={timeOf(event, ' ')} />
    </View>
    <View style={[styles.column, styles.second]}>
      <Text kind="detail">End Date</Text>
      <Marked glyph="calendar" text={UnixToDate(lastDayOf(event), 'dat')} />
    </View>
  </View>
)

/**
 * Draws nothing for an empty text, so no icon is left standing alone. The `!!` matters: a bare
 * empty string would become a child of a View, and React Native wants strings inside Text.
 */
const Marked = ({ glyph, text }: { glyph: GlyphName; text: string }) =>
  !!text && (
    <View style={styles.marked}>
      <Glyph name={glyph} size={18} color={inkFor('quiet')} />
      <Text kind="label">{text}</Text>
    </View>
  )

/** Up to six all have their picture; of more, the first five. */
const Participants = ({ all }: { all: NonNullable<Detail['participants']> }) =>
  all.length > 0 && (
    <View style={styles.faces}>
      {all.slice(0, all.length > 6 ? 5 : 6).map((participant, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: they come as pictures alone
        <View key={position} accessibilityRole="image" accessibilityLabel="Participant" style={styles.face}>
          <AppImage
            url={participant?.student_image ?? undefined}
            placeholderSource={MyImages.userImage}
            style={styles.picture}
          />
        </View>
      ))}
    </View>
  )

/**
 * The faces overlap because each is pulled left by Space.medium; the row's left padding of the
 * same size keeps the first one inside the card. A face is 36 wide, its picture of 32 plus 2 on
 * either side, and that white rim sets it off from its neighbour. `second` comes after `column` in
 * the style array, so its right padding of 0 wins.
 */
const styles = StyleSheet.create({
  banner: { alignItems: 'center', gap: Space.large, padding: Space.huge, borderRadius: Radius.card },
  emblem: { padding: Space.large, borderRadius: Radius.round, backgroundColor: Colors.white },
  dates: { flexDirection: 'row' },
  // As wide as their dates need: on a small phone both columns just fit.
  column: { flexGrow: 1, flexShrink: 1, gap: Space.small, paddingRight: Space.small },
  second: {
    paddingLeft: Space.medium,
    paddingRight: 0,
    borderLeftWidth: 1,
    borderLeftColor: Colors.lineColor,
  },
  marked: { flexDirection: 'row', alignItems: 'center', gap: Space.tiny },
  faces: { flexDirection: 'row', paddingLeft: Space.medium },
  face: { marginLeft: -Space.medium, padding: 2, borderRadius: Radius.round, backgroundColor: Colors.white },
  picture: { width: 32, height: 32, borderRadius: Radius.round },
})
