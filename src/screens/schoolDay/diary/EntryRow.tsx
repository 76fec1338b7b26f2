/*
 * Draws a diary entry as a line to press and, while the entry is marked open, a panel with its
 * facts, message and file. The row keeps no state: a press hands the entry to the owner, and the
 * change comes back as a new entry prop. The two file callbacks pass through the row unchanged and
 * are used in Attachment.
 */
import { StyleSheet, View } from 'react-native'
import { Glyph } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'
import { isFilled } from '@/components/blocks/isFilled'
import { isSeen, unreadName } from '@/components/blocks/useReading'
import { DownloadButton } from '@/components/buttons/DownloadButton'
import { KindIcon } from '@/components/diary/KindIcon'
import { AppText } from '@/components/html/AppText'
import { AppImage } from '@/components/lists/AppImage'
import { Text } from '@/components/Text'
import { Colors, tintOf } from '@/shared/colors'
import { UnixToDate } from '@/shared/dates'
import { _getFileName, regX } from '@/shared/files'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Radius, Space } from '@/shared/space'
import { strings } from '@/shared/strings'
import { nameFormater } from '@/shared/text'
import { inkFor, TextKinds } from '@/shared/textKinds'
import { type DiaryEntry, factsOf } from './entry'

/**
 * Shared by the row and Attachment, so that the row can spread what is left of its props into the
 * attachment with their types intact.
 */
interface FileActions {
  onDownload(url: string): void
  onPreview(url: string): void
}

interface Props extends FileActions {
  entry: DiaryEntry
  /**
   * Receives the whole entry, so the owner can pass one unchanging function to all rows and still
   * read the entry's group and open state.
   */
  onPress(entry: DiaryEntry): void
}

/** One line of the diary, which opens to all that it tells. Those that nobody has read stand out. */
export function EntryRow({ entry, onPress, ...actions }: Props) {
  const { activity_name, added_by, created_at, message, document_name, isOpen = false } = entry
  const isNew = !isSeen(entry)
  // Gathered only for an open row, as a closed one draws none of them. The captions within one
  // entry differ, which lets them serve as React keys below.
  const facts = isOpen ? factsOf(entry) : []
  // Keeps an open entry that has nothing to tell from drawing an empty panel. A "Food" entry has
  // at least its "Food Consumed" fact, even when the percentage is null, so it does get a panel.
  const hasMore = facts.length > 0 || isFilled(message) || isFilled(document_name)
  return (
    <View style={isNew && { backgroundColor: tintOf() }}>
      <Press aria-expanded={isOpen} style={styles.line} onPress={() => onPress(entry)}>
        <KindIcon kind={activity_name} />
        <Text kind="name" accessibilityLabel={unreadName(isNew, activity_name)} style={styles.kind}>
          {activity_name}
        </Text>
        <View style={styles.sender}>
          <Text kind="detail" numberOfLines={1}>
            {nameFormater(added_by)}
          </Text>
          <Text kind="caption">{UnixToDate(created_at, 'time')}</Text>
        </View>
        <Glyph name={isOpen ? 'down' : 'forward'} size={18} color={inkFor('quiet')} />
      </Press>
      {isOpen && hasMore && (
        <View style={styles.panel}>
          {facts.map(([caption, value]) => (
            <Text key={caption} kind="body">
              <Text kind="label">{caption}</Text>
              {value}
            </Text>
          ))}
          {isFilled(message) && (
            <AppText
              withLable
              title={strings.message}
              lableStyle={TextKinds.label}
              lableWrapper={styles.message}
            >
              {message}
            </AppText>
          )}
          {isFilled(document_name) && <Attachment url={document_name} {...actions} />}
        </View>
      )}
    </View>
  )
}

/**
 * Any file gets its name and a download button. Only an address that matches the image pattern
 * also gets a picture, which opens the preview when pressed.
 */
const Attachment = ({ url, onDownload, onPreview }: FileActions & { url: string }) => (
  <>
    <View style={styles.file}>
      <AppSvgIcon name="template" customsize size={24} fill={inkFor('school')} />
      <Text kind="label" numberOfLines={2} style={styles.wide}>
        {_getFileName(url)}
      </Text>
      <DownloadButton onPress={() => onDownload(url)} />
    </View>
    {regX.IMAGE_REGEX.test(url) && (
      <Press name="Show the picture" style={styles.frame} onPress={() => onPreview(url)}>
        <AppImage url={url} style={styles.picture} />
      </Press>
    )}
  </>
)

/**
 * The frame hides its overflow because the rounded corners are its own and not the picture's. The
 * picture has a fixed height since a remote image brings no size to the layout.
 */
const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.medium,
    paddingHorizontal: Space.large,
    paddingVertical: Space.medium,
  },
  wide: { flex: 1 },
  // One word, which keeps its room: a long name beside it is cut.
  kind: { flexGrow: 1 },
  sender: { flexShrink: 1, alignItems: 'flex-end', gap: Space.tiny },
  panel: {
    gap: Space.tiny,
    marginHorizontal: Space.medium,
    marginBottom: Space.medium,
    padding: Space.medium,
    borderRadius: Radius.small,
    backgroundColor: Colors.BackGroundColorFirst,
  },
  message: { marginTop: 0 },
  file: { flexDirection: 'row', alignItems: 'center', gap: Space.small },
  frame: { overflow: 'hidden', borderRadius: Radius.small, backgroundColor: Colors.blackColor },
  picture: { width: '100%', height: 200 },
})
