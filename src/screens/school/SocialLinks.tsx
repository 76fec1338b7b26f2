/*
 * Shows a row of icons for the sites on which a school has a link, and opens the link on a press.
 * One table gives the known sites, their order and their spoken names; hasLinks and the row both
 * filter by it, so they agree on whether there is anything to show.
 */
import { StyleSheet } from 'react-native'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Press } from '@/components/base/Press'
import { openPage } from '@/platform/app'
import { inkOf } from '@/shared/colors'
import { textH } from '@/shared/frame'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import type { IconName } from '@/shared/icons/icons'
import { Space } from '@/shared/space'

/**
 * Each key is at once a field of the links and the name of an icon, which satisfies checks. The
 * order here is the order on the screen.
 */
const names = {
  website: 'Website',
  youTube: 'YouTube',
  facebook: 'Facebook',
  instagram: 'Instagram',
  twitter: 'Twitter',
  linkedin: 'LinkedIn',
} satisfies Partial<Record<IconName, string>>
type Site = keyof typeof names
export type Links = Partial<Record<Site, string>>

export const hasLinks = (links?: Links) => sitesOf(links).length > 0
/**
 * Walks the known names, not the given links, so unknown fields are ignored. Empty texts drop out,
 * and null or undefined links give an empty list.
 */
const sitesOf = (links?: Links | null) => (Object.keys(names) as Site[]).filter(site => links?.[site])

/** Where else the school can be followed. */
export const SocialLinks = ({ links = {} }: { links?: Links }) => (
  <AppShadowView style={styles.row}>
    {sitesOf(links).map(site => (
      <Press
        key={site}
        name={names[site]}
        accessibilityRole="link"
        style={styles.link}
        onPress={() => openPage(links[site] ?? '')}
      >
        <AppSvgIcon name={site} customsize size={textH(3.6)} fill={inkOf()} />
      </Press>
    ))}
  </AppShadowView>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', padding: Space.small },
  link: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
})
