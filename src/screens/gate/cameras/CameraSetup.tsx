/*
 * Adds a camera, or edits the one in the route. Name, address and number start from the route's
 * camera, while the description is fetched separately by id and merged in through from. The id
 * also decides which service call saves the form and what the button says. After a successful save
 * the screen goes back.
 */
import type { StaffScreen } from '@/app/routes'
import { FormPage } from '@/components/blocks/FormPage'
import { TextField } from '@/components/blocks/TextField'
import { useForm } from '@/components/blocks/useForm'
import { useStored } from '@/components/blocks/useRecord'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { Services } from '@/services'
import { h } from '@/shared/frame'
import { strings } from '@/shared/strings'
import type { Camera } from './records'

/** The form has no times: a camera keeps those that it has. */
function timeLimitOf(camera?: Camera) {
  // The service gets text either way. A string is passed as it is, since encoding it again would
  // wrap it in extra quotes; a list is encoded. With no camera or no limit the result is
  // [{"start_time":null,"end_time":null}].
  const limit = camera?.time_limit || [{ start_time: null, end_time: null }]
  return typeof limit === 'string' ? limit : JSON.stringify(limit)
}

export function CameraSetup({ navigation, route }: StaffScreen<'CameraSetup'>) {
  const camera = route.params?.data
  // null marks a new camera: it skips the fetch, selects the store call and is sent as the id.
  const id = camera?.id ?? null
  const form = useForm({
    start: {
      number: `${camera?.srNo ?? ''}`,
      name: camera?.name ?? '',
      url: camera?.url ?? '',
      description: '',
    },
    stored: useStored<Camera>(Services.cctvEditAdmin, id ? { id } : null),
    // Only the description is taken from the fetched record, so the other fields keep what the
    // route gave them.
    from: ({ description }) => ({ description }),
    tests: [['Please fill required fields!', values => Object.values(values).includes('')]],
    save: ({ name, url, description }) =>
      (id ? Services.cctvUpdateAdmin : Services.cctvStoreAdmin)({
        name,
        url,
        description,
        time_limit: timeLimitOf(camera),
        id,
      }),
    ok: () => navigation.goBack(),
  })
  // Ties a text field to one form key. The key type comes from form.values, so a misspelt name
  // fails to compile.
  const field = (name: keyof typeof form.values) => ({
    value: form.values[name],
    onChangeText: (text: string) => form.set({ [name]: text }),
  })
  return (
    <FormPage
      form={form}
      header={<SimpleHeader isBack title={strings.setup_camera} onBack={navigation.goBack} />}
    >
      <TextField required label="Camera No : " placeholder="1" {...field('number')} />
      <TextField required label="Camera Name : " placeholder="CAM1" {...field('name')} />
      <TextField
        required
        label="Streaming URL : "
        placeholder="rtsp://192.0.2.10/live"
        multiline
        autoCapitalize="none"
        autoCorrect={false}
        style={{ maxHeight: h(30) }}
        {...field('url')}
      />
      <TextField
        required
        label="Description : "
        placeholder={strings.description}
        multiline
        style={{ maxHeight: 100 }}
        {...field('description')}
      />
      <SubmitButton title={id ? 'Update Camera' : 'Add Camera'} isLoading={form.busy} onPr={form.submit} />
    </FormPage>
  )
}
