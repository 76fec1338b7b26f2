import { type ReactNode, useEffect, useRef, useState } from 'react'
import { Animated, ScrollView, StyleSheet, View } from 'react-native'
import { useNativeDriver } from '@/components/base/motion'
import { type NamesProps, Opener } from '@/components/lists/Accordion'
import { Colors, pSBC } from '@/shared/colors'
import { Radius, Space } from '@/shared/space'
import { TickLine } from '../TickLine'

interface Props extends Required<Omit<NamesProps, 'withStudents'>> {
  /** The least height of the entries' list. */
  min?: number
}

/** A choice of several that folds away. The host keeps the marks; the title and "Select All" follow them. */
export function SelectionAccordion({ title, List, onSelectAll, min }: Props) {
  const [isExpanded, setExpanded] = useState(false)
  const isAny = List.some(entry => entry.isSelected)
  const isAll = isAny && List.every(entry => entry.isSelected)
  return (
    <View style={styles.box}>
      <View style={[styles.title, isAny && { backgroundColor: Colors.themeColor }]}>
        <Opener text={title} open={isExpanded} chosen={isAny} onPress={() => setExpanded(!isExpanded)} />
      </View>
      {isExpanded && (
        <View style={{ backgroundColor: pSBC(0.9, Colors.themeColor, undefined, true) }}>
          <Rising>
            <View style={styles.all}>
              <TickLine
                text="Select All"
                checked={isAll}
                onPress={() => onSelectAll('', '', isAll ? 'UnAll' : 'All')}
              />
            </View>
            <ScrollView nestedScrollEnabled persistentScrollbar style={[styles.entries, { minHeight: min }]}>
              {List.map((entry, place) => (
                <TickLine
                  // biome-ignore lint/suspicious/noArrayIndexKey: two classes may share a name
                  key={place}
                  text={entry.name}
                  checked={Boolean(entry.isSelected)}
                  onPress={() => onSelectAll(entry, place, 'Single')}
                />
              ))}
            </ScrollView>
          </Rising>
        </View>
      )}
    </View>
  )
}

function Rising({ children }: { children: ReactNode }) {
  const shown = useRef(new Animated.Value(0)).current
  useEffect(() => {
    Animated.timing(shown, { toValue: 1, duration: 800, useNativeDriver, isInteraction: false }).start()
  }, [shown])
  // Most of the way is made at once: the boxes can be hit while the rest settles.
  const early = (outputRange: number[]) => shown.interpolate({ inputRange: [0, 0.3, 1], outputRange })
  return (
    <Animated.View style={{ opacity: early([0, 0.9, 1]), transform: [{ translateY: early([16, 2, 0]) }] }}>
      {children}
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden', borderWidth: 1, borderColor: Colors.lineColor, borderRadius: Radius.medium },
  title: { flexDirection: 'row', paddingRight: Space.large },
  all: { borderBottomWidth: 1, borderBottomColor: Colors.lineColor },
  // Half a line in sight tells that there are more.
  entries: { maxHeight: 4.5 * 44 },
})
