/*
 * Follows a parent through a day with the school: a child reported ill, the feed and the diary,
 * the calendars of meals and holidays. The phone is steered by the words on the screen, and twice
 * the requests that reached the school are read as well, for things the screen doesn't tell. Dates
 * are reckoned from the day of the run, so the journeys hold on any date.
 */
import { day, dayText } from '../sample/school/time'
import type { Journey } from './phone'

export const journeys: Record<string, Journey> = {
  'a parent reports the child ill with a doctor’s note, and the teacher answers': async phone => {
    const reason = 'Chickenpox, the doctor says'
    await phone.open({ as: 'parent', open: 'Leave' })
    // No day is picked: Done takes the date on which the picker opens.
    for (const box of ['Start Date Start Date', 'End Date End Date']) {
      await phone.tap(box)
      await phone.tap('Done')
    }
    await phone.type("Enter Applicant's Name", 'Priya Sharma')
    await phone.type('Write reason here', reason)
    await phone.tap('Add Attachment')
    await phone.pickFiles('Take a photo', 'assets/brands/sample.png')
    // The app lists the chosen sample.png under a name ending in .jpg.
    await phone.sees('sample.jpg')
    await phone.tap('Submit Form')
    await phone.seesNo('Submit Form')

    await phone.open({ as: 'teacher', open: 'AbsenteeForm' })
    await phone.tap(reason)
    await phone.type('Reply', 'Get well soon, Aarav!')
    await phone.tap('Send')
    await phone.seesNo('Absentee Details')

    await phone.open({ as: 'parent', open: 'AbsentHistory' })
    await phone.page.getByText('Start date :').first().click()
    await phone.sees(reason)
    await phone.sees('Get well soon, Aarav!')
    // Requests come oldest first, and this school has had just one for leave, so the first is the
    // one sent above.
    const [{ params }] = await phone.requests('student/absent/submit-leave')
    if (!params.attachment) throw new Error('The doctor’s note was not sent.')
  },

  'a parent follows a feed post into the diary, narrows it to naps, and reads on to its end': async phone => {
    await phone.open({ as: 'parent' })
    await phone.tap('Close')
    await phone.tap('Feed')
    await phone.scrollTo('Arrived singing.')
    // The post and the divs around it all hold both texts. An outer div comes before those inside
    // it, so the last match is the closest one, and its "More Details" belongs to this post.
    await phone.page
      .locator('div', { hasText: 'Arrived singing.' })
      .filter({ hasText: 'More Details', visible: true })
      .last()
      .getByText('More Details')
      .click()
    await phone.sees("Child's mood : Happy")
    await phone.tap('Feed')
    await phone.tap('Diary')
    await phone.sees('Mood')
    await phone.seesNo("Child's mood : Happy")
    const asked = await phone.requests('school-diary/list')
    // Nobody has scrolled the diary yet, so no page beyond 0 may have been asked for. A request
    // without a page passes too, since NaN is not above 0.
    if (asked.some(({ params }) => Number(params.page) > 0)) throw new Error('The diary paged on by itself.')

    for (const name of ['Filter', 'Select Type', 'Nap', 'Done', 'Apply Filters']) await phone.tap(name)
    await phone.seesNo('Mood')
    await phone.tap('Naps')
    await phone.sees(/^Wakeup time : /)

    await phone.tap('Remove Nap')
    await phone.sees('Mood')
    // day counts in seconds and Date in milliseconds. "Mon Mar 03 2031" falls into four words, of
    // which the diary shows "03 Mar, 2031".
    const [, month, date, year] = new Date(day(-35) * 1000).toDateString().split(' ')
    await phone.scrollTo(`${date} ${month}, ${year}`)
    await phone.tap('Diary')
    // Text that is merely scrolled out of the window still counts as visible, so another press on
    // the tab has to take the old entries off the page or hide them.
    await phone.seesNo(`${date} ${month}, ${year}`)
  },

  'a parent looks up tomorrow’s lunch and the next holiday': async phone => {
    // Turns one month at most, which is enough for the days asked here: on 30 January, day(8) is 7
    // February and needs one press, while on 3 January it needs none.
    const turnTo = async (at: number) => {
      if (new Date(at * 1000).getMonth() !== new Date().getMonth()) await phone.tap('Next month')
    }
    await phone.open({ as: 'parent', open: 'MealCalender' })
    await turnTo(day(1))
    await phone.tap(dayText(day(1)))
    // Tomorrow may be a holiday, depending on when this runs, so either text will do.
    await phone.sees(/^Lunch$|^Hey its a holiday/)

    await phone.open({ as: 'parent', open: 'HolydayCalender' })
    await turnTo(day(8))
    await phone.sees('Teachers’ Training Day')
  },
}
