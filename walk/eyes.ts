// biome-ignore-all lint/performance/useDomNodeTextContent: only what is shown counts

/** What a person meets on the screen. */
export interface Sight {
  /** What is written on the screen, line by line. */
  text: string[]
  /** The same with what stands in fields and what a screen reader says. */
  lines: string[]
  /** Nothing stands below the top bar. */
  isBlank: boolean
  /** Something is said to be loading. */
  loads: boolean
  /** What stands in the fields; a captcha's answer is good for one try only. */
  typed: string[]
  /** The names of what can be pressed. */
  controls: string[]
  /** The texts of what lies over the screen, the highest last. */
  dialogs: string[]
}

/** What only a programmer would write. */
export const unreadable = /\b(undefined|NaN|null|Invalid Date)\b|\[object \w+\]/

/** The same facts, sent another way, must read the same. What two fair days disagree on, a clock say, doesn't count. */
export function differences({ lines }: Sight, before: Sight, after: Sight) {
  const shapeOf = (line: string) => line.replace(/\d+/g, '0')
  const known = new Set([...before.lines, ...after.lines].map(shapeOf))
  // A captcha is drawn letter by letter, and anew each time.
  const worded = (all: string[]) => all.filter(line => line.length > 1)
  const gone = worded(before.lines).filter(line => after.lines.includes(line) && !lines.includes(line))
  const added = worded(lines).filter(line => !known.has(shapeOf(line)))
  const some = (all: string[]) => [...new Set(all)].slice(0, 5).join(' · ')
  return [
    ...(gone.length ? [`it lacks what a fair day shows: ${some(gone)}`] : []),
    ...(added.length ? [`it shows what no fair day does: ${some(added)}`] : []),
  ]
}

/** Reads the screen. It runs inside the page, so it uses nothing from outside itself. */
export function look(): Sight {
  const shown = (selector: string) =>
    [...document.querySelectorAll<HTMLElement>(selector)].filter(element =>
      element.checkVisibility({ visibilityProperty: true }),
    )
  const fields = shown('input, textarea') as HTMLInputElement[]
  const labels = shown('[aria-label]').map(element => element.ariaLabel ?? '')
  const top = window.innerHeight * 0.12
  const standsBelow = (element: Element) => {
    const box = element.getBoundingClientRect()
    return box.width > 0 && box.height > 0 && box.top < window.innerHeight && box.top + box.height / 2 > top
  }
  const content = shown('[dir=auto], input, textarea, img, svg, video, canvas, iframe')
  const loads = shown('[role=progressbar]:not([aria-valuenow]), [aria-label=Loading]').some(
    loader => !loader.closest('[aria-hidden=true]'),
  )
  const linesOf = (parts: string[]) =>
    parts
      .flatMap(part => part.split('\n'))
      .map(line => line.trim())
      .filter(Boolean)
  const text = linesOf([document.body.innerText])
  return {
    text,
    lines: [...text, ...linesOf([...fields.flatMap(field => [field.value, field.placeholder]), ...labels])],
    isBlank: !loads && !content.some(standsBelow),
    loads,
    typed: fields
      .filter(field => !/captcha/i.test(field.ariaLabel ?? ''))
      .map(field => field.value)
      .filter(Boolean),
    controls: shown('[role=button], [role=link], button, a').map(
      control => control.ariaLabel || control.innerText.replaceAll('\n', ' ').trim(),
    ),
    dialogs: shown('[role=dialog], [role=alertdialog]').map(dialog => dialog.innerText),
  }
}
