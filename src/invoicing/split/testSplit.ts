/*
 * Builds stored records for tests and turns choices into split invoices. orderSplit reads job,
 * price and car back from storage, so the caller must have stored them first. It computes the
 * expected sums and returns an order, which splitAsShown passes to createSplitInvoices. What comes
 * back is a list with the insurer's bill first and the customer's after it, if there is one.
 */
import { computeInsuranceSplit } from '../../engine/insuranceSplit'
import {
  getRentalShare,
  readSplitChoices,
  type SplitChoices,
} from '../../records/insurance/splitChoices'
import type { EstimateRecord } from '../../records/types/estimate'
import type { RentalAgreementRecord } from '../../records/types/rental'
import { createSplitInvoices } from './createSplitInvoices'
import { readSplitCars, readSplitFacts } from './readSplitFacts'
import type { SplitOrder } from './splitOrder'

/** A tariff that this release doesn't know is billed at the stored total. */
export const splitJob = (
  totalCHF: number,
  fields: Partial<EstimateRecord> = {},
): EstimateRecord => ({
  id: 'job',
  reportNumber: 'ARB-1',
  status: 'In Arbeit',
  region: 'CH',
  totalCHF,
  customerSnapshot: { firstName: 'Anna', surname: 'Meier', country: 'CH' },
  ...fields,
  estimatePayload: {
    documentType: 'arbeitsrapport',
    profileId: 'tariff-2040',
    vehicle: { make: 'VW', model: 'Golf', insurance: 'Helvetia', schadenNr: 'S-1' },
    ...fields.estimatePayload,
  },
})

/**
 * Belongs to the job through rapportId, which equals the id in splitJob. The figures fit together:
 * 300 at 8.1 % makes 24.3 of VAT, so 324.3 gross.
 */
export const SPLIT_CAR: RentalAgreementRecord = {
  id: 'car',
  rentalNumber: 'MV-1',
  rapportId: 'job',
  status: 'active',
  startDate: '2026-03-01',
  endDate: '2026-03-03',
  currency: 'CHF',
  vatRate: 8.1,
  netTotal: 300,
  vatAmount: 24.3,
  grossTotal: 324.3,
}

/** As the dialog does it: the sums on the screen are those of the choices made there. */
export async function orderSplit(
  choices: Partial<SplitChoices>,
  billedTo: 'insurance' | 'customer' | 'none' = 'none',
  jobId = 'job',
): Promise<SplitOrder> {
  const { job: stored, insuranceCase, price } = await readSplitFacts(jobId)
  // Choices given by the test win over those read for the job; the others stay as read.
  const all = { ...readSplitChoices(stored, insuranceCase), ...choices }
  const { pick } = await readSplitCars(stored, price, [])
  const rental = getRentalShare(pick ?? undefined, billedTo)
  // The same `all` goes into these sums and into the order below. If they differed, `expected`
  // would belong to another split than the one ordered.
  const expected = computeInsuranceSplit({ ...price, ...all, rental })
  // With 'none' the order carries no car, even if one was found for the job.
  const car = pick && billedTo !== 'none' ? { agreementId: pick.id, billedTo } : undefined
  return { jobId, choices: all, car, expected }
}

export async function splitAsShown(...chosen: Parameters<typeof orderSplit>) {
  const bills = await createSplitInvoices(await orderSplit(...chosen))
  if (!bills) throw new Error('nothing was billed')
  return [bills.insuranceInvoice, ...(bills.customerInvoice ? [bills.customerInvoice] : [])]
}
