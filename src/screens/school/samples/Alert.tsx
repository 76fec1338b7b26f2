import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { ParentScreen } from '@/app/routes'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Glyph } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'
import { Column } from '@/components/blocks/Column'
import { Page } from '@/components/blocks/Page'
import { PersonRow } from '@/components/blocks/PersonRow'
import { StatusBadge } from '@/components/blocks/StatusBadge'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { Radius, Space } from '@/shared/space'

const timeline = {
  Today: ['Pizza', 'Burger', 'Risotto'],
  Yesterday: ['French Fries', 'Onion Rings', 'Fried Shrimps'],
  Tomorrow: ['Water', 'Coke', 'Beer'],
  Desserts: ['Cheese Cake', 'Ice Cream'],
}

/** Rows stay open for as long as the app runs. */
const expanded = new Set<string>()

/** A sample of a timeline of alerts. */
export const Alert = ({ navigation }: ParentScreen<'Alert'>) => (
  <Page>
    <HeaderWithCart isBack title="Alert" onBack={navigation.goBack} />
    <Column>
      {Object.entries(timeline).map(([title, names]) => (
        <View key={title} style={styles.section}>
          <Text kind="heading">{title}</Text>
          <AppShadowView style={styles.card}>
            {names.map(name => (
              <Item key={name} name={name} />
            ))}
          </AppShadowView>
        </View>
      ))}
    </Column>
  </Page>
)

function Item({ name }: { name: string }) {
  const [isOpen, setOpen] = useState(expanded.has(name))
  const flip = () => {
    if (!expanded.delete(name)) expanded.add(name)
    setOpen(expanded.has(name))
  }
  return (
    <Press
      accessibilityState={{ expanded: isOpen }}
      style={[styles.item, isOpen && styles.open]}
      onPress={flip}
    >
      <PersonRow
        name={name}
        lines={['Joyful']}
        besideName={<Text kind="caption">10:32 AM</Text>}
        end={<Glyph name={isOpen ? 'down' : 'forward'} size={20} />}
      />
      {isOpen && (
        <View style={styles.message}>
          <StatusBadge text="Message" />
          <Text kind="body">Your child enjoyed every bite and asked for a second helping.</Text>
        </View>
      )}
    </Press>
  )
}

const styles = StyleSheet.create({
  section: { gap: Space.small },
  card: { padding: Space.tiny, gap: Space.tiny, borderRadius: Radius.card },
  item: { gap: Space.medium, padding: Space.medium, borderRadius: Radius.medium },
  open: { backgroundColor: Colors.backColor },
  message: {
    gap: Space.small,
    paddingTop: Space.medium,
    borderTopWidth: 1,
    borderTopColor: Colors.lineColor,
  },
})
