/*
 * Draws one message as a bubble: a control for its media, its text with pressable links, and a
 * foot with the time. Pictures and PDFs are handed up through the callbacks, links are opened
 * here, and a received sound swaps the bubble's content for AudioRow. The component is memoised,
 * so apart from its own state it is drawn again only when the item or a callback is a new one.
 */
import { memo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Glyph } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'
import { IconPress } from '@/components/headers/IconPress'
import { AppImage } from '@/components/lists/AppImage'
import { Text } from '@/components/Text'
import { openUrl } from '@/platform/app'
import { Colors } from '@/shared/colors'
import { UnixToDate } from '@/shared/dates'
import { h } from '@/shared/frame'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Radius, Space } from '@/shared/space'
import { AudioRow } from './AudioRow'
import { convertContent, type WhatsappMessage } from './wording'

interface Props {
  item: WhatsappMessage
  onPicture(address: string): void
  onPdf(address: string): void
}

/** One message: the school's on the right, the other party's on the left. */
export const ChatMessage = memo(({ item, onPicture, onPdf }: Props) => {
  // Nothing sets this back, so the player stays until the message unmounts. AudioRow, and with it
  // useAudio, is mounted only after the press.
  const [isHeard, setHeard] = useState(false)
  // The template string lets the number 1 and the text "1" both count. Any other type, a missing
  // one included, is drawn on the left.
  const isOwn = `${item.type}` === '1'
  const media = `${item.message_media ?? ''}`
  // A media type counts only together with an address; without one, none of the three controls
  // below appears.
  const kind = media && item.message_media_type
  const mark = item.status === 'read' ? Colors.link : Colors.fillColor
  const pieces = convertContent(item.message_body)

  // Only a received message offers the load button, so the player can take the left-hand style
  // without asking isOwn.
  if (isHeard)
    return (
      <View style={[styles.bubble, styles.other]}>
        <AudioRow uri={media} />
      </View>
    )
  return (
    <View style={[styles.bubble, isOwn ? styles.own : styles.other]}>
      {kind === 'image' && !media.includes('pdf') && (
        <Press name="Open the picture" onPress={() => onPicture(media)}>
          <AppImage url={media} style={styles.picture} />
        </Press>
      )}
      {kind === 'document' && media.includes('pdf') && (
        <IconPress name="Download the PDF" style={styles.file} onPress={() => onPdf(media)}>
          <AppSvgIcon name="pdfFile" customsize size={36} fill={mark} />
        </IconPress>
      )}
      {kind === 'audio' && !isOwn && (
        <IconPress name="Load the audio" style={styles.file} onPress={() => setHeard(true)}>
          <Glyph name="download" color={Colors.fillColor} />
        </IconPress>
      )}
      {pieces.some(Boolean) && (
        <Text kind="body" tone={isOwn ? 'plain' : 'quiet'}>
          {pieces.map((piece, place) =>
            place % 2 === 0 ? (
              piece
            ) : (
              // biome-ignore lint/suspicious/noArrayIndexKey: the pieces of one text
              <Text key={place} accessibilityRole="link" style={styles.link} onPress={() => openUrl(piece)}>
                {piece}
              </Text>
            ),
          )}
        </Text>
      )}
      <View style={styles.foot}>
        {isOwn && <AppSvgIcon name="checkSubmit" customsize size={18} fill={mark} />}
        <Text kind="caption">{UnixToDate(item.created_at, 'time')}</Text>
      </View>
    </View>
  )
})

const styles = StyleSheet.create({
  bubble: {
    maxWidth: '80%',
    gap: Space.tiny,
    marginHorizontal: Space.medium,
    marginVertical: Space.tiny,
    paddingHorizontal: Space.medium,
    paddingVertical: Space.small,
    borderRadius: Radius.medium,
  },
  own: { alignSelf: 'flex-end', borderBottomRightRadius: 0, backgroundColor: Colors.ownMessage },
  other: { alignSelf: 'flex-start', borderBottomLeftRadius: 0, backgroundColor: Colors.white },
  picture: { width: h(20), height: h(14), borderRadius: Radius.small },
  file: { alignSelf: 'flex-start' },
  link: { color: Colors.link },
  foot: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-end', gap: Space.tiny },
})
