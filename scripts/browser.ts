import { existsSync, statfsSync } from 'node:fs'
import { type Browser, chromium, type Page } from 'playwright-core'
import { findChromium } from './lib'

export const phone = { width: 390, height: 844 }
export const smallPhone = { width: 320, height: 568 }

// Chromium draws an address bar that nobody sees for every page, in processes of its own. The list replaces the
// driver's, so it names again what the driver would switch off for a page that is tested.
const unwanted = [
  'WebUIOmniboxPopup,WebUIOmniboxAimPopup,WebUIOmniboxFullPopup,InitialWebUI,WebUIReloadButton,PreloadTopChromeWebUI',
  'AimEnabled,AvoidUnnecessaryBeforeUnloadCheckSync,DestroyProfileOnBrowserClose,HttpsUpgrades,LensOverlay',
  'MediaRouter,OptimizationHints,PaintHolding,PreconnectToSearch,Translate',
]

/** For pages that are tested, not timed: they don't live long enough to gain what the last compiler costs. */
export const thrifty = '--js-flags=--no-turbofan'

/** Containers often have too little shared memory, so the driver sends every frame and reply through the disk. */
function hasSharedMemory() {
  if (!existsSync('/dev/shm')) return false
  const { bavail, bsize } = statfsSync('/dev/shm')
  return bavail * bsize > 4e9
}

export function openBrowser(...more: string[]): Promise<Browser> {
  const args = [`--disable-features=${unwanted.join(',')}`, ...more]
  return chromium.launch({
    executablePath: findChromium(),
    ignoreDefaultArgs: hasSharedMemory() ? ['--disable-dev-shm-usage'] : [],
    // Chromium refuses its sandbox to root, who runs it in containers.
    args: process.getuid?.() === 0 ? ['--no-sandbox', ...args] : args,
  })
}

/** Lets time pass as the page counts it: on a busy machine its timers are late, but they keep their order. */
export const pauseIn = (page: Page, ms: number) =>
  page.evaluate(async turns => {
    for (let left = turns; left > 0; left--) await new Promise(resolve => setTimeout(resolve, 100))
  }, ms / 100)

/** Gives a function that waits until a page has asked for nothing for half a second and shows no spinner. */
export function quiet(page: Page, rest = 500) {
  const running = new Set<unknown>()
  let last = Date.now()
  page.on('request', request => {
    running.add(request)
    last = Date.now()
  })
  const over = (request: unknown) => {
    running.delete(request)
    last = Date.now()
  }
  page.on('requestfinished', over)
  page.on('requestfailed', over)
  return async (limit = 20_000) => {
    last = Date.now()
    const end = last + limit
    while ((running.size > 0 || Date.now() - last < rest) && Date.now() < end) await page.waitForTimeout(50)
    // What has arrived may still have to be drawn; a spinner that never ends is worth a picture too.
    const drawn = () => !document.querySelector('[role=progressbar]')
    await page.waitForFunction(drawn, null, { timeout: 10_000 }).catch(() => {})
  }
}
