import { type Ask, done, found, nextId, type Rows, refuse, remove, required } from '../ask'
import type { School } from '../school'
import type { Album } from '../school/albums'
import type { Alert } from '../school/notices'
import { saveFile } from '../school/profiles'
import { now } from '../school/time'
import { idsIn } from './pickers'

const audience = ({ classes }: School) =>
  classes.slice(0, 4).map(({ id, name, sections }) => ({
    class_id: id,
    class_name: name,
    section: sections.map(section => ({ section_id: section.id, section_name: section.name })),
  }))

const albumRow = (school: School) => (album: Album) => ({
  id: album.id,
  title: album.title,
  image: album.cover,
  added_by: album.addedBy,
  date_added: album.date,
  description: album.description,
  classData: audience(school),
})

function albumFields({ params, files }: Ask) {
  const { title } = required(params, 'title')
  const date = Number(params.date_added) || now()
  return {
    title,
    description: params.description ?? '',
    date,
    ...(files[0] && { cover: saveFile(files[0]) }),
  }
}

const categoryOf = ({ lists }: School, { categoryId }: Alert) =>
  lists['insta-category'].rows.find(({ id }) => id === categoryId)?.name ?? ''

function alertFields({ params }: Ask) {
  const { comment, category_id, insta_alert_type } = required(
    params,
    'comment',
    'category_id',
    'insta_alert_type',
  )
  return { comment, categoryId: Number(category_id), type: insta_alert_type as Alert['type'] }
}

/** Pictures and instant alerts, as the staff publishes them. */
export const media: Rows = {
  'get gallery-table-data': ({ school, page }) => page(school.albums.map(albumRow(school))),
  'get gallery-edit': ({ school, params }) => [
    {
      ...albumRow(school)(found(school.albums, params.id)),
      gallery_type: 1,
      class_id: '[1]',
      section_id: '[11]',
    },
  ],
  'post gallery-store': ask => {
    const { school, account } = ask
    const album = { id: nextId(school.albums), addedBy: account.user.name, cover: '', photos: [] }
    school.albums.unshift({ ...album, ...albumFields(ask) })
    return done('The album has been added.')
  },
  'post gallery-update': ask => {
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
      const id = nextId(school.albums.flatMap(album => album.photos))
      photos.unshift({ id, image: saveFile(file), date: now(), isShown: true })
    }
    return done('The pictures have been added.')
  },
  'post update-gallery-image-status': ({ school, params }) => {
    const photos = school.albums.flatMap(album => album.photos)
    found(photos, params.id).isShown = params.status === 'Show'
    return done('The picture has been updated.')
  },
  'post delete-gallery-image': ({ school, params }) => {
    const ids = idsIn(params.id)
    for (const album of school.albums)
      album.photos = album.photos.filter(({ id }) => !ids.includes(String(id)))
    return done('The pictures have been deleted.')
  },

  'get insta-alert-table-data': ({ school, params, page }) => {
    const { search = '', category_id, start_date, end_date } = params
    return page(
      school.alerts
        .filter(
          ({ comment, categoryId, createdAt }) =>
            comment.toLowerCase().includes(search.toLowerCase()) &&
            (!category_id || category_id === String(categoryId)) &&
            (!start_date || createdAt >= Number(start_date)) &&
            (!end_date || createdAt <= Number(end_date) + 86_400),
        )
        .map(alert => ({
          id: alert.id,
          category_name: categoryOf(school, alert),
          insta_alert_type: alert.type,
          added_by: alert.addedBy,
          date: alert.createdAt,
          alert_comment: alert.comment,
          classData: audience(school),
        })),
    )
  },
  'get insta-alert-show': ({ school, params }) => {
    const alert = found(school.alerts, params.id)
    const sender = school.staff.find(({ name }) => name === alert.addedBy)
    return {
      addedBy: sender?.image ?? '',
      classData: audience(school).map(each => ({
        ...each,
        section: each.section.map(section => ({
          ...section,
          students: school.students
            .filter(student => student.section.id === section.section_id)
            .map(({ id, name, image }) => ({ name, avatar: image, view_status: id % 3 ? 'Seen' : 'Unseen' })),
        })),
      })),
    }
  },
  'get insta-alert-edit': ({ school, params }) => {
    const { categoryId, comment, type } = found(school.alerts, params.id)
    const audienceIds = { class_id: '[1]', section_id: '[11]', daycare_category_id: '' }
    return [{ category_id: categoryId, comment, insta_alert_type: type, ...audienceIds }]
  },
  'post insta-alert-store': ask => {
    const { school, account } = ask
    const id = nextId(school.alerts)
    school.alerts.unshift({ id, addedBy: account.user.name, createdAt: now(), ...alertFields(ask) })
    for (const { unseen } of school.accounts) unseen['7'].add(id)
    return done('The alert has been sent.')
  },
  'post insta-alert-update': ask => {
    Object.assign(found(ask.school.alerts, ask.params.id), alertFields(ask))
    return done('The alert has been updated.')
  },
  'post insta-alert-destroy': ({ school, params }) => {
    const alert = found(school.alerts, params.id)
    remove(school.alerts, params.id)
    for (const { unseen } of school.accounts) unseen['7'].delete(alert.id)
    return done('The alert has been deleted.')
  },
}
