/*
 * Lists sample fee screens by the name of the state they show. Each entry is a function, so its
 * element is made only when called, and the handlers passed in do nothing.
 */
import { DC } from './daycare/DC'
import { Invoice } from './daycare/Invoice'
import { Result } from './daycare/Result'
import { PicnicCard } from './layouts/PicnicCard'
import { SampleInstalmentList, SamplePayableInstalmentList } from './layouts/SampleInstalmentList'

const nothing = () => {}
const navigation = { navigate: nothing }
/**
 * One instalment for each of three statuses, with equal amounts so that the status and date set
 * them apart.
 */
const instalments = [
  { amount: '12500', date: '10 July', status: 'paid' },
  { amount: '12500', date: '10 October', status: 'processing' },
  { amount: '12500', date: '10 January', status: 'pending' },
]

export const showcase = {
  title: 'Fees',
  states: {
    instalments: () => <SampleInstalmentList data={instalments} ViewRC={nothing} />,
    'instalments to pay': () => <SamplePayableInstalmentList ViewRC={nothing} Go={nothing} />,
    'an expense': () => <PicnicCard Go={nothing} />,
    'the daycare’s packs, for a parent': () => <DC navigation={navigation} />,
    'the latest visits, for a parent': () => <Result navigation={navigation} />,
    'the period of an invoice': () => <Invoice />,
  },
}
