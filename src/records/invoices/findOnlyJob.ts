import type { EstimateRecord } from '../types/estimate'
import type { InvoiceRecord } from '../types/invoice'

/** The job whose car stands for the invoice; none where it bills several. A replacement car is no job. */
export function findOnlyJob(
  { lines = [] }: InvoiceRecord,
  jobs: ReadonlyMap<string, EstimateRecord>,
) {
  const [id, ...others] = new Set(lines.flatMap(({ jobId }) => jobId || []))
  return id && others.length === 0 ? jobs.get(id) : undefined
}
