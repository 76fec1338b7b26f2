import { StyleSheet, View } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { Facts } from '@/components/blocks/Facts'
import { isFilled } from '@/components/blocks/isFilled'
import { PersonRow } from '@/components/blocks/PersonRow'
import { RowCard } from '@/components/blocks/RowCard'
import { useAction } from '@/components/blocks/useAction'
import { useStored } from '@/components/blocks/useRecord'
import { DownloadButton } from '@/components/buttons/DownloadButton'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { useDownload } from '@/components/files/useDownload'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { Services } from '@/services'
import { UnixToDate } from '@/shared/dates'
import { Space } from '@/shared/space'
import { StatusColors } from '@/shared/status'
import { strings } from '@/shared/strings'
import { ButtonPair } from '../ButtonPair'
import { DetailsPage } from '../details/DetailsPage'
import { LeaveStatus, type StaffLeaveRequest } from './LeaveStatus'

const isText = (value: unknown) => typeof value === 'string' && isFilled(value)

/** One request for leave, to accept or to reject while it is pending. */
export function StaffAbsenteeView({ navigation, route }: StaffScreen<'StaffAbsenteeView'>) {
  const { item } = route.params
  const request = useStored<StaffLeaveRequest>(Services.viewStaffAbsenteeAdmin, { id: item.id })
  const download = useDownload()
  const { run } = useAction()
  const decide = (status: '1' | '2') =>
    run(() => Services.updateStaffAbsenteeAdmin({ id: request.data?.id ?? item.id, status }), {
      ok: request.reload,
    })

  return (
    <DetailsPage
      record={request}
      header={<SimpleHeader isBack title={strings.absentee_infor} onBack={navigation.goBack} />}
    >
      {({ status, start_date, end_date, reason, attachment }) => (
        <RowCard style={styles.card}>
          {!!item.name && <PersonRow name={item.name} picture={item.image} lines={[item.designation]} />}
          <Facts
            layout="below"
            lines={[
              isText(status) && ['Status', <LeaveStatus key="status" status={status} />],
              isText(start_date) && ['Start date:', UnixToDate(start_date, 'dat')],
              isText(end_date) && ['End date:', UnixToDate(end_date, 'dat')],
              isText(reason) && ['Reason:', reason],
            ]}
          />
          {isText(attachment) && (
            <View style={styles.file}>
              <Facts
                layout="below"
                blank=" "
                style={styles.name}
                lines={[['Attachment : ', attachment?.split(/[/\\]/).pop()]]}
              />
              <DownloadButton onPress={() => download(attachment)} />
            </View>
          )}
          {status === 'Pending' && request.state === 'ready' && (
            <ButtonPair>
              <SubmitButton title="Accept" onPr={() => decide('1')} />
              <SubmitButton title="Reject" backgroundColor={StatusColors.bad.ink} onPr={() => decide('2')} />
            </ButtonPair>
          )}
        </RowCard>
      )}
    </DetailsPage>
  )
}

const styles = StyleSheet.create({
  card: { gap: Space.large },
  file: { flexDirection: 'row', alignItems: 'center' },
  name: { flex: 1 },
})
