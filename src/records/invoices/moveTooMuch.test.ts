/*
 * Checks that money moved from an overpaid bill to the next counts once, whichever files a device
 * has and whoever moved it. The invoices are built once: a cancelled bill over two cars, then a
 * new bill for each.
 */
import { expect, test } from 'vitest'
import { sum } from '../../engine/sum'
import type { InvoiceRecord } from '../types/invoice'
import { moveTooMuch, withMoved } from './moveTooMuch'
import { placePayments } from './paymentPlaces'
import { addPayments } from './payments'

const payment = { id: 'p', amount: 1400, day: '2026-03-01', recordedAt: '1' }
const billOf = (id: string, ...jobIds: string[]) =>
  addPayments({ id, invoiceNumber: id, jobIds, totals: { gross: jobIds.length * 700 } }, [])

const both: InvoiceRecord = {
  ...addPayments(billOf('RE-1', 'red', 'blue'), [payment]),
  ...{ invoiceStatus: 'Storniert', paymentsElsewhere: ['p'], actualPaymentAmount: 0 },
}
/**
 * Takes over the whole 1400 for a bill of 700, so 700 is too much and can pay RE-3.
 */
const red = addPayments(billOf('RE-2', 'red'), [payment])
const blue = billOf('RE-3', 'blue')
const facts = { region: 'CH', replacedIds: [], recordedAt: '2' }
const moved = moveTooMuch(blue, [both, red], facts)

const readReceived = (invoices: readonly InvoiceRecord[]) =>
  invoices.map((invoice) => placePayments(invoices)(invoice).actualPaymentAmount ?? 0)

test('whichever files arrive first, the money that has moved counts once', () => {
  const pairs = [both, red, blue].map((before) => [before, withMoved(before, moved)] as const)
  // Each bit of the number says whether that invoice has its new version: 5 is 101 in binary, so
  // RE-1 and RE-3 are new and RE-2 is old.
  for (let arrived = 0; arrived < 8; arrived += 1) {
    const invoices = pairs.map(([before, after], index) =>
      (arrived >> index) & 1 ? after : before,
    )
    expect(sum(readReceived(invoices))).toBe(1400)
    // The total holds without RE-3 too: as long as one of the two entries is lacking, neither
    // counts.
    expect(sum(readReceived(invoices.slice(0, 2)))).toBe(1400)
  }
  expect(readReceived(pairs.map(([, after]) => after))).toEqual([0, 700, 700])
})

test('two devices that bill a car at once move the money once', () => {
  const there = { ...blue, id: 'RE-3 of the hall', totals: { gross: 650 } }
  // Moves 650 where the other device moved 700. The ids come from the source bill, the billed jobs
  // and the number of earlier moves, so both devices give the same ones and the entries join.
  const movedThere = moveTooMuch(there, [both, red], { ...facts, recordedAt: '3' })
  const invoices = [both, red, blue, there].map((invoice) =>
    withMoved(withMoved(invoice, moved), movedThere),
  )
  expect(readReceived(invoices)).toEqual([0, 700, 700, 0])
})
