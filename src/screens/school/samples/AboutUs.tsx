import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Glyph } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { h } from '@/shared/frame'
import { Radius, Space } from '@/shared/space'
import { inkFor } from '@/shared/textKinds'

const paragraphs = [
  'Our school began with twelve children under a banyan tree. Today it teaches from the playgroup to the tenth class, and every teacher still knows every child by name.',
  'We believe that children learn by asking and by making. Mornings belong to languages, numbers and science, afternoons to music, sport and the garden, and parents are welcome at any hour.',
]

/** The sample school's own words, cut short until they are opened. */
export function AboutUs() {
  const [isOpen, setOpen] = useState(false)
  return (
    <View style={styles.block}>
      <AppShadowView style={styles.card}>
        <View style={[styles.texts, !isOpen && styles.cut]}>
          {paragraphs.map(paragraph => (
            <Text key={paragraph} kind="body">
              {paragraph}
            </Text>
          ))}
        </View>
      </AppShadowView>
      <Press
        name={isOpen ? 'Show less' : 'Show more'}
        hitSlop={6}
        style={[styles.arrow, { backgroundColor: Colors.themeColor }]}
        onPress={() => setOpen(!isOpen)}
      >
        <Glyph name={isOpen ? 'up' : 'down'} color={inkFor('onSchool')} />
      </Press>
    </View>
  )
}

const side = 36
const styles = StyleSheet.create({
  block: { marginHorizontal: Space.large },
  card: { padding: Space.large, paddingBottom: Space.huge, borderRadius: Radius.card },
  texts: { gap: Space.small },
  cut: { height: h(14), overflow: 'hidden' },
  arrow: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: side,
    height: side,
    marginTop: -side / 2,
    borderRadius: Radius.round,
  },
})
