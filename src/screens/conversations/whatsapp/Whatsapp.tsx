import { StyleSheet, View } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Glyph } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'
import { useInsets } from '@/components/base/useInsets'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { usePagedList } from '@/components/blocks/usePagedList'
import { IconPress } from '@/components/headers/IconPress'
import { Text } from '@/components/Text'
import { Services } from '@/services'
import { Colors, inkOf } from '@/shared/colors'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Radius, Space } from '@/shared/space'
import { ContactPicture, inactive } from './parts'
import type { Conversation } from './wording'

const views = ['layers', 'messageCircle', 'PinTT'] as const

/** The school's WhatsApp conversations. The search and the buttons at the side have no work yet. */
export function Whatsapp({ navigation }: StaffScreen<'Whatsapp'>) {
  const conversations = usePagedList<Conversation>(Services.whatsAppConversationList)
  const { top } = useInsets()
  return (
    <Page style={{ flexDirection: 'row', paddingTop: top }}>
      <View style={styles.side}>
        <IconPress name="Back" onPress={navigation.goBack}>
          <Glyph name="back" />
        </IconPress>
        {views.map((icon, place) => (
          <AppShadowView key={icon} style={[styles.view, place > 0 && inactive]}>
            <AppSvgIcon name={icon} fill={place === 0 ? inkOf() : Colors.blackColor} />
          </AppShadowView>
        ))}
      </View>
      <View style={styles.panel}>
        <Text kind="title" tone="school" accessibilityRole="header">
          Messages
        </Text>
        <View style={[styles.search, inactive]}>
          <Glyph name="search" size={18} color={Colors.grey} />
          <Text kind="detail">Search</Text>
        </View>
        <PagedList
          list={conversations}
          empty={<View />}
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

const line = { flexDirection: 'row', alignItems: 'center' } as const
const styles = StyleSheet.create({
  side: { alignItems: 'center', gap: Space.medium, padding: Space.small },
  view: { padding: 10, borderRadius: Radius.round },
  panel: {
    flex: 1,
    gap: Space.medium,
    paddingTop: Space.large,
    paddingHorizontal: Space.large,
    borderTopLeftRadius: Radius.card,
    backgroundColor: Colors.white,
  },
  search: {
    ...line,
    gap: Space.small,
    padding: Space.medium,
    borderRadius: Radius.medium,
    backgroundColor: Colors.BackGroundColorFirst,
  },
  row: {
    ...line,
    gap: Space.medium,
    paddingVertical: Space.medium,
    borderBottomWidth: 1,
    borderBottomColor: Colors.lineColor,
  },
  texts: { flex: 1, gap: 2 },
})
