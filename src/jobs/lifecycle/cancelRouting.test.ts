/*
 * Checks the two decisions before a cancellation on plain records, without a database: which
 * question is asked, and which bill stands in the way.
 */
import { expect, test } from 'vitest'
import type { InvoiceRecord } from '../../records/types/invoice'
import { isOpenEditStatus } from '../documentPolicy'
import { findCancelBlocker, routeInvoiceCancel, routeJobCancel } from './cancelRouting'

test('only a job that was never billed is cancelled without a reason', () => {
  // The real `isOpenEditStatus` is passed in, so the cases depend on it as well: 'Neu' counts as
  // open, while 'Erledigt' and a missing status don't and ask for a reason.
  const route = (job: object) => routeJobCancel({ id: 'job', ...job }, isOpenEditStatus).route
  expect(route({ status: 'Neu' })).toBe('draft-confirm')
  expect(route({ status: 'Neu', quittungId: 'receipt' })).toBe('reason-modal')
  expect(route({ status: 'Erledigt' })).toBe('reason-modal')
  expect(route({ status: 'Storniert' })).toBe('noop')
  expect(route({})).toBe('reason-modal')
  expect(routeInvoiceCancel({ id: 'a', invoiceStatus: 'Storniert' }).route).toBe('noop')
})

test('a live invoice or receipt keeps its job from being cancelled', () => {
  const invoice: InvoiceRecord = {
    id: 'invoice',
    invoiceNumber: 'RE-7',
    invoiceStatus: 'Rechnung bezahlt',
  }
  const receipt = { id: 'receipt', receiptNumber: 'QUT-001', status: 'active' as const }
  const cancelled: InvoiceRecord = { ...invoice, invoiceStatus: 'Storniert' }
  // With both alive the invoice is named, as it is looked at first. Once it is cancelled, the
  // receipt blocks in its place.
  expect(findCancelBlocker(invoice, receipt)).toMatchObject({ by: 'invoice', number: 'RE-7' })
  expect(findCancelBlocker(cancelled, receipt)).toMatchObject({ number: 'QUT-001' })
  expect(findCancelBlocker(undefined, undefined)).toEqual({ blocked: false })
})
