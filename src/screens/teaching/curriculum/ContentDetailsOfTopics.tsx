/*
 * Shows a fixed sample of a lesson page, from its duration and skills down to a conclusion. The
 * chapter name from the route becomes the page title, and the header gets the way back; the rest
 * is written out in place. Small helpers below the screen draw the parts that recur, namely
 * section titles, rows of coloured tags and bulleted texts, and take their words as props.
 */
import { StyleSheet, View } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { Glyph } from '@/components/base/Glyph'
import { Card } from '@/components/blocks/Card'
import { Column } from '@/components/blocks/Column'
import { Page } from '@/components/blocks/Page'
import { Header } from '@/components/headers/Header'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { Radius, Space } from '@/shared/space'
import { layout, SkillTag } from './marks'

/** The layout of one lesson, filled with sample text. Nothing on it takes a tap. */
export function ContentDetailsOfTopics({ navigation, route }: StaffScreen<'ContentDetailsOfTopics'>) {
  // The params are read with ?., so the screen can also open without them; the header then gets an
  // undefined title.
  return (
    <Page>
      <Header isBack title={route.params?.chapterName} onBack={navigation.goBack} />
      <Column>
        <Card gap={Space.small}>
          <Text kind="title">Role play: at the market</Text>
          <View style={layout.tags}>
            <Glyph name="clock" size={16} />
            <Text kind="detail">30 mins</Text>
          </View>
          <Title text="Skills" />
          <Tags names={['Emotional', 'Social']} color={Colors.emotionalSkill} />
          <Title text="Areas of Learning" />
          <Tags names={['Language', 'Numbers', 'The world']} color={Colors.link} />
          <Title text="Description" />
          <Text kind="body">
            The children set up a market stall and take turns as sellers and buyers.
            <Text style={styles.link}> Read More</Text>
          </Text>
          <Title text="Objective" />
          <Bullets
            lines={['Greet and thank', 'Ask for what one needs', 'Count up to ten coins', 'Wait for a turn']}
          />
          <Title text="Teacher Notes" />
          <Text kind="body">
            Play the first buyer yourself, then step back. Pair a shy child with a friend.
          </Text>
          <Title text="Resources" />
          {['Price tags', 'Paper coins', 'Market song'].map(name => (
            <Text key={name} kind="label" style={styles.link}>
              {name}
            </Text>
          ))}
          <Text kind="detail">View All</Text>
          <Title text="Perform an Action" />
          <View style={layout.row}>
            {['+ Create an album', '+ Add a Diary'].map(action => (
              <View key={action} style={[styles.box, styles.outlined]}>
                <Text kind="detail">{action}</Text>
              </View>
            ))}
          </View>
          <Title text="Conclusion" />
          <Bullets lines={['Tell what was bought', 'Count the coins together', 'Tidy the stall']} />
          <View style={[styles.box, styles.filled]}>
            <Text kind="name" tone="white">
              Evaluate
            </Text>
          </View>
        </Card>
      </Column>
    </Page>
  )
}

/**
 * The margin on top sets a section off from the one above, while the text that follows the title
 * gets no such extra room.
 */
const Title = ({ text }: { text: string }) => (
  <Text kind="heading" style={styles.title}>
    {text}
  </Text>
)

/**
 * The names serve as React keys, so one call mustn't list the same name twice. One color holds for
 * the whole call, which is why skills and learning areas are drawn by separate calls.
 */
const Tags = ({ names, color }: { names: string[]; color: string }) => (
  <View style={layout.tags}>
    {names.map(name => (
      <SkillTag key={name} name={name} color={color} />
    ))}
  </View>
)

/**
 * Joins the lines into a single text, so ['Greet', 'Wait'] becomes "• Greet", a line break and "•
 * Wait". As no bullet has a text of its own, a long line wraps back to the left edge under its
 * bullet, and an empty array gives an empty text.
 */
const Bullets = ({ lines }: { lines: string[] }) => (
  <Text kind="body">{lines.map(line => `• ${line}`).join('\n')}</Text>
)

/**
 * box holds what the action boxes and the Evaluate box have in common. outlined and filled stand
 * after it in the style arrays and add to it, so a value set in either of them would win over box.
 */
const styles = StyleSheet.create({
  title: { marginTop: Space.small },
  link: { color: Colors.link },
  box: { minHeight: 44, alignItems: 'center', justifyContent: 'center', borderRadius: Radius.medium },
  outlined: { flex: 1, borderWidth: 1, borderColor: Colors.BorderColorFirst },
  filled: { marginTop: Space.small, backgroundColor: Colors.link },
})
