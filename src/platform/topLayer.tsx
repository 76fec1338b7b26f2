import type { ReactNode } from 'react'
import { Layer } from '@/components/base/Layer'

interface Props {
  /** The phone's back button, or the Escape key. */
  onBack: () => void
  children: ReactNode
}

/** A window over everything, other windows included. */
export const AlertWindow = ({ onBack, children }: Props) => <Layer onClose={onBack}>{children}</Layer>

/** Lies over the app and takes none of its touches. */
export const ToastWindow = ({ children }: { children: ReactNode }) => children
