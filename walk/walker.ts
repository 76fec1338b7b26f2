import { mkdirSync } from 'node:fs'
import type { OpenRoute } from '../src/app/lookAround'
import { isExcused } from './exceptions'
import { differences, type Sight, unreadable } from './eyes'
import { press } from './press'
import type { Screen } from './screen'
import { mild, type Weather } from './weathers'

export interface Finding {
  route: string
  account: string
  weather: string
  what: string
  picture?: string
}

interface Options {
  account: string
  weathers: Weather[]
  /** Presses what saves and deletes. */
  presses: boolean
  /** Takes a picture of every visit, not only of those that find something. */
  pictures: boolean
}

const wayBack = /^(back\b|go back|close|cancel|done|ok)/i
const again = /^(retry|try again|refresh)$/i
const folder = 'shots/walk'

const needsWayBack = ({ side, name }: OpenRoute) =>
  !side.endsWith('Tabs') && !isExcused(name, 'has a way back')

/** Visits screens in every weather and writes down what a person would complain about. */
export class Walker {
  readonly findings: Finding[] = []

  constructor(
    private readonly screen: Screen,
    private readonly options: Options,
  ) {}

  async walk(route: OpenRoute) {
    try {
      await this.goThrough(route)
    } catch (failure) {
      const reason = (failure as Error).message.replace(/\s+/g, ' ').slice(0, 200)
      await this.report(route, 'fair', [`the walk ended early: ${reason}`])
      this.screen.weather('fair')
      await this.screen.start()
    }
  }

  private async goThrough(route: OpenRoute) {
    const { screen, options } = this
    const unrest = await screen.open(route)
    const before = await this.judge(route, 'fair', unrest)
    // A screen that fails on a fair day fails on all others.
    if (unrest) return
    if (needsWayBack(route)) await this.goBack(route, 'fair')
    await this.meetMildWeathers(route, before)
    for (const weather of options.weathers) {
      if (weather === 'fair' || mild.some(each => each === weather)) continue
      if (weather !== 'silent') await this.meet(route, weather)
      // What shuts one account in shuts in all of them.
      else if (options.presses) await this.meetSilence(route)
      else continue
      await this.comeRound(route, weather, before)
    }
    const harsh = options.weathers.filter(weather => weather === 'refused' || weather === 'dropped')
    if (options.presses && harsh.length)
      for (const { weather, wrong } of await press(screen, route, harsh))
        await this.report(route, weather, wrong)
    screen.restore()
  }

  private async meet(route: OpenRoute, weather: Weather) {
    const { screen, options } = this
    screen.weather(weather)
    const sight = await this.judge(route, weather, await screen.open(route))
    // A visitor gets another guest sign-in and stays.
    if (weather === 'signed-out' && options.account !== 'guest' && screen.wasTurnedAway())
      await this.followSignInsEnd(route)
    screen.weather('fair')
    return sight
  }

  /** While no load is answered, the way back works at once; half a minute later each has failed, and can be tried again. */
  private async meetSilence(route: OpenRoute) {
    const { screen } = this
    screen.weather('silent')
    await screen.open(route)
    await this.judge(route, 'silent')
    if (route.side.endsWith('Tabs') || needsWayBack(route)) await this.goBack(route, 'silent')
    await screen.open(route)
    await screen.pass(19)
    const early = await screen.look()
    await screen.pass(15)
    const late = await this.judge(route, 'silent for 35 s')
    const isTold = screen.told.length > 0 || late.lines.some(line => /\b(retry|try again)\b/i.test(line))
    if (early.loads && (await screen.route()) === route.name && !isExcused(route.name, 'gives up in time')) {
      if (late.loads) await this.report(route, 'silent for 35 s', ['it still loads'])
      else if (!isTold) await this.report(route, 'silent for 35 s', ['nobody is told that it failed'])
    }
    screen.weather('fair')
    await screen.setClock()
    await screen.quiet()
  }

  /** Nothing fails in them, so one fair day after the last shows whether any has left something behind. */
  private async meetMildWeathers(route: OpenRoute, before: Sight) {
    const wanted = mild.filter(weather => this.options.weathers.includes(weather))
    if (!wanted.length) return
    const sights: Partial<Record<Weather, Sight>> = {}
    for (const weather of wanted) {
      // Without a school and an account the app would not have started.
      const putBack = weather === 'empty' ? undefined : await this.screen.weatherRecords(weather)
      sights[weather] = await this.meet(route, weather)
      await putBack?.()
    }
    const after = await this.comeRound(route, wanted[wanted.length - 1], before)
    if (sights.texts && differences(sights.texts, before, after).length) await this.compareAtLeisure(route)
  }

  /** A busy machine draws the lower parts of a screen late: a difference counts once it has been seen without haste. */
  private async compareAtLeisure(route: OpenRoute) {
    const { screen } = this
    const see = async (weather: Weather) => {
      screen.weather(weather)
      await screen.open(route)
      await screen.page.waitForTimeout(1500)
      await screen.closeDialogs()
      return screen.look()
    }
    const before = await see('fair')
    const putBack = await screen.weatherRecords('texts')
    const sight = await see('texts')
    const picture = await this.picture(route, 'texts', true)
    await putBack()
    await this.report(route, 'texts', differences(sight, before, await see('fair')), picture)
  }

  /** Says all that is wrong with what has been opened. */
  private async judge(route: OpenRoute, weather: string, unrest?: string) {
    const { screen } = this
    const first = await screen.look()
    const wrong: string[] = unrest ? [`it never comes to rest: ${unrest}`] : []
    const isBlank = (seen: Sight) => seen.isBlank && !isExcused(route.name, 'has content')
    const hasFailed = isBlank(first) || first.lines.some(line => unreadable.test(line))
    const picture = await this.picture(route, weather, hasFailed || Boolean(unrest))
    if (first.dialogs.length) wrong.push(...(await screen.closeDialogs()))
    const sight = first.dialogs.length ? await screen.look() : first

    const lines = new Set([...first.lines, ...sight.lines])
    for (const line of lines) if (unreadable.test(line)) wrong.push(`"${line.slice(0, 100)}" is readable`)
    if (isBlank(sight)) wrong.push('the screen is blank')
    if (lines.has('This page could not be shown.'))
      wrong.push(`the screen fails${route.example ? '' : '; perhaps its route lacks an example'}`)
    const lacksWayBack = needsWayBack(route) && !sight.controls.some(name => wayBack.test(name))
    if (lacksWayBack && (await screen.route()) === route.name) wrong.push('there is no way back')
    await this.report(route, weather, [...wrong, ...screen.takeErrors()], picture)
    return sight
  }

  /**
   * The app tells of the end a while after the screen has had its say, or has left by itself. The weather holds until
   * then, or the news would hit the next visit.
   */
  private async followSignInsEnd(route: OpenRoute) {
    const { screen } = this
    const isCovered = () => document.querySelector('[role=alertdialog]') !== null
    const isTold = () => screen.told.some(text => text.includes('Your sign-in has ended'))
    for (let left = 3; left > 0 && !isTold(); left--) {
      await screen.comes(isCovered, '')
      await screen.closeDialogs()
    }
    if (!(await screen.comes(name => looking.route() !== name, route.name)))
      await this.report(route, 'signed-out', ['somebody whose sign-in has ended is left here'])
  }

  /** After bad weather the screen works again: by its own way to try again, else when it is opened anew. */
  private async comeRound(route: OpenRoute, weather: Weather, before: Sight) {
    const { screen } = this
    const name = `fair after ${weather}`
    if (weather === 'signed-out') await screen.signIn()
    const button = screen.button(again)
    let unrest: string | undefined
    if ((await screen.route()) === route.name && (await button.count()))
      // Each part of a screen may have failed on its own.
      for (let left = 3; left > 0 && (await button.count()); left--) {
        await button.click()
        unrest = await screen.quiet()
      }
    else unrest = await screen.open(route)
    const sight = await this.judge(route, name, unrest)
    if ((await screen.route()) !== route.name) return sight
    const missing = await this.missing(before)
    if (missing.length)
      await this.report(route, name, [`it lacks what it showed before: ${missing.join(' · ')}`])
    return sight
  }

  /** What was there on the first fair day and isn't any more, if it is much. */
  private async missing(before: Sight) {
    const words = before.lines.filter(line => line.length > 3)
    for (let tries = 0; ; tries++) {
      const { lines } = await this.screen.look()
      const gone = words.filter(line => !lines.includes(line))
      if (gone.length <= words.length / 3) return []
      if (tries === 5) return gone.slice(0, 5)
      await this.screen.page.waitForTimeout(200)
    }
  }

  private async goBack(route: OpenRoute, weather: string) {
    const { screen } = this
    const isTab = route.side.endsWith('Tabs')
    const back = isTab ? screen.tab(route.name === 'Profile' ? 'Search' : 'Profile') : screen.button(wayBack)
    if (!(await back.count())) return
    // Something may lie over it.
    await back.click().catch(() => {})
    const hasLeft = (name: string) => looking.route() !== name
    if (!(await screen.comes(hasLeft, route.name)))
      await this.report(route, weather, ['the way back leads nowhere'])
  }

  private async picture(route: OpenRoute, weather: string, isWanted = false) {
    if (!isWanted && !this.options.pictures) return undefined
    mkdirSync(folder, { recursive: true })
    const path = `${folder}/${route.name}-${this.options.account}-${weather.replace(/\W+/g, '-')}.png`
    await this.screen.page.screenshot({ path })
    return path
  }

  private async report(route: OpenRoute, weather: string, wrong: string[], picture?: string) {
    if (!wrong.length) return
    const { account } = this.options
    const taken = picture ?? (await this.picture(route, weather, true))
    for (const what of new Set(wrong))
      this.findings.push({ route: route.name, account, weather, what, picture: taken })
  }
}
