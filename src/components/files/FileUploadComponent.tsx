/*
 * Draws one row for each upload, with its picture, its name, a progress bar and a line on how it
 * stands. No state is kept here: a row moves on only when the caller passes new data.
 */
import { StyleSheet, View } from 'react-native'
import { AppImage } from '@/components/lists/AppImage'
import { Text } from '@/components/Text'
import { os } from '@/platform/device'
import { Colors } from '@/shared/colors'
import { h } from '@/shared/frame'
import { Radius, Space } from '@/shared/space'

export interface Upload {
  uri: string
  name?: string
  type?: string
  /** Shown while no progress is known. */
  status?: string
  /** From 0 to 100. */
  progress?: number
  /**
   * This alone brings up "Upload Finished"; a progress of 100 without it reads "100%".
   */
  completed?: boolean
}

/** The files on their way, each with how far it has come. It doesn't scroll by itself. */
export const FileUploadComponent = ({ data }: { data: Upload[] }) => (
  <View>
    {data.map((upload, position) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a picture may be sent twice
      <UploadRow key={position} {...upload} />
    ))}
  </View>
)

function UploadRow({ uri, name = '', type = '', status, progress = 0, completed }: Upload) {
  // Rounded first and then capped: 42.5 becomes 43, and 120 becomes 100, so the bar can't outgrow
  // its track.
  const percent = Math.min(Math.round(progress), 100)
  // On Android the picture's type is added to the name as an ending: "scene" with "image/png"
  // reads "scene.png". The bar needs a progress above 0. In the last line completed wins over the
  // percentage, and the percentage over status.
  return (
    <View style={styles.row}>
      <AppImage url={uri} style={styles.picture} />
      <View style={styles.texts}>
        <Text kind="name" tone="school" numberOfLines={1}>
          {os === 'android' ? name + type.replace('image/', '.') : name}
        </Text>
        {progress > 0 && (
          <View
            role="progressbar"
            aria-valuemin={0}
            aria-valuemax={100}
            aria-valuenow={percent}
            style={styles.track}
          >
            <View style={{ flex: 1, width: `${percent}%`, backgroundColor: Colors.themeColor }} />
          </View>
        )}
        <Text kind="detail">{completed ? 'Upload Finished' : progress > 0 ? `${percent}%` : status}</Text>
      </View>
    </View>
  )
}

/**
 * The track hides its overflow so that the square end of the bar is cut to the rounded shape.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.medium,
    paddingHorizontal: Space.large,
    paddingVertical: Space.medium,
    borderBottomWidth: 1,
    borderBottomColor: Colors.lineColor,
  },
  picture: {
    width: 50,
    height: 50,
    borderWidth: 1,
    borderColor: Colors.lineColor,
    borderRadius: Radius.small,
  },
  texts: { flex: 1, gap: Space.tiny },
  track: {
    height: h(1),
    overflow: 'hidden',
    borderRadius: Radius.round,
    backgroundColor: Colors.inactiveProgress,
  },
})
