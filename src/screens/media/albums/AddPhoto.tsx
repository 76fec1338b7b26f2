/*
 * Adds a photo album or edits a stored one, for the school or for the daycare. A stored record is
 * turned into form values by from, the tests check them, and recordOf turns them into the request.
 * The id decides between adding and updating, and isSchool decides which audience fields are
 * shown, tested and sent.
 */
import type { StaffScreen } from '@/app/routes'
import { parseIds } from '@/components/base/options'
import { backWithNews } from '@/components/blocks/backWithNews'
import { DateField } from '@/components/blocks/DateField'
import { FormPage } from '@/components/blocks/FormPage'
import { TextField } from '@/components/blocks/TextField'
import { useAccess } from '@/components/blocks/useAccess'
import { useForm } from '@/components/blocks/useForm'
import { StuSta } from '@/components/buttons/StuSta'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Header } from '@/components/headers/Header'
import { ChoiceField } from '@/components/menus/ChoiceField'
import { ClassesFields } from '@/components/menus/ClassesFields'
import { Services } from '@/services'
import { strings } from '@/shared/strings'
import type { Id } from '@/store/records'
import { lacksClasses, useDaycareCategories } from '../audience'
import { addRight, useHandedRecord } from '../editing'
import { type Cover, CoverField } from './CoverField'

/**
 * The album as the edit service answers it. Fields may be absent and numbers may come as text, so
 * from converts them before the form uses them. The names differ from those sent back: title is
 * read here, but gallery_title is saved.
 */
export interface AlbumEditRecord {
  id: Id
  /** 1 is the school; anything else the daycare. */
  gallery_type?: number | string
  title?: string
  description?: string
  date_added?: number | string
  image?: string
  class_id?: string
  section_id?: string
  category_id?: string
}

/**
 * Also the source of the form's type through typeof, which is why categories and cover are cast:
 * without that they would be typed too narrowly for ids and picked files. A date of 0 means that
 * no day is chosen.
 */
const start = {
  isSchool: true,
  class_id: '',
  section_id: '',
  categories: [] as Id[],
  title: '',
  date: 0,
  description: '',
  cover: '' as Cover,
}

/**
 * Sends the fields of one audience and leaves out those of the other, even if both were filled in
 * before switching. Daycare categories go as one JSON text of numbers: the ids "3" and "5" become
 * "[3,5]".
 */
function recordOf(album: typeof start, id?: Id) {
  const { isSchool, class_id, section_id } = album
  return {
    gallery_title: album.title,
    gallery_date: album.date,
    gallery_description: album.description,
    cover_image: album.cover,
    ...(isSchool
      ? { gallery_type: 1, class_id, section_id, id: id ?? '' }
      : { gallery_type: 2, category_id: JSON.stringify(album.categories.map(Number)), id }),
  }
}

/** An album, new or stored: whom it is for, its title, day and cover. A stored one keeps its kind. */
export function AddPhoto({ navigation, route }: StaffScreen<'AddPhoto'>) {
  // Without an id the album is new: the School and Daycare switch is shown and save calls the add
  // service. With one, the switch is gone, so the kind stays as stored.
  const { id, stored } = useHandedRecord(Services.editAlbumAdmin, route.params?.data)
  const categories = useDaycareCategories()
  // useAccess is a hook called while the tests are being built, so this call has to be reached on
  // every render and must not move behind a condition.
  const form = useForm({
    start,
    stored,
    // A gallery_type of 1 or "1" gives a school album; 2, or none at all, gives a daycare one. A
    // date_added that is missing or not a number becomes 0, which the test for empty fields then
    // refuses.
    from: ({ class_id, section_id, title, description, ...album }: AlbumEditRecord) => ({
      ...{ class_id, section_id, title, description },
      isSchool: Number(album.gallery_type) === 1,
      categories: parseIds(album.category_id),
      date: Number(album.date_added) || 0,
      cover: album.image,
    }),
    tests: [
      addRight(useAccess('photoAlbums'), id),
      [
        'Can not leave empty!',
        album =>
          !album.title || !album.date || (album.isSchool ? lacksClasses(album) : !album.categories.length),
      ],
      ['Please select cover image!', album => !album.cover],
    ],
    // The service and the record are both chosen by the same id, so an update can't go out without
    // the id of its album.
    save: album => (id ? Services.updateAlbumAdmin : Services.addAlbumAdmin)(recordOf(album, id)),
    ok: () => backWithNews(navigation),
    wait: 800,
  })
  const { values, set } = form

  // Switching the audience sets isSchool alone. Classes or categories chosen earlier stay in the
  // form and are there again after switching back.
  return (
    <FormPage
      form={form}
      header={
        <Header
          isBack
          title={`${id ? strings.edit : strings.add} ${strings.gallery}`}
          onBack={navigation.goBack}
        />
      }
      above={
        !id && (
          <StuSta
            text1="School"
            text2="Daycare"
            isTabSelect={values.isSchool}
            onSelectTab={tab => set({ isSchool: tab === 1 })}
          />
        )
      }
    >
      {values.isSchool ? (
        <ClassesFields values={values} set={set} />
      ) : (
        <ChoiceField
          required
          label="Category"
          hint="Select Category"
          options={categories}
          chosen={values.categories}
          onChange={chosen => set({ categories: chosen })}
        />
      )}
      <TextField
        required
        label="Gallery Title"
        placeholder="Enter Title"
        value={values.title}
        onChangeText={title => set({ title })}
      />
      <DateField
        required
        label="Date "
        placeholder="Select Date"
        max={new Date()}
        value={values.date}
        onChange={date => set({ date })}
      />
      <TextField
        label="Description (optional)"
        placeholder="Enter Description"
        multiline
        value={values.description}
        onChangeText={description => set({ description })}
      />
      <CoverField cover={values.cover} onChange={cover => set({ cover })} />
      <SubmitButton title={strings.save} isLoading={form.busy} onPr={form.submit} />
    </FormPage>
  )
}
