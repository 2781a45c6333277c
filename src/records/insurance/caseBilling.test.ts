/*
 * Pins down how the state of a case follows from the invoices found for it, and how the amounts
 * still billed are set against the frozen snapshot. The builders make the same bill as a draft,
 * issued or cancelled, so each row differs only in what decides the state.
 */
import { expect, test } from 'vitest'
import type { InvoiceRecord } from '../types/invoice'
import { type CaseState, getCaseBilling, readBilledAmounts } from './caseBilling'

const SPLIT = { insuranceInvoiceId: 'a', customerInvoiceId: 'b' }
/**
 * The empty number is what makes it a draft.
 */
const draft = (id: string): InvoiceRecord => ({ id, invoiceNumber: '' })
const issued = (id: string): InvoiceRecord => ({ id, invoiceNumber: `RE-1${id}` })
/**
 * It keeps its number, so the status alone takes it out of the count.
 */
const cancelled = (id: string): InvoiceRecord => ({ ...issued(id), invoiceStatus: 'Storniert' })

test.each<[string, InvoiceRecord[], CaseState]>([
  ['both halves', [issued('a'), issued('b')], 'billed'],
  ['one half left', [cancelled('a'), issued('b')], 'billed'],
  ['both cancelled', [cancelled('a'), cancelled('b')], 'open'],
  ['drafts', [draft('a'), draft('b')], 'drafts'],
  ['invoices that never came here', [], 'open'],
])('%s', (_, invoices, state) => {
  expect(getCaseBilling(SPLIT, invoices).state).toBe(state)
})

test('an invoice of another case is none of its bills', () => {
  expect(getCaseBilling({}, [issued('a')])).toEqual({ state: 'open' })
})

test('what a half that is gone had billed is missing, and the rest stays as it was', () => {
  const snapshot = { insuranceAmount: 800, customerAmount: 231, workshopAbsorptionAmount: 50 }
  const bill = (gross: number) => ({ ...issued('a'), totals: { gross } }) as InvoiceRecord
  const insuranceInvoice = bill(800)
  const customerInvoice = bill(231)
  const both = { state: 'billed', insuranceInvoice, customerInvoice } as const
  expect(readBilledAmounts(both, snapshot).missing).toBe(0)
  // Asked were 800 + 231 = 1031; with only the 800 standing, 231 is missing.
  expect(readBilledAmounts({ state: 'billed', insuranceInvoice }, snapshot)).toMatchObject({
    snapshot: { insuranceAmount: 800, effectiveCustomerAmount: 0, workshopAbsorptionAmount: 50 },
    missing: 231,
  })
  // Without a snapshot nothing was asked, so the difference is -1031 and is held at 0.
  expect(readBilledAmounts(both).missing).toBe(0)
})
