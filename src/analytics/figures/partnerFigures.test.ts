/*
 * Checks the figures of both kinds of partner, subcontractors and principals, through the shared
 * helper figuresOf. Two small builders supply a finished job and its assignment, and each test
 * overrides just the fields it is about. The expected sums are worked out by hand from those
 * defaults, so a changed default moves the numbers in several tests at once.
 */
import { expect, test } from 'vitest'
import type { EstimateRecord } from '../../records/types/estimate'
import type { InvoiceRecord } from '../../records/types/invoice'
import type { SubAssignment } from '../../records/types/subAssignment'
import { figuresOf } from '../testing/figuresOf'

/**
 * At 8.1 percent the gross of 1081 holds a net of 1000, which keeps the margins below easy to
 * reckon. A payload passed in fields replaces this one whole, document type included.
 */
const job = (id: string, fields: Partial<EstimateRecord> = {}): EstimateRecord => ({
  id,
  status: 'Erledigt',
  totalCHF: 1081,
  estimatePayload: { documentType: 'arbeitsrapport', mwstRateUsed: 8.1 },
  ...fields,
})

/**
 * Gives a map entry keyed by the id of the job. The assignment has an id of its own that differs
 * from it, so mixing up the two keys would show.
 */
const given = (
  estimateId: string,
  fields: Partial<SubAssignment> = {},
): [string, SubAssignment] => [
  estimateId,
  {
    id: `to ${estimateId}`,
    estimateId,
    subcontractorId: 7,
    currency: 'CHF',
    region: 'CH',
    agreedAmount: 400,
    workStatus: 'Erledigt',
    paymentStatus: 'Offen',
    assignedAt: '2026-03-01T08:00:00Z',
    ...fields,
  },
]

test('a subcontractor earned, got and cost what his statements and payments say', async () => {
  // Each entry stands for one case: plain, billed by a statement, paid, billed elsewhere and still
  // in work, and in another currency than its job.
  const liveAssignments = new Map([
    given('open'),
    given('stated', { subBillingStatementId: 's', billingGeneratedAt: '2026-03-09' }),
    given('paid', {
      paymentStatus: 'Bezahlt',
      paidAmount: 390,
      completedAt: '2026-03-05T12:00:00Z',
      paidAt: '2026-03-03T12:00:00Z',
    }),
    given('elsewhere', { isExternallyBilled: true, workStatus: 'In Arbeit' }),
    given('euro', { currency: 'EUR' }),
  ])
  const { subAnalytics } = await figuresOf({
    // The net of 905.75 is 837.90.
    jobs: [...liveAssignments.keys()].map((id) =>
      job(id, { totalCHF: id === 'open' ? 905.75 : 1081 }),
    ),
    liveAssignments,
    statements: new Map([['s', { id: 's', totals: { netTotal: 410 } }]]),
    subcontractors: [{ id: 7, companyName: 'Dellen Meier' }],
  })
  // Earned in CHF is 400 + 410 from the statement + 390 as paid + 400 = 1600, and without the 390
  // there are 1210 open. EUR stands among the paid sums with 0, because adding nothing still
  // creates the entry. The delay is negative as he was paid two days before he finished.
  expect(subAnalytics.perSub).toEqual([
    expect.objectContaining({
      companyName: 'Dellen Meier',
      jobsAssigned: 5,
      jobsCompleted: 4,
      jobsOpen: 4,
      earnedByCurrency: new Map([
        ['CHF', 1600],
        ['EUR', 400],
      ]),
      paidByCurrency: new Map([
        ['CHF', 390],
        ['EUR', 0],
      ]),
      openByCurrency: new Map([
        ['CHF', 1210],
        ['EUR', 400],
      ]),
      avgPaymentDelayDays: -2,
    }),
  ])
  // Neither work that was billed elsewhere nor another currency tells what is left of a job.
  expect(subAnalytics.perSub[0]?.marginByCurrency.get('CHF')).toBeCloseTo(437.9 + 590 + 610)
  // The statuses come in the order in which they were first met, not by their count.
  expect(subAnalytics.paymentStatusBreakdown).toEqual([
    { status: 'Offen', count: 4 },
    { status: 'Bezahlt', count: 1 },
  ])
})

test('whoever charges no VAT bears that of his subcontractor', async () => {
  // Between the two calls only the VAT duty of the business changes. The job has a rate of 0, so
  // its net is the full 1000.
  const marginOf = async (mwstPflichtig: boolean) => {
    const { subAnalytics } = await figuresOf({
      settings: { region: 'CH', mwstPflichtig },
      jobs: [job('a', { totalCHF: 1000, estimatePayload: { mwstRateUsed: 0 } })],
      liveAssignments: new Map([given('a')]),
      subcontractors: [{ id: 7, senderTax: { region: 'CH', mwstPflichtig: true, vatRate: 8.1 } }],
    })
    return subAnalytics.perSub[0]?.marginByCurrency.get('CHF')
  }
  expect(await marginOf(true)).toBe(600)
  // 8.1 percent of the agreed 400 is 32.40, which the business can't get back and which therefore
  // lowers its margin.
  expect(await marginOf(false)).toBeCloseTo(600 - 32.4)
})

test('a report that a subcontractor wrote counts by its terms, and once where it was given to him too', async () => {
  // The overrides land in the origin of the report, not on the job itself.
  const reported = (id: string, fields: EstimateRecord['originatedBySub'] = {}) =>
    job(id, {
      originatedBySub: {
        subId: 9,
        subCompany: 'Beulen Koch',
        importedAt: '2026-03-01T08:00:00Z',
        assignmentTerms: { agreedAmount: 300, currency: 'CHF' },
        ...fields,
      },
    })
  const { subAnalytics } = await figuresOf({
    jobs: [
      reported('open'),
      reported('paid', { paidAt: '2026-03-11T08:00:00Z', paidAmount: 250 }),
      reported('given too'),
      job('own'),
    ],
    liveAssignments: new Map([given('given too')]),
  })
  // The job that was also given to him appears once, under the assignment. Its subcontractor 7 has
  // no record and no snapshot here, hence the dash for a name.
  expect(subAnalytics.perSub.map((sub) => [sub.companyName, sub.jobsAssigned])).toEqual([
    ['Beulen Koch', 2],
    ['—', 1],
  ])
  // The open report earns the agreed 300 and the paid one the 250 that were paid. Only the paid
  // one has a delay, so the average is its 10 days.
  expect(subAnalytics.perSub[0]).toMatchObject({
    jobsOpen: 1,
    earnedByCurrency: new Map([['CHF', 550]]),
    openByCurrency: new Map([['CHF', 300]]),
    avgPaymentDelayDays: 10,
  })
})

test('one bill for several jobs of a principal counts once, with what is still open of it', async () => {
  const received = (id: string, fields: Partial<EstimateRecord> = {}) =>
    job(id, { subJobOrigin: { auftraggeberId: 3, senderCompany: 'Hagel AG' }, ...fields })
  // 1000 billed and 200 paid leave 800 open, shared by jobs a and b.
  const bill: InvoiceRecord = {
    id: 'bill',
    invoiceNumber: 'RE-1',
    invoiceStatus: 'Rechnung zugestellt',
    actualPaymentAmount: 200,
    currency: 'CHF',
    totals: { gross: 1000 },
  }
  const { aufAnalytics } = await figuresOf({
    invoices: [bill],
    principals: [{ id: 3, companyName: 'Hagelzentrum AG' }],
    jobs: [
      received('a', { invoiceId: 'bill' }),
      received('b', { invoiceId: 'bill', status: 'Neu' }),
      received('c', {
        importPayloadHash: 'x',
        completionReportSentAt: '2026-03-01',
        completionChangeNote: 'Dach',
      }),
      job('own'),
    ],
  })
  // The name in the principal's record wins over the one the jobs carry, which is kept beside it.
  // Jobs a and c are finished, while a and b are invoiced.
  expect(aufAnalytics.perAuftraggeber).toEqual([
    expect.objectContaining({
      companyName: 'Hagelzentrum AG',
      senderCompany: 'Hagel AG',
      jobsReceived: 3,
      jobsCompleted: 2,
      jobsInvoiced: 2,
      jobsPaid: 0,
      revenueByCurrency: new Map([['CHF', 1000]]),
      openByCurrency: new Map([['CHF', 800]]),
    }),
  ])
  // Only c has all the marks of a changed report, and the job of the business itself is not among
  // the three.
  expect(aufAnalytics.modificationRate).toBeCloseTo(1 / 3)
})
