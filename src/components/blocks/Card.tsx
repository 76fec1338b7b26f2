import type { ReactNode } from 'react'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Space } from '@/shared/space'

/** A white card with its parts below each other. What reaches to the edges goes into a bare `AppShadowView`. */
export const Card = ({ gap = Space.medium, children }: { gap?: number; children: ReactNode }) => (
  <AppShadowView style={{ gap, padding: Space.large }}>{children}</AppShadowView>
)
