/*
 * Keeps albums, videos and instant alerts for the staff, shows families the albums and videos
 * meant for them, and plays the part of Google Drive for uploads. An entry reaches a child through
 * its classes and sections or, for albums and alerts, through a daycare category. What has not
 * been seen is kept with the accounts, as sets of ids that storing and deleting an alert must
 * update along with the alert list. audienceIn turns a form's choices into the audience that
 * alerts, videos and school albums share.
 */
import {
  type Ask,
  done,
  type FamilyAsk,
  found,
  nextId,
  type Params,
  Reply,
  type Rows,
  refuse,
  remove,
  reply,
  required,
  type Visit,
} from '../ask'
import type { School, Student } from '../school'
import type { Album, Video } from '../school/albums'
import { type Audience, classDataOf, idTexts, isFor } from '../school/audience'
import type { Alert } from '../school/notices'
import { saveFile } from '../school/profiles'
import { now } from '../school/time'
import { idsIn } from './pickers'

const numbersIn = (text?: string) => idsIn(text).map(Number)
/**
 * This one object is shared by the entries that address no class, so replace an entry's audience
 * and never change it in place.
 */
const nobody: Audience = { classIds: [], sectionIds: [] }

/** The classes and sections that a form names, at least one of each. */
export function audienceIn(params: Params): Audience {
  const audience = { classIds: numbersIn(params.class_id), sectionIds: numbersIn(params.section_id) }
  if (!audience.classIds.length || !audience.sectionIds.length) refuse('Please choose classes and sections.')
  return audience
}

/**
 * A child carries the name of its daycare category, not the id, so the name leads to the category
 * and its id is sought in the list. An empty list matches no child.
 */
const isInDaycare = ({ daycare }: School, categoryIds: number[], child: Student) =>
  daycare.categories.some(({ id, name }) => name === child.daycare && categoryIds.includes(id))

const albumRow = ({ classes }: School, album: Album) => ({
  id: album.id,
  title: album.title,
  image: album.cover,
  added_by: album.addedBy,
  date_added: album.date,
  description: album.description,
  classData: classDataOf(classes, album.audience),
})

function albumFields({ params, files }: Ask) {
  const { gallery_title, gallery_date, gallery_type } = required(
    params,
    'gallery_title',
    'gallery_date',
    'gallery_type',
  )
  const isSchool = gallery_type === '1'
  // Without an uploaded picture the form must still name a cover_image. It is only checked for,
  // not stored: the cover field is then left out, so an update keeps the old cover.
  if (!files[0]) required(params, 'cover_image')
  // A school album needs classes and sections, a daycare album a category, and the unused side is
  // emptied so that a change of type leaves no old recipients. The cover is saved last, after the
  // checks that can refuse the form.
  return {
    title: gallery_title,
    description: params.gallery_description ?? '',
    date: Number(gallery_date),
    type: isSchool ? (1 as const) : (2 as const),
    audience: isSchool ? audienceIn(params) : nobody,
    categoryIds: isSchool ? [] : numbersIn(required(params, 'category_id').category_id),
    ...(files[0] && { cover: saveFile(files[0]) }),
  }
}

/**
 * The picture is picked by id, so a video keeps the same one, with numbers from 8 to 47: id 951
 * gives 8, 960 gives 17 and 991 gives 8 again. Math.abs keeps the number in that range for ids
 * below 951.
 */
const videoRow = ({ id, title, link }: Video) => ({
  id,
  title,
  video_link: link,
  video_image: `/files/scene/${8 + (Math.abs(id - 951) % 40)}.png`,
})

function videoFields({ params }: Ask) {
  const { video_title, video_link } = required(params, 'video_title', 'video_link')
  return { title: video_title, link: video_link, audience: audienceIn(params) }
}

const categoryOf = ({ lists }: School, { categoryId }: Alert) =>
  lists['insta-category'].rows.find(({ id }) => id === categoryId)?.name ?? ''

/**
 * Type '1' drops the daycare categories and type '2' the classes. Any other type takes both, and
 * must then name classes and sections while the categories may stay empty.
 */
function alertFields({ params }: Ask) {
  const {
    comment,
    category_id,
    insta_alert_type: type,
  } = required(params, 'comment', 'category_id', 'insta_alert_type')
  return {
    comment,
    categoryId: Number(category_id),
    type: type as Alert['type'],
    audience: type === '2' ? nobody : audienceIn(params),
    daycareIds: type === '1' ? [] : numbersIn(params.daycare_category_id),
  }
}

/** Who has got an alert, class by class. Of the children with an account the school knows whether they have seen it. */
function recipientsOf(school: School, alert: Alert) {
  // A child reached by class and by daycare alike is counted once, since one filter tests both.
  const children = school.students.filter(
    child => isFor(child)(alert) || isInDaycare(school, alert.daycareIds, child),
  )
  const hasSeen = ({ id }: Student) => {
    const account = school.accounts.find(({ child }) => child?.id === id)
    // An account lists what is still unseen, so an id that is absent from the set counts as seen.
    // For a child without an account the answer is made up: alerts from before the school opened
    // count as seen unless the child's id divides by 3, so 7 and 8 have seen them and 9 has not.
    return account ? !account.unseen['7'].has(alert.id) : alert.createdAt < school.openedAt && id % 3 > 0
  }
  // Built from the children, not taken from the alert, so that those reached through daycare show
  // up under their own classes too.
  const audience = {
    classIds: children.map(child => child.class.id),
    sectionIds: children.map(child => child.section.id),
  }
  return classDataOf(school.classes, audience, sectionId => ({
    students: children
      .filter(({ section }) => section.id === sectionId)
      .map(child => ({
        name: child.name,
        avatar: child.image,
        view_status: hasSeen(child) ? 'Seen' : 'Unseen',
      })),
  }))
}

/** Pictures, videos and instant alerts, as the staff publishes them. */
export const media: Rows = {
  'get gallery-table-data': ({ school, page }) => page(school.albums.map(album => albumRow(school, album))),
  'get gallery-edit': ({ school, params }) => {
    const album = found(school.albums, params.id)
    // Only daycare albums have categories to send back, as JSON with the ids as texts: 3 and 5
    // become ["3","5"].
    const category_id = album.type === 2 ? JSON.stringify(album.categoryIds.map(String)) : ''
    return [{ ...albumRow(school, album), ...idTexts(album.audience), gallery_type: album.type, category_id }]
  },
  'post gallery-store': ask => {
    const { school, account } = ask
    const album = { id: nextId(school.albums), addedBy: account.user.name, cover: '', photos: [] }
    // The form's fields come second, so an uploaded cover replaces the empty one set above.
    school.albums.unshift({ ...album, ...albumFields(ask) })
    return done('The album has been added.')
  },
  'post gallery-update': ask => {
    // Photos, author and id are not among the form's fields and so survive the update.
    Object.assign(found(ask.school.albums, ask.params.id), albumFields(ask))
    return done('The album has been updated.')
  },
  'post gallery-destroy': ({ school, params }) => {
    remove(school.albums, params.id)
    return done('The album has been deleted.')
  },
  'get get-gallery-image': ({ school, params, page }) =>
    page(
      found(school.albums, params.gallery_id).photos.map(({ id, image, date, isShown }) => ({
        id,
        image,
        created_at: date,
        show_on_app: isShown ? 'Show' : 'Hide',
      })),
    ),
  'post gallery-image-upload': ({ school, params, files }) => {
    if (!files.length) refuse('Please choose at least one picture.')
    const { photos } = found(school.albums, params.gallery_id)
    for (const file of files) {
      // Ids are counted over all albums because the calls that show, hide or delete a picture look
      // for its id alone, without the album. The count is taken anew for each file, since the one
      // before has just been added.
      const id = nextId(school.albums.flatMap(album => album.photos))
      photos.unshift({ id, image: saveFile(file), date: now(), isShown: true })
    }
    return done('The pictures have been added.')
  },
  'post update-gallery-image-status': ({ school, params }) => {
    const photos = school.albums.flatMap(album => album.photos)
    // Anything but the exact word 'Show' hides the picture, and hidden ones are left out of the
    // family's album.
    found(photos, params.id).isShown = params.status === 'Show'
    return done('The picture has been updated.')
  },
  'post delete-gallery-image': ({ school, params }) => {
    const ids = idsIn(params.id)
    // The ids come as text, hence the String. Pictures are removed from whichever album holds
    // them, and an id that matches none is passed over.
    for (const album of school.albums)
      album.photos = album.photos.filter(({ id }) => !ids.includes(String(id)))
    return done('The pictures have been deleted.')
  },

  'get videos-table-data': ({ school, page }) =>
    page(
      school.videos.map(video => ({
        ...videoRow(video),
        added_by: video.addedBy,
        date: video.date,
        description: '',
        classData: classDataOf(school.classes, video.audience),
      })),
    ),
  'get videos-edit': ({ school, params }) => {
    const { id, title, link, audience } = found(school.videos, params.id)
    return [{ id, video_title: title, video_link: link, ...idTexts(audience) }]
  },
  'post videos-store': ask => {
    const { videos } = ask.school
    videos.unshift({ id: nextId(videos), addedBy: ask.account.user.name, date: now(), ...videoFields(ask) })
    return done('The video has been added.')
  },
  'post videos-update': ask => {
    Object.assign(found(ask.school.videos, ask.params.id), videoFields(ask))
    return done('The video has been updated.')
  },
  'post videos-destroy': ({ school, params }) => {
    const { id } = remove(school.videos, params.id)
    // Takes the deleted video out of the accounts' unseen sets. Not every account need have a set
    // under this key, hence the optional call.
    for (const { unseen } of school.accounts) unseen['26']?.delete(id)
    return done('The video has been deleted.')
  },
  'post google-drive-token-update': ({ params }) => {
    required(params, 'access_token')
    return done('The token has been saved.')
  },

  'get insta-alert-table-data': ({ school, params, page }) => {
    const { search = '', category_id, start_date, end_date } = params
    // The conditions add up, and one left empty does not narrow the list: an empty search is
    // contained in any comment. Both dates are included.
    return page(
      school.alerts
        .filter(
          ({ comment, categoryId, createdAt }) =>
            comment.toLowerCase().includes(search.toLowerCase()) &&
            (!category_id || category_id === String(categoryId)) &&
            (!start_date || createdAt >= Number(start_date)) &&
            (!end_date || createdAt <= Number(end_date)),
        )
        .map(alert => ({
          id: alert.id,
          category_name: categoryOf(school, alert),
          insta_alert_type: alert.type,
          added_by: alert.addedBy,
          date: alert.createdAt,
          alert_comment: alert.comment,
        })),
    )
  },
  'get insta-alert-show': ({ school, params }) => {
    const alert = found(school.alerts, params.id)
    // Alerts keep the sender's name and not an id, so the picture is found by name and left empty
    // if no staff member has it.
    const sender = school.staff.find(({ name }) => name === alert.addedBy)
    return { addedBy: sender?.image ?? '', classData: recipientsOf(school, alert) }
  },
  'get insta-alert-edit': ({ school, params }) => {
    const { categoryId, comment, type, audience, daycareIds } = found(school.alerts, params.id)
    const daycare_category_id = daycareIds.length ? JSON.stringify(daycareIds) : ''
    return [
      { category_id: categoryId, comment, insta_alert_type: type, ...idTexts(audience), daycare_category_id },
    ]
  },
  'post insta-alert-store': ask => {
    const { school, account } = ask
    const id = nextId(school.alerts)
    school.alerts.unshift({ id, addedBy: account.user.name, createdAt: now(), ...alertFields(ask) })
    // Comes after the alert is stored, so a form refused by alertFields leaves no unseen id
    // behind.
    for (const { unseen } of school.accounts) unseen['7'].add(id)
    return done('The alert has been sent.')
  },
  'post insta-alert-update': ask => {
    // The unseen sets are left alone, so whoever has seen the alert is not told of it again after
    // a correction.
    Object.assign(found(ask.school.alerts, ask.params.id), alertFields(ask))
    return done('The alert has been updated.')
  },
  'post insta-alert-destroy': ({ school, params }) => {
    // Found before it is removed, because its own id is needed to clear the unseen sets; the id in
    // params is text and would not match the numbers kept there.
    const alert = found(school.alerts, params.id)
    remove(school.alerts, params.id)
    for (const { unseen } of school.accounts) unseen['7'].delete(alert.id)
    return done('The alert has been deleted.')
  },
}

/** What a family sees of the albums and videos. */
export const familyMedia: Rows<FamilyAsk> = {
  'get student/gallery-list': ({ school, child, page }) =>
    page(
      school.albums
        .filter(album => isFor(child)(album) || isInDaycare(school, album.categoryIds, child))
        .map(({ id, title, cover }) => ({ id, title, image: cover })),
    ),
  'get student/gallery-details': ({ school, params, page }) =>
    page(
      found(school.albums, params.gallery_id)
        .photos.filter(({ isShown }) => isShown)
        .map(({ id, image, date }) => ({ id, image, created_at: date })),
    ),
  'get student/videos-list': ({ school, account, child, page }) =>
    page(
      school.videos
        .filter(isFor(child))
        .map(video => ({ ...videoRow(video), view_status: !account.unseen['26']?.has(video.id) })),
    ),
}

/**
 * Gives access to the drive only with the sample's sign-in token. The calls that list folders,
 * create one or begin an upload pass through here before they touch the drive.
 */
function driveOf({ school, token }: Visit) {
  if (token !== 'sample-google-token') refuse('Please sign in with Google.')
  return school.drive
}

/** Stands in for Google Drive in the sample school's builds. Drive's fields stand at the top of its answers. */
export const drive: Rows<Visit> = {
  'get google/drive/v3/files': visit => reply([], { files: driveOf(visit).folders }),
  'post google/drive/v3/files': visit => {
    const { folders } = driveOf(visit)
    // The id follows from the number of folders: with two present, the next is folder-3. That
    // stays unique as long as folders are only added.
    const folder = { id: `folder-${folders.length + 1}`, name: visit.params.name }
    folders.push(folder)
    return reply([], folder)
  },
  'post google/upload/drive/v3/files': visit =>
    new Reply([], {}, `google/upload/drive/v3/files?upload_id=${++driveOf(visit).uploads}`),
  'put google/upload/drive/v3/files': ({ params, files }) =>
    files[0]?.size ? reply([], { id: `film-${params.upload_id}` }) : refuse('The film is empty.'),
}
