/*
 * Finds which invoices are issued together and gives each its own form of the shared number. The
 * order from readHalves settles who gets which letter.
 */
import { isCreditNote, isInvoiceCancelled } from '../records/invoices/invoiceFacts'
import type { InvoiceRecord } from '../records/types/invoice'
import { estimateRepo } from '../storage/repository/estimateRepo'
import { currentTexts } from '../storage/stores/currentTexts'

/** An invoice alone, or both halves of a split, the insurer's first. They share one number. */
export type Halves = readonly [InvoiceRecord, ...InvoiceRecord[]]

export async function readHalves(invoice: InvoiceRecord): Promise<Halves> {
  const { splitPairInvoiceId, invoiceSubType } = invoice
  // A credit note, or a half whose partner is missing or cancelled, stands alone and so gets no
  // letter.
  if (!splitPairInvoiceId || isCreditNote(invoice)) return [invoice]
  const partner = await estimateRepo.getInvoice(splitPairInvoiceId)
  if (!partner || isInvoiceCancelled(partner)) return [invoice]
  return invoiceSubType === 'customer_deductible' ? [partner, invoice] : [invoice, partner]
}

/**
 * RE-017 becomes RE-017A and RE-017B for two halves, and stays RE-017 for one.
 */
export const numberOfHalf = (base: string, half: number, halves: Halves) =>
  halves.length > 1 ? base + ['A', 'B'][half] : base

export const joinNumbers = (invoices: readonly InvoiceRecord[]) =>
  invoices.map(({ invoiceNumber }) => invoiceNumber || currentTexts().draftBadge).join(' + ')
