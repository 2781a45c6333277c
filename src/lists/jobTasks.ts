/*
 * Decides which jobs in the list ask for attention: unbilled work, overdue payment, changes after
 * a document went out, and photos missing after a restore. A task takes a job and the texts and
 * gives a mark, or undefined where nothing is to be done. Those that depend on stores wrap this
 * function in the hook useDescribe, which subscribes once for the whole list; the others need only
 * the job itself. The check for unbilled work also serves callers outside of React, which read the
 * store at that moment.
 */
import { TriangleAlert } from 'lucide-react'
import { useCallback, useMemo } from 'react'
import { DEFAULT_UNBILLED_THRESHOLD_DAYS } from '../engine/documentTypes'
import { isNotAndroid } from '../host/detect'
import type { JobTask, MarkSource } from '../jobs/jobMarks'
import type { TextTable } from '../locales/types'
import { balanceInvoices } from '../records/invoices/invoiceBalance'
import { isRestOverdue } from '../records/invoices/invoiceTerms'
import { isChangedAfterApproval } from '../records/jobs/isChangedAfterApproval'
import { isUnbilledStale, toUnbilledCheckInput } from '../records/jobs/jobState'
import { isExternBilled } from '../records/subWork/subJobMarks'
import { isAuftraggeberBilledJob } from '../records/subWork/subJobs'
import type { EstimateRecord } from '../records/types/estimate'
import type { InvoiceRecord } from '../records/types/invoice'
import { showJobVersions } from '../state/historyTarget'
import { photoSearchTarget } from '../state/restoreTarget'
import { useSettings } from '../storage/stores/settings'
import { useInvoiceList } from './invoiceList'
import { isReceipted, useReceiptedCheck } from './receiptList'
import { showInvoiceOfJob } from './switchDocumentTab'

type Task = MarkSource<JobTask>

type BilledIds = { billedJobIds: ReadonlySet<string>; withdrawnJobIds: ReadonlySet<string> }

/** Of a job without a receipt, so many days after it was finished. */
function isLeftUnbilled(job: EstimateRecord, days: number, billed: BilledIds) {
  const { billedJobIds, withdrawnJobIds } = billed
  // Jobs billed to a principal leave here, before the days are looked at: they count as soon as
  // their bill was withdrawn, unless they were billed elsewhere.
  if (isAuftraggeberBilledJob(job)) return withdrawnJobIds.has(job.id) && !isExternBilled(job)
  // Both callers have asked for a receipt before, so the job's own quittungId is blanked and has
  // no say here.
  const unbilled = toUnbilledCheckInput({ ...job, quittungId: '' }, billedJobIds)
  return isUnbilledStale(unbilled, days)
}

/** Finished work is money that nobody has asked for yet. */
export function useUnbilledCheck() {
  const days = useSettings((settings) => settings.unbilledThresholdDays)
  const billedJobIds = useInvoiceList((list) => list.billedJobIds)
  const withdrawnJobIds = useInvoiceList((list) => list.withdrawnJobIds)
  const isReceipted = useReceiptedCheck()
  // Stays the same function until the days, the invoices or the receipts change; whoever memoizes
  // by it then computes anew.
  return useCallback(
    (job: EstimateRecord) =>
      !isReceipted(job) &&
      isLeftUnbilled(job, days ?? DEFAULT_UNBILLED_THRESHOLD_DAYS, {
        billedJobIds,
        withdrawnJobIds,
      }),
    [days, billedJobIds, withdrawnJobIds, isReceipted],
  )
}

/** From the day on which it was finished. */
export const isFinishedUnbilled = (job: EstimateRecord) =>
  !isReceipted(job) && isLeftUnbilled(job, 0, useInvoiceList.getState())

export const unbilledTask: Task = {
  useDescribe() {
    const isUnbilled = useUnbilledCheck()
    return (job, t) => (isUnbilled(job) ? { text: t.unbilledRowBadge, tone: 'orange' } : undefined)
  },
}

/** The customer has not paid for it in time. Takes the place of the plain mark. */
export const overdueTask: Task = {
  useDescribe() {
    const invoices = useInvoiceList((list) => list.invoices)
    const { region, paymentTermsDays } = useSettings()
    // The balances are worked out once for all invoices, so that each row only needs a look into
    // the set. Until the invoices are read the set is empty, and no job is marked.
    const overdue = useMemo(() => {
      const balances = balanceInvoices(invoices ?? [], region)
      const isOverdue = (invoice: InvoiceRecord) => {
        const balance = balances.get(invoice.id)
        return balance && isRestOverdue(invoice, balance, paymentTermsDays)
      }
      return new Set(invoices?.filter(isOverdue).map(({ id }) => id))
    }, [invoices, region, paymentTermsDays])
    return ({ invoiceId = '' }, t) =>
      overdue.has(invoiceId)
        ? {
            text: t.verrechnet,
            tone: 'red',
            icon: TriangleAlert,
            title: t.verrechnetUeberfaelligTooltip,
            open: showInvoiceOfJob,
          }
        : undefined
  },
}

/**
 * The order matters: the first change that applies is the one shown in the mark.
 */
const listLateChanges = (job: EstimateRecord, t: TextTable) =>
  [
    job.changedAfterSend && t.geaendertNachVersand,
    isChangedAfterApproval(job) && t.geaendertNachBestaetigung,
    job.changedAfterInvoice && t.geaendertNachVerrechnung,
  ].filter((change) => typeof change === 'string')

/** Somebody holds an older version. */
export const lateChangeTask: Task = (job, t) => {
  const { currentVersion = 1 } = job
  // With version 3, changed after sending and after invoicing, the text is 'v3 · ' and the first
  // change; the title adds the second. A job without a version counts as version 1 and gets no
  // mark, even if a change is noted.
  const [change, ...others] = listLateChanges(job, t)
  if (currentVersion < 2 || !change) return undefined
  const short = `v${currentVersion}`
  const text = `${short} · ${change}`
  const title = [text, ...others].join(' · ')
  return { text, short, tone: 'amber', title, open: showJobVersions }
}

export const missingPhotosTask: Task = ({ restoreState }, t) =>
  restoreState === 'partial'
    ? {
        text: t.restoreStatePartial,
        tone: 'amber',
        icon: TriangleAlert,
        title: t.restoreStatePartialTooltip,
        // A phone has no memory for it; its photos come with the work folder.
        ...(isNotAndroid() && { open: () => photoSearchTarget.open('stored jobs') }),
      }
    : undefined
