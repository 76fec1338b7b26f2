import type * as phone from './svg'

export type { SvgProps } from './svg'

/** A browser draws them itself. A style can only be a plain one of its own. */
const element = <Name extends Exclude<keyof typeof phone, 'SvgProps'>>(name: Name) =>
  name.toLowerCase() as unknown as (typeof phone)[Name]

export const Svg = element('Svg')
export const G = element('G')
export const Circle = element('Circle')
export const Path = element('Path')
export const Text = element('Text')
export const TSpan = element('TSpan')
