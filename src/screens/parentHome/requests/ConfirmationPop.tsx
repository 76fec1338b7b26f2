/*
 * Shows a dialog that pages through the requests still wanting an answer, about a second after
 * `record` arrives. `useUnseen` filters `record` by status and by what storage remembers, and the
 * component then leaves out what was closed since it mounted. Opening a request goes out through
 * `onConfirm`. Postponing goes to the service first and reaches the caller's list only afterwards,
 * through `removeRecord`. Requests are compared as objects and the delay restarts with each new
 * array, so the caller has to pass the same array while its content is unchanged.
 */
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Dialog } from '@/components/base/Dialog'
import { Glyph } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'
import { banner } from '@/components/blocks/notes'
import { useAction } from '@/components/blocks/useAction'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { DT } from '@/components/dates/DT'
import { Pager } from '@/components/lists/Pager'
import { Text } from '@/components/Text'
import { isWindowOpen } from '@/platform/windows'
import { Services } from '@/services'
import { Colors, inkOf } from '@/shared/colors'
import { dateToUnix, UnixToDate, UnixToDateX } from '@/shared/dates'
import { isOn } from '@/shared/flags'
import { w } from '@/shared/frame'
import { pause } from '@/shared/pause'
import { Space } from '@/shared/space'
import { nameFormater } from '@/shared/text'
import { getDataFromStorage } from '@/store/storageKeys'
import { type AdmissionRequest, isPending, seenKey } from './admissionRequest'

interface Props {
  record: AdmissionRequest[]
  /** The parent wants to read and answer a request. */
  onConfirm(id: AdmissionRequest['id']): void
  onClose?: () => void
  /** The request at this position of `record` waits until another day. */
  removeRecord(position: number): void
}

/** Asks for the parent's answer to the school's requests, a moment after the home has appeared. */
export function ConfirmationPop({ record, onConfirm, onClose, removeRecord }: Props) {
  // Holds request objects and not ids, so a request that comes again in a fresh reply is a new
  // object and no longer counts as closed.
  const [closed, setClosed] = useState<AdmissionRequest[]>([])
  // The request whose date is being picked; the date picker shows only while this is set.
  const [postponing, setPostponing] = useState<AdmissionRequest>()
  const { run } = useAction()
  // This result lags behind `record`: after a change it still holds the earlier requests until the
  // delay and the storage reads are over. That is why the filter below checks each one against the
  // current `record`.
  const unseen = useUnseen(record)
  // The requests of a later visit are others, and are asked for again.
  const open = unseen.filter(request => record.includes(request) && !closed.includes(request))
  // This return has to stay below the hooks above, since React needs the same hooks to run in each
  // render.
  if (open.length === 0) return null

  // Closes all pages at once, not just the one in view.
  const close = () => {
    setClosed(open)
    onClose?.()
  }
  const postpone = (request: AdmissionRequest, date: Date) => {
    // Today, the parent has just been asked.
    if (UnixToDateX(date) === UnixToDateX(Date.now())) return
    // The list changes only in `ok`, so until then the request stays in the dialog and can be
    // postponed again.
    run(
      () =>
        Services.studentAdmissionParentUpdateReminderDate({
          id: request.id,
          reminder_date: dateToUnix(date),
        }),
      {
        wait: 0,
        ok: () => {
          banner('success', 'Reminder date', 'Reminder date is updated successfully!')()
          // The position is looked up in `record`, not in the pages shown. With an answered
          // request first and a pending one second, the pending one is page 0 but position 1, and
          // the caller needs the 1.
          removeRecord(record.indexOf(request))
        },
      },
    )
  }

  return (
    <Dialog onClose={close}>
      <View style={styles.head}>
        <Text accessibilityRole="header" kind="title" style={styles.title}>
          Parent Confirmations
        </Text>
        <Press name="Close" hitSlop={12} onPress={close}>
          <Glyph name="close" color={Colors.TextColorFirst} />
        </Press>
      </View>
      <Pager
        arrows
        rows={open}
        renderPage={request => (
          <RequestPage
            request={request}
            onOpen={() => {
              // Sets the state directly instead of calling `close`, so `onClose` isn't told when
              // the dialog goes away because a request was opened.
              setClosed(open)
              onConfirm(request.id)
            }}
            onLater={() => setPostponing(request)}
          />
        )}
      />
      {postponing && (
        <DT
          minimumDate={dateOf(postponing.start_date)}
          maximumDate={dateOf(postponing.end_date)}
          _onChange={(_event, date) => postpone(postponing, date)}
          hideCal={() => setPostponing(undefined)}
        />
      )}
    </Dialog>
  )
}

/**
 * Turns seconds into the milliseconds that `Date` takes: 1 becomes `new Date(1000)`. A missing,
 * zero or non-numeric value gives undefined, which leaves that end of the picker without a limit.
 */
const dateOf = (seconds?: number | string) => (Number(seconds) ? new Date(Number(seconds) * 1000) : undefined)

/** The requests that wait for an answer and that the parent hasn't opened from here before. */
function useUnseen(record: AdmissionRequest[]) {
  const [unseen, setUnseen] = useState<AdmissionRequest[]>([])
  useEffect(() => {
    // Clearing the timer can't stop a callback that is already running. This flag ends its waiting
    // loop and keeps a late result for an old `record` out of the state.
    let isCurrent = true
    // The home comes first, and then the question. Beside another window, an iPhone would never show it.
    const timer = setTimeout(async () => {
      while (isCurrent && isWindowOpen()) await pause(300)
      // An answered request still gets through when its reminder flag is on.
      const waiting = record.filter(request => isPending(request) || isOn(request.reminder_staus))
      // The reads run side by side, and `Promise.all` keeps their order, so `seen[position]`
      // belongs to `waiting[position]`.
      const seen = await Promise.all(waiting.map(({ id }) => getDataFromStorage(seenKey(id))))
      if (isCurrent) setUnseen(waiting.filter((_request, position) => seen[position] === undefined))
    }, 1000)
    return () => {
      isCurrent = false
      clearTimeout(timer)
    }
  }, [record])
  return unseen
}

interface PageProps {
  request: AdmissionRequest
  onOpen(): void
  onLater(): void
}

function RequestPage({ request, onOpen, onLater }: PageProps) {
  const { header, description, added_by, start_date, end_date } = request
  const color = inkOf()
  return (
    <View style={styles.page}>
      <Text kind="heading" align="center" style={{ color }}>
        {nameFormater(header, 60)}
      </Text>
      <Text kind="body" tone="quiet" align="center">
        {nameFormater(description, 100)}
      </Text>
      <Text kind="body" tone="quiet" align="center">
        Added By: {added_by}
      </Text>
      <Text kind="body" tone="quiet" align="center">
        {UnixToDate(start_date, 'dat')} | {UnixToDate(end_date, 'dat')}
      </Text>
      <SubmitButton title="See more" width={w(40)} onPr={onOpen} />
      <Press hitSlop={10} onPress={onLater}>
        <Text kind="label" style={[styles.later, { color }]}>
          Remind me later
        </Text>
      </Press>
    </View>
  )
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { flex: 1 },
  page: {
    flexGrow: 1,
    alignItems: 'center',
    gap: Space.medium,
    paddingHorizontal: Space.small,
    paddingBottom: Space.small,
  },
  later: { textDecorationLine: 'underline' },
})
