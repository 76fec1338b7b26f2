import { useIsFocused } from '@react-navigation/native'
import { useEffect, useMemo, useState } from 'react'
import { useRecord } from '@/components/blocks/useRecord'
import { useReturn } from '@/components/blocks/useReturn'
import { Services } from '@/services'
import { dateToUnix } from '@/shared/dates'
import { listOf } from '@/shared/replies'
import { send, useStore } from '@/store'
import { setDataInStorage } from '@/store/storageKeys'
import { type AdmissionRequest, seenKey } from './admissionRequest'
import { ConfirmationPop } from './ConfirmationPop'
import { YearConfirm } from './YearConfirm'

const isDue = ({ reminder_date }: AdmissionRequest) =>
  reminder_date == null || Number.parseInt(String(reminder_date), 10) <= dateToUnix()

interface Props {
  /** Other questions come first. */
  isHeldBack: boolean
  /** Opens the page where requests are answered. */
  onOpen(requests: AdmissionRequest[]): void
}

/** The school's requests to the parent: as cards on the home, and asked for at each visit while they are due. */
export function AdmissionRequests({ isHeldBack, onOpen }: Props) {
  const { data } = useRecord(() => Services.studentGetParentAdmissionDetail<AdmissionRequest[]>(), {
    when: 'focus',
  })
  // After a visit elsewhere the parent may have answered what the last reply still asks for.
  const [outdated, setOutdated] = useState<typeof data>()
  useReturn(() => setOutdated(data))
  const isInFront = useIsFocused()
  const isAskedElse = useStore(state => state.AppDataReducer.askForNotification)
  const [postponed, setPostponed] = useState<AdmissionRequest[]>([])
  const requests = useMemo(() => listOf(data), [data])
  const due = useMemo(
    () => requests.filter(request => !postponed.includes(request) && isDue(request)),
    [requests, postponed],
  )
  useEffect(() => {
    if (data) send({ type: 'YEAR_CONFIRM', payload: true })
  }, [data])

  return (
    <>
      <YearConfirm record={requests} onPress={() => onOpen(requests)} />
      {isInFront && !isHeldBack && !isAskedElse && data !== outdated && (
        <ConfirmationPop
          record={due}
          onConfirm={async id => {
            await setDataInStorage(seenKey(id), JSON.stringify(id))
            onOpen(due)
          }}
          removeRecord={position => setPostponed([...postponed, due[position]])}
        />
      )}
    </>
  )
}
