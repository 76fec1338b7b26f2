/*
 * Walks through the app by its doors: each button of a tab, or a notification of each module, must
 * open a screen that has its data, isn't blank and leads back. Visit keeps the tab it stands on
 * and the route that belongs to it, and lookAndReturn measures every opening and every return
 * against that route. What pressAll meets is then held against a list of known doors by
 * assertDoors. The functions handed to evaluate run inside the page, where the app offers looking
 * with its route, its store and a sign of rest.
 */
import assert from 'node:assert/strict'
import type { Locator } from 'playwright-core'
import {
  AdminModuleCatalogue,
  AdminNotifiedModules,
  type ModuleCatalogueEntry,
  ParentModuleCatalogue,
  ParentNotifiedModules,
} from '../src/shared/modules'
import type { Journey, Phone } from './phone'

/**
 * A list of pairs and not a record, because one name can lead to several places: the feed has two
 * buttons called More Details.
 */
type Reached = [name: string, route: string][]

/** What acts where it stands, or leaves the app. Every other button of a tab is taken for a door. */
const noDoor =
  /^(Refresh|Previous|Next|Page \d+ of \d+|Period: \w+|Read (More|Less)|Download Reciept|Join Now)$/i

/** One account, which opens screens from a tab and comes back to it. */
class Visit {
  /**
   * Filled by the listener in the constructor and never emptied, so a failed response counts
   * against the next door that is looked through, even if it came while the tab itself was
   * loading.
   */
  private readonly failures: string[] = []
  private tab = 'Home'
  /**
   * The route at which the current tab rests. A door counts as open once the route differs from
   * it.
   */
  private home = 'Home'

  /**
   * The listener has to be in place before the first screen loads, so a Visit is only made through
   * as(), which opens the app afterwards.
   */
  private constructor(private readonly phone: Phone) {
    phone.page.on('response', response => {
      if (response.status() >= 400) this.failures.push(`${response.status()} ${response.url()}`)
    })
  }

  /**
   * Signs in and leaves the phone on the home. The account is prepared before the app opens, and
   * requests to YouTube are answered on the spot, so that players can be opened without reaching
   * the network.
   */
  static async as(username: string, phone: Phone) {
    const visit = new Visit(phone)
    await phone.school('account', { username, birthday: 0 })
    await phone.context.route(/youtube\.com/, route => route.fulfill({ contentType: 'text/html', body: '' }))
    await phone.open({ as: username })
    if (username === 'parent') {
      // The home asks about next year at every visit, until the question has been opened.
      await phone.page.getByRole('dialog').getByText('See more').click()
      assert.equal(await visit.lookAndReturn('The question about next year'), 'Administration')
    }
    return visit
  }

  /**
   * The tab is noted first because toTab reads it. The home route is read only after the app has
   * come to rest, or the route of the screen before could be taken for it.
   */
  private async turnTo(tab: string) {
    this.tab = tab
    await this.toTab()
    this.home = await this.rest()
  }

  /** Presses each door of the tab. Gives the route behind each, by the first line of its words. */
  async pressAll(tab: string, butFor = noDoor) {
    await this.turnTo(tab)
    const buttons = this.shown(this.phone.page.getByRole('button'))
    const reached: Reached = []
    // A long list draws further rows as its end comes near.
    for (let position = 0; position < (await buttons.count()); position++) {
      // The button is looked up by its place after every return, so the tab must show its buttons
      // in the same order each time.
      const button = buttons.nth(position)
      const name = await nameOf(button)
      // butFor comes on top of noDoor and doesn't replace it. Left out, it is noDoor once more and
      // changes nothing.
      if (noDoor.test(name) || butFor.test(name)) continue
      await button.click()
      reached.push([name, await this.lookAndReturn(name)])
    }
    return reached
  }

  /** Taps a notification of each module. */
  async tapNotifications(modules: readonly ModuleCatalogueEntry[]) {
    // Here the route is known beforehand, so it is waited for by name. lookAndReturn then checks
    // the screen's contents and goes back, which leaves the next notification the same starting
    // point.
    for (const { module_id, module_name, screen_name } of modules) {
      await this.tapNotification(module_id)
      await this.phone.page.waitForFunction(name => looking.route() === name, screen_name)
      assert.equal(await this.lookAndReturn(`A notification of ${module_name}`), screen_name)
    }
    // A module that the app doesn't know must leave it where it is.
    await this.tapNotification('9999')
    assert.equal(await this.rest(), this.home)
  }

  /**
   * The function is sent to the page as text and can't see variables from here, so module_id is
   * handed over as an argument. The user is read from the app's store, so the notification is
   * meant for whoever is signed in.
   */
  private tapNotification(module_id: string) {
    return this.phone.page.evaluate(module_id => {
      const user_id = looking.store.getState().UserReducer.userId
      return looking.notify({ user_id, module_id })
    }, module_id)
  }

  /**
   * Needs a door that has just been pressed. It waits for another route, lets the app come to
   * rest, looks for signs of trouble, goes back and gives the route it found. The name of the door
   * serves only the messages.
   */
  private async lookAndReturn(door: string) {
    const { page } = this.phone
    await page
      .waitForFunction(home => looking.route() !== home, this.home)
      .catch(() => assert.fail(`${door} opens nothing.`))
    const route = await this.rest()
    // Any one of these counts as a screen without its data. The last pattern takes a line such as
    // "No records found", which has to begin with No, and the word permission anywhere in a text.
    const trouble = page
      .getByTestId('empty')
      .or(page.getByRole('button', { name: /^(Retry|Try again)$/ }))
      .or(page.getByRole('alertdialog'))
      .or(page.getByText(/^No .*(found|available)|permission/i))
    const told = [...(await this.shown(trouble).allInnerTexts()), ...this.failures]
    // Comparing with an empty list, and not just counting, puts the words found into the failure.
    assert.deepEqual(told, [], `${door} opens ${route} without its data: ${told.join(', ')}`)
    assert.ok(await page.evaluate(holdsSomething), `${door} opens ${route}, which is blank.`)

    // The label may go on with the name of the screen, as in "Back, Categories". A screen without
    // such a button is left by pressing the tab.
    const back = this.shown(page.getByRole('button', { name: /^Back\b/ }))
    if (await back.count()) await back.first().click()
    else await this.toTab()
    // A few screens lead back to the menu, however they were opened.
    const behind = await this.rest()
    assert.ok([this.home, 'Search'].includes(behind), `Back from ${route} leads to ${behind}.`)
    // After a return to the menu the tab is pressed again, so that the next door starts from where
    // this one did.
    if (behind !== this.home) await this.turnTo(this.tab)
    return route
  }

  /**
   * An arrow function that reads the tab at the time of the call, so turnTo can change it first.
   */
  private toTab = () => this.phone.page.getByRole('tab', { name: this.tab }).click()
  private shown = (things: Locator) => things.filter({ visible: true })

  /** The route in front, once nothing is under way. */
  private async rest() {
    // quiet() gives nothing once all is done. Anything else tells what is still going on and ends
    // up in the message.
    const unrest = await this.phone.page.evaluate(() => looking.quiet())
    assert.equal(unrest, undefined, `The app doesn't come to rest: ${unrest}`)
    return String(await this.phone.page.evaluate(() => looking.route()))
  }
}

/** Whether a text or a player stands below the top bar. It runs inside the page. */
const holdsSomething = () =>
  [...document.querySelectorAll('[dir=auto], iframe')].some(
    element =>
      element.checkVisibility({ visibilityProperty: true }) && element.getBoundingClientRect().top > 70,
  )

/** What a button is called, without the count on its badge. */
async function nameOf(button: Locator) {
  // The label wins over the visible words. Lines that are only a count are passed over: "3" and
  // "Alerts" on two lines give Alerts, and so do "99+" and "Alerts". A button without words gives
  // an empty name.
  const words = (await button.getAttribute('aria-label')) ?? (await button.innerText())
  return words.split('\n').find(line => !/^\d+\+?$/.test(line)) ?? ''
}

/** The browser's notice is tapped as soon as it shows. */
const tapsEveryNotice = `globalThis.Notification = class {
  static permission = 'granted'
  constructor() { setTimeout(() => this.onclick()) }
  close() {}
}`

/** A new door may lead anywhere, but none of the known ones is gone or leads elsewhere. */
function assertDoors(reached: Reached, known: Reached) {
  // The known name need only be the beginning, as the words of a button may go on with changing
  // details. An empty name fits every button, which leaves the route alone to decide.
  const leads = ([name, route]: Reached[number]) =>
    reached.some(each => each[0].startsWith(name) && each[1] === route)
  // What remains after the filter are the known doors that nobody met, so a failure names them.
  assert.deepEqual(
    known.filter(door => !leads(door)),
    [],
    `These doors were not met, among ${reached.join('; ')}`,
  )
}

/** Tiles bear the names of the language, so only their routes are known. Alerts have a place of their own. */
const tilesOf = (
  modules: readonly ModuleCatalogueEntry[],
  alsoElsewhere: string,
  ...added: string[]
): Reached => {
  // Two modules are left out: the alerts, and the one that the caller names, '19' for the office
  // and '18' for a parent. Their routes are not asked of the menu.
  const inMenu = modules.filter(({ module_id }) => module_id !== '7' && module_id !== alsoElsewhere)
  return [...inMenu.map(({ screen_name }) => screen_name), ...added].map(route => ['', route])
}

async function tapAllNotifications(phone: Phone, as: string, modules: readonly ModuleCatalogueEntry[]) {
  await phone.page.addInitScript(tapsEveryNotice)
  await (await Visit.as(as, phone)).tapNotifications(modules)
}

export const journeys: Record<string, Journey> = {
  'every tile of the office’s menu opens its screen': async phone => {
    const visit = await Visit.as('admin', phone)
    const added = ['Configuration', 'CurriculumTeacherList', 'KitOrderList', 'ListCats', 'Whatsapp']
    assertDoors(await visit.pressAll('Search'), tilesOf(AdminModuleCatalogue, '19', ...added))
  },

  'every tile of a parent’s menu opens its screen': async phone => {
    const visit = await Visit.as('parent', phone)
    const added = ['GatePassStudent', 'kitOrdering', 'ListCats']
    assertDoors(await visit.pressAll('Search'), tilesOf(ParentModuleCatalogue, '18', ...added))
  },

  'a notification of every module opens its screen for the office': phone =>
    tapAllNotifications(phone, 'admin', AdminNotifiedModules),

  'a notification of every module opens its screen for a parent': phone =>
    tapAllNotifications(phone, 'parent', ParentNotifiedModules),

  'notifications open above a form, which keeps what was typed into it': async phone => {
    await phone.page.addInitScript(tapsEveryNotice)
    const form: string = 'AddExpance'
    await phone.open({ as: 'admin', open: form })
    await phone.type('Enter Expense Name', 'Chalk')
    // These three run through the same form, one after the other, so the text has to outlast
    // several screens opened above it.
    const [alerts, students, conversations] = ['7', '12', '19']
    for (const module_id of [alerts, students, conversations]) {
      await phone.page.evaluate(module_id => {
        const user_id = looking.store.getState().UserReducer.userId
        return looking.notify({ user_id, module_id })
      }, module_id)
      // The route must leave the form and come back to it. Without the first wait, the second
      // could be met before the notification has opened anything.
      await phone.page.waitForFunction(form => looking.route() !== form, form)
      await phone.page.evaluate(() => looking.quiet())
      await phone.page
        .getByRole('button', { name: /^Back\b/ })
        .filter({ visible: true })
        .click()
      await phone.page.waitForFunction(form => looking.route() === form, form)
      // Reads the value of the field itself. A form that was built anew on the way back would show
      // it empty.
      assert.equal(await phone.page.getByPlaceholder('Enter Expense Name').inputValue(), 'Chalk')
    }
  },

  'every link of a parent’s home, and every post of the feed, opens its screen': async phone => {
    const visit = await Visit.as('parent', phone)
    // Pay Now is passed over on the home but pressed in the feed, where it must lead to the fees.
    assertDoors(await visit.pressAll('Home', /^Pay Now$/), [
      ['Profile', 'Profile'],
      ['Alerts', 'InstaAlertX'],
      ['See more', 'Administration'],
      ['View', 'Fees'],
      ['Attendance', 'AttandanceX'],
      ['See All, Upcoming Events', 'Events'],
      ['Science Fair', 'Calebration'],
      ['See All, Holidays', 'HolydayCalender'],
    ])
    assertDoors(await visit.pressAll('Feed'), [
      ['Teacher comment', 'TeacherComments'],
      ['Event', 'Calebration'],
      ['Open the album', 'SubListGallery'],
      ['Play the video', 'YoutubePlayer'],
      ['View Details', 'Bustracking'],
      ['More Details', 'Diary'],
      ['More Details', 'SubjectWorkDetails'],
      ['Pay Now', 'Fees'],
    ])
  },

  'every link of the office’s home, every quick addition and the tiles that only staff have open their screens':
    async phone => {
      const office = await Visit.as('admin', phone)
      assertDoors(await office.pressAll('Home'), [
        ['Profile', 'Profile'],
        ['Alerts', 'InstaAlert'],
        ['See All, Upcoming Events', 'Events'],
        ['Science Fair', 'Calebration'],
        ['See All, Holidays', 'ViewHoliday'],
      ])
      assertDoors(await office.pressAll('Quick add'), [
        ['Photo', 'AddPhoto'],
        ['Video', 'AddVideo'],
        ['Homework', 'AddHomeWork'],
        ['School Diary', 'ActivityOption'],
        ['Add Enquiry', 'AddEnquiry'],
        ['Add Events', 'AddEvents'],
        ['New Student', 'AddStudent'],
        ['Add Subject', 'AddSubject'],
        ['Add Virtual Class', 'AddVirtualClass'],
      ])

      // The teacher's rights are set before the sign-in. Both visits use the same phone, so the
      // office must be finished by now.
      await phone.school('account', { username: 'teacher', rights: '{"19":["88"]}' })
      const teacher = await Visit.as('teacher', phone)
      assertDoors(await teacher.pressAll('Search'), [
        ['Curriculum', 'CurriculumList'],
        ['My Attendance', 'MyAttendance'],
        ['Teacher Comments', 'Chat'],
      ])
    },
}
