/*
 * Draws a card for one file, with a picture or an icon, a badge for its kind, its name, size and
 * extension, and a button to remove it. The file is first reduced to a record that is safe to read
 * from, and kindOf, extensionOf and useFileSize work on that record. The callbacks get the
 * caller's own file back, not the record. Pressing the card and removing the file are separate
 * presses, laid side by side within the shadow.
 */
import {
  Image,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Glyph } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'
import { AppImage } from '@/components/lists/AppImage'
import { Text } from '@/components/Text'
import { Colors, inkOf, inkOn } from '@/shared/colors'
import { Fonts } from '@/shared/fonts'
import { h, textH, w } from '@/shared/frame'
import { MyImages } from '@/shared/images'
import { Radius, Space } from '@/shared/space'
import { extensionOf, kindOf, type ShownFile, sizeColour, sizeText } from './fileKinds'
import { useFileSize } from './useFileSize'

/**
 * File is generic so that onPress and onRemove return the caller's own type, with fields this card
 * knows nothing about.
 */
interface Props<File> {
  /**
   * Without a file the card is still drawn, under the name "Unknown File", and neither callback is
   * called.
   */
  file?: File
  onPress?: (file: File) => void
  onRemove?: (file: File) => void
  /**
   * On by default, but the button also needs onRemove; without that callback it isn't drawn.
   */
  showRemove?: boolean
  showSize?: boolean
  /** Shows the picture of an image file itself. */
  showPreview?: boolean
  /** The card can't be pressed; its remove button still can. */
  disabled?: boolean
  containerStyle?: StyleProp<ViewStyle>
  imageStyle?: StyleProp<ImageStyle>
  textStyle?: StyleProp<TextStyle>
  removeButtonStyle?: StyleProp<ViewStyle>
}

/**
 * Made once, outside of the component, so a card without a usable record passes the same object at
 * every render.
 */
const noRecord: ShownFile = {}

/** One file of a form, before it is sent. */
export function FilePreviewComponent<File extends ShownFile>(props: Props<File>) {
  const { file, onPress, onRemove, showRemove = true, showSize = true, showPreview = true } = props
  // Some records keep a bare address in a file's place.
  const record: ShownFile = file && typeof file === 'object' ? file : noRecord
  // An empty name falls through as well as a missing one: a record with just file_name "Marks.csv"
  // is shown under that name, and an empty record as "Unknown File".
  const name = record.name || record.file_name || 'Unknown File'
  // The kind sets the badge's text and colour, the tint behind the icon and the choice between
  // picture, spreadsheet icon and document icon.
  const kind = kindOf(record)
  // With no file the hook gets undefined and not the empty record, so it can tell "nothing here"
  // from "a file of unknown size".
  const { size, loading } = useFileSize(file && record, showSize)
  // With showPreview off, an image gets the document icon like other kinds, while its badge still
  // says "Image".
  const isPicture = kind.name === 'Image' && showPreview

  // Names over 25 characters are cut: "Consent form for the visit to the museum.pdf" becomes
  // "Consent form for the visi...", while the labels of both presses keep the full name. The "15"
  // added to a colour is a hexadecimal alpha of about 8 percent, so kind.color and themeColor must
  // be six-digit hex colours. When there is no size, an empty View takes its place; otherwise the
  // extension tag would slide to the left. The remove button lies outside of the card's Press, so
  // removing doesn't also open the file.
  return (
    <AppShadowView style={styles.shadow}>
      <Press
        name={name}
        style={[styles.card, props.containerStyle]}
        disabled={props.disabled}
        onPress={onPress && (() => file && onPress(file))}
      >
        <View style={[styles.block, !isPicture && { backgroundColor: `${kind.color}15` }]}>
          {isPicture ? (
            <AppImage url={record.uri || record.file_name} style={[styles.picture, props.imageStyle]} />
          ) : (
            <Image
              source={kind.name === 'Spreadsheet' ? MyImages.CSV : MyImages.document}
              resizeMode="contain"
              style={[styles.icon, props.imageStyle]}
            />
          )}
          <View style={[styles.badge, { backgroundColor: kind.color }]}>
            <Text style={styles.badgeText}>{kind.name}</Text>
          </View>
        </View>
        <View style={styles.details}>
          <Text numberOfLines={2} kind="label" style={[styles.name, props.textStyle]}>
            {name.length > 25 ? `${name.slice(0, 25)}...` : name}
          </Text>
          <View style={styles.line}>
            {size ? (
              <View style={[styles.tag, styles.size]}>
                <Glyph name="drive" size={textH(1.6)} color={sizeColour(size)} />
                <Text kind="caption" style={[styles.sizeText, { color: sizeColour(size) }]}>
                  {loading ? 'Loading...' : sizeText(size)}
                </Text>
              </View>
            ) : (
              <View />
            )}
            <View style={[styles.tag, { backgroundColor: `${Colors.themeColor}15` }]}>
              <Text style={[styles.extension, { color: inkOf() }]}>
                {extensionOf(record).toUpperCase() || 'FILE'}
              </Text>
            </View>
          </View>
          <View style={styles.date}>
            <Glyph name="calendar" size={textH(1.6)} color={Colors.TextColorFirst} />
            <Text kind="caption">{new Date().toLocaleDateString()}</Text>
          </View>
        </View>
      </Press>
      {showRemove && onRemove && (
        <Press
          name={`Remove ${name}`}
          hitSlop={8}
          style={[styles.remove, props.removeButtonStyle, { backgroundColor: Colors.themeColor }]}
          onPress={() => file && onRemove(file)}
        >
          <Glyph name="close" size={textH(2)} color={inkOn(Colors.themeColor)} />
        </Press>
      )}
    </AppShadowView>
  )
}

/**
 * The badge hangs over the corner of the block and the remove button over that of the whole card,
 * both by h(1). The picture repeats the block's measures because it fills it, while the icon takes
 * half of them; a new block size has to be carried over to both.
 */
const styles = StyleSheet.create({
  // Room for the remove button, which stands out over the corner.
  shadow: { marginTop: Space.small, marginRight: Space.small },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.large,
    padding: Space.medium,
    borderRadius: Radius.card,
    backgroundColor: Colors.white,
  },
  block: {
    width: textH(8),
    height: textH(8),
    borderRadius: Radius.small,
    alignItems: 'center',
    justifyContent: 'center',
  },
  picture: {
    width: textH(8),
    height: textH(8),
    borderRadius: Radius.small,
    borderWidth: 1,
    borderColor: Colors.borderLineColor,
  },
  icon: { width: textH(4), height: textH(4) },
  badge: {
    position: 'absolute',
    top: -h(1),
    right: -h(1),
    minWidth: w(12),
    paddingHorizontal: Space.small,
    paddingVertical: 2,
    borderRadius: Radius.round,
    alignItems: 'center',
  },
  badgeText: { color: Colors.white, fontFamily: Fonts.Medium, fontSize: textH(1.2) },
  details: { flex: 1, gap: Space.small },
  name: { paddingRight: Space.large },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: Space.small },
  tag: { paddingHorizontal: Space.small, paddingVertical: Space.tiny, borderRadius: Radius.small },
  size: { flexDirection: 'row', alignItems: 'center', gap: Space.tiny, backgroundColor: Colors.backColor },
  sizeText: { fontFamily: Fonts.Medium },
  extension: { fontFamily: Fonts.Bold, fontSize: textH(1.3) },
  date: { flexDirection: 'row', alignItems: 'center', gap: Space.tiny },
  remove: {
    position: 'absolute',
    top: -h(1),
    right: -h(1),
    width: textH(4),
    height: textH(4),
    borderRadius: Radius.round,
    alignItems: 'center',
    justifyContent: 'center',
    elevation: 4,
  },
})
