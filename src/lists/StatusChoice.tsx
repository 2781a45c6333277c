import { DOCUMENT_TYPE_DEFS, getDefaultStatus } from '../engine/documentTypes'
import { changeStatusTo } from '../jobs/lifecycle/statusActions'
import { getShownStatus } from '../records/jobs/jobState'
import type { EstimateRecord } from '../records/types/estimate'
import { getJobTab } from './jobsOfTab'
import { pressAction, useIsRunning } from './rowActions'
import { StatusSelect } from './StatusSelect'
import { StatusSign } from './StatusSign'
import { isPutAside } from './statusColors'

type Props = { job: EstimateRecord; tabIndex: number }

export function StatusChoice({ job, tabIndex }: Props) {
  const isRunning = useIsRunning(job.id)
  const sign = <StatusSign status={getShownStatus(job)} />
  if (isPutAside(job)) return sign
  const tab = getJobTab(job)
  const ofTab = DOCUMENT_TYPE_DEFS[tab]?.allowedStatuses ?? []
  return (
    <StatusSelect
      number={job.reportNumber}
      status={job.status || getDefaultStatus(tab)}
      options={ofTab.filter((one) => one !== 'Übergeben')}
      tabIndex={tabIndex}
      disabled={isRunning}
      onChoose={(status) => pressAction(job, changeStatusTo(status))}
    >
      {sign}
    </StatusSelect>
  )
}
