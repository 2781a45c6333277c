import type { EstimateRecord } from '../types/estimate'
import type { InvoiceRecord } from '../types/invoice'

type Job = Pick<EstimateRecord, 'id' | 'region'>

const jobIdsOf = ({ jobIds = [], estimateId, lines = [] }: InvoiceRecord) => [
  ...jobIds,
  ...(estimateId ? [estimateId] : []),
  ...lines.flatMap(({ jobId }) => jobId ?? []),
]

/**
 * Where an invoice was billed. Hardly any stores it: then its jobs tell, of a credit note those of its
 * invoice. One without jobs belongs to the region of the settings.
 */
export function createRegionRule(
  jobs: Iterable<Job>,
  invoices: Iterable<InvoiceRecord>,
  ownRegion = 'CH',
) {
  const regions = new Map<string, string | undefined>()
  for (const { id, region } of jobs) regions.set(id, region)
  const byId = new Map<string, InvoiceRecord>()
  for (const invoice of invoices) byId.set(invoice.id, invoice)
  const find = (invoice: InvoiceRecord | undefined) => {
    if (!invoice) return undefined
    if (invoice.region) return invoice.region
    const jobId = jobIdsOf(invoice).find((id) => regions.get(id))
    return jobId && regions.get(jobId)
  }
  return (invoice: InvoiceRecord): string =>
    find(invoice) || find(byId.get(invoice.creditNoteForInvoiceId ?? '')) || ownRegion
}
