import type { ReactNode } from 'react'
import { createPortal } from 'react-dom'
import { Layer } from './Layer'

export const AlertWindow = ({ onBack, children }: { onBack: () => void; children: ReactNode }) => (
  <Layer onClose={onBack}>{children}</Layer>
)

/** At the end of the page, where no window covers it. */
export const ToastWindow = ({ children }: { children: ReactNode }) =>
  createPortal(
    <div style={{ position: 'fixed', inset: 0, zIndex: 10_000, pointerEvents: 'none' }}>{children}</div>,
    document.body,
  )
