/*
 * Checks which invoices are open on a given evening, and with what amount, when payments,
 * write-offs, credit notes and cancellations fall before or after it. Records go through
 * buildBills to become rows, and selectOpenItemsAt then looks at them, mostly as of 31 December
 * 2025. An event after that day must not change the result, even though the record already shows
 * it.
 */
import { expect, test } from 'vitest'
import { computeInvoiceBalance } from '../../records/invoices/invoiceBalance'
import {
  addPayments,
  movedPaymentIds,
  readEarlierInvoice,
  recordReceived,
} from '../../records/invoices/payments'
import type { InvoiceRecord } from '../../records/types/invoice'
import { bill, buildBills, cancelledOn, creditNote } from '../testBills'
import { selectOpenItemsAt } from './selectOpenItemsAt'

/**
 * The status tells nothing about time; the cases add the days from which it follows whether the
 * bill was settled by the cutoff.
 */
const paid: Partial<InvoiceRecord> = { invoiceStatus: 'Rechnung bezahlt' }

/** Of 100.00 of November, at the end of the year. */
const CASES: [string, Partial<InvoiceRecord>, InvoiceRecord[], number | undefined][] = [
  ['nothing came in', {}, [], 100],
  ['it was paid in January', { ...paid, paymentReceivedAt: '2026-01-10' }, [], 100],
  ['it was paid in December', { ...paid, paymentReceivedAt: '2025-12-10' }, [], undefined],
  [
    'it was paid in December and archived in January',
    { ...paid, paymentRecordedAt: '2025-12-10T09:00:00Z', updatedAt: '2026-01-05T09:00:00Z' },
    [],
    undefined,
  ],
  [
    'a part came in by then, and the rest later',
    {
      ...paid,
      payments: [
        { id: 'a', amount: 30, day: '2025-12-10' },
        { id: 'b', amount: 20, day: '2025-12-11', takenBackAt: '2026-01-02' },
        { id: 'c', amount: 70, day: '2026-01-10' },
      ],
    },
    [],
    70,
  ],
  [
    'a part came in, which an earlier release knows as a sum too',
    {
      payments: [
        { id: 'a', amount: 30, day: '2025-12-10', recordedAt: '2025-12-10T09:00:00Z' },
        { id: 'RE:earlier', amount: 30, day: '2025-12-10', recordedAt: '2025-12-10T09:00:00Z' },
      ],
    },
    [],
    70,
  ],
  ['a part came in', { actualPaymentAmount: 30, paymentReceivedAt: '2025-12-31' }, [], 70],
  [
    'the rest was written off in December',
    {
      ...paid,
      actualPaymentAmount: 30,
      paymentReceivedAt: '2025-12-01',
      writeOffAmount: 70,
      writeOffAt: '2025-12-20T09:00:00Z',
    },
    [],
    undefined,
  ],
  [
    'all of it was written off in January',
    {
      ...paid,
      writeOffAmount: 100,
      writeOffAt: '2026-01-20T09:00:00Z',
      writeOffPriorStatus: 'Rechnung zugestellt',
    },
    [],
    100,
  ],
  ['it was cancelled in December', cancelledOn('2025-12-20'), [], undefined],
  ['it was cancelled in February', cancelledOn('2026-02-01'), [], 100],
  [
    'it was paid in December and cancelled in February',
    { ...cancelledOn('2026-02-01'), paymentReceivedAt: '2025-12-10' },
    [],
    undefined,
  ],
  ['a part was credited', {}, [creditNote('GS', 40, '2025-12-01', 'RE')], 60],
  ['it was credited in January', {}, [creditNote('GS', 100, '2026-01-02', 'RE')], 100],
  [
    'its credit note was cancelled in January',
    {},
    [creditNote('GS', 100, '2025-12-01', 'RE', cancelledOn('2026-01-02'))],
    undefined,
  ],
  [
    'an old credit note names it by its number',
    {},
    [creditNote('GS', 40, '2025-12-01', 'RE', { creditNoteForInvoiceId: undefined })],
    60,
  ],
]

test.each(CASES)('%s', (_, more, credits, open) => {
  const { invoices } = buildBills([...credits, bill('RE', 100, '2025-11-05', more)])
  // With nothing open, item is undefined and so matches an expected undefined. A credit note
  // listed as an item of its own would land in others and fail the test.
  const [item, ...others] = selectOpenItemsAt(invoices, { to: '2025-12-31' })
  expect([item?.gross, others]).toEqual([open, []])
})

test('a payment that was carried over later counts on the invoice that stood', () => {
  const payments = [{ id: 'a', amount: 100, day: '2025-12-10' }]
  // Both bills list payment a, but RE-1 names it in paymentsElsewhere, as the money counts on RE-2
  // today. For an evening before RE-2 existed it has to count on RE-1 again.
  const { invoices } = buildBills([
    bill('RE-1', 100, '2025-11-05', {
      ...cancelledOn('2026-01-20'),
      payments,
      paymentsElsewhere: ['a'],
    }),
    bill('RE-2', 120, '2026-01-20', { payments }),
  ])
  const openOn = (to: string) =>
    selectOpenItemsAt(invoices, { to }).map(({ number, gross }) => [number, gross])
  // The payment is of 10 December, so the evening before still has all 100 open.
  expect(openOn('2025-12-09')).toEqual([['RE-1', 100]])
  // RE-1 still stands and is paid, and RE-2 does not exist yet.
  expect(openOn('2025-12-31')).toEqual([])
  // RE-1 is cancelled by now, so the payment falls to RE-2: 120 - 100 = 20.
  expect(openOn('2026-01-31')).toEqual([['RE-2', 20]])
})

// Each case gives the day on which RE-1 was cancelled, the day of RE-2 and of the move, the
// amounts open at the end of the year, the gross of RE-1 if it is not 100, and what else RE-2 has.
test.each<[string, string | undefined, string, number[], number?, Partial<InvoiceRecord>?]>([
  ['it was settled that evening', '2026-01-20', '2026-01-20', []],
  ['that one was settled by it', '2025-12-20', '2025-12-20', []],
  ['a part of it was open all the same', '2026-01-20', '2026-01-20', [20], 120],
  [
    'that one was cancelled by then',
    undefined,
    '2025-12-20',
    [100],
    100,
    cancelledOn('2025-12-21'),
  ],
])(
  'money has gone from a bill to the next, with its day: %s',
  (_, cancelled, next, open, gross = 100, more = {}) => {
    const [fromId, toId] = movedPaymentIds('RE-1', 'blue', 0)
    // Both halves bear the day of the payment, and only recordedAt tells when the money moved.
    // Going by the day alone, the -100 moved in January would count in December and reopen RE-1.
    const moved = { day: '2025-12-10', recordedAt: `${next}T09:00:00.000Z` }
    const payments = [
      { id: 'a', amount: 100, day: '2025-12-10' },
      { id: fromId, amount: -100, ...moved },
    ]
    const { invoices } = buildBills([
      bill('RE-1', gross, '2025-11-05', { ...(cancelled && cancelledOn(cancelled)), payments }),
      bill('RE-2', 100, next, { ...more, payments: [{ id: toId, amount: 100, ...moved }] }),
    ])
    const items = selectOpenItemsAt(invoices, { to: '2025-12-31' })
    // With a gross of 120 and a move in January, RE-1 keeps its 100 at the end of the year and has
    // 20 open. Where the move was on 20 December and RE-2 was cancelled a day later, the -100
    // counts and RE-1 has all 100 open.
    expect(items.map((item) => item.gross)).toEqual(open)
  },
)

const recordedAt = '2025-12-10T09:00:00.000Z'
const december = { paymentReceivedAt: '2025-12-10', paymentRecordedAt: recordedAt }

// The same payment of 100 in three forms: as a list, as one sum, and as a mere status with its
// day.
test.each<[string, Partial<InvoiceRecord>]>([
  [
    'it lists',
    addPayments(bill('RE', 100, '2025-11-05'), [
      { id: 'a', amount: 100, day: '2025-12-10', recordedAt },
    ]),
  ],
  ['an earlier release has summed up', { ...december, actualPaymentAmount: 100 }],
  ['its status alone tells', { ...december, ...paid }],
])(
  'money that went back by a credit note is as old as that, also once the bill is cancelled: %s',
  (_, more) => {
    // Once for a credit note over a part and once for one over the whole bill.
    for (const credited of [40, 100]) {
      const credit = creditNote('GS', credited, '2026-01-05', 'RE', {
        ...{ invoiceStatus: 'Gutschrift bezahlt', updatedAt: '2026-01-15T09:00:00.000Z' },
      })
      const paidBill = readEarlierInvoice(bill('RE', 100, '2025-11-05', more))
      const balance = computeInvoiceBalance(paidBill, [credit])
      // recordReceived takes over what the balance says was received before the bill is cancelled,
      // since the balance is then worked out without the credit note.
      const cancelled = { ...recordReceived(paidBill, balance), ...cancelledOn('2026-02-01') }
      // Of the 100 paid, 60 stay after a credit of 40, and nothing after one of 100.
      expect(computeInvoiceBalance(cancelled, [])).toHaveProperty('received', 100 - credited)
      // One for all of it stays.
      const left = credited < 100 ? { ...credit, ...cancelledOn('2026-02-01') } : credit
      // The same days are asked before and after the cancellation. It is of 1 February, later than
      // all four days, so the answers have to be equal.
      for (const bills of [
        [paidBill, credit],
        [cancelled, left],
      ]) {
        const { invoices } = buildBills(bills)
        const openOn = (to: string) => selectOpenItemsAt(invoices, { to }).map(({ gross }) => gross)
        const days = ['2025-12-09', '2025-12-31', '2026-01-10', '2026-01-31']
        // Only the evening before the payment has the bill open. The money that went back in
        // January must not reopen it, neither for December nor for January.
        expect(days.map(openOn)).toEqual([[100], [], [], []])
      }
    }
  },
)

test('with a first day, older debts are left out', () => {
  const { invoices } = buildBills([
    bill('RE-1', 100, '2025-11-05'),
    bill('RE-2', 100, '2025-12-01'),
    bill('RE-3', 100, '2026-01-01'),
  ])
  // Both bounds matter here: RE-1 is older than the first day and RE-3 younger than the last,
  // while RE-2 falls on the first day itself and is kept.
  const open = selectOpenItemsAt(invoices, { from: '2025-12-01', to: '2025-12-31' })
  expect(open.map(({ number }) => number)).toEqual(['RE-2'])
})
