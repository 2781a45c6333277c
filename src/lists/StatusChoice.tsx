import type { KeyboardEvent } from 'react'
import { getShownStatus } from '../data/jobs/jobState'
import type { EstimateRecord } from '../data/records/estimate'
import { DOCUMENT_TYPE_DEFS, getDefaultStatus, getStatusLabel } from '../engine/documentTypes'
import { changeStatusTo } from '../jobs/lifecycle/statusActions'
import { useI18n } from '../locales/LocaleProvider'
import { getJobTab } from './jobsOfTab'
import { pressAction, useIsRunning } from './rowActions'
import { StatusSign } from './StatusSign'
import { isPutAside } from './statusColors'

type Props = { job: EstimateRecord; tabIndex: number }

/** The system's own list, unseen above the sign: one click, and at home on the phone. */
export function StatusChoice({ job, tabIndex }: Props) {
  const { t } = useI18n()
  const isRunning = useIsRunning(job.id)
  const sign = <StatusSign status={getShownStatus(job)} />
  if (isPutAside(job)) return sign
  const tab = getJobTab(job)
  const status = job.status || getDefaultStatus(tab)
  const ofTab = DOCUMENT_TYPE_DEFS[tab]?.allowedStatuses ?? []
  // A word of earlier days stands there until another one is chosen.
  const options = (ofTab.includes(status) ? ofTab : [status, ...ofTab]).filter(
    (one) => one !== 'Übergeben',
  )
  return (
    <span className="has-focus-visible:outline-accent relative block rounded-full has-focus-visible:outline-2">
      {sign}
      <select
        aria-label={`${t.status}: ${job.reportNumber ?? ''}`}
        title={getStatusLabel(status, t)}
        tabIndex={tabIndex}
        disabled={isRunning}
        value={status}
        onKeyDown={openByKey}
        onChange={({ target }) => {
          const chosen = options.find((one) => one === target.value)
          if (chosen) pressAction(job, changeStatusTo(chosen))
        }}
        className="coarse:-inset-3.5 absolute -inset-1.5 cursor-pointer appearance-none opacity-0"
      >
        {options.map((one) => (
          <option key={one} value={one}>
            {getStatusLabel(one, t)}
          </option>
        ))}
      </select>
    </span>
  )
}

/** Closed, the list would take the next status at each arrow or letter. */
function openByKey(event: KeyboardEvent<HTMLSelectElement>) {
  const { key, altKey, ctrlKey, metaKey, currentTarget } = event
  if (altKey || ctrlKey || metaKey || !(key.length === 1 || key.startsWith('Arrow'))) return
  event.preventDefault()
  currentTarget.showPicker()
}
