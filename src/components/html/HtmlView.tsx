import { lazy, memo, Suspense } from 'react'
import { isFilled } from '@/components/blocks/isFilled'
import { BottomLoader } from '@/components/lists/BottomLoader'
import { w } from '@/shared/frame'
import { Space } from '@/shared/space'

/** The renderer is a large package: its code comes when the first text needs it. */
const HtmlText = lazy(async () => ({ default: (await import('./HtmlText')).HtmlText }))

interface Props {
  html?: string | null
  /** The most that a picture may take; the inside of a screen's card unless said. */
  width?: number
}

/**
 * A text that the school has written in HTML, drawn with the app's own views. It never reaches a page as markup, so
 * nothing in it runs; its links lead only to the web, to mail and to the dialler.
 */
export const HtmlView = memo(({ html, width = w(100) - 4 * Space.large }: Props) =>
  isFilled(html) ? (
    <Suspense fallback={<BottomLoader />}>
      <HtmlText html={String(html)} width={width} />
    </Suspense>
  ) : null,
)
