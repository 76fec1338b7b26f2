import { parseIds } from '@/components/base/options'
import { PresetMenu, type PresetMenuHandle, type PresetMenuProps } from './PresetMenu'

const shown: PresetMenuHandle[] = []

/** A menu of whatever the screen offers. */
export const CustomMultiple = (props: PresetMenuProps) => <PresetMenu {...props} shown={shown} />

/** Presets the menu that was shown last, by ids or by the records that carry them. */
export const setDefaultValues = (values: unknown[]) => shown.at(-1)?.setSelection(parseIds(values))
