import type { Photo } from '@/components/media/PhotoGrid'
import { DownloadTollFiles, NotAllowed, type OnProgress } from '@/shared/files'

/** A number is the percentage of a running download. "waiting" also stands for one whose length isn't known. */
export type PhotoMark = 'chosen' | 'waiting' | number | 'saved'

/**
 * Which photos of an album are chosen, and how far their saving has come. It lives outside React: each cell watches
 * its own mark, so a progress report redraws one cell, and a run outlasts its screen.
 */
export class PhotoSaver {
  private readonly marks = new Map<string, PhotoMark>()
  private readonly watchers = new Set<() => void>()
  private running = false

  readonly watch = (watcher: () => void) => {
    this.watchers.add(watcher)
    return () => void this.watchers.delete(watcher)
  }
  readonly isRunning = () => this.running
  readonly hasChosen = () => [...this.marks.values()].includes('chosen')

  markOf({ id }: Photo) {
    return this.marks.get(String(id))
  }

  /** A run has taken its photos when it began, so nothing is chosen meanwhile. */
  toggle(photo: Photo) {
    if (!this.running) this.mark([photo], this.markOf(photo) ? undefined : 'chosen')
  }

  chooseNone() {
    for (const [id, mark] of this.marks) if (mark === 'chosen') this.marks.delete(id)
    this.tell()
  }

  /** Saves those of the photos that are chosen into an album of the phone, one after the other. */
  async save(photos: Photo[], album?: string) {
    const chosen = photos.filter(photo => this.markOf(photo) === 'chosen')
    this.running = true
    this.mark(chosen, 'waiting')
    for (const photo of chosen) {
      try {
        await DownloadTollFiles(photo.image ?? '', progress => this.mark([photo], markAt(progress)), album)
        this.mark([photo], 'saved')
      } catch (reason) {
        this.mark([photo], undefined)
        // The phone would refuse all the others too, each with an alert.
        if (reason instanceof NotAllowed) break
      }
    }
    const unsaved = chosen.filter(photo => this.markOf(photo) !== 'saved')
    this.running = false
    this.mark(unsaved, undefined)
    return { failed: unsaved.length, all: chosen.length }
  }

  private mark(photos: Photo[], mark: PhotoMark | undefined) {
    for (const { id } of photos) {
      if (mark) this.marks.set(String(id), mark)
      else this.marks.delete(String(id))
    }
    this.tell()
  }

  private tell() {
    for (const watcher of this.watchers) watcher()
  }
}

function markAt({ bytesWritten, contentLength }: Parameters<OnProgress>[0]): PhotoMark {
  if (!(contentLength > 0)) return 'waiting'
  return bytesWritten >= contentLength
    ? 'saved'
    : Math.round((bytesWritten * 100) / contentLength) || 'waiting'
}
