import type { WebPageProps } from './webPage'

export type { WebPageProps }
export function WebPage({ source }: WebPageProps) {
  return (
    <iframe
      title="Page"
      {...('uri' in source ? { src: source.uri } : { srcDoc: source.html })}
      style={{ flex: 1, border: 0 }}
    />
  )
}
