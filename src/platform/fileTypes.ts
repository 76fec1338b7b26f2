const types: Record<string, string> = {
  pdf: 'application/pdf',
  jpg: 'image/jpeg',
  jpeg: 'image/jpeg',
  png: 'image/png',
  gif: 'image/gif',
  webp: 'image/webp',
  heic: 'image/heic',
  mp4: 'video/mp4',
  m4v: 'video/mp4',
  mov: 'video/quicktime',
  avi: 'video/x-msvideo',
  mpg: 'video/mpeg',
  mpeg: 'video/mpeg',
  '3gp': 'video/3gpp',
  mp3: 'audio/mpeg',
  wav: 'audio/wav',
  csv: 'text/csv',
  txt: 'text/plain',
  doc: 'application/msword',
  docx: 'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
  xls: 'application/vnd.ms-excel',
  xlsx: 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
  ppt: 'application/vnd.ms-powerpoint',
  pptx: 'application/vnd.openxmlformats-officedocument.presentationml.presentation',
  zip: 'application/zip',
}

/** The media type that a file's name tells. */
export const typeOf = (name: string) =>
  types[name.split('.').pop()?.toLowerCase() ?? ''] ?? 'application/octet-stream'

const groups: Record<string, string> = {
  image: 'image/*',
  images: 'image/*',
  photo: 'image/*',
  video: 'video/*',
  audio: 'audio/*',
  pdf: types.pdf,
  csv: types.csv,
}

/** What a file picker offers: a group's name or a media type; everything without either. */
export const filterOf = (type?: string) =>
  (type && (groups[type] ?? (type.includes('/') ? type : ''))) || '*/*'

/** An address as phones take it: Android refuses one with a blank. What is encoded already isn't encoded again. */
export function encoded(address: string) {
  const host = /^[a-z][a-z\d+.-]*:\/\/[^/?#]*/i.exec(address)?.[0] ?? ''
  return host + encodeURI(address.slice(host.length)).replace(/%25(?=[\da-f]{2})/gi, '%')
}

/** The address of a file on the phone, told by its path or by its address. */
export const fileAddress = (place: string) => encoded(place.startsWith('/') ? `file://${place}` : place)

/**
 * A name that stays in its folder, and that Android reads in an address. The middle of a long one goes: a phone takes
 * 255 bytes, and most letters of India are three.
 */
export const plainName = (name: string) =>
  name
    .replace(/[/\\:*?"<>|[\]\p{Cc}]+/gu, '_')
    .replace(/^\.+/, '')
    .replace(/^(.{50}).+(.{20})$/su, '$1$2') || 'file'
