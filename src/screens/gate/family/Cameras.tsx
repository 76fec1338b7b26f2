import { useState } from 'react'
import { tell } from '@/components/blocks/notes'
import { PagedList } from '@/components/blocks/PagedList'
import { useAction } from '@/components/blocks/useAction'
import { usePagedList } from '@/components/blocks/usePagedList'
import { noRecord, recordIn } from '@/components/blocks/useRecord'
import { Services } from '@/services'
import type { Id } from '@/store/records'
import { CameraRow } from '../cameras/CameraRow'
import { CCTVPlayer } from '../player/CCTVPlayer'
import { useCamera } from '../player/useCamera'
import { type CameraDetail, refusalOf, windowText } from './mayWatch'

interface FamilyCamera {
  id: Id
  cctv_name?: string
  /** It often holds the camera's password: it goes into no log. */
  cctv_url?: string
  cctv_for?: string
  time_limit?: unknown
}

const isDaycare = ({ cctv_for }: FamilyCamera) => cctv_for === 'daycare'

/** The daycare counts its cameras apart from the school's, and a camera stands once for each of its windows. */
const keyOf = (camera: FamilyCamera) =>
  `${isDaycare(camera) ? 'daycare' : 'school'} ${camera.id} ${windowText(camera.time_limit)}`

async function detailOf(camera: FamilyCamera) {
  const load = isDaycare(camera) ? Services.cctvDaycareDetailParent : Services.getCCTVDetailParent
  const { data } = await load<CameraDetail>({ id: camera.id })
  return recordIn(data) ?? Promise.reject(noRecord)
}

/** The cameras that the school has opened to the family. */
export function Cameras() {
  const cameras = usePagedList<FamilyCamera>(Services.getCctvTableDataParent, { id: keyOf })
  const [opened, setOpened] = useState<string>()
  const { play, player } = useCamera(1000)
  const { run } = useAction()
  const watch = (camera: FamilyCamera) =>
    run(() => detailOf(camera), {
      ok: detail => {
        const refusal = refusalOf(detail, camera.time_limit)
        return refusal ? tell(refusal) : play(camera.cctv_url)
      },
    })

  return (
    <>
      <PagedList
        list={cameras}
        renderRow={camera => (
          <CameraRow
            name={camera.cctv_name}
            detail={windowText(camera.time_limit)}
            isOpen={keyOf(camera) === opened}
            onPress={() => setOpened(old => (old === keyOf(camera) ? undefined : keyOf(camera)))}
            onPlay={() => watch(camera)}
          />
        )}
      />
      <CCTVPlayer {...player} />
    </>
  )
}
