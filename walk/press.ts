import { pauseIn } from '../scripts/browser'
import type { OpenRoute } from '../src/app/lookAround'
import { isExcused } from './exceptions'
import type { Screen } from './screen'
import type { Weather } from './weathers'

const saves =
  /^(save|submit|update|add|delete|remove|send|apply|confirm|create|upload|register|log ?in|sign in|verify|continue|reset|change)\b/i
const yes = /^(yes|delete|remove|continue|confirm)$/i

const notices = '[role=alertdialog], [role=alert], [role=status]'

/** Unless it asks the school, this button is there to empty a form. */
const empties = /^reset$/i

interface Complaint {
  weather: string
  wrong: string[]
}

/** Gets to a button and presses it; gives false when it isn't to be had. */
type Push = (screen: Screen) => Promise<boolean>

/** Presses whatever saves or deletes, in each of these weathers: on the screen, and in the menu of a marked row. */
export async function press(screen: Screen, route: OpenRoute, weathers: Weather[]) {
  await screen.open(route)
  const { controls } = await screen.look()
  const pushes = new Map<string, Push>()
  for (const name of controls.filter(each => saves.test(each))) pushes.set(name, pushButton(name))
  for (const name of await rowMenu(screen)) if (saves.test(name)) pushes.set(name, pushInRowMenu(name))

  const complaints: Complaint[] = []
  for (const [name, push] of pushes) {
    if (isExcused(`${route.name}: ${name}`, 'is pressed')) continue
    await screen.open(route)
    complaints.push({ weather: 'fair', wrong: await fill(screen) })
    for (const weather of weathers) {
      const wrong = await pressOne(screen, route, weather, name, push)
      complaints.push({ weather: `${weather} after "${name}"`, wrong })
      // A press that asks the school nothing is the same in every weather, and its answer stands there already.
      if (!screen.asked || (await screen.route()) !== route.name) break
    }
  }
  // Some menus open their screens a second later.
  if (pushes.size) await pauseIn(screen.page, 1100)
  return complaints
}

const pushButton =
  (name: string): Push =>
  async screen => {
    const button = screen.button(name)
    // What was chosen may have taken the button away, or not be enough for it.
    if (!(await button.count()) || !(await button.isEnabled())) return false
    await button.click()
    return true
  }

const entries = ({ page }: Screen) => page.getByRole('menuitem').filter({ visible: true })

/** Marks the first row of a list, where rows can be marked, and opens the menu for it. */
async function openRowMenu(screen: Screen) {
  const menu = screen.button('More options')
  const { mouse } = screen.page
  for (const height of [220, 320]) {
    if (await menu.count()) break
    await mouse.move(150, height)
    await mouse.down()
    await pauseIn(screen.page, 600)
    // Let go beside it, or what can't be marked is pressed.
    await mouse.move(2, 2)
    await mouse.up()
  }
  if (await menu.count()) await menu.click()
  await screen.quiet()
}

async function rowMenu(screen: Screen) {
  const isOffered = await screen.button('More options').count()
  await openRowMenu(screen)
  const names = await entries(screen).allInnerTexts()
  await screen.closeDialogs()
  // A menu that is there without a marked row is not about one.
  return isOffered ? [] : names
}

const pushInRowMenu =
  (name: string): Push =>
  async screen => {
    await openRowMenu(screen)
    const entry = entries(screen).filter({ hasText: name })
    if (!(await entry.count())) return false
    await entry.first().click()
    // The menu goes before its choice is carried out.
    await pauseIn(screen.page, 500)
    return true
  }

async function pressOne(screen: Screen, route: OpenRoute, weather: Weather, name: string, push: Push) {
  const before = await screen.look()
  screen.weather(weather)
  screen.asked = 0
  try {
    if (!(await push(screen))) return []
    await screen.quiet()
    const question = screen.page.locator('[role=alertdialog]').getByRole('button', { name: yes })
    if (!screen.asked && (await question.count())) {
      await question.last().click()
      await screen.quiet()
    }
    if (!screen.asked && (empties.test(name) || isExcused(route.name, 'asks the school')))
      return [...(await screen.closeDialogs()), ...screen.takeErrors()]
    const told = await hasTold(screen, before.text, screen.asked > 0)
    if (weather === 'refused' && isExcused(route.name, 'heeds a refusal')) return screen.takeErrors()
    if ((await screen.route()) !== route.name)
      return (await screen.keeps(route)) ? [] : ['it leaves the screen although nothing was saved']
    const wrong = told ? [] : [screen.asked ? 'nobody is told that it failed' : 'nothing happens']
    wrong.push(...(await screen.closeDialogs()))
    const after = await screen.look()
    const lost = before.typed.filter(text => !after.typed.includes(text))
    if (lost.length) wrong.push(`what was typed is gone: ${lost.join(', ')}`)
    return [...wrong, ...screen.takeErrors()]
  } finally {
    screen.weather('fair')
  }
}

/** Something lies over the screen, or new words are readable; where nothing was sent, some may as well have gone. */
async function hasTold(screen: Screen, known: string[], isSent: boolean) {
  // A failure is told up to a second after the loader has gone, and rows that a list draws meanwhile are no answer.
  const isOver = (roles: string) => document.querySelector(roles) !== null
  if (isSent && (await screen.comes(isOver, notices, 2000))) return true
  return screen.comes(
    ({ before, needsWords, roles }) => {
      // biome-ignore lint/performance/useDomNodeTextContent: only what is shown counts
      const now = document.body.innerText
        .replace(/\d/g, '0')
        .split('\n')
        .map(line => line.trim())
      return (
        document.querySelector(`${roles}, [role=menu]`) !== null ||
        now.some(line => line && !before.includes(line)) ||
        (!needsWords && before.some(line => !now.includes(line)))
      )
    },
    // A clock that counts on is no answer.
    { before: known.map(line => line.replace(/\d/g, '0')), needsWords: isSent, roles: notices },
    4000,
  )
}

const texts: [RegExp, string][] = [
  [/mail/i, 'walk@alpha.example.in'],
  [/phone|mobile|number|contact/i, '9822011223'],
  [/pin|code|otp|digit/i, '777777'],
  [/amount|fee|price|marks|age|day/i, '7'],
  [/link|url/i, 'https://alpha.example.in/walk'],
  [/password/i, 'school-2026'],
]

/**
 * Fills a form as somebody in a hurry would: the first entry of every choice, something in every field. Says which
 * choice can't be left again.
 */
async function fill(screen: Screen) {
  const wrong: string[] = []
  const tried = new Set<string>()
  // A choice may bring further ones.
  for (;;) {
    const { controls } = await screen.look()
    const name = controls.find(each => /\b(select|choose)\b/i.test(each) && !tried.has(each))
    if (!name) break
    tried.add(name)
    wrong.push(...(await choose(screen, name)))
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
  return wrong
}

async function choose(screen: Screen, name: string) {
  const choice = screen.button(name)
  if (!(await choice.count())) return []
  await choice.click()
  await screen.quiet()
  const layer = screen.page.locator('[role=dialog]').filter({ visible: true }).last()
  if (!(await layer.count())) return []
  const entry = layer.getByRole('menuitem').or(layer.getByRole('radio')).or(layer.getByRole('checkbox'))
  if (await entry.count()) await entry.first().click()
  const done = layer.getByRole('button', { name: /^(ok|done|set|apply|select)$/i })
  if (await done.count()) await done.first().click()
  await screen.quiet()
  return screen.closeDialogs()
}
