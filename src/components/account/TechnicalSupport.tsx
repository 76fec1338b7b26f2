import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Press } from '@/components/base/Press'
import { Text } from '@/components/Text'
import { openUrl } from '@/platform/app'
import { brand } from '@/platform/brand'
import { Colors, inkOf } from '@/shared/colors'
import { Fonts } from '@/shared/fonts'
import { textH } from '@/shared/frame'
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
    <Text style={styles.label}>{label}</Text>
    <Press accessibilityRole="link" style={styles.link} onPress={() => openUrl(`${scheme}:${to}`)}>
      <Text style={[styles.address, { color: inkOf() }]}>{to}</Text>
    </Press>
  </View>
)

const styles = StyleSheet.create({
  ways: { paddingBottom: 8 },
  way: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  label: { color: Colors.TextColorFirst, fontSize: textH(1.8) },
  link: { minHeight: 40, justifyContent: 'center' },
  address: { fontFamily: Fonts.Medium, fontSize: textH(1.8) },
})
