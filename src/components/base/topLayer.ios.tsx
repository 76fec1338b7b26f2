import type { ReactNode } from 'react'
import { FullWindowOverlay } from '@/platform/fullWindow'
import { SafeAreaInsetsContext } from '@/platform/safeArea'
import { useWindowInsets } from './useInsets'

// The system shows a second modal window only from within the first one, so an alert of the root view would
// never appear over an open sheet. This layer lies above all of them.
export const AlertWindow = ({ children }: { onBack: () => void; children: ReactNode }) => (
  <FullWindowOverlay unstable_accessibilityContainerViewIsModal>
    <InWindow>{children}</InWindow>
  </FullWindowOverlay>
)

export const ToastWindow = ({ children }: { children: ReactNode }) => (
  <FullWindowOverlay unstable_accessibilityContainerViewIsModal={false}>
    <InWindow>{children}</InWindow>
  </FullWindowOverlay>
)

/** A screen may open the layer, and has other insets than the window. */
const InWindow = ({ children }: { children: ReactNode }) => (
  <SafeAreaInsetsContext.Provider value={useWindowInsets()}>{children}</SafeAreaInsetsContext.Provider>
)
