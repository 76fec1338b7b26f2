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
import { get_url_extension } from '@/shared/files'
import { Fonts } from '@/shared/fonts'
import { h, textH, w } from '@/shared/frame'
import { MyImages } from '@/shared/images'
import { kindOf, type ShownFile, sizeColour, sizeText } from './fileKinds'
import { useFileSize } from './useFileSize'

interface Props<File> {
  file?: File
  onPress?: (file: File) => void
  onRemove?: (file: File) => void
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

const noRecord: ShownFile = {}

/** One file of a form, before it is sent. */
export function FilePreviewComponent<File extends ShownFile>(props: Props<File>) {
  const { file, onPress, onRemove, showRemove = true, showSize = true, showPreview = true } = props
  // Some records keep a bare address in a file's place.
  const record: ShownFile = file && typeof file === 'object' ? file : noRecord
  const name = record.name || record.file_name || 'Unknown File'
  const kind = kindOf(record)
  const { size, loading } = useFileSize(file && record, showSize)
  const isPicture = kind.name === 'Image' && showPreview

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
          <Text numberOfLines={2} style={[styles.name, props.textStyle]}>
            {name.length > 25 ? `${name.slice(0, 25)}...` : name}
          </Text>
          <View style={styles.line}>
            {size ? (
              <View style={[styles.tag, styles.size]}>
                <Glyph name="drive" size={h(1.6)} color={sizeColour(size)} />
                <Text style={[styles.sizeText, { color: sizeColour(size) }]}>
                  {loading ? 'Loading...' : sizeText(size)}
                </Text>
              </View>
            ) : (
              <View />
            )}
            <View style={[styles.tag, { backgroundColor: `${Colors.themeColor}15` }]}>
              <Text style={[styles.extension, { color: inkOf() }]}>
                {get_url_extension(name).toUpperCase() || 'FILE'}
              </Text>
            </View>
          </View>
          <View style={styles.date}>
            <Glyph name="calendar" size={h(1.6)} color={Colors.TextColorFirst} />
            <Text style={styles.dateText}>{new Date().toLocaleDateString()}</Text>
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
          <Glyph name="close" size={h(2)} color={inkOn(Colors.themeColor)} />
        </Press>
      )}
    </AppShadowView>
  )
}

const styles = StyleSheet.create({
  // Room for the remove button, which stands out over the corner.
  shadow: { marginTop: h(1), marginRight: h(1) },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: h(2),
    minHeight: h(14),
    padding: h(1.5),
    borderRadius: h(1.5),
    backgroundColor: 'white',
  },
  block: { width: h(8), height: h(8), borderRadius: h(1), alignItems: 'center', justifyContent: 'center' },
  picture: { width: h(8), height: h(8), borderRadius: h(1), borderWidth: 1, borderColor: '#EEEEEE' },
  icon: { width: h(4), height: h(4) },
  badge: {
    position: 'absolute',
    top: -h(1),
    right: -h(1),
    minWidth: w(12),
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 100,
    alignItems: 'center',
  },
  badgeText: { color: 'white', fontFamily: Fonts.Medium, fontSize: textH(1.2) },
  details: { flex: 1, gap: 6 },
  name: { fontFamily: Fonts.Medium, fontSize: textH(1.7), paddingRight: h(2) },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  tag: { paddingHorizontal: 8, paddingVertical: 3, borderRadius: h(0.8) },
  size: { flexDirection: 'row', alignItems: 'center', gap: 4, backgroundColor: '#F7F7F7' },
  sizeText: { fontFamily: Fonts.Medium, fontSize: textH(1.4) },
  extension: { fontFamily: Fonts.Bold, fontSize: textH(1.3) },
  date: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  dateText: { color: Colors.TextColorFirst, fontSize: textH(1.4) },
  remove: {
    position: 'absolute',
    top: -h(1),
    right: -h(1),
    width: h(4),
    height: h(4),
    borderRadius: h(2),
    alignItems: 'center',
    justifyContent: 'center',
    elevation: 4,
  },
})
