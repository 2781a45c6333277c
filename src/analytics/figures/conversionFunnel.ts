/*
 * Counts how many offers and reports have come to each of four stages. The invoices are read
 * first, to learn which are settled, and the jobs are then held against them.
 */
import { isWorkReport } from '../../engine/documentTypes'
import { filterEstimatesForStats, type StatsFilter } from '../../records/statistics/statsFilter'
import type { StatsSources } from '../../records/statistics/statsSources'
import type { EstimateRecord } from '../../records/types/estimate'
import { isOfferOrReport } from './keyFigures'
import { getOpenAmount } from './receivables'

const STAGES = ['estimate', 'accepted', 'invoiced', 'paid'] as const

export type FunnelStage = { key: (typeof STAGES)[number]; count: number }

/** Who lets the work begin has accepted: the offer then goes on as a report. */
const isAccepted = ({ status, invoiceId, estimatePayload }: EstimateRecord) =>
  Boolean(invoiceId) ||
  status === 'Akzeptiert' ||
  status === 'Erledigt' ||
  (isWorkReport(estimatePayload?.documentType) && status !== 'Storniert')

/** How much of what is offered ends in money. */
export async function computeConversionFunnel(
  filter: StatsFilter,
  { estimateChunks, invoiceChunks, balances }: StatsSources,
): Promise<FunnelStage[]> {
  // A job knows only the id of its invoice, so this must be complete before the jobs are read. The
  // filter is not applied here: it chooses jobs, not invoices.
  const paidIds = new Set<string | undefined>()
  for await (const chunk of invoiceChunks) {
    for (const invoice of chunk) {
      if (getOpenAmount(invoice, { balances }) === 0) paidIds.add(invoice.id)
    }
  }
  const counts = { estimate: 0, accepted: 0, invoiced: 0, paid: 0 }
  for await (const chunk of estimateChunks) {
    for (const job of filterEstimatesForStats(chunk, filter).filter(isOfferOrReport)) {
      // A job counts in each stage it has reached. With an invoice id that no settled invoice has,
      // it is accepted and invoiced, but not paid.
      counts.estimate += 1
      if (isAccepted(job)) counts.accepted += 1
      if (job.invoiceId) counts.invoiced += 1
      if (job.invoiceId && paidIds.has(job.invoiceId)) counts.paid += 1
    }
  }
  return STAGES.map((key) => ({ key, count: counts[key] }))
}
