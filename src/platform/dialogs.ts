/** What the app says over any screen; `components/dialogs/DialogHost.tsx` draws it. */
export { alert, toast } from './overlays'
