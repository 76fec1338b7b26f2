// Runs in the measured page, before anything of the app.

// What is sent to the page from TypeScript names its functions by this.
globalThis.__name = value => value

/** How long the page is busy with what an event set off, its layout included. */
const workOf = type =>
  new Promise(resolve => {
    const begin = () => {
      const started = performance.now()
      const { port1, port2 } = new MessageChannel()
      // The message comes once the event's own work is done.
      port1.onmessage = () => {
        document.body.getBoundingClientRect()
        resolve(performance.now() - started)
      }
      port2.postMessage(0)
    }
    addEventListener(type, begin, { capture: true, once: true })
  })

const scriptsBy = time =>
  performance
    .getEntriesByType('resource')
    .filter(({ name, responseEnd }) => /\.js$/.test(name) && responseEnd <= time)

/** Waits for the first screen: its time, and the scripts of the page itself and of all that came until then. */
function firstScreen(text, place = '#root') {
  return new Promise(resolve => {
    const look = new MutationObserver(() => {
      if (!document.querySelector(place) || !document.body.textContent.includes(text)) return
      look.disconnect()
      requestAnimationFrame(() => {
        // Once this frame is laid out it is drawn, whatever else the page has still to do.
        document.body.getBoundingClientRect()
        const time = performance.now()
        const size = scripts => scripts.reduce((sum, { encodedBodySize }) => sum + encodedBodySize, 0)
        const own = [...document.querySelectorAll('script[src]')].map(({ src }) => src)
        const all = scriptsBy(time)
        resolve({ time, own: size(all.filter(({ name }) => own.includes(name))), all: size(all) })
      })
    })
    look.observe(document, { childList: true, subtree: true, characterData: true })
  })
}

/** The list that scrolls on the present screen. */
const listOf = () =>
  [...document.querySelectorAll('#root *')]
    .filter(({ scrollHeight, clientHeight }) => clientHeight > 400 && scrollHeight > clientHeight)
    .findLast(element => /auto|scroll/.test(getComputedStyle(element).overflowY))

const nextFrame = () => new Promise(requestAnimationFrame)
/** A screen shows 60 frames a second; one that comes this late has missed its turn. */
const turn = 25

/**
 * Scrolls for so many frames, back from the end where it is told to; the share of frames that came in time, and
 * the most elements that the list held.
 */
async function scroll(frames, speed, mayTurn) {
  const list = listOf()
  let [inTime, most, way] = [0, 0, 1]
  let last = await nextFrame()
  for (let frame = 0; frame < frames; frame++) {
    list.scrollTop += way * speed
    const isAtEnd = list.scrollTop + list.clientHeight >= list.scrollHeight - 1
    if (mayTurn && (isAtEnd || list.scrollTop === 0)) way = isAtEnd ? -1 : 1
    const now = await nextFrame()
    if (now - last < turn) inTime++
    last = now
    if (frame % 30 === 0) most = Math.max(most, list.querySelectorAll('*').length)
  }
  return { inTime: inTime / frames, most, end: list.scrollTop }
}

/**
 * Scrolls to the last row of the last page and back to the first. Frames that only wait at the end for the next page
 * don't count, unless they are late.
 */
async function thereAndBack(speed) {
  const list = listOf()
  const result = { frames: 0, late: 0, most: 0 }
  let last = await nextFrame()
  for (const way of [1, -1])
    for (let still = 0; still < 45; ) {
      const from = list.scrollTop
      list.scrollTop += way * speed
      const hasMoved = list.scrollTop !== from
      const now = await nextFrame()
      const isLate = now - last >= turn
      last = now
      still = hasMoved || isLate ? 0 : still + 1
      if (still > 0) continue
      if (isLate) result.late++
      if (++result.frames % 30 === 0) result.most = Math.max(result.most, list.querySelectorAll('*').length)
    }
  return result
}

/** Goes on to the end of the list until no more rows come. */
async function loadAll() {
  const list = listOf()
  for (let height = 0, still = 0; still < 40; still++) {
    if (list.scrollHeight !== height) still = 0
    height = list.scrollHeight
    list.scrollTop = height
    await new Promise(resolve => setTimeout(resolve, 25))
  }
  return list.scrollHeight
}

globalThis.bench = { workOf, firstScreen, scroll, thereAndBack, loadAll }
