/*
 * Reads the customer list, the settings and the texts from their stores at each call, so a result
 * that is kept stays at what they held then.
 */
import { currentTexts } from '../../storage/stores/currentTexts'
import { useMasterLists } from '../../storage/stores/masterLists'
import { useSettings } from '../../storage/stores/settings'
import type { BillingContext } from './priceStoredJob'

export const getBillingContext = (): BillingContext => ({
  customers: useMasterLists.getState().customers,
  userSettings: useSettings.getState(),
  t: currentTexts(),
})
