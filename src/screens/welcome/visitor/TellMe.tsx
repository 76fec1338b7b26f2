/*
 * Lays out the help page: a header that leads back, two lines of title, and two collapsible rows,
 * one about calling and one about e-mail. The e-mail row carries the form, which is built from the
 * list of questions and closed by a taller field for the message. The screen holds no state of its
 * own.
 */
import { StyleSheet, View } from 'react-native'
import type { RootScreen } from '@/app/routes'
import { Page } from '@/components/blocks/Page'
import { OutlineButton } from '@/components/buttons/OutlineButton'
import { Header } from '@/components/headers/Header'
import { Text } from '@/components/Text'
import { KeyboardAwareScrollView } from '@/platform/keyboard'
import { Colors } from '@/shared/colors'
import { Space } from '@/shared/space'
import { AppCollapsable } from '../AppCollapsable'
import { CommonWithPlace } from './CommonWithPlace'

/**
 * Each entry serves as the field's placeholder and as its React key, so two equal entries would
 * clash. The order here is the order on the page.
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
  // With taps set to "handled", a press on a button while the keyboard is up reaches the button
  // instead of only closing the keyboard.
  return (
    <Page>
      <Header isBack title="Help" onBack={navigation.goBack} />
      <KeyboardAwareScrollView bounces={false} keyboardShouldPersistTaps="handled">
        <Text kind="figure" tone="school" align="center" style={styles.question}>
          Tell us how we can help
        </Text>
        <Text kind="body" align="center" style={styles.answer}>
          Everything you need to know
        </Text>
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
 * Returns a fragment, so both lines become direct children of whatever place AppCollapsable gives
 * its title.
 */
const Title = ({ text, more }: { text: string; more: string }) => (
  <>
    <Text kind="name">{text}</Text>
    <Text kind="detail" style={styles.more}>
      {more}
    </Text>
  </>
)

const styles = StyleSheet.create({
  question: { marginTop: Space.huge },
  answer: { marginTop: Space.small, marginBottom: Space.medium },
  form: { gap: Space.medium, marginTop: Space.large },
  more: { marginTop: Space.tiny },
})
