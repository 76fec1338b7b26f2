/*
 * Lists parts of the fee screens under readable names, each as a function that draws it with
 * sample props. Nothing is drawn until such a function is called. Handlers are stubs, so a press
 * on a link or button here leads nowhere.
 */
import { DC } from './DC'
import { Invoice } from './Invoice'
import { PicnicCard } from './PicnicCard'
import { Result } from './Result'
import { SampleInstalmentList, SamplePayableInstalmentList } from './SampleInstalmentList'

const nothing = () => {}
const navigation = { navigate: nothing }
/**
 * One row for each status the list tells apart, so that all three colours of the date badge and
 * both kinds of row ending can be seen.
 */
const instalments = [
  { amount: '12500', date: '10 July', status: 'paid' },
  { amount: '12500', date: '10 October', status: 'processing' },
  { amount: '12500', date: '10 January', status: 'pending' },
]

export const showcase = {
  title: 'Spare parts, which no screen draws yet',
  states: {
    instalments: () => <SampleInstalmentList data={instalments} ViewRC={nothing} />,
    'instalments to pay': () => <SamplePayableInstalmentList ViewRC={nothing} Go={nothing} />,
    'an expense': () => <PicnicCard Go={nothing} />,
    'the daycare’s packs, for a parent': () => <DC navigation={navigation} />,
    'the latest visits, for a parent': () => <Result navigation={navigation} />,
    'the period of an invoice': () => <Invoice />,
  },
}
