/*
 * Pins down the figures around a subcontractor's pay: how a typed share is read, what terms yield
 * for a job, and how terms set here stand beside his own bill. The first two are tables of cases;
 * the last sends a whole report through getTermsOf, getPayment and getClaim.
 */
import { expect, test } from 'vitest'
import { parsePercentInput } from '../../records/subPayment/agreedPercent'
import type { EstimateRecord } from '../../records/types/estimate'
import type { AssignmentTerms, SubJobExtras } from '../../records/types/partnerWork'
import { getClaim, getExpectedPayment, getPayment, getTermsOf } from './expectedPayment'

// Undefined stands for input that gives no usable share: 0.5, 101 and the exponent notation are
// turned down, while 33.333 is brought to two decimals.
test.each<[number | string, number | undefined]>([
  [' 12,5 % ', 12.5],
  ['100', 100],
  [33.333, 33.33],
  ['0.5', undefined],
  ['101', undefined],
  ['1e2', undefined],
  ['', undefined],
])('a share typed as %j is %s', (input, percent) => {
  expect(parsePercentInput(input)).toBe(percent)
})

const percentage = (percent: number) =>
  ({ type: 'percentage', percentage: percent, percentageBase: 'net_after_discount' }) as const
/**
 * At 8.1 percent tax a total of 1081 holds a net of 1000, so a share of 80 percent comes to 800.
 */
const taxed = { mwstRateUsed: 8.1 }

// A row holds the name, the job's fields, the terms, the sender's extras and the amount. A rate of
// 100 counts for ten work units: 15 units give 150, plus 20 of surcharges makes 170, and the total
// of 99 is ignored. In the removal case 10 + 5 + 5 units make 200.
test.each<[string, Partial<EstimateRecord>, AssignmentTerms, SubJobExtras, number]>([
  [
    'a share of the net',
    { totalCHF: 1081, estimatePayload: taxed },
    { paymentModel: percentage(80), currency: 'CHF' },
    {},
    800,
  ],
  [
    'the terms for parking damage, by its own work units',
    { totalCHF: 1081, estimatePayload: { ...taxed, jobType: 'PARKSCHADEN' } },
    {
      paymentModel: percentage(80),
      parkPaymentModel: { type: 'aw_rate', awRate: 100 },
      currency: 'CHF',
    },
    { parkTotalAW: 15, parkSurchargesTotal: 20, totalAW: 99 },
    170,
  ],
  [
    'the work units of removing where the sender names none',
    { estimatePayload: { panels: [{ id: 'a', demontageAW: 5 }], demontageItems: [{ aw: 5 }] } },
    { paymentModel: { type: 'aw_rate', awRate: 100 } },
    { totalAW: 10 },
    200,
  ],
  [
    'what was agreed where the figures give nothing',
    {},
    { paymentModel: percentage(80), agreedAmount: 250 },
    {},
    250,
  ],
  ['what was agreed without any terms', { totalCHF: 1081 }, { agreedAmount: 250 }, {}, 250],
  ['nothing where nothing was agreed', { totalCHF: 1081 }, {}, {}, 0],
])('a subcontractor can expect %s', (_, fields, terms, extras, amount) => {
  expect(getExpectedPayment({ id: 'a', ...fields }, terms, extras)).toBe(amount)
})

test('a report that is paid by other terms here brings what these give, beside what its author bills', () => {
  const manifest = {
    formatVersion: 1,
    sender: {},
    assignment: { paymentModel: percentage(80), currency: 'CHF' },
    job: { reportNumber: 'SUB-1', netAfterDiscount: 1000 },
  }
  const job = { id: 'a', totalCHF: 1081, estimatePayload: taxed }
  const photos = { photos: [], photoCount: 0, hasAllPhotos: true, hasWorkOrderPdf: false }
  const file = { kind: 'sub_originated', manifest, job, ...photos } as const
  // The override set here wins over the author's terms for the payment: 70 percent of 1000 is 700.
  // His claim still follows his own 80 percent, hence 800.
  const originatedBySub = {
    assignmentTerms: manifest.assignment,
    assignmentTermsOverride: { paymentModel: percentage(70) },
  }
  // Without an assignment, payment and claim are both computed from the report itself and not
  // through getOwedAmount and getClaimedAmount.
  const affected = { target: { id: 'b', originatedBySub } }
  expect(getPayment(file, getTermsOf(file, affected) ?? {}, affected)).toBe(700)
  expect(getClaim(file, affected)).toBe(800)
})
