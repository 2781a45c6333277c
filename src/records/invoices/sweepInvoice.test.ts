/*
 * Runs sweepInvoice on one long overdue invoice, altered a little in each case, and compares the
 * patch it returns. An empty patch means that time changes nothing.
 */
import { expect, test } from 'vitest'
import type { DocumentStatus } from '../../engine/documentTypes'
import type { InvoiceRecord } from '../types/invoice'
import { sweepInvoice } from './sweepInvoice'

const late: InvoiceRecord = {
  id: 'r',
  invoiceStatus: 'Rechnung zugestellt',
  deliveredAt: '2025-01-05',
  totals: { gross: 1081 },
}
const creditNote = (gross: number): InvoiceRecord => ({
  id: 'g',
  creditNoteForInvoiceId: 'r',
  totals: { gross },
})

// The written-off rest shows the sum at work: 1000 paid and 81 written off make up the gross of
// 1081, and the former status is kept. The old invoice gets its new status and date from
// modernize; settle then no longer finds 'Rechnung zugestellt' and adds nothing.
test.each<[string, Partial<InvoiceRecord>, InvoiceRecord[], Partial<InvoiceRecord>]>([
  ['an overdue invoice', {}, [], { invoiceStatus: 'Zahlungserinnerung' }],
  ['one that is paid in full', { actualPaymentAmount: 1081 }, [], {}],
  ['one that is credited in full', { creditedByInvoiceId: 'g' }, [creditNote(1081)], {}],
  [
    'one that is credited in part',
    { creditedByInvoiceId: 'g' },
    [creditNote(50)],
    { invoiceStatus: 'Zahlungserinnerung' },
  ],
  ['one that was sent today', { deliveredAt: new Date().toISOString() }, [], {}],
  [
    'one whose rest is written off',
    { actualPaymentAmount: 1000, writeOffAmount: 81 },
    [],
    { invoiceStatus: 'Rechnung bezahlt', writeOffPriorStatus: 'Rechnung zugestellt' },
  ],
  [
    'one of an old release',
    {
      invoiceStatus: 'Rechnung mahnen' as DocumentStatus,
      deliveredAt: undefined,
      updatedAt: '2024-05-01',
    },
    [],
    { invoiceStatus: '1. Mahnung', deliveredAt: '2024-05-01' },
  ],
  ['a cancelled one', { invoiceStatus: 'Storniert' }, [], {}],
])('time makes of %s: %j', (_, fields, creditNotes, patch) => {
  // The fields of a case come last in the spread, so an undefined deliveredAt removes the date of
  // the base invoice.
  expect(sweepInvoice({ ...late, ...fields }, creditNotes, { region: 'CH' })).toEqual(patch)
})
