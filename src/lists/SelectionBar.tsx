import { useEffect, useMemo, useRef } from 'react'
import { formatMoney } from '../engine/format'
import type { CurrencyFormat } from '../engine/types'
import { useI18n } from '../locales/LocaleProvider'
import { getJobCurrencyFormat } from '../records/jobs/jobCurrency'
import type { EstimateRecord } from '../records/types/estimate'
import { Menu } from '../ui/Menu'
import { useRegion } from '../ui/region'
import { BatchButton } from './BatchButton'
import { useIsHandheld } from './canSelect'
import { useJobList } from './loadEstimatesList'
import { RowTools } from './RowTools'
import { useIsRunning } from './rowActions'
import { useRowParts } from './rowParts'
import { getAmountText, getCustomerName } from './rowTexts'
import { PageBox } from './SelectBox'
import { SelectionFrame } from './SelectionFrame'
import { clearSelection, toggleSelected, useIsSelecting, useSelection } from './selection'
import { useInsurerTotals } from './useInsurerTotals'

type Jobs = readonly EstimateRecord[]

/** What is selected, and what can be done with it. */
export function SelectionBar() {
  return useIsSelecting() && <Bar />
}

function Bar() {
  const { batch } = useRowParts()
  const isHandheld = useIsHandheld()
  const jobs = useSelectedJobs()
  const single = isHandheld && jobs.length === 1 ? jobs[0] : undefined
  return (
    <SelectionFrame
      summary={
        <>
          <PageBox className="lg:hidden" />
          <Count jobs={jobs} />
        </>
      }
    >
      {single ? (
        <SingleTools key={single.id} job={single} />
      ) : (
        jobs.length > 0 &&
        batch.map((action, index) => <BatchButton key={index} action={action} selected={jobs} />)
      )}
    </SelectionFrame>
  )
}

/** After its step a job may have left the list, and the next tap would select in place of opening. */
function SingleTools({ job }: { job: EstimateRecord }) {
  const isRunning = useIsRunning(job.id)
  const wasRunning = useRef(false)
  useEffect(() => {
    if (wasRunning.current && !isRunning) clearSelection()
    wasRunning.current = isRunning
  }, [isRunning])
  return <RowTools job={job} isInBar />
}

/** In the order in which they were selected. */
function useSelectedJobs(): Jobs {
  const selected = useSelection((selection) => selection.selected)
  const jobs = useJobList((list) => list.jobs)
  return useMemo(() => {
    const byId = new Map(
      jobs?.filter(({ id }) => selected.has(id)).map((job) => [job.id, job] as const),
    )
    return [...selected].map((id) => byId.get(id)).filter((job) => job !== undefined)
  }, [jobs, selected])
}

function Count({ jobs }: { jobs: Jobs }) {
  const { t } = useI18n()
  return (
    <div className="flex flex-wrap items-center gap-x-1.5 tabular-nums">
      <p role="status">
        {jobs.length} {t.ausgewaehlt}
      </p>
      <p className="text-white/70">{useSums(jobs).join(' + ')}</p>
      <OutOfSight jobs={jobs} />
    </div>
  )
}

/** One for each currency, of the amounts that the list shows. */
function useSums(jobs: Jobs) {
  const insurerTotals = useInsurerTotals(jobs)
  const sums = new Map<string, { format: CurrencyFormat; total: number }>()
  for (const job of jobs) {
    const format = getJobCurrencyFormat(job)
    const { total } = sums.get(format.code) ?? { total: 0 }
    const amount = insurerTotals?.get(job.id) ?? job.totalCHF ?? 0
    sums.set(format.code, { format, total: total + amount })
  }
  return [...sums.values()].map(({ total, format }) => formatMoney(total, format))
}

/** Nobody should send or delete what he has forgotten: another search hides it, not its box. */
function OutOfSight({ jobs }: { jobs: Jobs }) {
  const { t } = useI18n()
  const page = useSelection((selection) => selection.page)
  const region = useRegion()
  const hidden = useMemo(() => {
    const inSight = new Set(page)
    return jobs.filter(({ id }) => !inSight.has(id))
  }, [jobs, page])
  if (hidden.length === 0) return null
  return (
    <Menu
      align="start"
      trigger={
        <button type="button" className="h-control underline underline-offset-2">
          {t.selectedOutOfSight.replace('{count}', String(hidden.length))}
        </button>
      }
      items={hidden.map((job) => ({
        label: [job.reportNumber, getCustomerName(job) || t.noCustomer].filter(Boolean).join(' · '),
        hint: getAmountText(job, job.totalCHF, region),
        checked: true,
        onClick: () => toggleSelected(job.id),
      }))}
    />
  )
}
