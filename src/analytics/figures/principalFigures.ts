/*
 * Groups the jobs that came from a principal and adds up what their bills brought. The invoices
 * are read to the end first, into a map by id, and only then are the jobs streamed and joined to
 * their bills through the invoice id. The filter applies to the jobs alone, so a bill counts by
 * the job that leads to it. Job counts grow with every job, but the amounts of a bill are added
 * once, which a set shared by all principals ensures.
 */
import {
  getInvoiceCurrency,
  isCreditNote,
  isInvoiceCancelled,
} from '../../records/invoices/invoiceFacts'
import { filterEstimatesForStats, type StatsFilter } from '../../records/statistics/statsFilter'
import type { StatsSources } from '../../records/statistics/statsSources'
import { addAmount, type Sums } from '../../records/statistics/sums'
import type { AuftraggeberRecord } from '../../records/types/auftraggeber'
import type { EstimateRecord } from '../../records/types/estimate'
import type { InvoiceRecord } from '../../records/types/invoice'
import { getOpenAmount } from './receivables'

export type PrincipalFigures = {
  key: string
  companyName: string
  /** As his jobs name him: by that the lists find them. */
  senderCompany: string
  jobsReceived: number
  jobsCompleted: number
  jobsInvoiced: number
  jobsPaid: number
  /** Reports that went back other than they came. */
  modifiedCount: number
  revenueByCurrency: Sums
  openByCurrency: Sums
  lastJobDate: string | undefined
}

export type PrincipalAnalytics = {
  perAuftraggeber: readonly PrincipalFigures[]
  /** From 0 to 1. */
  modificationRate: number
}

type Sources = StatsSources & { principals: readonly AuftraggeberRecord[] }

/**
 * All three marks are needed: a note of change on a job that was not imported, or not yet reported
 * back, doesn't count.
 */
const isModified = (job: EstimateRecord) =>
  Boolean(job.importPayloadHash && job.completionReportSentAt && job.completionChangeNote)

/**
 * Takes no filter, because a job inside the period may be billed outside it. A job that points to
 * a cancelled invoice finds no bill later, and so brings neither revenue nor a paid job.
 */
async function findBills({ invoiceChunks }: StatsSources) {
  const bills = new Map<string | undefined, InvoiceRecord>()
  for await (const chunk of invoiceChunks) {
    for (const invoice of chunk) {
      if (!isInvoiceCancelled(invoice) && !isCreditNote(invoice)) bills.set(invoice.id, invoice)
    }
  }
  return bills
}

/** What each principal brought. Who sent most jobs comes first. */
export async function computeAuftraggeberAnalytics(
  filter: StatsFilter,
  sources: Sources,
): Promise<PrincipalAnalytics> {
  // Ids are compared as text, so that 3 and '3' find the same principal.
  const names = new Map(sources.principals.map(({ id, companyName }) => [String(id), companyName]))
  const bills = await findBills(sources)
  const principals = new Map<string, ReturnType<typeof beginPrincipal>>()
  /** One bill can stand for several jobs. */
  const counted = new Set<InvoiceRecord>()
  for await (const chunk of sources.estimateChunks) {
    for (const job of filterEstimatesForStats(chunk, filter)) {
      const { subJobOrigin: origin, invoiceId } = job
      if (!origin) continue
      const { auftraggeberId: id, senderCompany } = origin
      // The prefix keeps an id from meeting a company name that reads the same. Jobs without an id
      // are grouped by the name of the sender.
      const key = id ? `id ${id}` : `name ${senderCompany}`
      const name = names.get(String(id)) || senderCompany || '—'
      // The first job of a group settles its names; later jobs only add to the numbers.
      const principal = principals.get(key) ?? beginPrincipal(key, name, senderCompany)
      principals.set(key, principal)
      // Comes before the look at the bill, so a job with an invoice id counts as invoiced even
      // where no valid bill is found.
      addJob(principal, job)
      const bill = invoiceId ? bills.get(invoiceId) : undefined
      if (!bill) continue
      const open = getOpenAmount(bill, sources)
      // Stands before the check for duplicates on purpose of the count: two jobs on one settled
      // bill are two paid jobs, though its gross is added once.
      if (open === 0) principal.jobsPaid += 1
      if (counted.has(bill)) continue
      // The set holds the invoice objects themselves, which works because the map has just one per
      // id. A bill that spans two principals goes whole to the one met first.
      counted.add(bill)
      const currency = getInvoiceCurrency(bill)
      addAmount(principal.revenueByCurrency, currency, bill.totals?.gross ?? 0)
      if (open > 0) addAmount(principal.openByCurrency, currency, open)
    }
  }
  const perAuftraggeber = [...principals.values()].sort((a, b) => b.jobsReceived - a.jobsReceived)
  const total = (field: 'jobsReceived' | 'modifiedCount') =>
    perAuftraggeber.reduce((count, principal) => count + principal[field], 0)
  // Weighted by jobs, not averaged over principals: 1 changed report among 3 jobs gives a third.
  // Without jobs it is 0 / 1, so 0 and not NaN.
  return {
    perAuftraggeber,
    modificationRate: total('modifiedCount') / (total('jobsReceived') || 1),
  }
}

/**
 * Where a job names no sender, the shown name stands in for it.
 */
const beginPrincipal = (key: string, companyName: string, senderCompany = companyName) => ({
  key,
  companyName,
  senderCompany,
  jobsReceived: 0,
  jobsCompleted: 0,
  jobsInvoiced: 0,
  jobsPaid: 0,
  modifiedCount: 0,
  revenueByCurrency: new Map<string, number>(),
  openByCurrency: new Map<string, number>(),
  lastJobDate: undefined as string | undefined,
})

function addJob(principal: ReturnType<typeof beginPrincipal>, job: EstimateRecord) {
  const { createdAt = '' } = job
  principal.jobsReceived += 1
  if (job.status === 'Erledigt') principal.jobsCompleted += 1
  if (job.invoiceId) principal.jobsInvoiced += 1
  if (isModified(job)) principal.modifiedCount += 1
  // Dates are compared as text, which follows time for ISO strings of one form. A job without a
  // date is an empty text and never wins.
  if (createdAt > (principal.lastJobDate ?? '')) principal.lastJobDate = createdAt
}
