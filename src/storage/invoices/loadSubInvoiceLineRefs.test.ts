/*
 * Checks which invoice lines load their job and what references they take from it, with the
 * repository's get replaced by a spy.
 */
import 'fake-indexeddb/auto'
import { expect, test, vi } from 'vitest'
import type { JobPayload } from '../../records/types/estimate'
import { estimateRepo } from '../repository/estimateRepo'
import { loadSubInvoiceLineRefs } from './loadSubInvoiceLineRefs'

test('only lines of subcontractor invoices ask for their job', async () => {
  const vehicle = { licensePlate: 'ZH 1', chassisNr: 'WVW' }
  const estimatePayload: JobPayload = {
    documentType: 'arbeitsrapport',
    auftragsNr: '7',
    vehicle,
  }
  const get = vi.spyOn(estimateRepo, 'get').mockResolvedValue({ id: 'job', estimatePayload })
  expect(await loadSubInvoiceLineRefs(false, { jobId: 'job' })).toEqual({})
  expect(await loadSubInvoiceLineRefs(true, {})).toEqual({})
  // Must stand before the first real load, since the spy counts calls over the whole test.
  expect(get).not.toHaveBeenCalled()

  const refs = { orderNo: '7', rego: 'ZH 1', vin: 'WVW', damageKind: 'hagel' }
  expect(await loadSubInvoiceLineRefs(true, { jobId: 'job' })).toEqual(refs)
  // A failing database yields empty references, not a rejected promise.
  get.mockRejectedValue(new Error('database'))
  expect(await loadSubInvoiceLineRefs(true, { jobId: 'job' })).toEqual({})
})
