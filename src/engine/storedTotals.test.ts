import { describe, expect, it } from 'vitest'
import type { ParkJobInput } from './parking/parkDamage'
import { getEstimateGrossWithoutDiscount, getReportGross } from './storedTotals'
import type { RecordInput } from './types'

const notLiable = { sellerRegion: 'CH', sellerIsMwstPflichtig: false }

function hailRecord(totalCHF: number, payload = {}): RecordInput {
  return { region: 'CH', totalCHF, estimatePayload: { profileId: 'vffs-2025', ...payload } }
}

const parkPayload: ParkJobInput = {
  documentType: 'parkschadenrapport',
  parkPricingMode: 'FLAT',
  parkFlatPriceCHF: 1000,
  parkDiscountPercent: 10,
}
const parkReport: RecordInput = { region: 'CH', totalCHF: 1, estimatePayload: parkPayload }

describe('getReportGross', () => {
  it('keeps stored totals to the cent', () => {
    expect(getReportGross(hailRecord(1234.567))).toBe(1234.57)
    expect(getReportGross({ region: 'CH' })).toBe(0)
  })

  it('prices parking reports anew, without VAT where none is due', () => {
    expect(getReportGross(parkReport)).toBe(972.9)
    expect(getReportGross(parkReport, 8.1, notLiable)).toBe(900)
  })
})

describe('getEstimateGrossWithoutDiscount', () => {
  it.each([
    ['a discount', 10, 1000],
    ['no discount', 0, 900],
    ['a discount that can not be turned back', 100, 900],
  ])('grosses up a stored total with %s', (_name, discountUsed, gross) => {
    expect(getEstimateGrossWithoutDiscount(hailRecord(900, { discountUsed }))).toBe(gross)
  })

  it('rounds a job by a Swiss table as the table does, in Germany too', () => {
    const record = { ...hailRecord(900.05, { discountUsed: 10 }), region: 'DE' }
    expect(getEstimateGrossWithoutDiscount(record)).toBe(1000.05)
  })

  it('leaves out the extras that were never discounted', () => {
    const nebenkosten = [{ label: 'Ersatzwagen', price: 100 }]
    const record = hailRecord(1081, { discountUsed: 10, mwstRateUsed: 8.1, nebenkosten })
    expect(getEstimateGrossWithoutDiscount(record)).toBe(1189.1)
  })

  it('adds VAT to a given subtotal only where VAT is due', () => {
    const record = hailRecord(900, { discountUsed: 10 })
    expect(getEstimateGrossWithoutDiscount(record, 8.1, 1000)).toBe(1081)
    expect(getEstimateGrossWithoutDiscount(record, 8.1, 1000, notLiable)).toBe(1000)
    const noVat = hailRecord(900, { mwstRateUsed: 0 })
    expect(getEstimateGrossWithoutDiscount(noVat, 8.1, 1000)).toBe(1000)
    expect(getEstimateGrossWithoutDiscount(record, 8.1, 0)).toBe(1000)
  })

  it('asks the parking calculation for parking reports', () => {
    expect(getEstimateGrossWithoutDiscount(parkReport, 8.1, 5000)).toBe(1081)
  })

  it('has only the stored total of a record without payload', () => {
    expect(getEstimateGrossWithoutDiscount({ totalCHF: 12.345 })).toBe(12.35)
  })
})
