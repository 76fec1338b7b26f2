/** An element of an Android manifest, as Expo's tools read it: its attributes, and its children by their tag. */
export type Element = { $?: Record<string, string> } & { [tag: string]: unknown }

type Attributes = Record<string, string | undefined>

/** What Android's merger matches between manifests, by a name such as "application > meta-data color". */
function entriesOf(element: Element, path: string[] = []): [string, Attributes][] {
  return Object.entries(element).flatMap(([tag, children]) =>
    Array.isArray(children)
      ? children.flatMap((child: Element): [string, Attributes][] => {
          const name = child.$?.['android:name']
          // A name that begins with a dot belongs to its own package.
          if (tag !== 'application' && (!name || name.startsWith('.'))) return []
          const place = [...path, tag === 'application' ? tag : `${tag} ${name}`]
          return [[place.join(' > '), child.$ ?? {}], ...entriesOf(child, place)]
        })
      : [],
  )
}

/** The merger settles this one by itself: what one manifest requires is required. */
const settled = 'android:required'

/** Where the two give one entry different values, and the app does not say that its own holds. */
export function conflicts(app: Element, other: Element) {
  const own = new Map(entriesOf(app))
  return entriesOf(other).flatMap(([entry, theirs]) => {
    const ours = own.get(entry)
    if (!ours || ['remove', 'replace'].includes(ours['tools:node'] ?? '')) return []
    const overruled = `${ours['tools:replace']},${ours['tools:remove']}`.split(/\s*,\s*/)
    return Object.keys(theirs)
      .filter(name => name.startsWith('android:') && name !== settled && !overruled.includes(name))
      .filter(name => name in ours && ours[name] !== theirs[name])
      .map(name => `${entry} has ${name}="${theirs[name]}", the app "${ours[name]}" without tools:replace`)
  })
}

/** The permissions of the merged app: what any manifest asks for, unless the app's own takes it away. */
export function permissions(app: Element, others: Element[]) {
  const askedBy = (manifest: Element) => ((manifest['uses-permission'] ?? []) as Element[]).map(({ $ }) => $)
  const removed = askedBy(app)
    .filter(entry => entry?.['tools:node'] === 'remove')
    .map(entry => entry?.['android:name'])
  return [app, ...others]
    .flatMap(askedBy)
    .map(entry => entry?.['android:name'])
    .filter(name => !removed.includes(name))
}
