import { useEffect, useRef } from 'react'
import { isFilled } from '@/components/blocks/isFilled'
import { useRecord } from '@/components/blocks/useRecord'
import { Services } from '@/services'
import { type Amount, paise } from '@/shared/money'
import { listOf } from '@/shared/replies'
import { type Id, sameId } from '@/store/records'
import {
  type Answers,
  advanceRequestOf,
  type Entry,
  type FeePlan,
  figuresOf,
  type ScheduledFee,
  schedulesOf,
  typedAmount,
} from './collection'

type Answer<Name extends keyof Answers> = NonNullable<Answers[Name]>

/** Which later instalments the amount reaches, and whether it is more than is `pending`. */
async function lookUpAdvance(entry: Entry, known: Answers, pending: Amount, year: Id) {
  const ask = async (ceiling: Amount) => {
    const { request, isCapped } = advanceRequestOf(entry, known, ceiling, year)
    const reply = await Services.studentFeeAdvanceInstallmentDetailAdmin<
      Answer<'advance'>['instalments'],
      { pending_fee?: Amount }
    >(request)
    return { ...reply, data: { instalments: listOf(reply.data), pending_fee: reply.pending_fee, isCapped } }
  }
  const first = await ask(pending)
  const { isCapped, pending_fee } = first.data
  // With its fines the service may count more as pending than the form knew. That must never raise what was handed over.
  return isCapped && paise(pending_fee) > typedAmount(entry.amount) ? ask(pending_fee) : first
}

/**
 * Asks the service about what stands in the form. Each answer is kept under what it was asked for, so one that comes
 * late, or for an earlier choice, never counts.
 */
export function useAnswers(entry: Entry, plan: FeePlan | undefined, year: Id) {
  const { receipt_date } = entry
  // What is paid meanwhile changes every answer, and takes an instalment that it settles off the list.
  const id = schedulesOf(plan).find(schedule => sameId(schedule.id, entry.schedule?.id))?.id
  const instalment = `${id} of ${plan?.pending_fee}`
  const choice = `${instalment} on ${receipt_date}`

  const schedule = useRecord<ScheduledFee[], Pick<Answer<'schedule'>, 'fee_discount_amount'>>(
    () => Services.studentFeeScheduleDeductListAdmin({ schedule_id: id, year }),
    { key: instalment, skip: !id },
  )
  const late = useRecord<unknown, Answer<'late'>>(
    () => Services.getStudentLateFeeScheduleAdmin({ student_fee_schedule_id: id, receipt_date, year }),
    { key: choice, skip: !id },
  )
  const known: Answers = {
    plan,
    schedule: schedule.reply && {
      scheduledFee: listOf(schedule.data),
      fee_discount_amount: schedule.reply.fee_discount_amount,
    },
    late: late.reply,
  }

  // Each look-up tells the pending fee anew, as the service counts it for this schedule and date.
  const told = useRef<{ choice: string; pending: Amount }>(undefined)
  const advance = useRecord<Answer<'advance'>>(
    () =>
      lookUpAdvance(
        entry,
        known,
        told.current?.choice === choice ? told.current.pending : plan?.pending_fee,
        year,
      ),
    { key: `${typedAmount(entry.amount)} for ${choice}`, skip: !figuresOf(entry, known)?.isAdvance },
  )
  const pending = advance.data?.pending_fee
  useEffect(() => {
    if (isFilled(pending)) told.current = { choice, pending }
  }, [choice, pending])

  const asked = [schedule, late, advance]
  const failed = asked.filter(({ state }) => state === 'failed')
  return {
    answers: { ...known, advance: advance.data } satisfies Answers,
    isAsking: asked.some(({ state }) => state === 'loading'),
    failure: failed[0]?.failure,
    retry: () => {
      for (const { reload } of failed) reload()
    },
  }
}
