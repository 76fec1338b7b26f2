import type { Area } from '@/app/routes'

declare module '@/app/routes' {
  interface Areas {
    showcase: {
      root: {
        Components: { only?: string } | undefined
      }
    }
  }
}

/** The page of all shared components, for the people who build them: `/?open=Components`. */
export const area: Partial<Area<'showcase'>> =
  process.env.EXPO_PUBLIC_SAMPLE === '1'
    ? { root: { Components: () => import('./Components').then(file => file.Components) } }
    : {}
