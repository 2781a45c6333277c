/*
 * Checks that buildJobPage goes by the terms stored with a job, not by the settings of today.
 */
import { afterEach, expect, test } from 'vitest'
import type { JobPayload } from '../../records/types/estimate'
import { editSettings, useSettings } from '../../storage/stores/settings'
import { buildJobPage } from './buildJobPage'

// The settings store is shared by the whole module, so the move to Germany has to be undone.
afterEach(() => useSettings.setState(useSettings.getInitialState(), true))

test('a Swiss job is printed at its price and with its tax after the business has moved', async () => {
  editSettings((now) => ({ ...now, region: 'DE', country: 'DE', vatRate: 19 }))
  const estimatePayload: JobPayload = {
    jobType: 'PARKSCHADEN',
    documentType: 'arbeitsrapport',
    parkPricingMode: 'FLAT',
    parkFlatPriceCHF: 290,
    parkCurrencyCode: 'CHF',
    mwstRateUsed: 8.1,
  }
  // 290 plus 8.1% is 313.49, in steps of five centimes 313.50; at 19% it would be 345.10.
  const job = { id: 'a', region: 'CH', totalCHF: 313.5, estimatePayload }
  const page = await buildJobPage(job, { withDiscount: true, photos: [] })
  expect(page).toContain('313.50')
  expect(page).toContain('MwSt (8.1%)')
})
