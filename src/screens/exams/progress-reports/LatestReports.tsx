import { PagedList } from '@/components/blocks/PagedList'
import type { PageLoad } from '@/components/blocks/pages'
import { usePagedList } from '@/components/blocks/usePagedList'
import { type Report, ReportRow } from './ReportRow'

/** The first page of a list of reports, to be read only. */
export function LatestReports({ load, pull }: { load: PageLoad<Report>; pull?: boolean }) {
  const reports = usePagedList<Report>(async page => ({ ...(await load(page)), page: 0 }))
  return <PagedList joined pull={pull} list={reports} renderRow={report => <ReportRow report={report} />} />
}
