/*
 * Shows a description cut to a number of words, with a link that switches between the short and
 * the full text.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Press } from '@/components/base/Press'
import { HtmlView } from '@/components/html/HtmlView'
import { Text } from '@/components/Text'

/** The first words of a description, and the rest on a press. */
export function HTMLWithSeeMore({ html, wordLimit }: { html?: string | null; wordLimit: number }) {
  const [isExpanded, setExpanded] = useState(false)
  // Must stay below `useState`, since hooks have to run on every render.
  if (!html) return null
  // Words are what lies between single spaces. With a limit of 3, four words show three and the
  // link; three words show no link.
  const words = html.split(' ')
  return (
    <View>
      <HtmlView html={isExpanded ? html : words.slice(0, wordLimit).join(' ')} />
      {words.length > wordLimit && (
        <Press hitSlop={14} style={styles.link} onPress={() => setExpanded(!isExpanded)}>
          <Text kind="label" tone="school">
            {isExpanded ? 'See Less' : 'See More'}
          </Text>
        </Press>
      )}
    </View>
  )
}

const styles = StyleSheet.create({ link: { alignSelf: 'flex-start' } })
