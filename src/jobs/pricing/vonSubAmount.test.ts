/*
 * Checks that what a principal owes for a report written by his subcontractor equals what the
 * subcontractor's side bills for it. The large random test prices a report on one side, turns it
 * into the copy the principal receives and compares both amounts. The other tests use small
 * records with round numbers to settle which figures and terms win, what a payment freezes and
 * when new figures have to wait.
 */
import { expect, test } from 'vitest'
import { de } from '../../locales/de'
import type { RateSnapshot } from '../../records/types/auftraggeber'
import type { EstimateRecord } from '../../records/types/estimate'
import type { AssignmentTerms, OriginatedBySub } from '../../records/types/partnerWork'
import type { PaymentModel } from '../../records/types/paymentModel'
import type { AppSettings } from '../../records/types/settings'
import { newJob } from '../newJob'
import { materializePricingPins } from '../saving/pinStoredRates'
import { computeBilledAmount } from './agreedShare'
import { computeSubManifestJobExtras } from './subAmountOfJob'
import {
  createHail,
  createModel,
  createParking,
  createRandom,
  pick,
  type Random,
  REGIONS,
} from './testing/randomWork'
import {
  computeVonSubAmount,
  computeVonSubJobTotals,
  computeVonSubPaymentDelta,
  getVonSubDue,
} from './vonSubAmount'
import { refreshVonSubFigures } from './vonSubFigures'

function createReport(random: Random) {
  const { tariffs, currency, ...taxes } = pick(random, REGIONS)
  const principal = { ...taxes, hourlyRate: 152, demontageAnsatz: 131 }
  const isParking = random(3) === 0
  const tariff = pick(random, tariffs)
  const start = newJob(isParking ? 'PARKSCHADEN' : 'HAGEL', principal)
  // Spreading `false` adds nothing, so in the other rounds the parking model and the agreed amount
  // are truly absent, and the handling of missing terms is covered too.
  const assignmentTerms: AssignmentTerms = {
    paymentModel: createModel(random),
    ...(random(2) === 0 && { parkPaymentModel: createModel(random) }),
    ...(random(3) === 0 && { agreedAmount: random(60000) / 100 }),
    currency,
  }
  const job: EstimateRecord = {
    id: 'job',
    region: taxes.region,
    estimatePayload: {
      ...start,
      documentType: 'sub_arbeitsrapport',
      ...(isParking ? createParking(random) : createHail(random, tariff)),
    },
    subJobOrigin: {
      subOriginKind: 'sub_originated',
      auftraggeberId: 'p',
      senderTax: taxes,
      assignmentTerms,
    },
  }
  return { job, principal, tariff: isParking ? 'parking' : tariff }
}

const pricingOf = (userSettings: AppSettings, principal?: RateSnapshot) => ({
  customers: [],
  userSettings,
  t: de.t,
  principals: principal ? [{ id: 'p', rateSnapshot: { ...principal, pricingUnitVersion: 2 } }] : [],
})

/**
 * The hourly rate of 88 lies far from the principal's 152, so an amount priced from the wrong
 * settings shows up as a difference.
 */
const SUBCONTRACTOR: AppSettings = { region: 'DE', vatRate: 19, hourlyRate: 88, defaultDivider: 12 }

/** The report as both workshops have it, and what the subcontractor bills for it. */
function exchange(random: Random) {
  const { job: started, principal, tariff } = createReport(random)
  const own = pricingOf(SUBCONTRACTOR, principal)
  const bill = (report: EstimateRecord) => computeBilledAmount(report, own).amount
  const job = materializePricingPins(started, own)
  const { assignmentTerms } = job.subJobOrigin ?? {}
  // The round trip through JSON drops keys that are undefined, so the principal's side works with
  // figures as they look after being written out as text.
  const jobExtras = JSON.parse(JSON.stringify(computeSubManifestJobExtras(job, own)))
  const { subJobOrigin: _, ...report } = job
  const received: EstimateRecord = {
    ...report,
    estimatePayload: { ...report.estimatePayload, documentType: 'arbeitsrapport' },
    originatedBySub: { assignmentTerms, jobExtras },
  }
  return { tariff, job, received, bill, principal }
}

/**
 * Fills parking and hail entries alike, so one helper changes either kind of job. Both sides of an
 * exchange need it, or their amounts have no reason to agree.
 */
const addWork = ({ estimatePayload: payload = {}, ...job }: EstimateRecord): EstimateRecord => ({
  ...job,
  estimatePayload: {
    ...payload,
    parkFlatPriceCHF: 812.35,
    parkDamageItems: [{ id: 'x', panelName: 'Haube', awValue: 17.3, priceCHF: 99.9 }],
    panels: [...(payload.panels ?? []), { id: 'doorRL', nameKey: 'doorRL', manualAW: 23.7 }],
  },
})

test('a principal owes what his subcontractor bills, whatever tariff and terms, also once he has corrected the report', () => {
  const random = createRandom(37)
  const wrong: unknown[] = []
  let paid = 0
  for (let round = 0; round < 1500; round++) {
    const { job, received, bill, tariff, principal } = exchange(random)
    const owe = (report: EstimateRecord) => computeVonSubAmount(report, principal.region).amount
    // Both reports carry the same `totalCHF`, since `addWork` leaves it alone, so the figures
    // alone decide whether anything is refreshed.
    const refresh = (report: EstimateRecord) =>
      refreshVonSubFigures(report, received, pricingOf(principal))
    if (owe(received) > 0) paid++
    // Opened and saved as it came, it has the same figures here.
    const isMoved = refresh(received) !== undefined
    const corrected = addWork(received)
    const originatedBySub = refresh(corrected) ?? corrected.originatedBySub
    const amounts = [
      [owe(received), bill(job)],
      [owe({ ...corrected, originatedBySub }), bill(addWork(job))],
    ]
    // The comparison is exact, without a tolerance: a single cent counts.
    if (isMoved || amounts.some(([owed, billed]) => owed !== billed)) {
      wrong.push({ tariff, isMoved, amounts, terms: originatedBySub?.assignmentTerms })
    }
  }
  expect(wrong).toEqual([])
  // Two sides that both come to 0 would agree as well, so enough rounds must end in a real
  // payment.
  expect(paid).toBeGreaterThan(1200)
})

const share = (percentage: number): PaymentModel => ({ type: 'percentage', percentage })

/**
 * A gross of 1081 at 8.1 % VAT holds a net of 1081 / 1.081 = 1000, the base wherever no
 * `netAfterDiscount` came along.
 */
const reportOf = (originatedBySub: OriginatedBySub): EstimateRecord => ({
  id: 'a',
  totalCHF: 1081,
  estimatePayload: { mwstRateUsed: 8.1 },
  originatedBySub,
})

const AGREED = { paymentModel: share(80), currency: 'CHF' }

// The 80 % of AGREED make 720 of 900, and 800 of the job's own net of 1000. A figure of 0 counts
// as given and does not fall back to the job. An agreed 250.02 steps in when the terms yield 0,
// rounded to 250 for francs. Own terms drop it, so 70 % of 0 stays 0 while the subcontractor's
// claim remains 250.
test.each<[string, OriginatedBySub, object]>([
  ['figures that came along', { jobExtras: { netAfterDiscount: 900 } }, { amount: 720 }],
  ['a figure of 0', { jobExtras: { netAfterDiscount: 0 } }, { amount: 0 }],
  ['the job itself where none came', {}, { amount: 800 }],
  [
    'what was agreed where the terms give nothing',
    { assignmentTerms: { ...AGREED, agreedAmount: 250.02 }, jobExtras: { netAfterDiscount: 0 } },
    { amount: 250, frozen: true },
  ],
  [
    'own terms of the principal, also where they give nothing',
    {
      assignmentTerms: { ...AGREED, agreedAmount: 250 },
      assignmentTermsOverride: { paymentModel: share(70) },
      jobExtras: { netAfterDiscount: 0 },
    },
    { amount: 0, subAmount: 250, overrideDiffers: true },
  ],
  [
    'own terms that come to the same',
    { assignmentTermsOverride: { paymentModel: share(80) } },
    { amount: 800, subAmount: 800, overrideDiffers: false },
  ],
])('the amount follows %s', (_, origin, expected) => {
  const job = reportOf({ assignmentTerms: AGREED, ...origin })
  expect(computeVonSubAmount(job, 'CH')).toMatchObject(expected)
})

test('what was paid stays, and the difference is told until the figures come back to it', () => {
  const paid = { assignmentTerms: AGREED, paidAt: '2026-05-01T10:00:00Z', paidAmount: 800 }
  const jobExtras = { netAfterDiscount: 1000 }
  // 80 % of 1000 is the 800 that was paid, 80 % of the waiting 1015.5 is 812.4. The amount due
  // reads the first figures, the delta the second.
  const job = reportOf({ ...paid, jobExtras, postPaymentJobExtras: { netAfterDiscount: 1015.5 } })
  expect(getVonSubDue(job, 'CH')).toMatchObject({ amount: 800, isPaidOtherwise: false })
  expect(computeVonSubPaymentDelta(job, 'CH')).toMatchObject({ currentAmount: 812.4 })
  expect(computeVonSubPaymentDelta(reportOf({ ...paid, jobExtras }), 'CH')).toBeUndefined()
  expect(getVonSubDue(reportOf({ ...paid, paidAmount: 750 }), 'CH').isPaidOtherwise).toBe(true)
})

test('new figures replace those of an unpaid report, and wait beside those of a paid one', () => {
  const settings = { region: 'CH', hourlyRate: 145 }
  const context = { ...pricingOf(settings), nowIso: 'now' }
  const refresh = (originatedBySub: OriginatedBySub) => {
    const panels = [{ id: 'roof', nameKey: 'roof', manualAW: 10 }]
    const estimatePayload = { ...newJob('HAGEL', settings), panels }
    const job: EstimateRecord = { id: 'a', estimatePayload, originatedBySub }
    // The job also stands for its own earlier state, so its total cannot count as changed and only
    // the figures are compared.
    return refreshVonSubFigures(job, job, context)
  }
  const before = { jobExtras: { totalAW: 4 } }
  const fresh = expect.objectContaining({ totalAW: 20 })
  const open = refresh(before)
  expect(open).toEqual({
    jobExtras: fresh,
    billedJobExtras: { totalAW: 4 },
    figuresChangedAt: 'now',
  })
  const paid = refresh({ ...before, paidAt: 'then' })
  expect(paid).toMatchObject({ ...before, postPaymentJobExtras: fresh })
  // Changed back to what was paid.
  const back = refresh({ ...paid, jobExtras: open?.jobExtras ?? {} })
  // The fresh figures now equal those in `jobExtras`, so the waiting ones are cleared;
  // `figuresChangedAt` is left from the refresh before.
  expect(back).toEqual({ jobExtras: fresh, paidAt: 'then', figuresChangedAt: 'now' })
})

test('the totals of such a report follow from its stored total', () => {
  // The net of 1000 is what remains after 20 % off, so the sum before the discount is 1000 / 0.8 =
  // 1250.
  const job = reportOf({ assignmentTerms: AGREED, jobExtras: { customerDiscountPercent: 20 } })
  expect(computeVonSubJobTotals(job, 'CH')).toEqual({
    grossTotal: 1081,
    netTotal: 1000,
    vatAmount: 81,
    vatRate: 8.1,
    zwischentotal: 1250,
    discountAmount: 250,
    discountPercent: 20,
  })
})
