/*
 * Prepares the invoices for the statistics: gives each its region, leaves out credit notes for
 * cancelled invoices and works out what is settled on each of those that remain. The lookups are
 * built from the whole lists first, then the invoices are walked in chunks, so a given signal can
 * stop the work between two of them.
 */
import { groupBy } from '../../engine/groupBy'
import { computeInvoiceBalance, type InvoiceBalance } from '../invoices/invoiceBalance'
import { isCreditNote, isInvoiceCancelled } from '../invoices/invoiceFacts'
import { createRegionRule } from '../invoices/invoiceRegion'
import type { EstimateRecord } from '../types/estimate'
import type { InvoiceRecord } from '../types/invoice'
import { inChunks } from './statsSources'

export type CountedInvoices = {
  /** Each with its region. */
  invoices: readonly InvoiceRecord[]
  balances: ReadonlyMap<string, InvoiceBalance>
}

/** The credit note for an invoice that was cancelled too would take it off a second time. */
const isOfCancelled = (invoice: InvoiceRecord, cancelledIds: ReadonlySet<string>) =>
  isCreditNote(invoice) && cancelledIds.has(invoice.creditNoteForInvoiceId ?? '')

/** The invoices and credit notes that statistics are made of. */
export async function listCountedInvoices(
  jobs: readonly EstimateRecord[],
  invoices: readonly InvoiceRecord[],
  ownRegion: string | undefined,
  signal?: AbortSignal,
): Promise<CountedInvoices> {
  const getRegion = createRegionRule(jobs, invoices, ownRegion)
  // Cancelled invoices themselves stay in the result, only their credit notes drop out here.
  // Filters have to leave them out later.
  const cancelledIds = new Set(invoices.filter(isInvoiceCancelled).map(({ id }) => id))
  const creditNotes = groupBy(
    invoices.filter(isCreditNote),
    ({ creditNoteForInvoiceId }) => creditNoteForInvoiceId,
  )
  const counted: InvoiceRecord[] = []
  const balances = new Map<string, InvoiceBalance>()
  for await (const chunk of inChunks(invoices, signal)) {
    for (const invoice of chunk.filter((one) => !isOfCancelled(one, cancelledIds))) {
      const region = getRegion(invoice)
      counted.push({ ...invoice, region })
      const credited = creditNotes.get(invoice.id) ?? []
      // The same region goes into the copy and into the balance, so the two can't disagree.
      balances.set(invoice.id, computeInvoiceBalance(invoice, credited, region))
    }
  }
  return { invoices: counted, balances }
}
