/*
 * Walks resolveRentalLinkAfterSplitCancel through its outcomes for a rental linked to invoice 'a',
 * whose other half 'b' carries the car. Each case supplies the invoices that can be loaded, so
 * leaving one out plays a deleted invoice.
 */
import { expect, test } from 'vitest'
import type { InvoiceRecord } from '../types/invoice'
import { resolveRentalLinkAfterSplitCancel } from './rentalLink'

const first: InvoiceRecord = { id: 'a', invoiceNumber: 'RE-1', splitPairInvoiceId: 'b' }
const second: InvoiceRecord = {
  id: 'b',
  invoiceNumber: 'RE-2',
  splitPairInvoiceId: 'a',
  totals: { gross: 240 },
  customerSnapshot: { rentalBilledAmount: 240 },
}
/**
 * Must be in the list of its case, as the credit check loads it through getInvoice.
 */
const credit: InvoiceRecord = {
  id: 'c',
  invoiceType: 'credit_note',
  invoiceNumber: 'GS-1',
  creditNoteForInvoiceId: 'b',
  totals: { gross: -240 },
}

test.each<[string, InvoiceRecord[]]>([
  ['repoint', [first, second]],
  ['dying_invoice_missing', [second]],
  ['no_split_pair', [{ id: 'a', invoiceNumber: 'RE-1' }]],
  ['sibling_missing', [first]],
  ['sibling_cancelled', [first, { ...second, invoiceStatus: 'Storniert' }]],
  ['sibling_fully_credited', [first, { ...second, creditedByInvoiceId: 'c' }, credit]],
  ['sibling_numberless_draft', [first, { ...second, invoiceNumber: '' }]],
  ['sibling_no_rental_share', [first, { ...second, customerSnapshot: {} }]],
])('the car of a cancelled half: %s', async (outcome, invoices) => {
  const getInvoice = async (id: string) => invoices.find((invoice) => invoice.id === id)
  const change = await resolveRentalLinkAfterSplitCancel(getInvoice, { invoiceId: 'a' }, 'a')
  // The outcome is an action for 'repoint' but a reason for the cleared links, so it is looked up
  // among all values.
  expect(Object.values(change)).toContain(outcome)
})

test('a car that another invoice bills keeps its link', async () => {
  const change = resolveRentalLinkAfterSplitCancel(async () => first, { invoiceId: 'z' }, 'a')
  expect(await change).toEqual({ action: 'none' })
})
