/*
 * Lists absence requests page by page, each with its two dates, and opens one on a press. The
 * pressed item travels whole as a route parameter, and the detail screen draws from it without a
 * request of its own. The type declared here therefore describes both the rows and what that
 * screen may expect. Attachments can be downloaded straight from the list.
 */
import type { ParentScreen } from '@/app/routes'
import { Facts } from '@/components/blocks/Facts'
import { isFilled } from '@/components/blocks/isFilled'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { RowCard } from '@/components/blocks/RowCard'
import { usePagedList } from '@/components/blocks/usePagedList'
import { DownloadButton } from '@/components/buttons/DownloadButton'
import { useDownload } from '@/components/files/useDownload'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { EmptyComponent } from '@/components/lists/EmptyComponent'
import { Services } from '@/services'
import { UnixToDate } from '@/shared/dates'
import { strings } from '@/shared/strings'
import type { Id } from '@/store/records'

/** A request for days off, as the service lists it back. */
export type AbsenceRequest = {
  id?: Id
  name?: string
  /**
   * Formatted with 'dat' in the list, whereas the detail screen calls UnixToDate without a format.
   */
  start_date?: number | string
  end_date?: number | string
  reason?: string
  /**
   * Both screens test this with isFilled before offering a download, so a request without a file
   * shows no button.
   */
  attachment?: string
  /** Empty until the school has answered. */
  reply_on?: number | string
  /**
   * Shown only when reply_on is above zero, so a message without a reply date stays out of sight.
   */
  reply_msg?: string
}

/** The requests of whoever is signed in: a family's for its child, or the own of a member of the staff. */
export function AbsentHistory({ navigation }: ParentScreen<'AbsentHistory'>) {
  const requests = usePagedList<AbsenceRequest>(Services.getAbsentListParent, { when: 'answer' })
  // One download function serves all rows; each button hands it the attachment of its own item.
  const download = useDownload()
  return (
    <Page>
      <HeaderWithCart isBack title={strings.absentee_histo} onBack={navigation.goBack} />
      <PagedList
        pull
        joined
        list={requests}
        empty={<EmptyComponent wordless />}
        renderRow={item => (
          <RowCard
            onPress={() => navigation.navigate('ViewAbsenteeHistory', { item })}
            corner={isFilled(item.attachment) && <DownloadButton onPress={() => download(item.attachment)} />}
          >
            <Facts
              lines={[
                ['Start date : ', UnixToDate(item.start_date, 'dat')],
                ['End date : ', UnixToDate(item.end_date, 'dat')],
              ]}
            />
          </RowCard>
        )}
      />
    </Page>
  )
}
