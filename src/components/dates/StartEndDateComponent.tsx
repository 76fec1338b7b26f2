/*
 * Shows two captioned values as pressable boxes, with an optional search button below. It holds no
 * state and reads no dates: a press calls the host's `startF` or `endF`, and a new value appears
 * once the host passes another `S` or `E`.
 */
import { StyleSheet, View } from 'react-native'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Star } from '@/components/base/FieldLabel'
import { Press } from '@/components/base/Press'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { Radius, Space } from '@/shared/space'
import { strings } from '@/shared/strings'

interface Props {
  /** The captions. */
  start: string
  end: string
  /**
   * Puts the star on both captions; it checks nothing.
   */
  required?: boolean
  /** The values as the screen writes them. */
  S?: string
  E?: string
  startF: () => void
  endF: () => void
  /** Adds a search button, which calls `_getPacksParent`. */
  showSearch?: boolean
  _getPacksParent?: () => void
}

/** The first and the last day of a time span, side by side. */
export function StartEndDateComponent({
  start,
  end,
  required,
  S,
  E,
  startF,
  endF,
  showSearch,
  _getPacksParent,
}: Props) {
  // The line under the boxes is drawn only with the search button, which it separates from them.
  // Without `_getPacksParent` a press on that button does nothing.
  return (
    <AppShadowView>
      <View style={styles.panel}>
        <View style={[styles.boxes, showSearch && styles.ruled]}>
          <Box caption={start} required={required} value={S} onPress={startF} />
          <View style={styles.line} />
          <Box caption={end} required={required} value={E} onPress={endF} />
        </View>
        {showSearch && (
          <SubmitButton
            title={strings.search}
            onPr={() => _getPacksParent?.()}
            marginVertical={Space.medium}
            marginHorizontal={Space.medium}
          />
        )}
      </View>
    </AppShadowView>
  )
}

interface BoxProps {
  caption: string
  required?: boolean
  value?: string
  onPress: () => void
}

/**
 * The name joins caption and value, as in "Start Date 01 Mar, 2026"; the fallback keeps the word
 * "undefined" out of it while no value is set. The inner arrow calls the host without the press
 * event.
 */
const Box = ({ caption, required, value, onPress }: BoxProps) => (
  <Press name={`${caption} ${value ?? ''}`} style={styles.box} onPress={() => onPress()}>
    <Text kind="detail" align="center">
      {caption}
      {required && <Star />}
    </Text>
    <Text kind="label" tone="school" align="center">
      {value}
    </Text>
  </Press>
)

/**
 * Both boxes get the same height, and their content sits at the bottom, so the values stay level
 * when one caption wraps onto a second line.
 */
const styles = StyleSheet.create({
  panel: { backgroundColor: Colors.white, borderRadius: Radius.card, overflow: 'hidden' },
  boxes: { flexDirection: 'row' },
  ruled: { borderBottomWidth: 1, borderBottomColor: Colors.borderLineColor },
  line: { width: 1, backgroundColor: Colors.borderLineColor },
  box: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: Space.tiny,
    paddingHorizontal: Space.tiny,
    paddingVertical: Space.large,
  },
})
