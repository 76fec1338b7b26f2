import type { OpenRoute } from '../src/app/lookAround'
import type { Screen } from './screen'
import type { Weather } from './weathers'

const saves =
  /^(save|submit|update|add|delete|remove|send|apply|confirm|create|upload|register|log ?in|sign in|verify|continue|reset|change)\b/i
const yes = /^(yes|delete|remove|continue|confirm)$/i

export interface Pressed {
  name: string
  wrong: string[]
}

/** Presses each button that saves or deletes, after filling the form in fair weather. */
export async function press(screen: Screen, route: OpenRoute, weather: Weather): Promise<Pressed[]> {
  await screen.open(route)
  const { controls } = await screen.look()
  const names = [...new Set(controls.filter(name => saves.test(name)))]
  const pressed: Pressed[] = []
  for (const name of names) {
    if (pressed.length) await screen.open(route)
    pressed.push({ name, wrong: await pressOne(screen, route, weather, name) })
  }
  return pressed
}

async function pressOne(screen: Screen, route: OpenRoute, weather: Weather, name: string) {
  await fill(screen)
  const before = await screen.look()
  const button = screen.button(name)
  // What was chosen may have taken the button away, or not be enough for it.
  if (!(await button.count()) || !(await button.isEnabled())) return []
  await screen.weather(weather)
  screen.asked = 0
  const wrong: string[] = []
  try {
    await button.click()
    await screen.quiet()
    const question = screen.page.locator('[role=alertdialog]').getByRole('button', { name: yes })
    if (!screen.asked && (await question.count())) {
      await question.last().click()
      await screen.quiet()
    }
    const told = await hasTold(screen, before.lines, screen.asked > 0)
    if ((await screen.route()) !== route.name) {
      if (!(await screen.keeps(route))) wrong.push('it leaves the screen although nothing was saved')
      return wrong
    }
    if (!told) wrong.push(screen.asked ? 'nobody is told that it failed' : 'nothing happens')
    wrong.push(...(await screen.closeDialogs()))
    const after = await screen.look()
    const lost = before.typed.filter(text => !after.typed.includes(text))
    if (lost.length) wrong.push(`what was typed is gone: ${lost.join(', ')}`)
    wrong.push(...screen.takeErrors())
    return wrong
  } finally {
    await screen.weather('fair')
  }
}

/** Something new is readable, or lies over the screen; where nothing was sent, something may as well have gone. */
const hasTold = ({ page }: Screen, known: string[], isSent: boolean) =>
  page
    .waitForFunction(
      ([before, needsWords]) => {
        // biome-ignore lint/performance/useDomNodeTextContent: only what is shown counts
        const now = document.body.innerText.split('\n').map(line => line.trim())
        return (
          document.querySelector('[role=alertdialog], [role=alert], [role=status], [role=menu]') ||
          now.some(line => line && !before.includes(line)) ||
          (!needsWords && before.some(line => !now.includes(line)))
        )
      },
      [known, isSent] as const,
      { timeout: 2000, polling: 50 },
    )
    .then(
      () => true,
      () => false,
    )

const texts: [RegExp, string][] = [
  [/mail/i, 'walk@alpha.example.in'],
  [/phone|mobile|number|contact/i, '9822011223'],
  [/pin|code|otp|digit/i, '777777'],
  [/amount|fee|price|marks|age|day/i, '7'],
  [/link|url/i, 'https://alpha.example.in/walk'],
  [/password/i, 'school-2026'],
]

/** Fills a form as somebody in a hurry would: the first entry of every choice, something in every field. */
async function fill(screen: Screen) {
  const tried = new Set<string>()
  // A choice may bring further ones.
  for (;;) {
    const { controls } = await screen.look()
    const name = controls.find(each => /\b(select|choose)\b/i.test(each) && !tried.has(each))
    if (!name) break
    tried.add(name)
    await choose(screen, name)
  }
  const fields = screen.page.locator('input:not([type=file]):not([type=checkbox]), textarea')
  for (const field of await fields.filter({ visible: true }).all()) {
    if (!(await field.isEditable()) || (await field.inputValue())) continue
    const about = await field.evaluate((each: HTMLInputElement) =>
      [each.ariaLabel, each.placeholder, each.type, each.inputMode].join(' '),
    )
    const [, text] = texts.find(([kind]) => kind.test(about)) ?? ['', 'Typed on a walk']
    await field.fill(/tel|numeric|decimal/.test(about) && /\D/.test(text) ? '7' : text)
  }
}

async function choose(screen: Screen, name: string) {
  const choice = screen.button(name)
  if (!(await choice.count())) return
  await choice.click()
  await screen.quiet()
  const layer = screen.page.locator('[role=dialog]').filter({ visible: true }).last()
  if (!(await layer.count())) return
  const entry = layer.getByRole('menuitem').or(layer.getByRole('radio')).or(layer.getByRole('checkbox'))
  if (await entry.count()) await entry.first().click()
  const done = layer.getByRole('button', { name: /^(ok|done|set|apply|select)$/i })
  if (await done.count()) await done.first().click()
  await screen.quiet()
  await screen.closeDialogs()
}
