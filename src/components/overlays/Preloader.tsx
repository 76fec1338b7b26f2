/*
 * Shows a small spinner over the app, and after a while widens it to a card with words and a
 * button that leads on. An interval drives this: it asks the loader store whether a file is still
 * being sent and picks the words, and the first words are also what brings up the way out. Without
 * onGoOn the spinner stays as it is until the parent takes it away.
 */
import { useEffect, useRef, useState } from 'react'
import { ActivityIndicator, Animated, StyleSheet, View } from 'react-native'
import { useNativeDriver } from '@/components/base/motion'
import { AlertWindow } from '@/components/base/topLayer'
import { DialogButton } from '@/components/dialogs/DialogButton'
import { Text } from '@/components/Text'
import { Colors, inkOf } from '@/shared/colors'
import { textH, w } from '@/shared/frame'
import { Radius, Space } from '@/shared/space'
import { awaitsFile, notYet, onItsWay, patience } from '@/store/loader'

interface Props {
  visible: boolean
  /** Takes the loader away while the work runs on: offered once it has taken a while. */
  onGoOn?: () => void
  /** Whoever goes on leaves the page behind, and what was entered there. */
  sendsEntries?: boolean
}

/** Covers the app while something runs that must not be disturbed. */
export function Preloader({ visible, ...way }: Props) {
  // Wait is mounted anew for each showing, so its words, timer and spring start afresh.
  return visible ? <Wait {...way} /> : null
}

function Wait({ onGoOn, sendsEntries }: Omit<Props, 'visible'>) {
  const size = useRef(new Animated.Value(0.8)).current
  const [words, setWords] = useState<string>()
  // Undefined until the first tick. The card's width, its texts, the button and the back key all
  // go by it, so none of them offers a way out early.
  const goOn = words ? onGoOn : undefined
  useEffect(() => {
    Animated.spring(size, { toValue: 1, friction: 5, tension: 140, useNativeDriver }).start()
    // Holds what the tick before saw. A file that goes out between the first and second tick reads
    // onItsWay at both, and notYet from the third on.
    let wasSending = false
    const timer = setInterval(() => {
      const isStillSending = awaitsFile()
      // What has gone only just leaves the school its time to answer.
      setWords(isStillSending || wasSending ? onItsWay : notYet)
      wasSending = isStillSending
    }, patience)
    // Ends the ticks with the wait; they would go on asking after the loader is gone.
    return () => clearInterval(timer)
  }, [size])
  return (
    <AlertWindow onBack={() => goOn?.()}>
      <View style={styles.shade}>
        <Animated.View style={[styles.card, goOn && styles.wide, { transform: [{ scale: size }] }]}>
          <ActivityIndicator size="large" color={inkOf()} accessibilityLabel="Loading" />
          {goOn && (
            <>
              <View style={styles.texts} accessibilityLiveRegion="polite">
                <Text kind="name" align="center" style={styles.lines}>
                  {words}
                </Text>
                {sendsEntries && (
                  <Text kind="body" align="center">
                    You can wait, or leave this page. What you entered goes with it, and you will be told how
                    it ended.
                  </Text>
                )}
              </View>
              <View style={styles.button}>
                <DialogButton text={sendsEntries ? 'Leave this page' : 'Go on'} isMain onPress={goOn} />
              </View>
            </>
          )}
        </Animated.View>
      </View>
    </AlertWindow>
  )
}

/**
 * Serves as width and least height, so the spinner's card starts as a square of at most 120. The
 * wide style replaces the width alone, and the height grows with the texts.
 */
const side = Math.min(w(30), 120)
const styles = StyleSheet.create({
  shade: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.lightVeil },
  card: {
    width: side,
    minHeight: side,
    borderRadius: Radius.card,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
  },
  wide: { width: Math.min(w(86), 300), padding: Space.large, gap: Space.large },
  texts: { gap: Space.small },
  lines: { lineHeight: textH(2.8) },
  button: { flexDirection: 'row' },
})
