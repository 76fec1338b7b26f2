/*
 * Shows a lead status as a coloured pill that opens a menu with the other statuses. Picking one
 * hides the menu and runs `onChange` through `useAction`, and while that is busy the pill is
 * dimmed and cannot be pressed. The name shown comes from the props alone, so a new status appears
 * when the parent passes it down, and a failed change leaves the old one in place.
 */
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { Glyph } from '@/components/base/Glyph'
import { PopupMenu, type PopupMenuHandle } from '@/components/base/PopupMenu'
import { Press } from '@/components/base/Press'
import { useAction } from '@/components/blocks/useAction'
import { Text } from '@/components/Text'
import { alert } from '@/platform/dialogs'
import { inkOn } from '@/shared/colors'
import { Radius, Space } from '@/shared/space'
import { LeadColors } from '@/shared/status'
import { leads, type NamedEntry } from '../enquiry'

interface Props {
  name?: string
  onChange(lead: NamedEntry): Promise<void>
}

/**
 * Any name other than Warm or Hot, a missing one included, gets the Cold colour, so the ink can
 * always be worked out from a colour.
 */
const colorOf = (name?: string) => (name === 'Warm' || name === 'Hot' ? LeadColors[name] : LeadColors.Cold)

/** An enquiry's lead status; a press offers the other ones. */
export function LeadBadge({ name, onChange }: Props) {
  const menu = useRef<PopupMenuHandle>(null)
  const { run, busy } = useAction()
  // The menu is hidden before the request starts, so a second choice cannot be made from it
  // meanwhile. The general loader is turned off because the pill shows the waiting itself, and a
  // failure is told in an alert.
  const choose = (lead: NamedEntry) => {
    menu.current?.hide()
    run(() => onChange(lead), { loader: false, fail: () => alert('Failed to update status') })
  }
  const color = colorOf(name)
  return (
    <PopupMenu
      ref={menu}
      width={130}
      anchor={
        <Press
          name={`Lead status ${name ?? ''}`.trim()}
          hitSlop={10}
          disabled={busy}
          style={[styles.pill, { backgroundColor: color }, busy && styles.busy]}
          onPress={() => menu.current?.show()}
        >
          <Text kind="label" style={{ color: inkOn(color) }}>
            {name}
          </Text>
          <Glyph name="down" size={14} color={inkOn(color)} />
        </Press>
      }
    >
      <View style={styles.choices}>
        {leads
          .filter(lead => lead.name !== name)
          .map(lead => (
            <Press
              key={lead.id}
              accessibilityRole="menuitem"
              style={[styles.pill, styles.choice, { backgroundColor: colorOf(lead.name) }]}
              onPress={() => choose(lead)}
            >
              <Text kind="label" style={{ color: inkOn(colorOf(lead.name)) }}>
                {lead.name}
              </Text>
            </Press>
          ))}
      </View>
    </PopupMenu>
  )
}

/**
 * Exported because the enquiry row keeps this much space free. The choices in the menu share the
 * pill style but override its height with 44, which works only while `styles.choice` comes after
 * `styles.pill` in the array.
 */
export const badgeHeight = 26

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    height: badgeHeight,
    paddingHorizontal: Space.medium,
    borderRadius: Radius.round,
  },
  busy: { opacity: 0.5 },
  choices: { gap: Space.small, padding: Space.small },
  choice: { height: 44 },
})
