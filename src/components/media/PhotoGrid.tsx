import type { ReactElement, ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Press } from '@/components/base/Press'
import { byDay, type Group } from '@/components/blocks/groups'
import { PagedList } from '@/components/blocks/PagedList'
import type { Paged } from '@/components/blocks/usePagedList'
import { SelectedItemView } from '@/components/buttons/SelectedItemView'
import type { ImagePreviewParams } from '@/components/files/PreviewImage'
import { AppImage } from '@/components/lists/AppImage'
import { ContentLoader } from '@/components/lists/ContentLoader'
import { moderateScale } from '@/shared/frame'
import { Radius, Space } from '@/shared/space'
import type { Id } from '@/store/records'

export interface Photo {
  id: Id
  image?: string | null
  created_at?: number | string | null
}

/** The newest day first; photos that bear no date come last, without a heading. */
function daysOf<Row extends Photo>(photos: Row[]): Group<Row>[] {
  const days = byDay<Row>(photo => photo.created_at ?? 0)(photos)
  const dated = new Set(days.flatMap(({ rows }) => rows))
  return [...days, { rows: photos.filter(photo => !dated.has(photo)) }]
}

export const inGridOrder = <Row extends Photo>(photos: Row[]) => daysOf(photos).flatMap(({ rows }) => rows)

/** The parameters of "PreviewImage": all photos as the grid shows them, opened at one. */
export function previewOf<Row extends Photo>(photos: Row[], photo: Row): ImagePreviewParams {
  const shown = inGridOrder(photos)
  return { arr: shown.map(({ image }) => ({ url: image ?? '' })), init: shown.indexOf(photo) }
}

interface GridProps<Row> {
  list: Paged<Row>
  /** A `PhotoCell`; `position` counts within the photo's day. */
  renderPhoto(photo: Row, position: number): ReactElement
  pull?: boolean
  header?: ReactNode
  hint?: string
}

/** The photos of an album, day by day, three in a line. */
export function PhotoGrid<Row extends Photo>({ list, renderPhoto, ...rest }: GridProps<Row>) {
  if (list.busy === 'first')
    return (
      <View style={styles.waiting}>
        <ContentLoader type="subgal" />
      </View>
    )
  return <PagedList list={list} columns={3} groups={daysOf} renderRow={renderPhoto} {...rest} />
}

interface CellProps {
  photo: Photo
  position: number
  isMarked?: boolean
  onPress(): void
  /** After a whole second. */
  onLongPress?: () => void
  /** A control in the upper right corner, while the photo isn't marked. */
  corner?: ReactNode
  /** Lies over the picture, and is pressed with it. */
  children?: ReactNode
}

/** The veil lies inside what is pressed, so the finger that has marked a photo unmarks nothing by letting go. */
export const PhotoCell = ({ photo, position, isMarked, corner, children, ...press }: CellProps) => (
  <View style={styles.cell}>
    <Press name={`Photo ${position + 1}`} fade={0.85} delayLongPress={1000} style={styles.fill} {...press}>
      <AppImage url={photo.image} style={styles.fill} />
      {isMarked && <SelectedItemView />}
      {children}
    </Press>
    {corner && !isMarked && <View style={styles.corner}>{corner}</View>}
  </View>
)

const styles = StyleSheet.create({
  waiting: {
    flex: 1,
    overflow: 'hidden',
    paddingTop: Space.large,
    paddingLeft: Space.large,
    paddingRight: 6,
  },
  cell: { height: moderateScale(150), overflow: 'hidden', borderRadius: Radius.small },
  fill: { flex: 1 },
  corner: { position: 'absolute', top: 0, right: 0 },
})
