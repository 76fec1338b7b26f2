/*
 * Maps a request path to bytes and their content type. `fileAt` switches on the segment after the
 * first folder and passes the last one on as a name or a number. Drawn images go through
 * `picture`, which keeps them in memory, whereas receipts, documents, pages and sound are built
 * again on each call. Kinds that the switch does not know are left to `uploaded`.
 */
import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import type { School } from '../school'
import { receiptsOf } from '../school/fees'
import { amountText } from '../school/money'
import { uploaded } from '../school/profiles'
import { dayText, now } from '../school/time'
import { goods } from './goods'
import { pdf } from './pdf'
import { code, logo, portrait, question, scene, signature } from './pictures'
import { sound } from './sound'

interface SchoolFile {
  type: string
  bytes: Buffer
}

/**
 * Keyed by the full path and not emptied here, so an image stays as it was first drawn even if the
 * school's data changes later.
 */
const drawn = new Map<string, Buffer>()

/**
 * `draw` is passed as a function so that the work is done only when the path has no stored image.
 */
function picture(path: string, draw: () => Buffer): SchoolFile {
  const bytes = drawn.get(path) ?? draw()
  drawn.set(path, bytes)
  return { type: 'image/png', bytes }
}

function receipt({ fees, students }: School, id: number) {
  // One payment can settle several dues; all of them are kept so that the "For:" line can name
  // each.
  const dues = [...fees.instalments, ...fees.additional, ...fees.bills].filter(({ payments }) =>
    payments.some(payment => payment.id === id),
  )
  // An id that matches no payment still gives a page: the title, the id as its number and the
  // current date, without the student, purpose and amount lines.
  const payment = receiptsOf(dues).find(each => each.id === id)
  const student = students.find(each => each.id === payment?.studentId)
  return pdf([
    'Alpha School - Receipt',
    `Receipt no. ${payment?.number ?? id}`,
    `Date: ${dayText(payment?.date ?? now())}`,
    ...(student ? [`Student: ${student.name}, Class ${student.class.name} ${student.section.name}`] : []),
    ...(payment
      ? [
          `For: ${dues.map(({ name }) => name || 'Billing').join(', ')}`,
          `Amount: Rs ${amountText(payment.amount)} (${payment.mode})`,
        ]
      : []),
  ])
}

const library = `<!doctype html>
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>Alpha School Library</title>
<style>body { margin: 20px; font-family: sans-serif } img { width: 100%; border-radius: 12px }</style>
<h2>Alpha School Library</h2>
${['Stories for a rainy day', 'How things grow'].map((title, at) => `<img src="/files/scene/${31 + at}.png" alt=""><p>${title}</p>`).join('')}`

const cameraPage = `<!doctype html>
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>Live camera</title>
<style>body { margin: 0; background: black } video { display: block; width: 100vw; height: 100vh }</style>
<video src="/files/film.mp4" autoplay muted loop playsinline></video>`

/** The pictures and papers that the school's replies point at. */
export function fileAt(path: string, school: School): SchoolFile | undefined {
  // "/files/goods/shirt-2.png" splits into "", "files", "goods" and "shirt-2.png"; the first two
  // are skipped.
  const [, , kind, name = ''] = path.split('/')
  // "12.png" gives 12. Names that do not start with a number give NaN, which matters only to the
  // kinds that use `id`.
  const id = Number.parseInt(name, 10)
  switch (kind) {
    case 'child':
      return picture(path, () =>
        portrait(id, true, school.students.find(student => student.id === id)?.gender === 'Female'),
      )
    case 'person':
      return picture(path, () =>
        portrait(id, false, school.staff.find(staff => staff.id === id)?.gender === 'Female'),
      )
    case 'goods':
      return picture(path, () => goods(name))
    case 'scene':
      return picture(path, () => scene(id))
    case 'film.mp4':
      // The content type follows the file that is read, not the ending in the path.
      return { type: 'video/webm', bytes: readFileSync(join(__dirname, 'film.webm')) }
    case 'voice.wav':
      return { type: 'audio/wav', bytes: sound() }
    case 'question':
      return picture(path, () => question(name))
    case 'page':
      return { type: 'text/html; charset=utf-8', bytes: Buffer.from(library) }
    case 'camera':
      return { type: 'text/html; charset=utf-8', bytes: Buffer.from(cameraPage) }
    case 'logo.png':
      return picture(path, logo)
    case 'signature.png':
      return picture(path, signature)
    case 'code':
      // Decoding comes after the path was split, so an encoded slash inside the text does not cut
      // the name short.
      return picture(path, () => code(decodeURIComponent(name.replace(/\.png$/, ''))))
    case 'receipt':
      return { type: 'application/pdf', bytes: receipt(school, id) }
    case 'document':
      return {
        type: 'application/pdf',
        bytes: pdf(['Alpha School', name.replace('.pdf', '').replaceAll('-', ' ')]),
      }
    default:
      return uploaded(path)
  }
}
