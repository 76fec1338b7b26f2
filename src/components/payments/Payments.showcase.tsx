import { useState } from 'react'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { AdditionalFeesAccordian, type DueFee } from './AdditionalFeesAccordian'
import { chooseMethod } from './chooseMethod'
import { PayPopup } from './PayPopup'

const methods = ['UPI', 'Credit Card', 'Debit card', 'Net Banking', 'wallet', 'EMI', 'Pay Later']
const gateways = methods.map(name => ({ name, payment_gateway_id: '2' }))
const fee: DueFee = {
  id: 1,
  record_type: 'fee',
  name: 'Installment 4',
  amount: '12050.50',
  days: { days: 9, overdue: false },
  due_date: 1_790_000_000,
}
const trip: DueFee = {
  ...fee,
  id: 2,
  record_type: 'additional_fee',
  name: 'Educational Excursion to the National Science Museum and Planetarium',
  days: { days: 3, overdue: true },
}
const slider = { navigation: { navigate: () => {} }, refreshSlider: () => {} }

const info = {
  student_fee_schedule_id: 1,
  installment_amount: '11550.50',
  late_fee: 150,
  fee_discount_amount: 500,
  due_date: 1_790_000_000,
  part_due_date: 1_792_500_000,
  is_part_allowed: true,
  schedule_deduct: [
    { fee_type: 'tuition fee', amount: '9500' },
    { fee_type: 'activity fee', amount: '1200' },
    { fee_type: 'computer lab', amount: '850.50' },
  ],
  all: {
    paid_amount: 2000,
    partPayments: { total_amount: '11200.50', balance_amount: '9200.50', pending_fee: '21000' },
  },
}

function OpenPrompt() {
  const [isOpen, setOpen] = useState(false)
  return (
    <>
      <SubmitButton title="Pay an instalment" onPr={() => setOpen(true)} />
      {isOpen && <PayPopup info={info} showPaynow closeModal={() => setOpen(false)} payNow={() => {}} />}
    </>
  )
}

export const showcase = {
  title: 'Payments',
  states: {
    'fees that are due': () => (
      <AdditionalFeesAccordian additonalFeesData={[fee, trip]} gateWayList={gateways} {...slider} />
    ),
    'a school without online payment': () => (
      <AdditionalFeesAccordian additonalFeesData={[trip]} gateWayList={[]} {...slider} />
    ),
    'methods to pay by': () => (
      <SubmitButton title="Choose a method" onPr={() => void chooseMethod(gateways)} />
    ),
    'an instalment': () => <OpenPrompt />,
  },
}
