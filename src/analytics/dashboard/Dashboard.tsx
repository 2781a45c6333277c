import { Suspense } from 'react'
import { DOCUMENT_TYPES } from '../../engine/documentTypes'
import { FirstJobHint } from '../../lists/FirstJobHint'
import { useInvoiceList } from '../../lists/invoiceList'
import { useTabRule } from '../../lists/jobsOfTab'
import { LoadingFailed } from '../../lists/LoadingFailed'
import { useJobList, useJobsInHand } from '../../lists/loadEstimatesList'
import { useKeptFocus } from '../../lists/useKeptFocus'
import { useI18n } from '../../locales/LocaleProvider'
import { getIssuerName } from '../../records/contacts/issuerName'
import { isActiveWorkReport } from '../../records/jobs/jobState'
import type { EstimateRecord } from '../../records/types/estimate'
import { FirstSteps } from '../../settings/FirstSteps'
import { useSettings } from '../../storage/stores/settings'
import { subcontractorSummaryPart } from '../../subcontracting/summary/summaryPart'
import { Card } from '../../ui/Card'
import { LazyPart } from '../../ui/LazyPart'
import { BackupLine } from './BackupLine'
import { DashboardCounts } from './DashboardCounts'
import { DashboardGreeting } from './DashboardGreeting'
import { InvoiceSection } from './InvoiceSection'
import { JobSection } from './JobSection'
import { listOpenInvoices } from './openInvoices'
import { useCalmly } from './useCalmly'
import { useHour } from './useHour'

/** The day begins here: what is due, and the way to it. */
export function Dashboard() {
  const now = useHour()
  return (
    <main {...useKeptFocus()} className="mx-auto grid max-w-7xl gap-4 py-4 sm:px-4">
      <DashboardGreeting now={now} />
      <BackupLine now={now} />
      <Due />
    </main>
  )
}

function Due() {
  const { t } = useI18n()
  const { jobs: read, isIncomplete, hasFailed } = useCalmly(useJobList)
  // Half of the jobs would tell wrong numbers.
  const jobs = isIncomplete ? undefined : read
  const inHand = useJobsInHand((list) => list.jobs)
  const invoices = useOpenInvoices(jobs)
  const tabOf = useTabRule()
  if (!read && hasFailed) return <LoadingFailed />
  const sharedWork = (
    <Suspense>
      <LazyPart part={subcontractorSummaryPart} />
    </Suspense>
  )
  if (jobs?.length === 0 && !invoices?.length) {
    return (
      <>
        {/* The first job may be one that a principal has handed over. */}
        {sharedWork}
        <Card>
          <FirstJobHint title={t.dashNoNeueAuftraege} />
        </Card>
      </>
    )
  }
  // Their figures lead to the work reports, where shared work has a tab of its own.
  const isCounted = (job: EstimateRecord) =>
    isActiveWorkReport(job) && tabOf(job) === DOCUMENT_TYPES.WORK_REPORT
  const reports = jobs?.filter(isCounted)
  const due = reports ?? inHand?.filter(isCounted)
  const newJobs = due?.filter(({ status }) => status === 'Neu')
  const jobsInWork = due?.filter(({ status }) => status === 'In Arbeit')
  return (
    <>
      {due && <IssuerSteps />}
      <DashboardCounts {...{ reports, newJobs, jobsInWork, invoices }} />
      <JobSection step="begin" jobs={newJobs} />
      <JobSection step="finish" jobs={jobsInWork} />
      <InvoiceSection invoices={invoices} />
      {sharedWork}
    </>
  )
}

/** Whoever began with a job has still to say who he is: else his papers don't. */
function IssuerSteps() {
  const { t } = useI18n()
  const isNamed = useSettings((settings) => getIssuerName(settings) !== '')
  if (isNamed) return null
  return (
    <Card>
      <p className="mt-2 mb-4 text-center font-semibold text-balance">{t.issuerMissing}</p>
      <FirstSteps />
    </Card>
  )
}

function useOpenInvoices(jobs: readonly EstimateRecord[] | undefined) {
  const { invoices } = useCalmly(useInvoiceList)
  const settings = useSettings()
  return jobs && invoices && listOpenInvoices(jobs, invoices, settings)
}
