import { CalendarClock, type LucideIcon, Wrench } from 'lucide-react'
import { useState } from 'react'
import { navigateToDocument } from '../../lists/switchDocumentTab'
import { useI18n } from '../../locales/LocaleProvider'
import type { TextKey } from '../../locales/types'
import {
  dashboardCustomerLabel,
  dashboardVehicleLabel,
  formatRepairDate,
} from '../../records/jobs/dashboardLabels'
import type { EstimateRecord } from '../../records/types/estimate'
import type { TableSort } from '../../ui/Table'
import { DashboardCard } from './DashboardCard'
import { DashboardSection } from './DashboardSection'
import { FinishButton } from './FinishButton'
import { sortForDashboard } from './sortForDashboard'
import { type NextStep, useJobColumns, writePlate } from './useJobColumns'

type Look = {
  icon: LucideIcon
  title: TextKey
  emptyMessage: TextKey
  firstSort: TableSort
  className: string
}

const LOOKS: { [step in NextStep]: Look } = {
  begin: {
    icon: CalendarClock,
    title: 'dashNeueAuftraege',
    emptyMessage: 'dashNoNeueAuftraege',
    firstSort: { by: 'repairDate', descending: false },
    className: 'delay-400',
  },
  finish: {
    icon: Wrench,
    title: 'dashInArbeit',
    emptyMessage: 'dashNoInArbeit',
    firstSort: { by: 'datum', descending: true },
    className: 'delay-500',
  },
}

type Props = { step: NextStep; jobs: readonly EstimateRecord[] | undefined }

/** Jobs that wait for the same step. */
export function JobSection({ step, jobs }: Props) {
  const { t } = useI18n()
  const { title, emptyMessage, firstSort, ...look } = LOOKS[step]
  const [sort, setSort] = useState(firstSort)
  return (
    <DashboardSection
      {...look}
      title={t[title]}
      emptyMessage={t[emptyMessage]}
      columns={useJobColumns(step)}
      rows={jobs && sortForDashboard(jobs, sort)}
      rowKey={(job) => job.id}
      onRowClick={showInList}
      sort={sort}
      onSort={({ by, descending }) =>
        setSort({ by, descending: by === sort.by ? descending : by !== 'rapportNr' })
      }
      renderCard={(job) => (
        <DashboardCard
          customer={dashboardCustomerLabel(job, t)}
          plate={writePlate(job)}
          vehicle={dashboardVehicleLabel(job)}
          onOpen={() => showInList(job)}
        >
          {step === 'finish' ? (
            <FinishButton job={job} isShort />
          ) : (
            <span className="text-ink-soft tabular-nums">
              {job.estimatePayload?.repairDate && formatRepairDate(job)}
            </span>
          )}
        </DashboardCard>
      )}
    />
  )
}

const showInList = (job: EstimateRecord) => navigateToDocument(job.id, 'arbeitsrapport')
