import { useInvoiceList } from '../lists/invoiceList'
import { loadEstimatesList, useJobList } from '../lists/loadEstimatesList'
import { loadRentalList, useRentalList } from '../lists/rentalList'
import { isInvoiceCancelled } from '../records/invoices/invoiceFacts'
import { listAwaitedInvoices } from '../storage/repository/awaitedInvoices'
import { estimateRepo } from '../storage/repository/estimateRepo'
import { relinkRecords } from '../storage/repository/relinkRecords'
import { listLostRecords } from '../vault/running/listLostRecords'

/**
 * Whatever names an invoice counts as billed. Where that one is cancelled or gone, nobody would ever ask
 * for the money.
 */
export async function unlinkLostInvoices() {
  await Promise.all([loadEstimatesList(), loadRentalList()])
  const { jobs = [] } = useJobList.getState()
  const { rentals = [] } = useRentalList.getState()
  const invoices = useInvoiceList.getState().invoices ?? (await estimateRepo.listInvoices())
  const standing = new Set(invoices.flatMap((row) => (isInvoiceCancelled(row) ? [] : row.id)))
  const unbilled = [...jobs, ...rentals].filter(
    ({ invoiceId }) => invoiceId && !standing.has(invoiceId),
  )
  const awaited = await listAwaitedInvoices()
  const gone = new Set(await listLostRecords([...awaited]))
  for (const { invoiceId = '' } of unbilled) if (!awaited.has(invoiceId)) gone.add(invoiceId)
  await relinkRecords(
    unbilled.map(({ id }) => id),
    (id) => gone.has(id),
  )
}
