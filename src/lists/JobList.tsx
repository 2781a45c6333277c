import type { EstimateRecord } from '../records/types/estimate'
import { DocumentsPagingBar } from './DocumentsPagingBar'
import { DocumentsToolbar } from './DocumentsToolbar'
import { FilterFields } from './FilterFields'
import { ListSpinner } from './ListSpinner'
import { NothingFound } from './NothingFound'
import { ReportListBody } from './ReportListBody'
import { useRowParts } from './rowParts'
import { startSelecting } from './selection'
import { useDocumentList } from './useDocumentList'
import { useRowKeys } from './useRowKeys'
import { ViewFields } from './ViewFields'

type Props = {
  jobs: readonly EstimateRecord[]
  /** Older jobs are still being read. */
  isIncomplete: boolean
}

export function JobList({ jobs, isIncomplete }: Props) {
  const { listed, counts, groups, ...place } = useDocumentList(jobs)
  const { ListStart } = useRowParts()
  useRowKeys()
  return (
    <>
      <DocumentsToolbar
        counts={counts}
        total={place.total}
        filters={<FilterFields listed={listed} />}
        view={<ViewFields total={place.total} />}
        onSelect={startSelecting}
      >
        {ListStart && <ListStart />}
      </DocumentsToolbar>
      <ReportListBody groups={groups} />
      {isIncomplete && <ListSpinner />}
      {place.total === 0 && !isIncomplete && <NothingFound isTabEmpty={listed.length === 0} />}
      <DocumentsPagingBar {...place} />
    </>
  )
}
