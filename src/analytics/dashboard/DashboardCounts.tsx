import { Circle, CircleDot, ReceiptText, Send, TriangleAlert } from 'lucide-react'
import { UNBILLED } from '../../lists/filterJobs'
import { DELIVERED, OVERDUE } from '../../lists/invoiceList'
import { useUnbilledCheck } from '../../lists/jobTasks'
import { showReports, switchDocumentTab } from '../../lists/switchDocumentTab'
import { useI18n } from '../../locales/LocaleProvider'
import type { EstimateRecord } from '../../records/types/estimate'
import { Card } from '../../ui/Card'
import { DashboardCountCard } from './DashboardCountCard'
import type { OpenInvoice } from './openInvoices'

type Jobs = readonly EstimateRecord[] | undefined

type Props = {
  reports: Jobs
  newJobs: Jobs
  jobsInWork: Jobs
  invoices: readonly OpenInvoice[] | undefined
}

/** What is due, in the order of a job's life. */
export function DashboardCounts({ reports, newJobs, jobsInWork, invoices }: Props) {
  const { t } = useI18n()
  const isUnbilled = useUnbilledCheck()
  // Some jobs are billed by an invoice that they don't name.
  const unbilled = invoices && reports?.filter(isUnbilled)
  const overdue = invoices?.filter(({ isOverdue }) => isOverdue)
  return (
    <Card flush>
      <div className="divide-rule grid divide-y lg:auto-cols-fr lg:grid-flow-col lg:divide-x lg:divide-y-0">
        <DashboardCountCard
          label={t.dashNeueAuftraege}
          count={newJobs?.length}
          icon={Circle}
          tone="slate"
          onClick={() => showReports({ filterStatus: 'Neu' })}
        />
        <DashboardCountCard
          label={t.dashInArbeit}
          count={jobsInWork?.length}
          icon={CircleDot}
          tone="blue"
          className="delay-150"
          onClick={() => showReports({ filterStatus: 'In Arbeit' })}
        />
        <DashboardCountCard
          label={t.dashRechnungenZugestellt}
          count={invoices?.length}
          icon={Send}
          tone="amber"
          className="delay-300"
          onClick={() => switchDocumentTab('rechnung', { filterStatus: DELIVERED })}
        />
        {Boolean(unbilled?.length) && (
          <DashboardCountCard
            label={t.dashUnbilled}
            count={unbilled?.length}
            icon={ReceiptText}
            tone="orange"
            className="delay-450"
            onClick={() => showReports({ filterStatus: UNBILLED })}
          />
        )}
        {Boolean(overdue?.length) && (
          <DashboardCountCard
            label={t.dashOverdue}
            count={overdue?.length}
            icon={TriangleAlert}
            tone="red"
            className={unbilled?.length ? 'delay-600' : 'delay-450'}
            onClick={() => switchDocumentTab('rechnung', { filterStatus: OVERDUE })}
          />
        )}
      </div>
    </Card>
  )
}
