import { type Id, type Option, sameId } from '@/components/base/options'

/**
 * The chosen ids that count: those on offer, each as its option writes it. A form's stored choice comes before
 * the options do, so without options every id counts.
 */
export function onOffer(chosen: Id[], options?: Option[] | null): Id[] {
  if (!options?.length) return chosen
  const offered = new Map(options.map(option => [String(option.id), option.id ?? null]))
  return chosen.flatMap(id => offered.get(String(id)) ?? [])
}

/** Takes an id out of a choice, or adds it at the end. */
export const toggled = (chosen: Id[], id: Id) =>
  chosen.some(each => sameId(each, id)) ? chosen.filter(each => !sameId(each, id)) : [...chosen, id]
