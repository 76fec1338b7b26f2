/*
 * Draws a test page from fixed content: twelve questions without a standing, two printed times,
 * one picture and four options. The question shown and the option chosen are its only state, and
 * neither depends on the other, so moving to another question changes neither the picture nor the
 * choice.
 */
import { useState } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import type { ParentScreen } from '@/app/routes'
import { useInsets } from '@/components/base/useInsets'
import { Page } from '@/components/blocks/Page'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { QuestionChooser } from '@/components/media/QuestionChooser'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { MyImages } from '@/shared/images'
import { Radius, Space } from '@/shared/space'
import { OptionButtons } from './OptionButtons'

/**
 * Undefined is the standing of a question with nothing to tell, so the chooser gets twelve plain
 * entries.
 */
const questions = Array.from({ length: 12 }, () => undefined)

/** A sample of how a test looks. It asks nothing and sends nothing. */
export function Testing({ navigation }: ParentScreen<'Testing'>) {
  const [shown, setShown] = useState(0)
  // One position, counted from 1, so the first option is chosen at the start. It is wrapped in an
  // array for the buttons, and each press replaces it.
  const [chosen, setChosen] = useState(1)
  const { bottom } = useInsets()
  return (
    <Page style={{ paddingBottom: bottom }}>
      <HeaderWithCart isBack title="Test" onBack={navigation.goBack} />
      <QuestionChooser standings={questions} shown={shown} onChoose={setShown}>
        <View style={styles.clock}>
          <View style={[styles.dot, { backgroundColor: Colors.themeColor }]} />
          <Text kind="label" tone="school">
            14:35 min
          </Text>
        </View>
        <Text kind="detail">00:35 sec</Text>
      </QuestionChooser>
      <View style={styles.body}>
        <Image source={MyImages.Rectangle} style={styles.picture} />
        <OptionButtons count={4} chosen={[chosen]} onPress={setChosen} />
        <SubmitButton title="Submit" />
      </View>
    </Page>
  )
}

/**
 * The undefined height of the picture clears the one that a bundled image brings along, so that
 * flex can decide it.
 */
const styles = StyleSheet.create({
  clock: { flexDirection: 'row', alignItems: 'center', gap: Space.small },
  dot: { width: 8, height: 8, borderRadius: Radius.round },
  body: { flex: 1, gap: Space.large, padding: Space.large, paddingBottom: Space.small },
  picture: { flex: 1, width: '100%', height: undefined, borderRadius: Radius.card },
})
