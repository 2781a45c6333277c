import { groupBy, groupRepeated } from '../../engine/groupBy'
import { trimmedText } from '../../engine/values'
import { ascending } from '../../utils/ascending'
import { areInvoicesRelated, listStandingBills } from '../invoices/duplicateInvoices'
import { listJobsOfInvoice } from '../invoices/paymentPlaces'
import type { InvoiceRecord } from '../types/invoice'
import type { ReceiptRecord } from '../types/receipt'

/** What two devices have signed or billed that did not know of each other, as one without reception. */

type Paper = { id: string; status?: string; rapportId?: string; createdAt?: string }

/** The first is what its customer has held longest. */
const inOrder = <Row extends Paper>(rows: readonly Row[]) =>
  rows.toSorted((a, b) => ascending(a.createdAt ?? '', b.createdAt ?? '') || ascending(a.id, b.id))

const isStanding = ({ status }: Paper) => status !== 'cancelled'

export type NumberGivenTwice<Row> = { number: string; papers: readonly Row[] }

/** Receipts or agreements of different jobs that bear one number. */
export function findNumbersGivenTwice<Row extends Paper>(
  papers: readonly Row[],
  numberOf: (paper: Row) => string | undefined,
): NumberGivenTwice<Row>[] {
  const byNumber = groupRepeated(papers.filter(isStanding), (paper) => trimmedText(numberOf(paper)))
  return [...byNumber]
    .filter(([number]) => number)
    .map(([number, group]) => ({ number, papers: inOrder(group) }))
    .sort((a, b) => ascending(a.number, b.number))
}

export type ReceiptedTwice = {
  jobId: string
  jobLabel: string
  receipts: readonly ReceiptRecord[]
  /** One of each bill. */
  invoices: readonly InvoiceRecord[]
}

/** Jobs whose customer has paid at the counter, and is to pay once more. */
export function findReceiptedTwice(
  invoices: readonly InvoiceRecord[],
  receipts: readonly ReceiptRecord[],
): ReceiptedTwice[] {
  const byJob = groupBy(receipts.filter(isStanding), ({ rapportId }) => rapportId ?? '')
  byJob.delete('')
  if (byJob.size === 0) return []
  const bills = listStandingBills(invoices).filter(
    ({ invoiceSubType }) => invoiceSubType !== 'sub_invoice',
  )
  const pairs = bills.flatMap((bill) =>
    listJobsOfInvoice(bill).flatMap((jobId) => (byJob.has(jobId) ? { jobId, bill } : [])),
  )
  const billsByJob = groupBy(pairs, ({ jobId }) => jobId)
  return [...byJob].flatMap(([jobId, own]) => {
    const all = (billsByJob.get(jobId) ?? []).map(({ bill }) => bill)
    if (own.length + all.length < 2) return []
    const first = all.filter((bill, at) =>
      all.slice(0, at).every((other) => !areInvoicesRelated(other, bill)),
    )
    if (own.length + first.length < 2) return []
    const jobLabel = own[0]?.rapportNumber || own[0]?.receiptNumber || ''
    return [{ jobId, jobLabel, receipts: inOrder(own), invoices: first }]
  })
}
