import type { ReactNode } from 'react'
import { useInEveryWindow } from '@/platform/windows'
import { Layer } from './Layer'

interface Props {
  /** The phone's back button, or the Escape key. */
  onBack: () => void
  children: ReactNode
}

/** A window over everything, other windows included. */
export const AlertWindow = ({ onBack, children }: Props) => <Layer onClose={onBack}>{children}</Layer>

/** Lies over the app and takes none of its touches. A window of its own would take them all, on Android. */
export function ToastWindow({ children }: { children: ReactNode }) {
  useInEveryWindow(children)
  return children
}
