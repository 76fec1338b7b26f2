import { SubmitButton } from '@/components/buttons/SubmitButton'
import { openEasebuzz } from '@/components/payments/checkouts'
import { alert, toast } from '@/platform/dialogs'

const long = 'The fee covers lessons, books and the bus. It is paid back in part when a child leaves early. '

const shows = (title: string, open: () => unknown) => () => <SubmitButton title={title} onPr={open} />

export const showcase = {
  title: 'Dialogs',
  states: {
    'a sentence': shows('Alert', () => alert('Something went wrong, please try again later.')),
    'a question': shows('Question', () =>
      alert('Delete this notice?', 'The parents of Class 10 B will no longer see it.', [
        { text: 'No' },
        { text: 'Yes', onPress: () => toast('Deleted', 3000) },
      ]),
    ),
    'long texts': shows('Terms', () =>
      alert('Terms of payment', long.repeat(20), [
        { text: 'Ask me again tomorrow' },
        { text: 'I accept all of these terms' },
      ]),
    ),
    'one after the other': shows('Three alerts', () => ['First', 'Second', 'Third'].map(text => alert(text))),
    'a line that leaves by itself': shows('Toast', () => toast('File downloaded successfully', 3000)),
    'a payment': shows('Checkout', () =>
      openEasebuzz({ access_key: 'order-2041', pay_mode: 'test' }).then(
        ({ result }) => toast(result, 3000),
        error => alert(error.message),
      ),
    ),
  },
}
