/*
 * Shows a form in a layer, checks that its four fields are filled and sends them as an alert.
 * `AlertForm` holds the values and the names of the faulty fields; `set` and `field` tie each
 * input to both. `submit` either marks the empty fields and stops, or sends the values, closes the
 * layer and shows a banner.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { Layer } from '@/components/base/Layer'
import { Footer } from '@/components/blocks/Footer'
import { FormPage } from '@/components/blocks/FormPage'
import { banner } from '@/components/blocks/notes'
import { Page } from '@/components/blocks/Page'
import { Retry } from '@/components/blocks/Retry'
import { useAction } from '@/components/blocks/useAction'
import { useOptions } from '@/components/blocks/useOptions'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { CommonDropdown } from '@/components/menus/CommonDropdown'
import { Services } from '@/services'
import { h } from '@/shared/frame'
import type { Id } from '@/store/records'
import { CommonButton } from './CommonButton'
import { CommonTextInput } from './CommonTextInput'

/**
 * The values are texts, so '0' passes the check for empty fields, as a filled choice should.
 */
const services = [
  { label: 'Both', value: '0' },
  { label: 'Pickup Only', value: '1' },
  { label: 'Drop Only', value: '2' },
]

/**
 * The keys must match those of `values` in `AlertForm`: `submit` collects that state's keys, and
 * `field` looks up the message here.
 */
const whenMissing = {
  route_id: 'Please select a route',
  service_type: 'Please select a service',
  title: 'Please enter a title',
  body: 'Please enter a description',
}
type Field = keyof typeof whenMissing

/** A note to the families of one route. Each opening starts empty. */
export const SendAlertModal = ({ visible, onClose }: { visible: boolean; onClose(): void }) =>
  visible && (
    <Layer onClose={onClose}>
      <AlertForm onClose={onClose} />
    </Layer>
  )

/**
 * Mounted only while the modal is visible, so closing it drops the typed values and the marks.
 */
function AlertForm({ onClose }: { onClose(): void }) {
  const routes = useOptions<{ id?: Id; value?: Id; label: string }>(Services.getTransportRouteDropdownCommon)
  const [values, setValues] = useState({ route_id: '', service_type: '', title: '', body: '' })
  const [wrong, setWrong] = useState<Field[]>([])
  const { run, busy } = useAction()

  // Takes the mark off this field alone; the others keep theirs until they are changed or
  // submitted again.
  const set = (name: Field) => (value: string) => {
    setValues(old => ({ ...old, [name]: value }))
    setWrong(old => old.filter(other => other !== name))
  }
  // Spread last into an input, it supplies the value and, once `submit` has marked the field, its
  // message.
  const field = (name: Field) => ({
    required: true,
    value: values[name],
    error: wrong.includes(name) ? whenMissing[name] : undefined,
  })
  // Blanks alone count as empty: a title of three spaces is marked like one never typed. The
  // template text lets `trim` work even if a dropdown hands over a number. `setWrong` runs before
  // the early return, so the marks show when nothing is sent.
  const submit = () => {
    const missing = (Object.keys(values) as Field[]).filter(name => `${values[name]}`.trim() === '')
    setWrong(missing)
    if (missing.length > 0) return
    run(() => Services.BusSendAlertAdmin(values), {
      leave: onClose,
      creates: true,
      // `banner` returns a function, hence the second pair of brackets that shows it. The form
      // closes first.
      ok: ({ message }) => {
        onClose()
        banner('success', 'Alert sent successfully', message ?? '')()
      },
    })
  }

  // Shared by both dropdowns, so that their open lists look alike.
  const list = { maxHeight: h(30), customStyle: styles.list }
  return (
    <Page>
      <FormPage header={<SimpleHeader isBack title="Send Alert" onBack={onClose} />}>
        <CommonDropdown
          label="Route"
          placeholder="Select Transport Route"
          options={routes}
          onValueChange={set('route_id')}
          {...list}
          {...field('route_id')}
        />
        {!!routes.failure && <Retry reason={routes.failure} onPress={() => routes.retry?.()} />}
        <CommonDropdown
          label="Service"
          placeholder="Select Service"
          options={services}
          searchable={false}
          onValueChange={set('service_type')}
          {...list}
          {...field('service_type')}
        />
        <CommonTextInput
          label="Title"
          placeholder="Enter Title"
          onChangeText={set('title')}
          {...field('title')}
        />
        <CommonTextInput
          label="Description"
          placeholder="Enter Description"
          multiline
          numberOfLines={4}
          onChangeText={set('body')}
          {...field('body')}
        />
      </FormPage>
      <Footer>
        <CommonButton title="Submit" loading={busy || routes.loading} onPress={submit} />
      </Footer>
    </Page>
  )
}

const styles = StyleSheet.create({ list: { marginTop: 0 } })
