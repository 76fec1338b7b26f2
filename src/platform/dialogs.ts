/** What the app says over any screen; `components/dialogs/DialogHost.tsx` draws it. */
export { type AlertButton, alert, toast } from './overlays'
