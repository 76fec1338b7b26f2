/*
 * Shows two tabs: the school's cameras, and a class and section choice that leads to the assigned
 * ones. The camera tab has three modes held by useListMode: browse opens and plays rows, edit
 * swaps the chevron for an edit button, and select marks rows for deletion. Its plus menu enters
 * the other modes and links to the related screens. The second tab keeps a local choice and passes
 * it on through navigation.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { AppShadowView } from '@/components/base/AppShadowView'
import { type ClassSection, ClassSectionFields } from '@/components/blocks/ClassSectionFields'
import { Footer } from '@/components/blocks/Footer'
import { joinFilled } from '@/components/blocks/isFilled'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { useAccess } from '@/components/blocks/useAccess'
import { useAction } from '@/components/blocks/useAction'
import { usePagedList } from '@/components/blocks/usePagedList'
import { useTab } from '@/components/blocks/useTab'
import { DisabledButton } from '@/components/buttons/DisabledButton'
import { PlusMenu } from '@/components/buttons/PlusMenu'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { TopTabs } from '@/components/buttons/TopTabs'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { alert } from '@/platform/dialogs'
import { Services } from '@/services'
import { Radius, Space } from '@/shared/space'
import { strings } from '@/shared/strings'
import type { Id } from '@/store/records'
import { CCTVPlayer } from '../player/CCTVPlayer'
import { useCamera } from '../player/useCamera'
import { CameraRow } from './CameraRow'
import { EditButton } from './EditButton'
import { ModeBar } from './ModeBar'
import type { Camera } from './records'
import { useListMode } from './useListMode'

type Props = Pick<StaffScreen<'CCTVList'>, 'navigation'>

export function CCTVList({ navigation }: Props) {
  // The round is the key of Cameras, so a new round mounts it afresh and drops its mode, marks and
  // open row. Switching tabs also unmounts the tab left behind, including a half-made section
  // choice.
  const { shown: tab, key: round, bar } = useTab()
  return (
    <Page>
      <SimpleHeader isBack title={strings.cctv} onBack={navigation.goBack} />
      <TopTabs text1={strings.camera} text2={strings.assigned_camera} {...bar} />
      {tab === 1 ? (
        <Cameras key={round} navigation={navigation} />
      ) : (
        <SectionChoice navigation={navigation} />
      )}
    </Page>
  )
}

function Cameras({ navigation }: Props) {
  const access = useAccess('cameras')
  // Reloading on focus picks up what CameraSetup has saved. The access object goes along, so the
  // list can take the user's rights into account.
  const cameras = usePagedList<Camera>(Services.getCctvTableDataAdmin, { when: 'focus', access })
  const { mode, ids, turnTo, end, toggle, marks } = useListMode(cameras.rows)
  const [openId, setOpenId] = useState<Id>()
  const { play, player } = useCamera()
  const { run } = useAction()

  // Reached in browse and select mode only, because edit mode gives the rows no onPress.
  const tap = (camera: Camera) =>
    access.guard('hasViewAccess', () =>
      mode === 'select' ? toggle(camera) : setOpenId(openId === camera.id ? undefined : camera.id),
    )
  // The whole camera travels in the route, so CameraSetup can fill most of its fields without a
  // request.
  const edit = (data: Camera) => navigation.navigate('CameraSetup', { data })
  /** Each camera has a call of its own: those that go leave the list, the others stay marked. */
  const removeMarked = async () => {
    // allSettled waits for every call and keeps the order of ids, so answers[place] belongs to
    // ids[place]. With ids 3, 5 and 8 and a refusal for 5, rows 3 and 8 are dropped and the reason
    // for 5 is thrown. Promise.all would reject at the first refusal, before it was known which
    // cameras had gone.
    const answers = await Promise.allSettled(ids.map(id => Services.cctvDestroyAdmin({ id })))
    cameras.drop(...ids.filter((_id, place) => answers[place].status === 'fulfilled'))
    const refused = answers.find(answer => answer.status === 'rejected')
    // Thrown only after the drop, so the finished deletions show in the list even though the
    // action as a whole fails. With several refusals, only the first reason is passed on.
    if (refused) throw refused.reason
  }
  // With nothing marked, neither the question nor a call is made. Ending the mode is left to ok,
  // so a refusal doesn't end it.
  const remove = () =>
    ids.length > 0 &&
    run(removeMarked, {
      ask: { title: 'Confirmation', text: 'Are you sure want to unassign cameras?' },
      ok: end,
    })

  return (
    <>
      {mode !== 'browse' && <ModeBar count={mode === 'select' ? ids.length : undefined} onClose={end} />}
      <PagedList
        pull
        list={cameras}
        renderRow={camera => (
          <CameraRow
            {...marks(camera)}
            name={camera.name}
            description={joinFilled([`${strings.description} :`, camera.description], ' ')}
            isOpen={mode === 'browse' && camera.id === openId}
            end={mode === 'edit' && <EditButton name={camera.name} onPress={() => edit(camera)} />}
            onPress={mode === 'edit' ? undefined : () => tap(camera)}
            onPlay={() => play(camera.url)}
          />
        )}
      />
      {mode === 'select' && (
        <Footer>
          <SubmitButton title="Delete Cameras" onPr={remove} />
        </Footer>
      )}
      {mode === 'edit' && !access.isAdmin && (
        <DisabledButton text="You don't have access for add a new comment" />
      )}
      {mode === 'browse' && (
        <PlusMenu
          entries={[
            access.may('hasAddAccess') && {
              name: 'Add Camera',
              run: () => navigation.navigate('CameraSetup'),
            },
            access.may('hasUpdateAccess') && { name: 'Edit Camera', run: () => turnTo('edit') },
            access.may('hasDeleteAccess') && {
              name: 'Delete Cameras',
              // An empty list has nothing to mark, so the mode stays as it is.
              run: () => cameras.rows.length > 0 && turnTo('select'),
            },
            { name: 'Camera Access', run: () => navigation.navigate('Access') },
            { name: 'Subscriptions', run: () => navigation.navigate('Subscriptions') },
          ]}
        />
      )}
      <CCTVPlayer {...player} />
    </>
  )
}

/**
 * Collects a class and a section before opening AssignedList, which reads both from its route.
 */
function SectionChoice({ navigation }: Props) {
  const [chosen, setChosen] = useState<ClassSection>({})
  // The class is checked first, so at most one message shows per press, and navigation happens
  // only with both ids present.
  const search = () => {
    const { class_id, section_id } = chosen
    if (!class_id) alert('Please select class!')
    else if (!section_id) alert('Please select section!')
    else navigation.navigate('AssignedList', { class_id, section_id })
  }
  return (
    <AppShadowView style={styles.card}>
      <ClassSectionFields required value={chosen} onChange={part => setChosen({ ...chosen, ...part })} />
      <SubmitButton title={strings.search} onPr={search} />
    </AppShadowView>
  )
}

const styles = StyleSheet.create({
  card: { margin: Space.large, padding: Space.large, gap: Space.large, borderRadius: Radius.medium },
})
