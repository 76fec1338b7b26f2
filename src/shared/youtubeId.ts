const markers = /youtu\.be\/|vi?\/|u\/\w\/|embed\/|shorts\/|(?:watch)?\?vi?=|&vi?=/g

/** The id behind the last marker of a YouTube link; none when there is no marker. */
export function youtubeId(link = '') {
  const last = [...link.matchAll(markers)].at(-1)
  return last && (/^[^#&?]+/.exec(link.slice(last.index + last[0].length))?.[0] ?? undefined)
}
