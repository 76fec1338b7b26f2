import { useNavigation } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { Press } from '@/components/base/Press'
import { Sheet } from '@/components/base/Sheet'
import { SheetHead } from '@/components/base/SheetHead'
import { Avatar } from '@/components/blocks/Avatar'
import { Facts } from '@/components/blocks/Facts'
import { isFilled, joinFilled } from '@/components/blocks/isFilled'
import { Retry } from '@/components/blocks/Retry'
import { useStored } from '@/components/blocks/useRecord'
import { BottomLoader } from '@/components/lists/BottomLoader'
import { Text } from '@/components/Text'
import { Services } from '@/services'
import { UnixToDate } from '@/shared/dates'
import { h } from '@/shared/frame'
import { Space } from '@/shared/space'
import { IssuedActions, PassDownload, RequestActions } from './PassActions'
import type { GatePassRecord } from './records'

interface Props {
  modalView: boolean
  setModalView(isShown: boolean): void
  /** The row that was tapped. */
  itemToBeSentInTheModal?: Pick<GatePassRecord, 'id'>
  parentSide?: boolean
  /** Which of the staff's lists the pass comes from: issued, pending or past. */
  isTabSelect?: boolean
  isTabSecond?: boolean
  isTabthird?: boolean
}

/** One gate pass over its list, with what can be done with it there. Each opening loads it anew. */
export function GatepassModalView(props: Props) {
  const id = Number.parseInt(`${props.itemToBeSentInTheModal?.id}`, 10)
  // It goes at once, without sliding: the photo's screen or another sheet may be about to come.
  if (!props.modalView || Number.isNaN(id)) return null
  return (
    <Sheet open onClose={() => props.setModalView(false)}>
      <Pass key={id} id={id} {...props} />
    </Sheet>
  )
}

function Pass({
  id,
  modalView,
  setModalView,
  parentSide,
  isTabSelect,
  isTabSecond,
  isTabthird,
}: Props & { id: number }) {
  const navigation = useNavigation<StaffScreen<'GatePassSchool'>['navigation']>()
  const show = parentSide ? Services.gatePassParentSideShow : Services.gatePassIssuedGatePassShow
  // A reason that is being typed would go with the pass, if that couldn't be loaded again.
  const { data: pass, failure, reload } = useStored<GatePassRecord>(show, { id }, { when: 'open' })
  const close = () => setModalView(false)

  if (!pass || failure)
    return (
      <>
        <SheetHead title="Gate Pass" onClose={close} />
        <View style={styles.waiting}>
          {failure ? <Retry reason={failure} onPress={reload} /> : <BottomLoader />}
        </View>
      </>
    )

  const showPhoto = (imageUrl: string) => {
    close()
    navigation.navigate('PreviewImageGatePassSchool', { imageUrl, setModalView, modalView })
  }
  const actions = () => {
    if (isTabthird) return null
    if (isTabSecond && !isTabSelect) return <RequestActions id={id} onAnswered={close} onChanged={reload} />
    if (parentSide) return pass.status === 'Approved' && <PassDownload pass={pass} />
    return <IssuedActions id={id} pass={pass} onChanged={reload} />
  }
  return (
    <>
      <SheetHead title={pass.student_name ?? ''} onClose={close} />
      <Text kind="detail">{joinFilled([pass.class_name, pass.section_name], ' - ')}</Text>
      <Details pass={pass} onPhoto={showPhoto} />
      {actions()}
    </>
  )
}

function Details({ pass, onPhoto }: { pass: GatePassRecord; onPhoto(url: string): void }) {
  const photo = pass.accompanied_photo
  return (
    <View style={styles.details}>
      <Facts
        layout="pairs"
        blank="--"
        lines={[
          ['Gatepass Number: ', pass.pass_no],
          ['Issued on: ', Number(pass.issued_on) ? UnixToDate(pass.issued_on) : pass.issued_on],
          ['Issued By: ', pass.issued_by],
        ]}
      />
      <View style={styles.companion}>
        <Press name="Photo" onPress={isFilled(photo) ? () => onPhoto(photo) : undefined}>
          <Avatar name="" picture={photo} />
        </Press>
        <Facts layout="below" blank="--" lines={[['Accompanied By:', pass.accompanied_by]]} />
      </View>
      <Facts
        layout="pairs"
        blank="--"
        lines={[
          ['Guardian’s Name: ', pass.accompanied_name],
          ['Phone Number: ', pass.phone],
        ]}
      />
      <Facts layout="below" blank="--" lines={[['Purpose:', pass.purpose]]} />
    </View>
  )
}

const styles = StyleSheet.create({
  waiting: { minHeight: h(20), justifyContent: 'center' },
  details: { gap: Space.large, marginVertical: Space.large },
  companion: { flexDirection: 'row', alignItems: 'center', gap: Space.medium },
})
