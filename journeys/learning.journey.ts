/*
 * Follows a student through a lesson and an interrupted assessment, and a parent through the
 * online class, a ranking and a report. Outside pages are answered locally, and failures are
 * switched on and off around single steps to show that the app recovers. The assessment is left
 * half done and reopened, so its later checks depend on the answers given before.
 */
import type { Journey } from './phone'

export const journeys: Record<string, Journey> = {
  'a student watches a lesson, sits an assessment with a break, and reads the review': async phone => {
    // An empty page stands in for the video, so the lesson opens without depending on the network.
    await phone.context.route(/youtube\.com/, route => route.fulfill({ contentType: 'text/html', body: '' }))
    await phone.open({ as: 'student', open: 'E_learning' })
    await phone.tap('Mathematics', 'Polynomials', 'Finding factors')
    await phone.sees('Title : Finding factors')
    const worksheet = phone.page.waitForEvent('download')
    await phone.tap('Attachments', 'Download Worksheet')
    await worksheet

    await phone.open({ as: 'student', open: 'E_learning' })
    phone.allows(/Failed to load resource/)
    await phone.context.route(/files\/question/, route => route.abort())
    await phone.tap('Assessment', 'Counting quickly', 'Yes')
    await phone.sees('The question could not be loaded.')
    // The block must be lifted before Retry, or the question would fail to load again.
    await phone.context.unroute(/files\/question/)
    await phone.tap('Retry')
    await phone.seesNo('The question could not be loaded.')
    await phone.tap('Option A', 'Next')
    // No number of times is given, so saving keeps failing until the same request gets a new
    // setting below.
    await phone.school('faults', { on: 'post student/elarning/assessment/submit/question', as: '503' })
    await phone.tap('Option D')
    await phone.sees('Answers not saved yet: 1')
    await phone.school('faults', { on: 'post student/elarning/assessment/submit/question', delay: 1 })
    // Going on must also deliver the answer that was held back, which the vanishing notice shows.
    await phone.tap('Next')
    await phone.seesNo(/not saved yet/)

    await phone.open({ as: 'student', open: 'E_learning' })
    await phone.tap('Assessment', 'Counting quickly')
    // Both answers count after the return, including the one that was refused at first.
    await phone.sees('2 of 6 answered')
    // Accepts readings from 00:18:00 to 00:19:59, because the time used up varies from run to run.
    await phone.sees(/^00:(18|19):\d\d$/)
    // This question takes two options, and the review below must give both of its marks.
    await phone.tap('Question 3', 'Option A', 'Option C', 'Complete', 'Yes')
    await phone.sees('Your assessment is submitted.')
    await phone.tap('Question 3, marks obtained')
    await phone.sees('2 of 2')
  },

  'a parent joins the online class, opens a ranking and downloads the term’s report': async phone => {
    await phone.context.route(/meet\.example\.com/, route => route.fulfill({ body: '' }))
    await phone.open({ as: 'parent', open: 'VirtualClassRoom' })
    const meeting = phone.context.waitForEvent('page')
    await phone.tap('Join Now')
    // The meeting opens in a page of its own, which is closed before the journey goes on in the
    // app.
    await (await meeting).close()

    await phone.open({ as: 'parent', open: 'TestReport' })
    await phone.tap('Filter', 'Select Subject', 'Mathematics', 'Apply Filters')
    await phone.seesNo('Science')
    await phone.tap('Leaderboard')
    await phone.sees('Aarav Sharma')

    await phone.open({ as: 'parent', open: 'ProgressReport' })
    await phone.page
      .getByLabel(/^Download /)
      .first()
      .click()
    await phone.sees('File Downloaded Successfully')
  },
}
