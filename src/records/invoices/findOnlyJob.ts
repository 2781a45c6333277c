import type { EstimateRecord } from '../types/estimate'
import type { InvoiceRecord } from '../types/invoice'

/** The job whose car stands for the invoice; none where it bills several. A replacement car is no job. */
export function findOnlyJob(
  { lines = [] }: InvoiceRecord,
  jobs: ReadonlyMap<string, EstimateRecord>,
) {
  const id = lines.find(({ jobId }) => jobId)?.jobId
  const isOnly = lines.every(({ jobId }) => !jobId || jobId === id)
  return id && isOnly ? jobs.get(id) : undefined
}
