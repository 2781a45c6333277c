import { expect, test } from 'vitest'
import type { InvoiceRecord } from '../records/invoice'
import { type CaseState, getCaseBilling } from './caseBilling'

const SPLIT = { insuranceInvoiceId: 'a', customerInvoiceId: 'b' }
const draft = (id: string): InvoiceRecord => ({ id, invoiceNumber: '' })
const issued = (id: string): InvoiceRecord => ({ id, invoiceNumber: `RE-1${id}` })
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
