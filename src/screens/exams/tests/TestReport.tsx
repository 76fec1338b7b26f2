/*
 * Lists the tests and is the way to add, change, delete, publish and view them. The user's access
 * rights feed the list, the row menu and the plus button alike. Changes go through run, and the
 * list is then brought in line: a deleted row is dropped, a published one is reloaded. Leaderboard
 * switches are kept apart from the list, in their own hook.
 */
import { useEffect } from 'react'
import type { StaffScreen } from '@/app/routes'
import { failedToDelete } from '@/components/blocks/notes'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { useAccess } from '@/components/blocks/useAccess'
import { useAction } from '@/components/blocks/useAction'
import { usePagedList } from '@/components/blocks/usePagedList'
import { useReturn } from '@/components/blocks/useReturn'
import { editRight, useRowMenu } from '@/components/blocks/useRowMenu'
import { DisabledButton } from '@/components/buttons/DisabledButton'
import { PlusMenu } from '@/components/buttons/PlusMenu'
import { Header } from '@/components/headers/Header'
import { Services } from '@/services'
import { strings } from '@/shared/strings'
import { keepOptions } from './keptOptions'
import { type TestRecord, TestRow } from './TestRow'
import { useLeaderboards } from './useLeaderboards'

export function TestReport({ navigation }: StaffScreen<'TestReport'>) {
  const access = useAccess('tests')
  const tests = usePagedList<TestRecord>(Services.testList, { access, when: 'focus' })
  const leaderboards = useLeaderboards(tests)
  const { run } = useAction()
  // Keeps the subjects and exam types on the phone. The test's own screen reads the name of an
  // exam type from there, so this has to run before that screen is opened.
  useEffect(keepOptions, [])
  useReturn(keepOptions)

  // The Delete entry calls remove through an arrow function because remove is declared further
  // down. Handing it over directly would read the constant before it is set, and throw.
  const menu = useRowMenu(
    tests,
    [
      {
        name: 'Edit',
        ...editRight,
        // The row goes along with the id, since the edit form finds the class by the row's name
        // and takes date and total from it.
        run: data => navigation.navigate('AddTest', { id: data.id, data, hasUpdateAccess: true }),
      },
      { name: 'Delete', needs: 'hasDeleteAccess', run: test => remove(test) },
    ],
    { access },
  )
  const remove = ({ id }: TestRecord) =>
    run(() => Services.testsDestroyAdmin({ id }), {
      ask: { title: 'Delete', text: 'Are you sure want to delete this Test ?', no: 'NO' },
      // Taking the row out by its id spares a reload of the pages already shown.
      ok: () => tests.drop(id),
      fail: failedToDelete,
    })
  // The request names only the test and not the wanted status, so the service turns it to
  // whichever it isn't now. Sending it twice would undo it.
  const publish = async ({ id }: TestRecord) => {
    const isFlipped = await run(() => Services.testReportChangeStatusAdmin({ id }), { ok: tests.reload })
    // The school may have flipped it though its answer was lost, and the next press would flip it back.
    if (!isFlipped) tests.pull()
  }
  // Any mark is cleared first, so the row isn't still marked on the way back, even when the guard
  // refuses to open the test.
  const view = (item: TestRecord) => {
    menu.unmark()
    access.guard('hasViewAccess', () => navigation.navigate('ViewTestReport', { item }))
  }

  return (
    <Page>
      <Header isBack title={strings.test_report} onBack={navigation.goBack} {...menu.header} />
      <PagedList
        pull
        list={tests}
        hint={menu.hint}
        renderRow={test => (
          <TestRow
            test={test}
            hasLeaderboard={leaderboards.isOn(test)}
            onPress={() => view(test)}
            onPublish={() => publish(test)}
            onLeaderboard={() => leaderboards.flip(test)}
            {...menu.row(test)}
          />
        )}
      />
      {access.may('hasAddAccess') ? (
        <PlusMenu
          entries={[
            { name: 'Add Test', run: () => navigation.navigate('AddTest') },
            { name: 'Add Test Type', run: () => navigation.navigate('AddTestType') },
          ]}
        />
      ) : (
        <DisabledButton />
      )}
    </Page>
  )
}
