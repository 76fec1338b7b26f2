/*
 * Lists named states of the header bars, each a function that returns fresh elements when it is
 * called. The samples aim at crowded cases: long titles, many controls at once, a running
 * download. The bell's and the cart's counts come from the store, so they depend on its state and
 * not on these samples.
 */
import { Couter } from './Couter'
import { Header } from './Header'
import { HeaderWithCart } from './HeaderWithCart'
import { ScanQRButton } from './ScanQRButton'
import { SimpleHeader } from './SimpleHeader'

/**
 * The third entry is long on purpose of width: it shows how a row copes with more than a short
 * word.
 */
const menuData = [{ name: 'Edit' }, { name: 'Delete' }, { name: 'Additional Fee Configuration' }]
/**
 * With 45 characters this passes HeaderBar's limit of width / 16 on frames narrower than 720, so
 * the smaller title size is used there.
 */
const long = 'Lakshmi Venkataramana Subramaniam, Class 10 B'
const back = () => {}

export const showcase = {
  title: 'Headers',
  states: {
    title: () => <Header title="Fees" />,
    'back, alerts and menu': () => (
      <Header isBack onBack={back} title="Student Leave" isRight isMenu menuData={menuData} />
    ),
    'a long title and many controls': () => (
      <Header
        isBack
        onBack={back}
        title={long}
        showDownloadButton
        isSetting
        myQr
        isMenu
        menuData={menuData}
      />
    ),
    // Shows the spinner in place of the download icon, beside the cross.
    selection: () => (
      <Header isBack onBack={back} title="Gallery" isSelection showDownloadButton downloadStarted />
    ),
    'QR scan': () => <Header isBack onBack={back} title="Attendance" isQR />,
    'kit shop': () => (
      <HeaderWithCart isBack onBack={back} title="School Kit" ck isOrder isRightKit onRightPress={back} />
    ),
    'a long title with a cart': () => <HeaderWithCart isBack onBack={back} title={long} isRightKit isMenu />,
    // SimpleHeader hides its menu when there are no entries, so menuData has to be given here.
    simple: () => <SimpleHeader isBack onBack={back} title={long} isRight isMenu menuData={menuData} />,
    'Scan QR, counts': () => (
      <>
        <ScanQRButton onPress={back} />
        <Couter cnt={7} position="relative" />
        <Couter cnt="12" position="relative" left={40} top={-20} />
      </>
    ),
  },
}
