import type { ReactNode } from 'react'
import { FullWindowOverlay } from '@/platform/fullWindow'

// The system shows a second modal window only from within the first one, so an alert of the root view would
// never appear over an open sheet. This layer lies above all of them.
export const AlertWindow = ({ children }: { onBack: () => void; children: ReactNode }) => (
  <FullWindowOverlay unstable_accessibilityContainerViewIsModal>{children}</FullWindowOverlay>
)

export const ToastWindow = ({ children }: { children: ReactNode }) => (
  <FullWindowOverlay unstable_accessibilityContainerViewIsModal={false}>{children}</FullWindowOverlay>
)
