/*
 * Gives both video forms their shared base: the stored record, the tests, the choice of service
 * and the title. Each form passes its own `test` and `save`, and its `save` gets a `store`
 * function to call when the video is complete. That lets one form store at once and the other
 * upload first.
 */
import { useAccess } from '@/components/blocks/useAccess'
import type { ActionOptions } from '@/components/blocks/useAction'
import { type Test, useForm } from '@/components/blocks/useForm'
import { Services } from '@/services'
import { strings } from '@/shared/strings'
import type { Work } from '@/store/loader'
import type { Id } from '@/store/records'
import { addRight, useHandedRecord } from '../editing'

const start = { class_id: '', section_id: '', video_title: '', video_link: '' }

type Video = typeof start
export type VideoRecord = Partial<Video> & { id: Id }

interface Options extends ActionOptions<unknown> {
  test: Test<Video>
  /** `store` adds the video, or replaces the stored one. */
  save(video: Video, store: (video: Video) => Promise<unknown>, work: Work): Promise<unknown>
}

/** What the two forms of a video share: its record, loaded and stored. */
export function useVideoForm(data: VideoRecord[] | undefined, { test, save, ...action }: Options) {
  const { id, stored } = useHandedRecord(Services.editVideoAdmin, data)
  // With an id the stored video is replaced, without one a new video is added.
  const store = (video: Video) =>
    (id ? Services.updateVideoAdmin : Services.addVideoAdmin)({ ...video, id: id ?? '' })
  const form = useForm({
    start,
    stored,
    // Copies just the form's own fields, so the record's id stays out of the values. `store` adds
    // it again.
    from: ({ class_id, section_id, video_title, video_link }: VideoRecord) => ({
      class_id,
      section_id,
      video_title,
      video_link,
    }),
    tests: [addRight(useAccess('videos'), id), test],
    // `test` and `save` were taken out of the options above, so the spread after this can't
    // replace the wrapped versions.
    save: (video, work) => save(video, store, work),
    ...action,
  })
  return { ...form, title: `${id ? strings.edit : strings.add} ${strings.videos}` }
}
