// These spare a page the frames that nobody watches. They run inside it, so they use nothing from outside themselves.

/** Screens are there at once, and gone at once: nothing of a covered one can be mistaken for the new one's. */
export function skipSlides() {
  const { animate } = Element.prototype
  Element.prototype.animate = function (frames, options) {
    return animate.call(this, frames, { ...(typeof options === 'object' && options), duration: 0 })
  }
  const still = new CSSStyleSheet()
  still.replaceSync(`* {
    animation-duration: 0s !important;
    transition-duration: 0s !important;
    transition-delay: 0s !important;
    caret-color: transparent !important;
  }`)
  document.adoptedStyleSheets = [still]
}

/** What the app moves by itself takes its usual time, in fewer steps. */
export function skipFrames() {
  const step = 50
  window.requestAnimationFrame = draw =>
    window.setTimeout(() => draw(performance.now()), step - (performance.now() % step))
  window.cancelAnimationFrame = timer => window.clearTimeout(timer)
}
