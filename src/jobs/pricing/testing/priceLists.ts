import type { AppSettings } from '../../../records/types/settings'

/** Two businesses that agree on no rate, so that a price by the wrong one shows. */
export const DEAR: AppSettings = {
  region: 'CH',
  company: 'Beulen AG',
  hourlyRate: 190,
  demontageAnsatz: 120,
  vdRate: 30,
  vatRate: 8.1,
  parkschadenAnsatz: 170,
  bvatAwRate: 155,
  defaultDivider: 12,
  kleinmaterialPercent: 4,
  pricingUnitVersion: 2,
}

/** In another country. */
export const CHEAP: AppSettings = {
  region: 'DE',
  company: 'Dellen GmbH',
  hourlyRate: 90,
  demontageAnsatz: 60,
  vdRate: 10,
  vatRate: 19,
  parkschadenAnsatz: 80,
  bvatAwRate: 70,
  defaultDivider: 10,
  kleinmaterialPercent: 1,
  pricingUnitVersion: 2,
}
