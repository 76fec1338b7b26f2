import type { Id } from '@/store/records'
import { PresetMenu, type PresetMenuHandle, type PresetMenuProps } from './PresetMenu'

const shown: PresetMenuHandle[] = []

/** A menu of sections. */
export const SectionCopy = (props: PresetMenuProps) => <PresetMenu {...props} shown={shown} />

/** Presets the menu that was shown last. */
export const setDefaultSections = (ids: Id[]) => shown.at(-1)?.setSelection(ids)
