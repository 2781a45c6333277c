import { expect, test } from 'vitest'
import { getTaxRegion, getVatExemptionType, isRecordVatLiable } from './taxTreatment'

test.each([
  ['DE', 'AT', 'ATU1', true, 'reverse_charge'],
  ['DE', 'AT', '', true, null],
  ['DE', 'AT', '  ', true, null],
  ['DE', 'DE', 'DE1', true, null],
  ['DE', '', 'DE1', true, null],
  ['DE', 'CH', 'CHE1', true, 'out_of_scope_export'],
  ['CH', 'DE', 'DE1', true, 'reverse_charge'],
  [undefined, 'DE', 'DE1', true, 'reverse_charge'],
  ['CH', 'AU', 'AU1', true, null],
  ['AU', 'DE', 'DE1', true, null],
  ['AU', 'CH', 'CHE1', true, null],
  ['AT', 'DE', 'DE1', false, 'small_business'],
  ['BE', 'BE', '', false, 'small_business'],
  ['NL', 'NL', '', false, 'small_business'],
  ['IT', 'IT', '', false, 'small_business'],
  ['CH', 'DE', 'DE1', false, null],
  ['DE', 'AT', 'ATU1', undefined, null],
])('%s sells to %s (%s), registered %s: %s', (region, country, vatId, registered, exemption) => {
  const context = {
    sellerRegion: region,
    sellerIsMwstPflichtig: registered,
    customerCountry: country,
    customerVatId: vatId,
  }
  expect(getVatExemptionType(context)).toBe(exemption)
})

test('a job is taxed by its customer, else by the copy of him that it keeps', () => {
  const job = { customerSnapshot: { country: 'Österreich', kundeUstIdNr: 'ATU1' } }
  const seller = { sellerRegion: 'DE', sellerIsMwstPflichtig: true }
  expect(isRecordVatLiable(job)).toBe(true)
  expect(isRecordVatLiable(job, seller)).toBe(false)
  expect(isRecordVatLiable(job, { ...seller, customer: { country: 'DE' } })).toBe(true)
  expect(isRecordVatLiable({}, { sellerRegion: 'DE', sellerIsMwstPflichtig: false })).toBe(false)
})

test('work for another workshop follows the taxes of that workshop', () => {
  expect(getTaxRegion({ subJobOrigin: { senderTax: { region: 'AT' } } }, 'CH')).toBe('AT')
  expect(getTaxRegion({ subJobOrigin: { senderTax: {} } }, 'CH')).toBe('CH')
  expect(getTaxRegion({}, undefined)).toBeUndefined()
})
