/*
 * Builds an HTML page as a string, with the card's data written into its script. Once loaded, the
 * page draws the photo, name, place and code on a canvas and posts the picture as a data URL, to
 * the native side in a web view or else to the parent frame.
 */
import { codeOfStudent } from '@/components/attendance/codeParts'
import { drawnCode } from '@/components/base/QrCode'
import type { Id } from '@/store/records'

export interface CardHolder {
  id: Id
  name: string
  /** Class, section and year. */
  place: string
  /** The address of their photo. */
  picture: string
}

/**
 * A page that draws a student's card and posts it as a JPEG: on phones only a page can draw a name in any script into a
 * picture. It reaches no files, so the photo's address must hold all of it.
 */
export function cardPage({ id, name, place }: CardHolder, photo?: string) {
  // An absent photo is undefined, which JSON.stringify leaves out, so the script finds no
  // card.photo and draws at once.
  const card = { name, place, photo, ...drawnCode(codeOfStudent(id)) }
  // Encoding the JSON keeps quotes, line breaks and tags in a name from ending the string or the
  // script. Text and code are placed from the bottom edge, so they fit both heights: the code
  // starts at 410 of 960 or at 170 of 720 and ends 30 above the edge. A code with a side of 40 is
  // scaled by 13 to fill 520. Long text shrinks to 21 pixels, then fillText squeezes it into 560.
  // A wide name of five words breaks into three and two.
  return `<!doctype html>
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>
  body { margin: 0 }
  canvas { display: block; width: 100vw; height: 100vh; object-fit: contain }
</style>
<canvas width="640" height="${photo ? 960 : 720}"></canvas>
<script>
  var card = JSON.parse(decodeURIComponent("${encodeURIComponent(JSON.stringify(card))}"))
  var canvas = document.querySelector('canvas')
  var pen = canvas.getContext('2d')

  function write(lines, weight, size, y) {
    do pen.font = weight + ' ' + size + 'px sans-serif'
    while (lines.some(line => pen.measureText(line).width > 560) && --size > 20)
    lines.forEach((line, at) => pen.fillText(line, 320, y + 42 * at, 560))
  }

  function writeName() {
    var words = card.name.split(' ')
    var half = Math.ceil(words.length / 2)
    pen.font = 'bold 44px sans-serif'
    if (words.length === 1 || pen.measureText(card.name).width < 560)
      return write([card.name], 'bold', 44, canvas.height - 630)
    write([words.slice(0, half).join(' '), words.slice(half).join(' ')], 'bold', 44, canvas.height - 656)
  }

  function draw(photo) {
    pen.fillStyle = 'white'
    pen.fillRect(0, 0, 640, canvas.height)
    pen.strokeStyle = '#999'
    pen.strokeRect(8, 8, 624, canvas.height - 16)
    if (photo) {
      var side = Math.min(photo.width, photo.height)
      pen.drawImage(photo, (photo.width - side) / 2, (photo.height - side) / 2, side, side, 210, 40, 220, 220)
    }
    pen.fillStyle = 'black'
    pen.textAlign = 'center'
    writeName()
    write([card.place], 'normal', 30, canvas.height - 575)
    pen.translate(60, canvas.height - 550)
    pen.scale(520 / card.side, 520 / card.side)
    pen.fill(new Path2D(card.outline))
    var picture = canvas.toDataURL('image/jpeg', 0.9)
    if (window.ReactNativeWebView) ReactNativeWebView.postMessage(picture)
    else parent.postMessage(picture, '*')
  }

  onload = function () {
    if (!card.photo) return draw()
    var photo = new Image()
    photo.onload = function () { draw(photo) }
    photo.onerror = function () { draw() }
    photo.src = card.photo
  }
</script>`
}
