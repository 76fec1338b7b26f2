/*
 * Builds the help page for visitors out of two cards. `AppCollapsable` decides by icon what each
 * does: "Call" is among its actions and dials, while "MailX" isn't, so that card unfolds the
 * message form passed as its content. Both cards get their two lines of heading from `Title`.
 */
import { StyleSheet, View } from 'react-native'
import type { RootScreen } from '@/app/routes'
import { Page } from '@/components/blocks/Page'
import { Header } from '@/components/headers/Header'
import { OutlineButton } from '@/components/screens/OutlineButton'
import { Text } from '@/components/Text'
import { KeyboardAwareScrollView } from '@/platform/keyboard'
import { Colors, inkOf } from '@/shared/colors'
import { Fonts } from '@/shared/fonts'
import { h, textH } from '@/shared/frame'
import { AppCollapsable } from './AppCollapsable'
import { CommonWithPlace } from './CommonWithPlace'

/**
 * Each text is both the field's placeholder and its React key, so no two may be the same. The
 * fields appear in this order; "Message" follows them separately because it takes several lines.
 */
const questions = [
  'Your Name',
  'Your Email',
  'Your Contact',
  'School/Branch Name',
  'Child’s Name (optional)',
  'Class (optional)',
]

/** Help for visitors: a call, or a message. */
export function TellMe({ navigation }: RootScreen<'TellMe'>) {
  // With `keyboardShouldPersistTaps="handled"` a tap on a button or a card's header works while
  // the keyboard is up. By default the first tap would only close the keyboard.
  return (
    <Page>
      <Header isBack title="Help" onBack={navigation.goBack} />
      <KeyboardAwareScrollView bounces={false} keyboardShouldPersistTaps="handled">
        <Text style={[styles.question, { color: inkOf() }]}>Tell us how we can help</Text>
        <Text style={styles.answer}>Everything you need to know</Text>
        <AppCollapsable
          iconName="Call"
          renderTitle={<Title text="Call" more="Start a conversation now!" />}
        />
        <AppCollapsable
          iconName="MailX"
          renderTitle={<Title text="Email" more="Get solutions beamed to your inbox" />}
          renderContent={
            <View style={styles.form}>
              {questions.map(question => (
                <CommonWithPlace key={question} placeholder={question} />
              ))}
              <CommonWithPlace multiline placeholder="Message" />
              <OutlineButton title="Send" style={{ backgroundColor: Colors.themeColor }} />
            </View>
          }
        />
      </KeyboardAwareScrollView>
    </Page>
  )
}

/**
 * Returns a fragment, because the card already wraps its title in a view that stacks the two
 * lines. `TellMe` can use this constant though it is declared further down, since it is read on
 * rendering, when the module has been fully loaded.
 */
const Title = ({ text, more }: { text: string; more: string }) => (
  <>
    <Text style={styles.title}>{text}</Text>
    <Text style={styles.more}>{more}</Text>
  </>
)

/**
 * The gap in `form` spaces the fields evenly, and its top margin sets the unfolded form off from
 * the card's header.
 */
const styles = StyleSheet.create({
  question: { marginTop: h(3), textAlign: 'center', fontFamily: Fonts.Bold, fontSize: textH(3) },
  answer: { marginTop: h(0.8), marginBottom: h(1.5), textAlign: 'center', fontSize: textH(1.85) },
  form: { gap: h(1.5), marginTop: h(2) },
  title: { fontFamily: Fonts.Medium, fontSize: textH(2.1) },
  more: { marginTop: 3, color: Colors.TextColorFirst, fontSize: textH(1.7) },
})
