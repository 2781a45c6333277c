/*
 * Checks what a quarter takes back when bills of an earlier year are cancelled in it. Each case
 * builds its records, selects the first quarter of 2026 and compares number, day and signed gross.
 * What a credit note has already taken back must not be taken back a second time.
 */
import { expect, test } from 'vitest'
import type { InvoiceRecord } from '../../records/types/invoice'
import { bill, buildBills, cancelledOn, creditNote } from '../testBills'
import { selectPeriodRowsWithReversals } from './selectPeriodRowsWithReversals'

/**
 * Billed in November and cancelled in February, so the quarter sees its reversal but not the bill.
 */
const cancelled = bill('RE', 324.3, '2025-11-05', cancelledOn('2026-02-02'))

/** What is taken back, with the signs of the papers. */
const CASES: [string, InvoiceRecord[], [string, string, number][]][] = [
  ['takes back an invoice', [cancelled], [['RE', '2026-02-02', -324.3]]],
  [
    'takes back nothing of what was credited as a whole',
    [cancelled, creditNote('GS', 324.3, '2025-12-01', 'RE')],
    [],
  ],
  [
    'takes back what a credit note had left',
    [cancelled, creditNote('GS', 100, '2025-12-01', 'RE')],
    [['RE', '2026-02-02', -224.3]],
  ],
  [
    'takes back a credit note that was cancelled with its invoice',
    [cancelled, creditNote('GS', 100, '2025-12-01', 'RE', cancelledOn('2026-02-02'))],
    [
      ['RE', '2026-02-02', -324.3],
      ['GS', '2026-02-02', -100],
    ],
  ],
  [
    'leaves the past as it was declared when a credit note is cancelled after its invoice',
    [cancelled, creditNote('GS', 100, '2025-12-01', 'RE', cancelledOn('2026-03-01'))],
    [['RE', '2026-02-02', -224.3]],
  ],
  [
    'takes back the credit note of an invoice that stands',
    [
      bill('RE', 324.3, '2025-11-05'),
      creditNote('GS', 50, '2025-12-01', 'RE', cancelledOn('2026-03-01')),
    ],
    [['GS', '2026-03-01', -50]],
  ],
]

test.each(CASES)('a cancellation %s', (_, records, expected) => {
  const { invoices } = buildBills(records)
  const rows = selectPeriodRowsWithReversals(invoices, { from: '2026-01-01', to: '2026-03-31' })
  // With a credit note of 100 still standing, the reversal is 100 - 324.30 = -224.30, on the day
  // of the cancellation.
  expect(rows.map(({ number, day, gross }) => [number, day, gross])).toEqual(expected)
  // No bill of the cases is dated in the quarter, so a row without the mark would be one of the
  // past.
  expect(rows.every((row) => row.isCancellationReversal)).toBe(true)
})
