import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Press } from '@/components/base/Press'
import { Text } from '@/components/Text'
import { openUrl } from '@/platform/app'
import { brand } from '@/platform/brand'
import { Space } from '@/shared/space'
import { strings } from '@/shared/strings'
import { IconRow } from './IconRow'

interface Props {
  phone?: string
  email?: string
}

/** Whom to ask when the app itself doesn't work: the school's own people, else those who run the app. */
export function TechnicalSupport({ phone = '', email = '' }: Props) {
  const [isOpen, setOpen] = useState(false)
  return (
    <>
      <IconRow
        icon="Headset"
        label={strings.technical_support}
        mark={isOpen ? 'down' : 'forward'}
        onPress={() => setOpen(open => !open)}
      />
      {isOpen && (
        <View style={styles.ways}>
          <Way label="Contact Us:" to={phone || brand.support.phone} scheme="tel" />
          <Way label="Mail us:" to={email || brand.support.email} scheme="mailto" />
        </View>
      )}
    </>
  )
}

const Way = ({ label, to, scheme }: { label: string; to: string; scheme: string }) => (
  <View style={styles.way}>
    <Text kind="body" tone="quiet">
      {label}
    </Text>
    <Press accessibilityRole="link" style={styles.link} onPress={() => openUrl(`${scheme}:${to}`)}>
      <Text kind="label" tone="school">
        {to}
      </Text>
    </Press>
  </View>
)

const styles = StyleSheet.create({
  ways: { paddingBottom: Space.small },
  way: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: Space.small },
  link: { minHeight: 40, justifyContent: 'center' },
})
