/*
 * Lists the conversations page by page, narrows them by a search and opens the pressed one. The
 * loaded rows are held by usePagedList and drawn by PagedList; the search is state of this screen
 * and is applied to the rows on their way to being drawn, so the service is not given the search
 * text. A pressed row travels whole as the route's item, from which Chatdetails takes the id, the
 * name and the picture.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Glyph } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'
import { SearchBox } from '@/components/base/SearchBox'
import { useInsets } from '@/components/base/useInsets'
import { joinFilled } from '@/components/blocks/isFilled'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { usePagedList } from '@/components/blocks/usePagedList'
import { IconPress } from '@/components/headers/IconPress'
import { Text } from '@/components/Text'
import { Services } from '@/services'
import { Colors, inkOf } from '@/shared/colors'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Radius, Space } from '@/shared/space'
import { ContactPicture } from './parts'
import type { Conversation } from './wording'

/**
 * These stand outside the component because the chosen one is found by identity. An array built on
 * each render would hold new objects, and none of them would equal the one in state.
 */
const views = [
  { name: 'Layers', icon: 'layers' },
  { name: 'Chats', icon: 'messageCircle' },
  { name: 'Pinned', icon: 'PinTT' },
]

/** The school's WhatsApp conversations. The buttons at the side only show which of them was chosen. */
export function Whatsapp({ navigation }: StaffScreen<'Whatsapp'>) {
  const conversations = usePagedList<Conversation>(Services.whatsAppConversationList)
  const [view, setView] = useState(views[0])
  const [search, setSearch] = useState('')
  // Blanks at the ends and capitals don't count: " family 12" becomes "family 12", which is in
  // "Family 12" but not in "Family 1". A blank search leaves an empty text, which every row
  // contains, so all rows stay.
  const wanted = search.trim().toLowerCase()
  // Name and description are searched as one text. What is shown for a missing name or description
  // is filled in only by renderRow, after the filtering, so the search doesn't find a row by
  // "Unknown contact".
  const isFound = ({ name, description }: Conversation) =>
    joinFilled([name, description]).toLowerCase().includes(wanted)
  const { top } = useInsets()
  // With a search, an empty list gets PagedList's own words, "No result found". Without one, the
  // empty View takes their place, since nothing was looked for.
  return (
    <Page style={{ flexDirection: 'row', paddingTop: top }}>
      <View style={styles.side}>
        <IconPress name="Back" onPress={navigation.goBack}>
          <Glyph name="back" />
        </IconPress>
        {views.map(each => (
          <AppShadowView key={each.icon} style={styles.view}>
            <Press
              name={each.name}
              accessibilityRole="radio"
              aria-checked={each === view}
              style={styles.icon}
              onPress={() => setView(each)}
            >
              <AppSvgIcon name={each.icon} fill={each === view ? inkOf() : Colors.blackColor} />
            </Press>
          </AppShadowView>
        ))}
      </View>
      <View style={styles.panel}>
        <Text kind="title" tone="school" accessibilityRole="header">
          Messages
        </Text>
        <SearchBox placeholder="Search" value={search} onChangeText={setSearch} style={styles.search} />
        <PagedList
          list={conversations}
          groups={rows => [{ rows: rows.filter(isFound) }]}
          empty={wanted ? undefined : <View />}
          renderRow={item => (
            <Press style={styles.row} onPress={() => navigation.navigate('Chatdetails', { item })}>
              <ContactPicture picture={item.profileImage} size={50} />
              <View style={styles.texts}>
                <Text kind="name" numberOfLines={1}>
                  {item.name || 'Unknown contact'}
                </Text>
                <Text kind="detail" numberOfLines={2}>
                  {item.description || 'I am always happy, i can do anything... nothing is impossible!'}
                </Text>
              </View>
            </Press>
          )}
        />
      </View>
    </Page>
  )
}

/**
 * The "as const" keeps 'row' and 'center' as literal types. Widened to string, they would no
 * longer fit the style types once they are spread into the row below.
 */
const line = { flexDirection: 'row', alignItems: 'center' } as const
/**
 * The texts take the width that is left beside the picture, which gives numberOfLines an edge to
 * cut at.
 */
const styles = StyleSheet.create({
  side: { alignItems: 'center', gap: Space.medium, padding: Space.small },
  view: { borderRadius: Radius.round },
  icon: { padding: 10 },
  panel: {
    flex: 1,
    gap: Space.medium,
    paddingTop: Space.large,
    paddingHorizontal: Space.large,
    borderTopLeftRadius: Radius.card,
    backgroundColor: Colors.white,
  },
  search: { borderWidth: 0, backgroundColor: Colors.BackGroundColorFirst },
  row: {
    ...line,
    gap: Space.medium,
    paddingVertical: Space.medium,
    borderBottomWidth: 1,
    borderBottomColor: Colors.lineColor,
  },
  texts: { flex: 1, gap: 2 },
})
