import type { ComponentType } from 'react'
import { useCode } from '../code'

/** Draws an overlay once its code is there. */
export function Late<Props extends object>({
  load,
  ...props
}: Props & { load: () => Promise<ComponentType<Props>> }) {
  const { code: Overlay } = useCode(load)
  return Overlay && <Overlay {...props} />
}
