/*
 * Fills the room of a list with a centred grey picture and, unless told otherwise, a quiet line of
 * text below it. Both the picture and the words have defaults, so it works without any props.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native'
import { Text } from '@/components/Text'
import { moderateScale } from '@/shared/frame'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Space } from '@/shared/space'
import { strings } from '@/shared/strings'

interface Props {
  /**
   * Left out or empty, it gives way to 'emptyBox' at size 70; an icon of the caller's own is drawn
   * at 50.
   */
  customIcon?: string
  message?: string
  /** Shows the picture alone. */
  wordless?: boolean
  /**
   * Goes to the message, not to the box around it.
   */
  style?: StyleProp<TextStyle>
}

/** What a list or a search shows when it has nothing to show. */
export function EmptyComponent({ customIcon, message, wordless, style }: Props) {
  return (
    <View testID="empty" style={styles.space}>
      <AppSvgIcon
        name={customIcon || 'emptyBox'}
        customsize
        size={moderateScale(customIcon ? 50 : 70)}
        fill="grey"
      />
      {!wordless && (
        <Text kind="label" tone="quiet" align="center" style={[styles.message, style]}>
          {message || strings.no_result_found}
        </Text>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  space: {
    flexGrow: 1,
    width: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: Space.huge,
  },
  message: {
    marginTop: Space.small,
    marginHorizontal: Space.large,
  },
})
