/*
 * Checks the figures from the records to the sums. Small helpers make invoices, credit notes and
 * jobs with usual values, figuresOf computes everything from them, and each test looks at the part
 * that it is about. Sums are compared in whole cents. Due dates are counted back from today, as
 * lateness depends on the current day, while the other dates are fixed.
 */
import { expect, test } from 'vitest'
import type { EstimateRecord } from '../../records/types/estimate'
import type { InvoiceRecord } from '../../records/types/invoice'
import { addDaysIso, todayIso } from '../../utils/days'
import { figuresOf } from '../testing/figuresOf'
import randomSeason from '../testing/randomSeason.json' with { type: 'json' }

const daysAgo = (days: number) => addDaysIso(todayIso(), -days) ?? ''

/**
 * Runs on through all tests, so invoices get different ids unless a test names one itself.
 */
let count = 0
/**
 * The given fields come last and win over the usual ones. A test names only what matters to it;
 * the rest is a delivered invoice in francs from March 2026.
 */
const invoice = (gross: number, fields: Partial<InvoiceRecord> = {}): InvoiceRecord => {
  count += 1
  return {
    id: `${count}`,
    invoiceNumber: `RE-${count}`,
    invoiceStatus: 'Rechnung zugestellt',
    customerName: 'Garage Hofer',
    createdAt: '2026-03-01T09:30:00Z',
    currency: 'CHF',
    totals: { gross },
    ...fields,
  }
}

/**
 * The amount is positive, as on an invoice; it is the type that makes the figures take it off.
 */
const creditNote = (gross: number, fields: Partial<InvoiceRecord>) =>
  invoice(gross, { invoiceType: 'credit_note', invoiceStatus: 'Gutschrift erstellt', ...fields })

const job = (id: string, fields: Partial<EstimateRecord> = {}): EstimateRecord => ({
  id,
  status: 'Erledigt',
  estimatePayload: { documentType: 'arbeitsrapport' },
  ...fields,
})

/** Six documents of a small season. */
const SEASON = [
  invoice(1081, {
    id: 're1',
    invoiceStatus: 'Rechnung bezahlt',
    paymentReceivedAt: '2026-03-01',
  }),
  invoice(540.5, { id: 're2', dueDate: daysAgo(40), actualPaymentAmount: 200 }),
  invoice(1190, { id: 're3', dueDate: daysAgo(5), currency: 'EUR', customerName: 'constructor' }),
  invoice(324.3, { id: 're4', invoiceStatus: 'Storniert', creditedByInvoiceId: 'gs1' }),
  creditNote(324.3, { id: 'gs1', creditNoteForInvoiceId: 're4' }),
  creditNote(108.1, { creditNoteForInvoiceId: 're1', invoiceStatus: 'Gutschrift bezahlt' }),
]

/**
 * Adding fractions leaves tiny errors, so sums are rounded to cents before they are compared:
 * 1513.40 becomes 151_340.
 */
const cents = (sums: ReadonlyMap<string, number>) =>
  Object.fromEntries([...sums].map(([currency, amount]) => [currency, Math.round(amount * 100)]))

test('revenue is what came in and what is open, to the cent', async () => {
  const { kpis, aging, monthly, topCustomers, topOverdue } = await figuresOf({ invoices: SEASON })
  // In francs, 1081 - 108.10 + 540.50 = 1513.40. The cancelled 324.30 and its credit note leave
  // nothing behind.
  expect(cents(kpis.revenueByCurrency)).toEqual({ CHF: 151_340, EUR: 119_000 })
  // What came in is 1081 - 108.10 + 200 = 1172.90. Nothing was paid in euros, so that currency is
  // missing rather than 0.
  expect(cents(kpis.receivedByCurrency)).toEqual({ CHF: 117_290 })
  // Of the second invoice 540.50 - 200 = 340.50 is open, and the one in euros is open as a whole.
  expect(cents(kpis.outstandingByCurrency)).toEqual({ CHF: 34_050, EUR: 119_000 })
  // The cancelled invoice and both credit notes are not among the three. The paid one was created
  // and paid on the same day, hence the 0 days.
  expect(kpis).toMatchObject({ paidJobCount: 1, totalJobCount: 3, avgLeadTimeDays: 0 })
  expect(monthly.map(({ revenueByCurrency }) => cents(revenueByCurrency))).toEqual([
    { CHF: 151_340, EUR: 119_000 },
  ])
  expect(aging.rows.map((row) => [row.count, cents(row.amountsByCurrency)])).toEqual([
    [1, { EUR: 119_000 }],
    [1, { CHF: 34_050 }],
    [0, {}],
    [0, {}],
  ])
  // Plain objects inherit a property called 'constructor'. Grouping customers by name in such an
  // object would find something there before the first sum.
  expect(topOverdue.map((row) => [row.customerName, row.oldestDaysOverdue])).toEqual([
    ['constructor', 5],
    ['Garage Hofer', 40],
  ])
  expect(topCustomers.map((row) => [row.customerName, row.invoiceCount])).toEqual([
    ['Garage Hofer', 2],
    ['constructor', 1],
  ])
})

test('a payment counts on its day, and an invoice as paid once nothing of it is open', async () => {
  const december = invoice(1000, {
    createdAt: '2025-12-10',
    payments: [
      { id: 'a', amount: 300, day: '2025-12-20' },
      { id: 'b', amount: 650, day: '2026-01-15' },
    ],
    actualPaymentAmount: 950,
    writeOffAmount: 50,
  })
  const cancelled = invoice(80, {
    createdAt: '2025-12-11',
    invoiceStatus: 'Storniert',
    payments: [{ id: 'c', amount: 80, day: '2026-01-16' }],
    actualPaymentAmount: 80,
  })
  const invoices = [december, cancelled]
  const receivedIn = async (customFrom: string, customTo: string) => {
    const { kpis } = await figuresOf({ invoices }, { dateRange: 'custom', customFrom, customTo })
    return [cents(kpis.receivedByCurrency), kpis.paidJobCount, kpis.totalJobCount]
  }
  // The invoice counts in the month of its date, and as paid although the rest came later: 300 +
  // 650 + 50 written off make 1000. Only the 300 of December have come in by then.
  expect(await receivedIn('2025-12-01', '2025-12-31')).toEqual([{ CHF: 30_000 }, 1, 1])
  // 650 + 80 = 730: money paid on a cancelled invoice has come in all the same. No invoice is
  // dated January, so both counts are 0.
  expect(await receivedIn('2026-01-01', '2026-01-31')).toEqual([{ CHF: 73_000 }, 0, 0])
})

test('random documents come to what another program has added up in whole cents', async () => {
  const { documents, expected } = randomSeason
  // The file holds cents. A missing amount has to stay missing, as dividing it would give NaN.
  const money = (amount: number | undefined) => (amount === undefined ? undefined : amount / 100)
  const invoices = documents.map(
    ({ gross, actualPaymentAmount, writeOffAmount, ...fields }) =>
      ({
        ...fields,
        totals: { gross: gross / 100 },
        actualPaymentAmount: money(actualPaymentAmount),
        writeOffAmount: money(writeOffAmount),
      }) as InvoiceRecord,
  )
  const { kpis, monthly, topCustomers } = await figuresOf({ invoices })
  expect(cents(kpis.revenueByCurrency)).toEqual(expected.revenue)
  expect(cents(kpis.receivedByCurrency)).toEqual(expected.received)
  expect(cents(kpis.outstandingByCurrency)).toEqual(expected.open)
  // Months without revenue have rows too, and they are left out before comparing.
  const billed = monthly.filter(({ revenueByCurrency }) => revenueByCurrency.size > 0)
  expect(
    Object.fromEntries(billed.map((row) => [row.month, cents(row.revenueByCurrency)])),
  ).toEqual(expected.months)
  expect(
    Object.fromEntries(topCustomers.map((row) => [row.customerName, cents(row.revenueByCurrency)])),
  ).toEqual(expected.customers)
})

// The cases stand at the edges of the rows: day 30 is the last of the first row and 31 begins the
// second, 90 still belongs to the third and 91 to the last. Due today is not late yet.
test.each([
  [0, []],
  [1, [1, 0, 0, 0]],
  [30, [1, 0, 0, 0]],
  [31, [0, 1, 0, 0]],
  [90, [0, 0, 1, 0]],
  [91, [0, 0, 0, 1]],
])('an invoice that was due %i days ago stands in rows %j', async (days, counts) => {
  const { aging } = await figuresOf({ invoices: [invoice(100, { dueDate: daysAgo(days) })] })
  const found = aging.rows.map((row) => row.count)
  // Four rows of 0 are written as an empty list, which is what the case of 0 days expects.
  expect(found.some(Boolean) ? found : []).toEqual(counts)
})

test('nobody is late with an invoice that he never got, or that was put aside', async () => {
  const dueDate = daysAgo(40)
  const { kpis, aging, topOverdue } = await figuresOf({
    invoices: [
      invoice(100, { dueDate, invoiceStatus: 'Rechnung erstellt' }),
      invoice(20, { dueDate, isArchived: true }),
      invoice(3, { dueDate, invoiceStatus: '2. Mahnung' }),
    ],
  })
  // All three are open, 100 + 20 + 3 = 123. Only the one with a reminder is late, so the next two
  // figures know nothing but its 3 francs.
  expect(cents(kpis.outstandingByCurrency)).toEqual({ CHF: 12_300 })
  expect(aging.rows.map((row) => row.count)).toEqual([0, 1, 0, 0])
  expect(topOverdue.map((row) => cents(row.openByCurrency))).toEqual([{ CHF: 300 }])
})

test('an invoice belongs to the region of its jobs, and its credit note to that of the invoice', async () => {
  // The first invoice gets its region from job 'a'. The credit note names no job and follows the
  // invoice that it credits, so Germany has 100 - 30 = 70. The last has neither and falls to 'CH'.
  const invoices = [
    invoice(100, { id: 'german', currency: 'EUR', jobIds: ['a'] }),
    creditNote(30, { currency: 'EUR', creditNoteForInvoiceId: 'german' }),
    invoice(50),
  ]
  const business = { invoices, jobs: [job('a', { region: 'DE' })] }
  const german = await figuresOf(business, { region: 'DE' })
  expect(cents(german.kpis.revenueByCurrency)).toEqual({ EUR: 7_000 })
  const swiss = await figuresOf(business, { region: 'CH' })
  expect(cents(swiss.kpis.revenueByCurrency)).toEqual({ CHF: 5_000 })
})

test('each month from the first to the last has its place', async () => {
  const invoices = [
    invoice(10, { createdAt: '2025-12-31' }),
    invoice(20, { createdAt: '2026-03-01', currency: 'PLN' }),
  ]
  const { monthly } = await figuresOf({ invoices })
  expect(monthly.map(({ month }) => month)).toEqual(['2025-12', '2026-01', '2026-02', '2026-03'])
  // Should the row be missing, the empty map makes the comparison fail instead of throwing before
  // it.
  expect(cents(monthly[3]?.revenueByCurrency ?? new Map())).toEqual({ PLN: 2_000 })
})

test('of a bill in two halves counts what the insurer pays, whichever was changed last', async () => {
  // The total is 0, so the expected money can only come from the lines.
  const half = (subType: InvoiceRecord['invoiceSubType'], ...amounts: number[]) =>
    invoice(0, {
      invoiceSubType: subType,
      jobIds: ['a'],
      lines: amounts.map((amount) => ({ jobId: 'a', amount })),
    })
  // The insurer pays 1000 - 300 = 700; the 300 of the customer are not his.
  const halves = [half('customer_deductible', 300), half('insurance_direct', 1000, -300)]
  for (const invoices of [halves, halves.toReversed()]) {
    const { topInsurers, typeSplit } = await figuresOf({
      invoices,
      jobs: [job('a', { insurance: ' AXA ' }), job('b', { insurance: 'AXA' })],
    })
    // The spaces around the name do not make a second insurer. Job 'b' has no invoice: it adds to
    // the count, but not to the revenue.
    expect(topInsurers).toEqual([
      { insurance: 'AXA', jobCount: 2, revenueByCurrency: new Map([['CHF', 700]]) },
    ])
    expect(typeSplit.map((share) => share.count)).toEqual([1, 0, 1])
  }
})

test('who lets the work begin has accepted, unless it was called off', async () => {
  const jobs = [
    job('offer', { status: 'Entwurf', estimatePayload: { documentType: 'kostenvoranschlag' } }),
    job('accepted', {
      status: 'Akzeptiert',
      estimatePayload: { documentType: 'kostenvoranschlag' },
    }),
    job('new', { status: 'Neu' }),
    job('called off', { status: 'Storniert' }),
    job('handed over', { status: 'Übergeben' }),
    job('paid', { invoiceId: 'paid' }),
    job('billed', { invoiceId: 'gone' }),
  ]
  const invoices = [invoice(1, { id: 'paid', invoiceStatus: 'Rechnung bezahlt' })]
  const { funnel, kpis } = await figuresOf({ jobs, invoices })
  // All seven are offers or reports. Five are accepted, without 'offer' and 'called off'; two have
  // an invoice id, but 'gone' belongs to no invoice, so one is paid.
  expect(funnel.map((stage) => stage.count)).toEqual([7, 5, 2, 1])
  // The rate has a base of six, while the funnel begins with seven.
  expect(kpis.conversionRate).toBeCloseTo(2 / 6)
})

test('nothing at all gives empty figures, and records without a date only miss a period', async () => {
  const empty = await figuresOf({})
  expect(empty.kpis).toMatchObject({ totalJobCount: 0, conversionRate: 0 })
  // No lead time at all is not the same as one of 0 days, which a payment on the day of the
  // invoice gives.
  expect(empty.kpis.avgLeadTimeDays).toBeUndefined()
  expect(empty.monthly).toEqual([])
  // Without a name the customer is shown as a dash, and an empty currency counts as francs.
  const undated = [invoice(10, { createdAt: undefined, customerName: undefined, currency: '' })]
  expect((await figuresOf({ invoices: undated })).topCustomers).toMatchObject([
    { customerName: '—', lastInvoiceDate: undefined, revenueByCurrency: new Map([['CHF', 10]]) },
  ])
  const lately = await figuresOf({ invoices: undated }, { dateRange: 'custom' })
  expect(lately.kpis.totalJobCount).toBe(0)
})
