import type { LucideIcon } from 'lucide-react'
import { useState } from 'react'
import {
  dashboardCustomerLabel,
  dashboardVehicleLabel,
  formatRepairDate,
} from '../../data/jobs/dashboardLabels'
import type { EstimateRecord } from '../../data/records/estimate'
import { navigateToDocument } from '../../lists/switchDocumentTab'
import { useI18n } from '../../locales/LocaleProvider'
import type { TextTable } from '../../locales/types'
import { writeEntryCount } from '../../locales/writeEntryCount'
import { Card } from '../../ui/Card'
import { cx } from '../../ui/cx'
import { Table, type TableSort } from '../../ui/Table'
import { FinishButton } from './FinishButton'
import { sortForDashboard } from './sortForDashboard'
import { getPlate, type NextStep, useJobColumns } from './useJobColumns'

/** The figure above leads to all of them. */
const SHOWN_JOBS = 5

const FIRST_SORT: { [step in NextStep]: TableSort } = {
  begin: { by: 'repairDate', descending: false },
  finish: { by: 'datum', descending: true },
}

type Props = {
  icon: LucideIcon
  title: string
  emptyMessage: string
  /** Missing until they are known. */
  jobs: readonly EstimateRecord[] | undefined
  step: NextStep
  /** For the time before it appears. */
  className: string
}

/** The first few of the jobs that wait for the same step. */
export function DashboardSection({
  icon: Icon,
  title,
  emptyMessage,
  jobs,
  step,
  className,
}: Props) {
  const { t } = useI18n()
  const [sort, setSort] = useState(FIRST_SORT[step])
  const shown = sortForDashboard(jobs ?? [], sort).slice(0, SHOWN_JOBS)
  return (
    <Card
      flush
      title={title}
      action={
        <span className="text-ink-soft tabular-nums">
          {countShown(shown.length, jobs?.length ?? 0, t)}
        </span>
      }
      className={cx('transition-opacity duration-400 starting:opacity-0', className)}
    >
      <Table
        label={title}
        columns={useJobColumns(step)}
        rows={shown}
        rowKey={(job) => job.id}
        onRowClick={showInList}
        sort={sort}
        onSort={({ by, descending }) =>
          setSort({ by, descending: by === sort.by ? descending : by !== 'rapportNr' })
        }
        renderCard={(job) => <JobCard job={job} step={step} />}
        empty={
          <div className="text-ink-soft grid justify-items-center gap-2 px-4 py-8">
            <Icon aria-hidden strokeWidth={1.5} className="animate-bob size-8" />
            {jobs && <p>{emptyMessage}</p>}
          </div>
        }
      />
    </Card>
  )
}

/** The figure above says how many there are; the same word for less would contradict it. */
const countShown = (shown: number, all: number, t: TextTable) =>
  shown < all
    ? t.progressCountOf.replace('{cur}', `${shown}`).replace('{total}', `${all}`)
    : writeEntryCount(shown, t)

const showInList = (job: EstimateRecord) => navigateToDocument(job.id, 'arbeitsrapport')

/** The phone shows a job as its list does: who, then which car. */
function JobCard({ job, step }: { job: EstimateRecord; step: NextStep }) {
  const { t } = useI18n()
  return (
    <div className="flex items-center gap-3">
      <div className="min-w-0 flex-1">
        <button
          type="button"
          className="block max-w-full truncate text-left font-semibold"
          onClick={() => showInList(job)}
        >
          {dashboardCustomerLabel(job, t)}
        </button>
        <p className="text-ink-soft truncate">
          <span className="text-ink mr-2">{getPlate(job)}</span>
          {dashboardVehicleLabel(job)}
        </p>
      </div>
      {step === 'finish' ? (
        <FinishButton job={job} />
      ) : (
        <span className="text-ink-soft tabular-nums">
          {job.estimatePayload?.repairDate && formatRepairDate(job)}
        </span>
      )}
    </div>
  )
}
