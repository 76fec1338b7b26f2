/*
 * Lists a student's progress reports and lets each file be downloaded from its row. The rows come
 * page by page through usePagedList, and one download function, made once for the screen, serves
 * them all with the link of the row that was pressed.
 */
import type { ParentScreen } from '@/app/routes'
import { Glyph } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'
import { isFilled, joinFilled } from '@/components/blocks/isFilled'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { usePagedList } from '@/components/blocks/usePagedList'
import { useDownload } from '@/components/files/useDownload'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { BadgeRow, initialOf } from '@/components/lists/BadgeRow'
import { Services } from '@/services'
import { UnixToDate } from '@/shared/dates'
import { strings } from '@/shared/strings'
import { nameFormater } from '@/shared/text'

/**
 * Every field is optional, so a row has to be drawable with any of them missing.
 */
interface ProgressReportRow {
  name?: string
  class_name?: string
  section_name?: string
  created_date?: number
  /**
   * Decides whether the row gets a download button: without a filled link there is none, and the
   * name, class and date are still shown.
   */
  download_link?: string
}

/** The reports that the school has issued for a student, each with its file. */
export function ProgressReport({ navigation }: ParentScreen<'ProgressReport'>) {
  // The row type has no id, so null is passed where other lists give a function that reads one.
  const reports = usePagedList<ProgressReportRow>(Services.progressReportTableDataParent, { id: null })
  // The text is the success message. The hook has to be called here at the top, as hooks may not
  // run inside renderRow.
  const download = useDownload('File Downloaded Successfully')
  return (
    <Page>
      <SimpleHeader isBack title={strings.progress_report} onBack={navigation.goBack} />
      <PagedList
        list={reports}
        joined
        pull
        renderRow={({ name, class_name, section_name, created_date, download_link }) => (
          <BadgeRow
            badge={initialOf(name)}
            name={name}
            lines={[joinFilled([class_name, nameFormater(section_name)]), UnixToDate(created_date, 'dat')]}
            end={
              isFilled(download_link) && (
                <Press name={`Download ${name ?? ''}`} hitSlop={12} onPress={() => download(download_link)}>
                  <Glyph name="download" />
                </Press>
              )
            }
          />
        )}
      />
    </Page>
  )
}
