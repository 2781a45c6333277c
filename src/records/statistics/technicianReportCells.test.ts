/*
 * Checks the cells, the alignment and the HTML of a job's report row. ROW and FORM are the shared
 * starting point; the first test swaps kind and payout in a copy, so the cases don't affect each
 * other.
 */
import { expect, test } from 'vitest'
import type { PayoutSettings, TechnicianKind } from './technicianPayout'
import {
  technicianReportCellAlignment,
  technicianReportHtmlRow,
  technicianReportRow,
} from './technicianReportCells'

/**
 * Date counts months from 0, so month 4 comes out as 2026-05-03.
 */
const ROW = {
  damage: 'H',
  date: new Date(2026, 4, 3),
  customerCompany: 'Hofer & Söhne',
  make: 'VW',
  model: 'Golf',
  plateOrVin: 'ZH 1',
  value: 400,
  demontageAW: 12.346,
  payoutBaseHours: 2,
  paid: true,
} as const

const FORM = {
  kind: 'pdr',
  payout: { percent: 50 },
  withPaid: true,
  decimalSep: '.',
  labels: {
    damage: '',
    date: '',
    company: '',
    make: '',
    model: '',
    plate: '',
    value: '',
    aw: '',
  },
} as const

// 2 hours × 80 × 50 % make 80.00. Without a rate the payout is unknown, yet its cell stays as an
// empty text, else the paid mark would slip into the wrong column.
test.each<[TechnicianKind, PayoutSettings | undefined, string[]]>([
  ['pdr', undefined, ['400.00', '✓']],
  ['pdr', { percent: 45 }, ['400.00', '180.00', '✓']],
  ['rr', { percent: 50, rate: 80 }, ['12.35', '80.00', '✓']],
  ['rr', { percent: 50 }, ['12.35', '', '✓']],
])('%s with payout %j ends with %j', (kind, payout, end) => {
  expect(technicianReportRow(ROW, { ...FORM, kind, payout })).toEqual([
    'H',
    '2026-05-03',
    'Hofer & Söhne',
    'VW',
    'Golf',
    'ZH 1',
    ...end,
  ])
})

test('what a customer is called cannot become HTML', () => {
  const html = technicianReportHtmlRow(['<b>A & B</b>', '7.1'], ['left', 'right'], true)
  expect(html).toContain('text-align:left;font-weight:bold;">&lt;b&gt;A &amp; B&lt;/b&gt;</td>')
  expect(html).toContain('text-align:right;font-weight:bold;">7.1</td>')
})

test('only amounts stand at the right', () => {
  const alignment = technicianReportCellAlignment(FORM)
  expect(alignment.flatMap((side, column) => (side === 'right' ? column : []))).toEqual([6, 7])
})
