/*
 * Checks that a whole job and its bare payload give the same damage kind, and that missing data
 * ends in empty texts.
 */
import { expect, test } from 'vitest'
import type { JobPayload } from '../types/estimate'
import { getInvoiceRowKeyData } from './getInvoiceRowKeyData'

const nothing = { orderNo: '', rego: '', vin: '' }

// In the first row the job type wins: 'arbeitsrapport' alone would mean 'hagel'.
test.each<[JobPayload, string]>([
  [{ documentType: 'arbeitsrapport', jobType: 'PARKSCHADEN' }, 'park'],
  [{ documentType: 'parkschadenrapport' }, 'park'],
  [{ documentType: 'kostenvoranschlag' }, 'hagel'],
  [{ documentType: 'sub_arbeitsrapport', jobType: 'HAGEL' }, 'hagel'],
])('%j is damage of the kind %s', (payload, damageKind) => {
  expect(getInvoiceRowKeyData(payload)).toEqual({ ...nothing, damageKind })
  expect(getInvoiceRowKeyData({ id: 'job', estimatePayload: payload }).damageKind).toBe(damageKind)
})

test('a job without a payload has no data', () => {
  expect([{ id: 'job' }, null].map(getInvoiceRowKeyData)).toEqual([nothing, nothing])
})
