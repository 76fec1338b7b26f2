/*
 * Offers a button for each overlay, which raises it through the store as the app does. `shows`
 * builds such a button from one action that raises and, where given, one that lowers again.
 * `NewVersion` hangs on no flag in the store, so `Store` opens it from its own state.
 */
import { useState } from 'react'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { type Action, send, store } from '@/store'
import { NewVersion } from './NewVersion'

/**
 * The other fields of `appData` are copied, so that only the mark changes. The state is read at
 * the call, which is why `shows` takes functions: they run at the press and 4 seconds later, not
 * when the module loads.
 */
const maintenance = (server_maintenance_status: boolean): Action => ({
  type: 'UPDATE_APP_DATA',
  payload: { appData: { ...store.getState().AppDataReducer.appData, server_maintenance_status } },
})
const message = 'The diary of Class 10 B could not be saved. Please try again in a moment.'

/** Nobody can close most of them, so each leaves by itself. */
const shows = (title: string, raise: () => Action, lower?: () => Action) => () => (
  <SubmitButton
    title={title}
    onPr={() => {
      // Lowering waits 4000 milliseconds, and its action is built only then, from the state of
      // that moment.
      send(raise())
      if (lower) setTimeout(() => send(lower()), 4000)
    }}
  />
)

/**
 * Rendering the window directly goes round the question to the phone's store, so it opens even
 * where no newer app exists.
 */
function Store() {
  const [isOpen, setOpen] = useState(false)
  return (
    <>
      <SubmitButton title="New version" onPr={() => setOpen(true)} />
      {isOpen && <NewVersion version="2.4.1" url="https://example.com" onClose={() => setOpen(false)} />}
    </>
  )
}

/**
 * The keys name the situation, the button titles the overlay. The banners and the permission are
 * given no lowering action; the permission has buttons of its own that close it.
 */
export const showcase = {
  title: 'Overlays',
  states: {
    'something runs': shows(
      'Loader',
      () => ({ type: 'TOGGLE_LOADER', status: true }),
      () => ({ type: 'TOGGLE_LOADER', status: false }),
    ),
    'a failure': shows('Error banner', () => ({
      type: 'SHOWERROR',
      isAlert: true,
      responseObject: { type: 'error', title: 'Error', message },
    })),
    'a success': shows('Success banner', () => ({
      type: 'SHOWERROR',
      isAlert: true,
      responseObject: { type: 'success', title: 'Success', message: 'Saved' },
    })),
    'the school is closed': shows(
      'School closed',
      () => ({ type: 'CLOSE_SCHOOL' }),
      () => ({ type: 'CLOSE_SCHOOL', payload: false }),
    ),
    'the service is being upgraded': shows(
      'Maintenance',
      () => maintenance(true),
      () => maintenance(false),
    ),
    'no network': shows(
      'No internet',
      () => ({ type: 'TOGGLE_INTERNET', status: false }),
      () => ({ type: 'TOGGLE_INTERNET', status: true }),
    ),
    'new code is ready': shows(
      'Update',
      () => ({ type: 'CODE_PUSH_AVAILBLE', status: true }),
      () => ({ type: 'CODE_PUSH_AVAILBLE', status: false }),
    ),
    'the store holds a newer app': Store,
    'notifications are not allowed': shows('Permission', () => ({ type: 'ASK_PERMISSION', payload: true })),
  },
}
