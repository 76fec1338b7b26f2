import { useState } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { AppShadowView } from '@/components/base/AppShadowView'
import { ownStyle } from '@/components/base/options'
import { Press } from '@/components/base/Press'
import { Couter } from '@/components/headers/Couter'
import { Text } from '@/components/Text'
import { Colors, inkOn } from '@/shared/colors'
import { h, w } from '@/shared/frame'
import { Radius, Space } from '@/shared/space'
import { TextKinds } from '@/shared/textKinds'

interface Props extends ViewStyle {
  text1?: string
  text2?: string
  text3?: string
  onSelectTab: (tab: number) => void
  /** Whether the first of two tabs is the chosen one. */
  isTabSelect?: boolean
  /** Three tabs, which keep their own choice. */
  three?: boolean
  /** The chosen one of three tabs, counted from 1, where the screen keeps the choice. */
  chosen?: number
  showCnt?: boolean
  /** The count on the second of two tabs, with `showCnt`. */
  counter?: number
}

/** About as many letters of a wide script as the whole switch holds. */
const lettersAcross = w(100) / 12

const longestWord = (text?: string) => Math.max(...(text ?? '').split(' ').map(word => word.length))

/** The switch between the halves, or thirds, of a list. */
export function StuSta(props: Props) {
  const { text1, text2, text3, onSelectTab, isTabSelect, three, showCnt, counter = 0 } = props
  const [own, setOwn] = useState(1)
  const chosen = three ? (props.chosen ?? own) : isTabSelect ? 1 : 2
  const tabs = three ? [text1, text2, text3] : [text1, text2]
  // Where equal shares would break a long word, each tab takes the room that its words need, and three are written smaller.
  const isTight = tabs.some(text => longestWord(text) * tabs.length > lettersAcross)
  return (
    <AppShadowView style={styles.card}>
      <View accessibilityRole="tablist" style={[styles.row, ownStyle(props)]}>
        {tabs.map((text, position) => {
          const tab = position + 1
          const isChosen = tab === chosen
          const isDivided = tab > 1 && !isChosen && tab - 1 !== chosen
          return (
            <Press
              key={tab}
              accessibilityRole="tab"
              accessibilityState={{ selected: isChosen }}
              style={[
                styles.tab,
                isTight ? [styles.fitted, !text?.includes(' ') && styles.whole] : styles.equal,
                isDivided && styles.divided,
                isChosen && { backgroundColor: Colors.themeColor },
              ]}
              onPress={() => {
                setOwn(tab)
                onSelectTab(tab)
              }}
            >
              <Text
                numberOfLines={2}
                kind="label"
                align="center"
                style={[
                  styles.text,
                  three && isTight && styles.smaller,
                  { color: isChosen ? inkOn(Colors.themeColor) : Colors.blackColor },
                ]}
              >
                {text}
              </Text>
              {!three && showCnt && tab === 2 && counter > 0 && (
                <Couter cnt={counter} position="relative" top={0} left={0} />
              )}
            </Press>
          )
        })}
      </View>
    </AppShadowView>
  )
}

const styles = StyleSheet.create({
  card: { alignSelf: 'center', borderRadius: Radius.medium },
  row: {
    flexDirection: 'row',
    alignSelf: 'center',
    width: w(100) - 2 * Space.large,
    minHeight: Math.max(h(6), 44),
    overflow: 'hidden',
    borderRadius: Radius.medium,
    backgroundColor: Colors.white,
  },
  equal: { flex: 1 },
  fitted: { flexGrow: 1, flexShrink: 1, minWidth: '22%' },
  whole: { flexShrink: 0, maxWidth: '56%' },
  tab: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Space.small,
    paddingHorizontal: Space.tiny,
    paddingVertical: Space.tiny,
    borderRadius: Radius.medium,
  },
  divided: {
    borderLeftWidth: 1,
    borderLeftColor: Colors.borderLineColor,
    borderTopLeftRadius: 0,
    borderBottomLeftRadius: 0,
  },
  text: {
    flexShrink: 1,
  },
  smaller: { fontSize: TextKinds.detail.fontSize },
})
