import type { Option } from '@/components/base/options'
import { type Id, sameId } from '@/store/records'

/**
 * The chosen ids that count: those on offer, each as its option writes it. A form's stored choice comes before
 * the options do, so without options every id counts.
 */
export function onOffer(chosen: Id[], options?: Option[] | null): Id[] {
  if (!options?.length) return chosen
  const offered = new Map(options.map(option => [String(option.id), option.id]))
  return chosen.flatMap(id => offered.get(String(id)) ?? [])
}

/** The chosen ids that no option stands for. Nobody sees them in a picker, so nobody has taken them away. */
export function notOnOffer(chosen: Id[], options?: Option[] | null): Id[] {
  if (!options?.length) return []
  const offered = new Set(options.map(option => String(option.id)))
  return chosen.filter(id => id !== '' && !offered.has(String(id)))
}

/** Takes an id out of a choice, or adds it at the end. An entry without an id can't be chosen. */
export function toggled(chosen: Id[], id?: Id | null) {
  if (id == null) return chosen
  const others = chosen.filter(each => !sameId(each, id))
  return others.length < chosen.length ? others : [...chosen, id]
}
