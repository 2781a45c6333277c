import type { EstimateRecord } from '../data/records/estimate'
import { DocumentsPagingBar } from './DocumentsPagingBar'
import { DocumentsToolbar } from './DocumentsToolbar'
import { ListSpinner } from './ListSpinner'
import { NothingFound } from './NothingFound'
import { ReportListBody } from './ReportListBody'
import { useDocumentList } from './useDocumentList'
import { useRowKeys } from './useRowKeys'

type Props = {
  jobs: readonly EstimateRecord[]
  /** Older jobs are still being read. */
  isIncomplete: boolean
}

export function JobList({ jobs, isIncomplete }: Props) {
  const { listed, counts, groups, ...place } = useDocumentList(jobs)
  useRowKeys()
  return (
    <>
      <DocumentsToolbar listed={listed} counts={counts} total={place.total} />
      <ReportListBody groups={groups} />
      {isIncomplete && <ListSpinner />}
      {place.total === 0 && !isIncomplete && (
        <NothingFound jobs={jobs} isTabEmpty={listed.length === 0} />
      )}
      <DocumentsPagingBar {...place} />
    </>
  )
}
